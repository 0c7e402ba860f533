import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { fit, request, withFailureText } from '@/core/requests';
import type { AppThunk, RootState } from '@/core/state';

import { addListOfAddress, addShippingAddress } from './actionTypes';
import { getUserShippingAddress, isHeld } from './selectors';
import type { AddressChangeReply, PincodeDetails, UserAddress } from './types';

interface OfUser {
  userId: string;
}

const typedFields = ['lastName', 'phone', 'zip', 'address1', 'address2', 'city'] as const;
export const toTypedText = (address: UserAddress) =>
  JSON.stringify(typedFields.map((field) => String(address[field] ?? '').trim()));

/** The service's own record of an address that she has typed, in one of these wordings. */
export const findSaved = (
  addresses: readonly UserAddress[] | undefined,
  ...typed: UserAddress[]
): UserAddress | undefined => {
  const texts = typed.map(toTypedText);
  return addresses?.find((address) => texts.includes(toTypedText(address)));
};

/** The farmer's delivery addresses. Once one has changed, what a screen holds of them is read again. */
export const addressApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getUserAddress: build.query<UserAddress[], OfUser>({
      query: (query) => ({
        url: apiEndpoints.getUserAddressById,
        query: { ...query },
        expects: 'list',
      }),
      // They go back to the service as they came: nothing in them is changed.
      transformResponse: (reply) => fit<UserAddress[]>([{}], reply),
      providesTags: ['Address'],
      onQueryStarted: async (_user, { dispatch, getState, queryFulfilled }) => {
        const answer = await queryFulfilled.catch(() => undefined);
        if (!answer) return;
        dispatch(addListOfAddress(answer.data));
        // The address that she has just added for her order: only the list tells its id.
        const held = getUserShippingAddress(getState() as unknown as RootState);
        if (!isHeld(held) || held.id !== undefined) return;
        const saved = findSaved(answer.data, held);
        if (saved) dispatch(addShippingAddress(saved));
      },
    }),

    getUserDefaultAddress: build.query<UserAddress, OfUser>({
      query: (query) => ({ url: apiEndpoints.getDeFaultAddressOfUser, query: { ...query } }),
      // A farmer without addresses gets an empty record, or something else that is none.
      transformResponse: (reply: UserAddress | null) => (reply?.id === undefined ? {} : reply),
      providesTags: ['Address'],
    }),

    saveAddressPost: build.mutation<AddressChangeReply, UserAddress>({
      query: (body) => ({ url: apiEndpoints.saveUserAddressUrl, method: 'POST', body }),
      invalidatesTags: ['Address'],
    }),
    updateUserAddressPut: build.mutation<AddressChangeReply, UserAddress>({
      query: (body) => ({ url: apiEndpoints.updateUserAddressUrl, method: 'PUT', body }),
      invalidatesTags: ['Address'],
    }),
    deleteUserAddressPut: build.mutation<AddressChangeReply, Pick<UserAddress, 'id'>>({
      query: (body) => ({ url: apiEndpoints.deleteUserAddressUrl, method: 'PUT', body }),
      invalidatesTags: ['Address'],
    }),
  }),
});

export const {
  useGetUserAddressQuery,
  useGetUserDefaultAddressQuery,
  useSaveAddressPostMutation,
  useUpdateUserAddressPutMutation,
  useDeleteUserAddressPutMutation,
} = addressApiSlice;

/** Her addresses as the service has them at this moment. */
export const readAddresses =
  (userId: string): AppThunk<Promise<UserAddress[]>> =>
  (dispatch) =>
    withFailureText('errorsomeoccured', () => {
      const { getUserAddress } = addressApiSlice.endpoints;
      const call = dispatch(getUserAddress.initiate({ userId }, { forceRefetch: true }));
      return call.unwrap().finally(call.unsubscribe);
    });

/** Finds the state and the city of a pincode. */
export const getAddressByPincodeApi = (
  pincode: string,
  signal?: AbortSignal,
): Promise<PincodeDetails> =>
  withFailureText('errorfailedtogetaddressdetails', async () => {
    const url = apiEndpoints.getAddressDetailsByPincodeUrl;
    try {
      const place = await request(url, { query: { pincode }, signal });
      return fit<PincodeDetails>({ state: '', city: '' }, place);
    } catch (error) {
      const context = `getAddressByPincodeApi | API: ${url}?pincode=${pincode}`;
      if (!signal?.aborted) recordErrorHandler(error, context);
      throw error;
    }
  });
