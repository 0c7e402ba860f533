/*
 * Serves the store's products as paged lists, search results and lookups by id or handle. Lists
 * are put together from the catalogue and cut by `toPage`. Search also counts what it finds in
 * `state.shop.searched`, and the list of top searches is sorted by those counts. Lookups of one
 * product refuse with 404 when nothing matches, while lookups of several leave the unknown ones
 * out.
 */
import { randomBytes } from 'node:crypto';

import type { StoreProduct } from '@/features/shop/types';

import { refusal, type Call, type Route } from '../../frame';
import { inLanguage } from '../../languages';
import {
  catalogue,
  findProduct,
  productsIn,
  productsLike,
  searchProducts,
  toPage,
} from '../../state/catalogue';
import { crops } from '../../state/crops';
import { idOf } from '../../state/ids';

import { shelves } from './home';

/** Each call wants another order of the same products, the same one at every page. */
const shuffledBy = (seed: string): StoreProduct[] =>
  [...catalogue].sort((one, other) =>
    idOf(seed + one.productId).localeCompare(idOf(seed + other.productId)),
  );

/**
 * Required here are the user and both paging fields.
 */
const pages = (path: string, products: (call: Call) => StoreProduct[]): Route => ({
  method: 'GET',
  path: `native-service/api/products/${path}`,
  requires: { query: ['userId', 'pageNum', 'pageSize'] },
  // The whole list is built again for each page, so `products` must return the same order every
  // time, or pages would repeat some products and miss others.
  reply: (call) => toPage(products(call), call.query),
});

const mostSearched = ({ state }: Call) => {
  // A product that no search has counted stands at 0.
  const count = ({ productId }: StoreProduct) => state.shop.searched.get(productId) ?? 0;
  // Only front page products are ranked, however often others are found. Sorting is stable, so
  // equal counts keep their earlier order.
  return productsIn(['frontpage']).sort((one, other) => count(other) - count(one));
};

/** The products have English names; she looks for a crop or a kind in the words of her own language. */
const toEnglish = (text: string, language: string) =>
  [...Object.values(crops).map(({ name }) => name), ...shelves.map(({ title }) => title)].reduce(
    (translated, name) => translated.replace(inLanguage(name, language), name.en),
    text,
  );

function search({ state, query, language }: Call) {
  // Names are replaced one by one, crops first and then shelf titles: the Hindi `बीज` becomes
  // `Seeds`. Words that match no name stay as typed.
  const found = searchProducts(toEnglish(query.query!, language));
  // Counts the top three of the full result, whichever page was asked for; a product at 2 goes to
  // 3.
  for (const { productId } of found.slice(0, 3)) {
    state.shop.searched.set(productId, (state.shop.searched.get(productId) ?? 0) + 1);
  }
  return toPage(found, query);
}

function productOr404(product: StoreProduct | undefined): StoreProduct {
  if (!product) throw refusal(404, 'There is no such product');
  return product;
}

/**
 * Compares strictly, so a handle that isn't a string finds nothing.
 */
const withHandle = (handle: unknown) => catalogue.find((product) => product.handle === handle);
/**
 * A body that isn't an array counts as an empty list, so the routes below answer with nothing
 * instead of failing. Numeric ids become strings.
 */
const list = (body: unknown) => (Array.isArray(body) ? body.map(String) : []);

/**
 * In `get-home-infinity-products` the set keeps first occurrences, so front page products lead and
 * the rest of the catalogue follows. It compares objects by identity, which works as long as
 * `productsIn` returns the catalogue's own objects.
 */
export const productRoutes: Route[] = [
  {
    method: 'POST',
    path: 'native-service/api/home/get-products-by-collection-handle',
    reply: ({ body, query }) => toPage(productsIn(list(body)), query),
  },
  pages('get-recommended-products', ({ user }) => shuffledBy(`for ${user.id}`)),
  pages('get-location-based-products', ({ user }) =>
    shuffledBy(`in ${user.address?.state ?? 'India'}`),
  ),
  pages('get-top-searched-products', mostSearched),
  pages('get-home-infinity-products', () => [
    ...new Set([...productsIn(['frontpage']), ...catalogue]),
  ]),
  {
    method: 'POST',
    path: 'native-service/api/products/get-similarproducts-by-productid',
    requires: { query: ['productId'] },
    reply: ({ query }) => toPage(productsLike(query.productId!), query),
  },
  {
    method: 'GET',
    path: 'native-service/api/products/search',
    requires: { query: ['query', 'pageNum', 'pageSize', 'cursor'] },
    reply: search,
  },
  {
    method: 'GET',
    path: 'native-service/api/products/get-product-by-id',
    requires: { query: ['productId'] },
    reply: ({ query }) => productOr404(findProduct(query.productId)),
  },
  {
    method: 'GET',
    path: 'native-service/api/products/get-products-by-product-handle-name',
    requires: { query: ['handleName'] },
    reply: ({ query }) => productOr404(withHandle(query.handleName)),
  },
  {
    method: 'POST',
    path: 'native-service/api/products/get-products-by-products-handle',
    // Keeps the order of the request, but unknown handles are dropped, so positions may not line
    // up with it.
    reply: ({ body }) => list(body).map(withHandle).filter(Boolean),
  },
  {
    method: 'POST',
    path: 'native-service/api/products/get-cartproducts-by-productids',
    version: '1.0',
    // Keyed by product id, so an id sent twice appears once and an unknown one has no entry.
    reply: ({ body }) =>
      Object.fromEntries(
        list(body)
          .map(findProduct)
          .filter((product) => product !== undefined)
          .map((product) => [product.productId, product]),
      ),
  },
  {
    method: 'POST',
    path: 'native-service/api/products/create/deeplink',
    requires: { body: ['productId', 'handleName', 'utmSource', 'utmMedium', 'utmCampaign'] },
    // Five random bytes give a code of seven characters, a new one at each call.
    reply: ({ origin }) => ({
      shortlink: `${origin}share/${randomBytes(5).toString('base64url')}`,
    }),
  },
];
