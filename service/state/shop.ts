import type { WishlistItem } from '@/features/shop/types';

/** What farmers leave in the store while the service runs. */
export interface ShopState {
  /** By user id, then by product id. */
  wishlists: Map<string, Map<string, WishlistItem>>;
  /** How often a product was found by a search. */
  searched: Map<string, number>;
}

export const createShopState = (): ShopState => ({ wishlists: new Map(), searched: new Map() });
