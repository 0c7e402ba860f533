import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { beginRead, fit, inTurn, noteSaved, request, withFailureText } from '@/core/requests';
import { getStoreState, type AppThunk } from '@/core/state';

import { findTyped, isNew } from './addresses';
import { getUserListOfAddress } from './selectors';
import { addressShape } from './shapes';
import type { AddressChangeReply, PincodeDetails, UserAddress } from './types';

interface OfUser {
  userId: string;
}

/** For whatever changes an address. */
export const saveInTurn = inTurn();

/** A call that changes an address. Any other reply than a success is a failure. */
const change = (url: string, method: 'POST' | 'PUT', body: UserAddress, saved = body) => ({
  url,
  method,
  body,
  read: (reply: unknown) => {
    if ((reply as AddressChangeReply | null)?.result !== 'Success') throw new Error('Refused');
    const { listOfAddress, defaultAddress } = getStoreState()!.addressInfo;
    const replaced = saved.isDefault ? [defaultAddress, ...listOfAddress] : [];
    const changes = [...replaced.map(({ id }) => ({ id, isDefault: false })), saved];
    for (const { id, ...news } of changes) {
      if (id !== undefined) noteSaved<UserAddress>(addressShape, { id, ...news });
    }
    return reply;
  },
});

/** The farmer's delivery addresses. The `addressInfo` slice takes up what comes, and holds it for all screens. */
export const addressApiSlice = appApi.injectEndpoints({
  endpoints: (build) => ({
    getUserAddress: build.query<UserAddress[], OfUser>({
      query: (query) => {
        const held = getUserListOfAddress(getStoreState()!);
        return {
          url: apiEndpoints.getUserAddressById,
          query: { ...query },
          shape: addressShape,
          // What she has added since then can't be in the answer.
          read: (reply) => {
            // Without an id it is none that an order or a change could name.
            const answer = (reply as UserAddress[]).filter((address) => !isNew(address));
            const known = [...held, ...answer];
            const added = getUserListOfAddress(getStoreState()!).filter(
              (address) => isNew(address) && !findTyped(known, address),
            );
            return [...answer, ...added];
          },
        };
      },
      providesTags: ['Address'],
    }),

    getUserDefaultAddress: build.query<UserAddress, OfUser>({
      query: (query) => {
        const bringUpToDate = beginRead(addressShape);
        return {
          url: apiEndpoints.getDeFaultAddressOfUser,
          query: { ...query },
          read: (reply) => {
            // A farmer without addresses gets an empty record, or something else that is none.
            const address = (reply as UserAddress | null)?.id === undefined ? {} : reply;
            // What she has changed of it since, or made the default one in its place, is in the store.
            const isCurrent = bringUpToDate([address])[0] === address;
            return isCurrent ? address : getStoreState()!.addressInfo.defaultAddress;
          },
        };
      },
      providesTags: ['Address'],
    }),

    saveAddressPost: build.mutation<AddressChangeReply, UserAddress>({
      query: (body) => change(apiEndpoints.saveUserAddressUrl, 'POST', body),
      invalidatesTags: ['Address'],
    }),
    updateUserAddressPut: build.mutation<AddressChangeReply, UserAddress>({
      query: (body) => change(apiEndpoints.updateUserAddressUrl, 'PUT', body),
      invalidatesTags: ['Address'],
    }),
    deleteUserAddressPut: build.mutation<AddressChangeReply, Pick<UserAddress, 'id'>>({
      query: (body) =>
        change(apiEndpoints.deleteUserAddressUrl, 'PUT', body, { ...body, isDeleted: true }),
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
