/*
 * Holds the store's state: product lists by name, the cart with its totals and coupon, recent
 * searches, and the banners, brands, categories, filters and settings that the service sends. A
 * cart change goes through changeCart, which builds a new cart from the plain state and has the
 * totals worked out again with it, so the two stay in step. Answers of the API arrive through
 * matchers, which use the arguments of the request to choose where an answer goes; pages of
 * products are merged into their list. Clearing the user's data brings everything back to the
 * initial state.
 */
import { createSlice, original, type PayloadAction, type WritableDraft } from '@reduxjs/toolkit';

import { answersOf } from '@/core/api/answers';
import { USER_DATA_CLEARED } from '@/core/state/userData';
import type { DiscountCoupon } from '@/features/cart';

import type { productsApiSlice } from './api';
import { getCartTotals, getDiscount, getNetAmount, noCoupon } from './cartTotals';
import { PRODUCTS_FROM } from './constants';
import { getProductType, mergePage } from './productLists';
import { storeSettingsData } from './storeSettings';
import type {
  CartAuth,
  CartLine,
  DynamicCollection,
  NewVivuDavedState,
  ProductList,
  ProductMap,
  ProductVariant,
  StoreId,
  StoreProduct,
  WishlistProduct,
} from './types';

/**
 * Both the initial state and what clearing the user's data returns to. The named lists have to
 * exist from the start, because some reducers write into homeScreenProducts and wishListProducts
 * without checking for them.
 */
const emptyStore: NewVivuDavedState = {
  nativeStoreAppSettings: storeSettingsData,
  vivuDavedBanners: [],
  farmMachineryBanners: [],
  dynamicCollections: [],
  categories: [],
  brands: [],
  farmMachineryBrands: [],
  products: {
    otherProducts: {},
    recomndProducts: {},
    mostYieldProducts: {},
    homeScreenProducts: {},
    wishListProducts: {},
    topSearchProducts: {},
    similarProducts: {},
  },
  cart: {},
  total: 0,
  discount: 0,
  totalNetAmount: 0,
  totalNoOfItemsinCart: 0,
  totalShippingCharges: 0,
  discountName: '',
  showDiscountModel: false,
  appliedDiscount: {},
  availableDiscounts: {},
  recentSearches: [],
  eventCartItems: [],
  productFilters: {},
  seasonalSaleCategories: [],
};

/** One size's new quantity in the cart. */
export interface CartChange {
  /**
   * The key of the product in the cart, which holds one entry per product with all its sizes
   * inside.
   */
  productId: string;
  /**
   * Serves as an object key, so a number and its text mean the same size.
   */
  variantId: StoreId;
  /** The product as she sees it; not needed for what lies in the cart. */
  pDetails?: StoreProduct;
  /** 0 takes the size out. */
  qty?: number;
  /** Source of the list that shows the product. */
  type?: string;
  /** Shipping and discount follow its settings. */
  auth: CartAuth;
  /**
   * When missing, the size counts as available, so a sold-out mark has to be sent again with each
   * later change to last.
   */
  isVarientAvailable?: boolean;
  /**
   * updatedPrice counts only together with this flag; with the flag but no price, the price
   * becomes 0.
   */
  shouldUpdatedPrice?: boolean;
  updatedPrice?: number;
  /**
   * Takes over the three stock fields below as a set: a missing quantity becomes 0, missing
   * management null and a missing policy 'deny'. It also leaves the selected size as it was.
   */
  updateStockInfo?: boolean;
  varientInventoryQty?: number;
  /**
   * Null and missing are both stored as null here.
   */
  varientInventoryMgt?: string | null;
  varientInventoryPolicy?: string;
}

const maxRecentSearches = 5;

/**
 * A size that was taken out stays in the product's map with 0, and one that was never in the cart
 * has no quantity; neither counts.
 */
const isInCart = ({ cartQty = 0 }: ProductVariant) => cartQty > 0;

/**
 * Works out the fields of the state that a cart change replaces, without touching the state or the
 * given product. The caller lays the result over the old state, so an empty object means no
 * change.
 */
