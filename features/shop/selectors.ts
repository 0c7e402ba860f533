import { useAppSelector } from '@/core/state';

/** Units in the cart, for its badge. */
export const useGetTotalItemsInCart = (): number =>
  useAppSelector(({ newVivuDaved }) => newVivuDaved.totalNoOfItemsinCart || 0);
