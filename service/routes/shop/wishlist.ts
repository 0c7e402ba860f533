/*
 * Keeps a wishlist for each user in the shared state and serves it for listing, saving and
 * updating. Entries are stored under their product id but updated by the entry id that save gives
 * them, so update has to search. The product itself is looked up anew at each listing.
 */
import type { WishlistItem } from '@/features/shop/types';

import { refusal, type Call, type Route } from '../../frame';
import { findProduct } from '../../state/catalogue';
import { idOf } from '../../state/ids';

function wishlistOf({ state, user }: Call): Map<string, WishlistItem> {
  const { wishlists } = state.shop;
  // The first call for a user stores the empty map, so that later writes land in the state.
  if (!wishlists.has(user.id)) wishlists.set(user.id, new Map());
  return wishlists.get(user.id)!;
}

function save(call: Call) {
  const entry = call.body as unknown as WishlistItem;
  const productId = String(entry.productExternalId);
  if (!findProduct(productId)) throw refusal(404, 'There is no such product');
  // Saving a product again replaces its entry, as the product id is the key.
  wishlistOf(call).set(productId, { ...entry, id: idOf(`${call.user.id} likes ${productId}`) });
  return {};
}

function update(call: Call) {
  const wishlist = wishlistOf(call);
  // Without a match productId stays undefined, and isError becomes true.
  const [productId] = [...wishlist].find(([, { id }]) => id === call.body.id) ?? [];
  if (productId && call.body.isRemoved) wishlist.delete(productId);
  return { isError: !productId };
}

export const wishlistRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/wishlist/all',
    requires: { query: ['userId'] },
    reply: (call) =>
      Object.fromEntries(
        [...wishlistOf(call)].map(([productId, entry]) => [
          productId,
          { ...entry, mapProduct: { [productId]: findProduct(productId)! } },
        ]),
      ),
  },
  {
    method: 'POST',
    path: 'native-service/api/wishlist/save',
    requires: { body: ['productExternalId', 'userId', 'userExternalId', 'createdOn', 'updatedOn'] },
    reply: save,
  },
  {
    method: 'PUT',
    path: 'native-service/api/wishlist/update',
    requires: { body: ['id', 'isRemoved'] },
    reply: update,
  },
];
