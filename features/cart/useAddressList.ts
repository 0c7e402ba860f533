import { useAppSelector } from '@/core/state';

import { useGetUserAddressQuery } from './addressApi';

/** The farmer's addresses, read when a screen opens that needs them. */
export function useAddressList() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  return useGetUserAddressQuery({ userId }, { skip: !isOnline || !userId });
}
