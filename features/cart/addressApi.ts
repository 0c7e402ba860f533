import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { request, withFailureText } from '@/core/requests';
import type { RootState } from '@/core/state';

import { addDefaultAddress, addListOfAddress, addShippingAddress } from './actionTypes';
import { isHeld } from './selectors';
import type { AddressChangeReply, PincodeDetails, UserAddress } from './types';

const DAY = 86_400;

interface OfUser {
  userId: string;
}

/**
 * The farmer's delivery addresses. Once one has changed, the list and the default address that a
 * screen holds are read again.
 */
export const addressApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getUserAddress: build.query<UserAddress[], OfUser>({
      query: (query) => ({
        url: apiEndpoints.getUserAddressById,
        query: { ...query },
        expects: 'list',
      }),
      providesTags: ['Address'],
      onQueryStarted: async (_user, { dispatch, queryFulfilled }) => {
        const answer = await queryFulfilled.catch(() => undefined);
        if (answer) dispatch(addListOfAddress(answer.data));
      },
    }),

    getUserDefaultAddress: build.query<UserAddress | null, OfUser>({
      query: (query) => ({ url: apiEndpoints.getDeFaultAddressOfUser, query: { ...query } }),
      providesTags: ['Address'],
      keepUnusedDataFor: DAY,
      // After a change that couldn't be read, what is kept is no longer true.
      forceRefetch: ({ endpointState }) => endpointState?.status === 'rejected',
      onQueryStarted: async (_user, { dispatch, getState, queryFulfilled }) => {
        const readShipping = () => (getState() as unknown as RootState).addressInfo.shippingAddress;
        const heldBefore = readShipping();
        const answer = await queryFulfilled.catch(() => undefined);
        if (!answer) return;
        // What she has picked since this was asked is where her order goes.
        const held = readShipping();
        const hasPicked = held !== heldBefore && isHeld(held);
        dispatch(addDefaultAddress(answer.data));
        if (!hasPicked) dispatch(addShippingAddress(answer.data));
      },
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

/** Finds the state and the city of a pincode. */
export const getAddressByPincodeApi = (
  pincode: string,
  signal?: AbortSignal,
): Promise<PincodeDetails> =>
  withFailureText('errorfailedtogetaddressdetails', async () => {
    const url = apiEndpoints.getAddressDetailsByPincodeUrl;
    try {
      return await request<PincodeDetails>(url, { query: { pincode }, signal });
    } catch (error) {
      const context = `getAddressByPincodeApi | API: ${url}?pincode=${pincode}`;
      if (!signal?.aborted) recordErrorHandler(error, context);
      throw error;
    }
  });
