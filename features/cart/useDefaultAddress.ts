import { useAppSelector } from '@/core/state';

import { useGetUserDefaultAddressQuery } from './addressApi';

/**
 * Keeps the farmer's default address at hand. Its answer takes the place of the address that she has
 * picked for the next order, so it is read once and after each change of her addresses, and not each
 * time that a screen opens or the network is back.
 */
export function useDefaultAddress() {
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  return useGetUserDefaultAddressQuery(
    { userId },
    { skip: !isOnline || !userId, refetchOnMountOrArgChange: false },
  );
}
