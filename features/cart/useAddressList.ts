import { useAppSelector } from '@/core/state';

import { useGetUserAddressQuery } from './addressApi';
import { getUserListOfAddress } from './selectors';

/** The farmer's addresses, read when a screen opens that needs them. */
export function useAddressList() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const answer = useGetUserAddressQuery({ userId }, { skip: !isOnline || !userId });
  const addresses = useAppSelector(getUserListOfAddress);
  return { ...answer, data: answer.data && addresses };
}
