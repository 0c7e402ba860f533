/*
 * Adds the store's requests to the shared `appApi`. Each endpoint turns its argument into a
 * description of a request (address, method, query, body) and says how the reply becomes one of
 * the app's types: through a `shape`, a `read` function or `expects`. Lists of products go through
 * `page` and `readPage`, so they share one set of paging defaults and one reader. The wish list is
 * tied together by a tag: its two mutations invalidate what `getWishListProducts` provides. The
 * other endpoints don't affect each other's replies.
 */
import { appApi } from '@/core/api';
import { apiEndpoints } from '@/core/endpoints';
import { fit, type Shape } from '@/core/requests';
import type {
  CheckoutDetails,
  CheckoutReply,
  CheckoutRequest,
  DiscountCoupon,
  DiscountValidateRequest,
} from '@/features/cart';

import {
  bannerShape,
  beginWishlist,
  brandShape,
  categoryShape,
  dynamicCollectionShape,
  filterShape,
  readPage,
  readProduct,
} from './shapes';
import type {
  DynamicCollection,
  ProductFilter,
  ProductMap,
  StoreBanner,
  StoreBrand,
  StoreCategory,
  StoreProduct,
  StoreSettings,
  WishlistEntry,
  WishlistProduct,
} from './types';

interface Page {
  /**
   * Counts from 1, which is also what `page` fills in when it is left out.
   */
  pageNum?: number;
  /** Usually 10. */
  pageSize?: number;
}

interface PageForUser extends Page {
  userId: string;
}

/**
 * The handles travel in the body, the page numbers in the query. `from` is for the code that
 * handles the reply and isn't sent.
 */
interface CollectionPage extends Page {
  /** Handles of the collections. */
  payload: string[];
  /** The list that the page is added to. */
  from?: string;
}

/** Links shared for a product. */
interface ProductLink {
  productId: string;
  handleName: string;
  utmSource: string;
  utmMedium: string;
  utmCampaign: string;
  title: string;
  imageUrl?: string;
}

/**
 * Picks just the two paging values, so whatever else a caller leaves in the argument, such as
 * `from`, stays out of the query. Defaults stand in for undefined only: `{ pageNum: 3 }` gives
 * page 3 of size 10, while a `pageNum` of 0 is sent as 0.
 */
const page = ({ pageNum = 1, pageSize = 10 }: Page) => ({ pageNum, pageSize });
/**
 * Takes the address first and returns the `query` function of an endpoint, so lists that differ
 * only in their address share this code. `userId` is split off because `page` would drop it.
 */
const pageForUser =
  (url: string) =>
  ({ userId, ...rest }: PageForUser) => ({ url, query: { userId, ...page(rest) }, read: readPage });
/**
 * `as const` keeps the method typed as the literal 'POST'; without it the type would widen to any
 * string.
 */
const collectionPage = ({ payload, ...rest }: CollectionPage) =>
  ({
    url: apiEndpoints.getProductsByCollectionHandle,
    method: 'POST',
    query: page(rest),
    body: payload,
    read: readPage,
  }) as const;

/**
 * The minimum is a number for a reason: `getCartTotals` compares the total with it, and an
 * undefined one would become NaN and make the coupon lapse. With 0 there is no minimum.
 */
const couponShape: Shape<DiscountCoupon> = { name: '', minimumPurchaseRequirements: 0 };

/** What the store shows changes by the minute: a reply isn't kept when no screen shows it. */
const keepUnusedDataFor = 1;

/**
 * Requests of the store. A query's reply is shared by the screens that ask the same, a mutation is
 * sent at each call. `storeReducer.ts` copies most replies into the `newVivuDaved` slice.
 */
