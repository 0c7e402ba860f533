/*
 * Asks for the addresses of the current user while online, reports a failed request together with
 * its call, and returns the query's answer with the list from the store as its data.
 */
import { useEffect } from 'react';

import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';

import { useGetUserAddressQuery } from './addressApi';
import { getUserListOfAddress } from './selectors';

/** The farmer's addresses, read when a screen opens that needs them. */
export function useAddressList() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const answer = useGetUserAddressQuery({ userId }, { skip: !isOnline || !userId });
  const { error } = answer;
  useEffect(() => {
    const call = `${apiEndpoints.getUserAddressById}?userId=${userId}`;
    if (error) recordErrorHandler(error, `getUserAddress | API: ${call}`);
  }, [error, userId]);
  const addresses = useAppSelector(getUserListOfAddress);
  // As long as the answer has no data, `data` stays empty too, even if the selector already finds
  // addresses.
  return { ...answer, data: answer.data && addresses };
}