function changeCart(state: NewVivuDavedState, change: CartChange): Partial<NewVivuDavedState> {
  // A missing qty means 0. A change that is just about price or stock therefore has to send the
  // present quantity along, or it takes the size out.
  const { productId, variantId, qty = 0, type = PRODUCTS_FROM.OTHER, pDetails } = change;
  // The cart's copy goes before the one on screen, because it holds the quantities of the other
  // sizes.
  const product: StoreProduct | undefined = state.cart[productId] ?? pDetails;
  const held = product?.mapVariant[variantId];
  // A size that comes in costs what the farmer has just seen. The cart may know it from longer ago.
  const size = held && isInCart(held) ? held : (pDetails?.mapVariant[variantId] ?? held);
  // Reached when the product is neither in the cart nor sent along, or when neither copy knows the
  // size.
  if (!product || !size) return {};

  // Later entries override earlier ones: first the size as it was, then the quantity and
  // availability, then price and stock if the change carries them.
  const changed: ProductVariant = {
    ...size,
    cartQty: qty,
    isVariantAvailForSale: change.isVarientAvailable ?? true,
    ...(change.shouldUpdatedPrice && { price: change.updatedPrice ?? 0 }),
    ...(change.updateStockInfo && {
      inventoryQuantity: change.varientInventoryQty ?? 0,
      inventoryManagement: change.varientInventoryMgt ?? null,
      inventoryPolicy: change.varientInventoryPolicy ?? 'deny',
    }),
  };
  // A copy, since the map may belong to the store or to the caller. A size that the cart's product
  // did not know yet is added to it here.
  const mapVariant = { ...product.mapVariant, [variantId]: changed };
  // What the store has changed is no choice of hers.
  if (!change.updateStockInfo) {
    // Selects the changed size and deselects the others; with quantity 0 no size stays selected.
    // The entries were listed before the loop replaces them, so comparing with the changed object
    // still finds it.
    for (const [id, one] of Object.entries(mapVariant)) {
      mapVariant[id] = { ...one, selected: one === changed && qty > 0 };
    }
  }
  // The product remembers the list that the latest change came from, not the one it was first
  // added from.
  const cart = { ...state.cart, [productId]: { ...product, type, mapVariant } };
  // The product leaves once no size has a quantity. This deletes from the new cart object, not
  // from the state.
  if (!Object.values(mapVariant).some(isInCart)) delete cart[productId];
  // The old state stands in for the coupon, as it carries discount, discountName and
  // appliedDiscount. The coupon is thus judged anew against the changed cart.
  return { cart, ...getCartTotals(cart, state, change.auth?.appSettings.additionalSettings) };
}

type State = WritableDraft<NewVivuDavedState>;

/** The plain state: spreading a long list of drafts is slow. */
const plain = (state: State) => original(state) as NewVivuDavedState;

/**
 * The old list is read from the state as it was when the action came in, so changes made to the
 * draft earlier in the same reducer would not be seen.
 */
const addPage = (state: State, listName: string, page: ProductMap) => {
  state.products[listName] = mergePage(plain(state).products[listName], page);
};

/**
 * Banner types that have no entry here are left out of the state.
 */
const bannerFields = {
  home: 'vivuDavedBanners',
  'farm-machinery': 'farmMachineryBanners',
} as const;
const brandFields = { home: 'brands', 'brands.farm-machinery': 'farmMachineryBrands' } as const;

/**
 * Just the type of the API slice is imported, so this module does not load the API at run time.
 */
const answerTo = answersOf<typeof productsApiSlice.endpoints>();