export const productsApiSlice = appApi.injectEndpoints({
  // `keepUnusedDataFor` is counted in seconds from the moment the last subscriber of a query is
  // gone. Mutations have no such entry by argument, so asking twice sends two requests.
  endpoints: (build) => ({
    getNativeStorefrontAppSettings: build.query<{ configuration?: Partial<StoreSettings> }, object>(
      {
        // `configuration` and each setting in it may be missing, so readers need a fallback for
        // each value they use.
        query: () => ({ url: apiEndpoints.getNativeStoreFrontConfigUrl, expects: 'record' }),
        keepUnusedDataFor,
      },
    ),
    getVivuDavedDynamicCollections: build.mutation<DynamicCollection[], object>({
      // A mutation although it only reads: each call fetches anew, and the reply isn't shared by
      // argument.
      query: () => ({
        url: apiEndpoints.getVivuDavedHomeDynamicCollectionsUrl,
        shape: dynamicCollectionShape,
      }),
    }),
    /** Their names come in the farmer's language: with another one they are asked for again. */
    getVivuDavedHomeCategories: build.query<StoreCategory[], { language?: string | null }>({
      // The language isn't put into the request here. It matters as part of the argument, which is
      // the cache key: a change from "en" to "hi" makes a new entry and so a new request.
      query: () => ({ url: apiEndpoints.getVivuDavedHomeCategoriesUrl, shape: categoryShape }),
      keepUnusedDataFor,
    }),
    getVivuDavedHomeBrands: build.query<StoreBrand[], { userId: string }>({
      // The whole argument becomes the query, so a field added to its type is sent as well.
      query: (query) => ({
        url: apiEndpoints.getVivuDavedHomeBrandsUrl,
        query,
        shape: brandShape,
      }),
      keepUnusedDataFor,
    }),
    getBrandsBasedOnShowIn: build.query<StoreBrand[], { showIn?: string }>({
      // The default is applied after the cache key is made: `{}` and `{ showIn: 'home' }` send the
      // same request but are kept as two entries.
      query: ({ showIn = 'home' }) => ({
        url: apiEndpoints.getBrandsBasedOnTypeUrl,
        query: { showIn },
        shape: brandShape,
      }),
      keepUnusedDataFor,
    }),
    getSeasonalSaleCategories: build.query<StoreCategory[], { categoriesType?: string }>({
      // `categoriesType` goes out under the name `showIn`.
      query: ({ categoriesType = 'home' }) => ({
        url: apiEndpoints.getBrandsBasedOnTypeUrl,
        query: { showIn: categoriesType },
        shape: categoryShape,
      }),
      keepUnusedDataFor,
    }),
    getBannersBasedOnType: build.query<StoreBanner[], { type?: string }>({
      query: ({ type = 'home' }) => ({
        url: apiEndpoints.getBannersBasedOnTypeUrl,
        query: { type },
        shape: bannerShape,
      }),
      keepUnusedDataFor,
    }),
    getProductsFilters: build.query<unknown, void>({
      // A bare path without `shape` or `read`, so the reply stays `unknown` and callers must check
      // it themselves.
      query: () => 'native-service/api/products/get-product-filters',
      keepUnusedDataFor,
    }),
    getProductFiltersData: build.query<ProductFilter, { input?: string; lang?: string }>({
      // Both values have defaults, so an empty argument still sends a full query; `lang` goes out
      // as `language`.
      query: ({ input = '', lang = 'en' }) => ({
        url: apiEndpoints.getProductFiltersUrl,
        query: { input, language: lang },
        expects: 'record',
        // The queries with a `shape` here return lists. This reply is a single record, so it is
        // fitted to its shape through `read`.
        read: (reply) => fit(filterShape, reply),
      }),
      keepUnusedDataFor,
    }),

    // Lists of products, page by page
    getProductsByHandlesAPI: build.mutation<ProductMap, CollectionPage>({ query: collectionPage }),
    getHorizantalProductsAPI: build.mutation<ProductMap, CollectionPage>({ query: collectionPage }),
    getRecommendedProducts: build.query<ProductMap, PageForUser>({
      query: pageForUser(apiEndpoints.getRecommendedProductsUrl),
      keepUnusedDataFor,
    }),
    getTopSearchedProducts: build.query<ProductMap, PageForUser>({
      query: pageForUser(apiEndpoints.getTopSearchedProductsUrl),
      keepUnusedDataFor,
    }),
    getProductsBasedOnLocation: build.query<ProductMap, PageForUser>({
      query: pageForUser(apiEndpoints.getProductsBasedOnLocationUrl),
      keepUnusedDataFor,
    }),
    getInfinityScrollProducts: build.query<ProductMap, PageForUser>({
      query: pageForUser(apiEndpoints.getBestSellingProductsOnHomePageUrl),
      keepUnusedDataFor,
    }),
    getSimilarProductsByProductId: build.mutation<ProductMap, Page & { productId: string }>({
      // Sent as a POST, yet the product and the page stand in the query and there is no body.
      query: ({ productId, ...rest }) => ({
        url: apiEndpoints.getSimilarProductsByProductIDUrl,
        method: 'POST',
        query: { productId, ...page(rest) },
        read: readPage,
      }),
    }),
    getVivuDavedSearchProducts: build.mutation<
      ProductMap,
      Page & { queryString?: string; from?: string }
    >({
      // The text is sent as `query`, and `from` is dropped by `page`. The cursor is the same for
      // each page, so `pageNum` alone moves through the results.
      query: ({ queryString = '', ...rest }) => ({
        url: apiEndpoints.getVivuDavedSearchProductsUrl,
        query: { query: queryString, ...page(rest), cursor: 'DEFAULT' },
        read: readPage,
      }),
    }),

    // One product
    getProductDetailsByID: build.query<StoreProduct, { productId: string }>({
      query: (query) => ({
        url: apiEndpoints.getProductDetailsByIdUrl,
        query,
        expects: 'record',
        read: readProduct,
      }),
      keepUnusedDataFor,
    }),
    getProductDetailsByHandle: build.query<StoreProduct, { productHandle: string }>({
      // Read by the same `readProduct` as the request by id, but cached apart: a product asked for
      // both ways is fetched twice.
      query: ({ productHandle }) => ({
        url: apiEndpoints.getProductDetailsByHandleUrl,
        query: { handleName: productHandle },
        expects: 'record',
        read: readProduct,
      }),
      keepUnusedDataFor,
    }),
    generateProductDeeplink: build.mutation<{ shortlink?: string }, ProductLink>({
      query: (body) => ({ url: apiEndpoints.productShareDeepLinkUrl, method: 'POST', body }),
    }),

    // The wish list. It is read again after each change, also after a failed one, which may have arrived.
    getWishListProducts: build.query<Record<string, WishlistProduct>, string>({
      // The argument is the bare user id. `beginWishlist` is called here, not handed over as
      // `readProduct` is, so each request gets the result of its own call. After an invalidation
      // the list is fetched again while a screen uses it; otherwise its cached reply is dropped.
      query: (userId) => ({
        url: apiEndpoints.getWishListProductsUrl,
        query: { userId },
        read: beginWishlist(),
      }),
      providesTags: ['wishlistproducts'],
      keepUnusedDataFor,
    }),
    addProductToWishlist: build.mutation<
      unknown,
      { apiPayload: WishlistEntry; pDetails: StoreProduct }
    >({
      // `pDetails` isn't sent. It stays in the mutation's original argument, where code that
      // handles the action can read the product.
      query: ({ apiPayload }) => ({
        url: apiEndpoints.addWishlistProductUrl,
        method: 'POST',
        body: apiPayload,
      }),
      invalidatesTags: ['wishlistproducts'],
    }),
    updateWishListProduct: build.mutation<
      { isError?: boolean } | null,
      { apiPayload: { id: string; isRemoved: true }; productId: string }
    >({
      // Removing is an update with `isRemoved: true`, addressed by the `id` in the payload;
      // `productId` isn't sent.
      query: ({ apiPayload }) => ({
        url: apiEndpoints.removeWishListProductUrl,
        method: 'PUT',
        body: apiPayload,
      }),
      invalidatesTags: ['wishlistproducts'],
    }),

    // Cart and checkout
    getCartProductsPricePost: build.query<ProductMap, string[]>({
      // A query in spite of the POST, so the cart's prices are cached by the list of ids. Order
      // counts: `['1', '2']` and `['2', '1']` are two entries.
      query: (productZud) => ({
        url: apiEndpoints.getCartProductsByProductids,
        method: 'POST',
        body: productZud,
        read: readPage,
      }),
      keepUnusedDataFor,
    }),
    getVivuDavedAvailableDiscounts: build.query<DiscountCoupon[], void>({
      query: () => ({
        url: `${apiEndpoints.getDiscountCoupons}?discountClass=''`,
        shape: couponShape,
      }),
      keepUnusedDataFor,
    }),
    validateDiscountCoupon: build.mutation<unknown, DiscountValidateRequest>({
      query: (body) => ({
        url: apiEndpoints.validateDiscountUrl,
        method: 'POST',
        body,
        mayBeEmpty: true,
      }),
    }),
    vivuDavedCreateCartPost: build.mutation<unknown, object>({
      query: (body) => ({ url: apiEndpoints.createShopifyCart, method: 'POST', body }),
    }),
    vivuDavedCreateCheckout: build.mutation<CheckoutReply, { payload?: CheckoutRequest }>({
      // Without a payload an empty object is sent, so the request has a body either way.
      query: ({ payload }) => ({
        url: apiEndpoints.createCheckoutUrl,
        method: 'POST',
        body: payload ?? {},
      }),
    }),
    getCheckoutDetailsById: build.mutation<CheckoutDetails, { checkoutId: string }>({
      // A mutation, so each call asks for the checkout's present state and never gets a cached
      // one.
      query: (query) => ({ url: apiEndpoints.getCheckoutDetailsUrl, query, expects: 'record' }),
    }),
  }),
});
