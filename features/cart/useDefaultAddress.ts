import { useAppSelector } from '@/core/state';

import { useGetUserDefaultAddressQuery } from './addressApi';

/** Keeps the farmer's default address at hand, and with it where her next order goes. */
export function useDefaultAddress() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  return useGetUserDefaultAddressQuery({ userId }, { skip: !isOnline || !userId });
}