const slice = createSlice({
  name: 'newVivuDaved',
  initialState: emptyStore,
  reducers: {
    setDynamicCollections: (
      state,
      { payload }: PayloadAction<{ dyCollections?: DynamicCollection[] }>,
    ) => {
      state.dynamicCollections = payload.dyCollections ?? [];
    },
    /** Makes an empty list, or empties the one there is. */
    addProductType: (state, { payload }: PayloadAction<{ productTypeName: string }>) => {
      state.products[payload.productTypeName] = {};
    },
    /** Whoever opens a list from its start empties it first. */
    clearProducts: (state, { payload }: PayloadAction<{ type?: string }>) => {
      // The source of a list is not its name in the state; getProductType translates it.
      state.products[getProductType(payload.type ?? PRODUCTS_FROM.OTHER)] = {};
    },
    // Returns a new state instead of editing the draft. Doing both in one reducer makes Immer
    // throw.
    addRemoveToFromCart: (state, { payload }: PayloadAction<CartChange>) => ({
      ...plain(state),
      ...changeCart(plain(state), payload),
    }),
    // Sets this one amount and leaves discount, shipping and net amount as they are;
    // addTotalNetAmount does the same for the net amount.
    addTotalAmount: (state, { payload = 0 }: PayloadAction<number | undefined>) => {
      state.total = payload;
    },
    addTotalNetAmount: (state, { payload = 0 }: PayloadAction<number | undefined>) => {
      state.totalNetAmount = payload;
    },
    // The totals are taken for an empty cart without a coupon, so a coupon does not outlive the
    // order it was used for.
    clearProductsInCart: (state) => ({ ...state, cart: {}, ...getCartTotals({}, noCoupon) }),
    /** The service has accepted the coupon. The cart can have fallen below what it asks for since. */
    addApplyDiscounts: (
      state,
      { payload: { item, auth } }: PayloadAction<{ item: DiscountCoupon; auth: CartAuth }>,
    ) => {
      const settings = auth.appSettings.additionalSettings;
      // The discount is worked out from the present total, not from the one at the time she
      // entered the coupon.
      const discount = getDiscount(state.total, item, settings?.maxDiscountOnCart);
      const coupon = { discount, discountName: item.name, appliedDiscount: item };
      const totals = getCartTotals(plain(state).cart, coupon, settings);
      // An empty discountName means that the coupon did not hold for this cart. Nothing is written
      // then, and an earlier coupon stays: with a total of 1000, one that asks for 1001 changes
      // nothing.
      if (totals.discountName) Object.assign(state, totals, { showDiscountModel: true });
    },
    // Total and shipping stay and the net amount is worked out with a discount of 0: a cart of
    // 1000 that cost 900 with its coupon costs 1000 again.
    clearAppliedDiscounts: (state) => ({
      ...state,
      ...noCoupon,
      totalNetAmount: getNetAmount(state.total, 0, state.totalShippingCharges),
    }),
    hideDiscountModel: (state) => {
      state.showDiscountModel = false;
    },
    // Lays the products over the list by id, so a known one is replaced and a new one added.
    // Unlike the pages below, they don't pass through mergePage.
    addInfinityScrollProducts: (state, { payload }: PayloadAction<ProductMap>) => {
      Object.assign(state.products.homeScreenProducts!, payload);
    },
    // Replaces the list with the products sent, or empties it when none are.
    clearInfinityScrollProducts: (
      state,
      { payload = {} }: PayloadAction<ProductMap | undefined>,
    ) => {
      state.products.homeScreenProducts = payload as ProductList;
    },
    /** The newest few texts, each once. */
    addRecentSearch: (state, { payload }: PayloadAction<{ searchKey: string }>) => {
      const { searchKey } = payload;
      // A text that is already there keeps its old place and does not become the newest.
      if (!searchKey || state.recentSearches.includes(searchKey)) return;
      // The newest stands last, so a sixth text pushes out the first.
      state.recentSearches = [...state.recentSearches, searchKey].slice(-maxRecentSearches);
    },
    removeRecentSearch: (state, { payload }: PayloadAction<{ searchKey: string }>) => {
      state.recentSearches = state.recentSearches.filter((text) => text !== payload.searchKey);
    },
    clearAllRecentSearches: (state) => {
      state.recentSearches = [];
    },
    updateStoreCartItemsForEventsData: (
      state,
      { payload }: PayloadAction<{ cartData: CartLine[] }>,
    ) => {
      // Kept beside the cart for events; replacing it changes neither the cart nor its totals.
      state.eventCartItems = payload.cartData;
    },
  },
  extraReducers: (builder) => {
    // Redux Toolkit demands that cases come before matchers.
    builder
      .addCase(USER_DATA_CLEARED, () => emptyStore)
      .addMatcher(answerTo('getBannersBasedOnType'), (state, { payload, meta }) => {
        const field = bannerFields[meta.arg.originalArgs.type as keyof typeof bannerFields];
        // The cast hides that the type may be unknown, in which case field is undefined; without
        // the check the answer would be stored under the key 'undefined'.
        if (field) state[field] = payload;
      })
      .addMatcher(answerTo('getBrandsBasedOnShowIn'), (state, { payload, meta }) => {
        // A request without showIn counts as one for the home screen. It fills the same field as
        // getVivuDavedHomeBrands, so the later answer stands.
        const { showIn = 'home' } = meta.arg.originalArgs;
        const field = brandFields[showIn as keyof typeof brandFields];
        if (field) state[field] = payload;
      })
      .addMatcher(answerTo('getVivuDavedHomeCategories'), (state, { payload }) => {
        state.categories = payload;
      })
      .addMatcher(answerTo('getVivuDavedHomeBrands'), (state, { payload }) => {
        state.brands = payload;
      })
      .addMatcher(answerTo('getSeasonalSaleCategories'), (state, { payload }) => {
        state.seasonalSaleCategories = payload;
      })
      .addMatcher(answerTo('getNativeStorefrontAppSettings'), (state, { payload }) => {
        // A null would hide the default of its setting, so it is dropped; false, 0 and empty text
        // are kept.
        const sent = Object.entries(payload?.configuration ?? {}).filter(
          ([, value]) => value !== null,
        );
        // Built on the defaults and not on the previous settings, so a setting that is no longer
        // sent falls back to its default.
        state.nativeStoreAppSettings = { ...storeSettingsData, ...Object.fromEntries(sent) };
      })
      .addMatcher(answerTo('getProductFiltersData'), (state, { payload, meta }) => {
        const { input, lang: language } = meta.arg.originalArgs;
        // Spaces are taken out, so 'Drip Kits' is kept under 'DripKits'; missing or blank input
        // goes under 'pFilter'. The language is not part of the key but stored with the filters,
        // so a read in another language replaces them.
        const key = input?.replaceAll(' ', '') || 'pFilter';
        state.productFilters[key] = { ...payload, language };
      })
      .addMatcher(answerTo('getProductsByHandlesAPI'), (state, { payload, meta }) =>
        addPage(state, meta.arg.originalArgs.from ?? 'otherProducts', payload),
      )
      .addMatcher(answerTo('getHorizantalProductsAPI'), (state, { payload, meta }) =>
        addPage(state, getProductType(meta.arg.originalArgs.from ?? ''), payload),
      )
      .addMatcher(answerTo('getRecommendedProducts'), (state, { payload }) =>
        addPage(state, 'recomndProducts', payload),
      )
      .addMatcher(answerTo('getTopSearchedProducts'), (state, { payload }) =>
        addPage(state, 'topSearchProducts', payload),
      )
      .addMatcher(answerTo('getProductsBasedOnLocation'), (state, { payload }) =>
        addPage(state, 'mostYieldProducts', payload),
      )
      .addMatcher(answerTo('getSimilarProductsByProductId'), (state, { payload }) =>
        addPage(state, 'similarProducts', payload),
      )
      .addMatcher(answerTo('getInfinityScrollProducts'), (state, { payload }) =>
        addPage(state, 'homeScreenProducts', payload),
      )
      .addMatcher(answerTo('getVivuDavedSearchProducts'), (state, { payload, meta }) => {
        // The pop-up's results would otherwise mix with the list on the screen beneath it.
        if (meta.arg.originalArgs.from !== 'searchModalPopUp') {
          addPage(state, 'otherProducts', payload);
        }
      })
      .addMatcher(answerTo('getWishListProducts'), (state, { payload }) => {
        // Replaces the whole list, so a product that the answer lacks disappears.
        state.products.wishListProducts = payload as ProductList;
      })
      // The id of its entry comes with the next read of the list; one that she has just left is no more.
      .addMatcher(answerTo('addProductToWishlist'), (state, { meta }) => {
        // The product comes from the request, as the list needs all its fields and not just the
        // service's confirmation.
        const { pDetails } = meta.arg.originalArgs;
        const product: WishlistProduct = { ...pDetails, wishListId: undefined };
        state.products.wishListProducts![pDetails.productId] = product;
      })
      .addMatcher(answerTo('updateWishListProduct'), (state, { payload, meta }) => {
        // The request can succeed while its answer reports an error; the product then stays on the
        // list.
        if (payload?.isError) return;
        delete state.products.wishListProducts![meta.arg.originalArgs.productId];
      });
  },
});

export const newVivuDavedReducer = slice.reducer;

export const {
  setDynamicCollections,
  addProductType,
  clearProducts,
  addRemoveToFromCart,
  addTotalAmount,
  addTotalNetAmount,
  clearProductsInCart,
  addApplyDiscounts,
  clearAppliedDiscounts,
  hideDiscountModel,
  addInfinityScrollProducts,
  clearInfinityScrollProducts,
  addRecentSearch,
  removeRecentSearch,
  clearAllRecentSearches,
  updateStoreCartItemsForEventsData,
} = slice.actions;
