import { beginRead, fit, ServiceError, type Shape } from '@/core/requests';
import { getStoreState } from '@/core/state';

import { getWishlistProducts } from './selectors';
import type {
  BannerData,
  DynamicCollection,
  ProductFilter,
  ProductMap,
  ProductOffer,
  ProductsCollectionEntry,
  ProductVariant,
  StoreBrand,
  StoreCategory,
  StoreProduct,
  WishlistItem,
  WishlistProduct,
} from './types';

/** How the records of the shop are where they arrive: with every field that the screens rely on. */

export const bannerShape: Shape<BannerData> = {
  id: '',
  bannerName: '',
  bannerMedia: [''],
  bannerDimensions: { height: 0 },
  displayOrder: 0,
};

export const brandShape: Shape<StoreBrand> = { id: '', title: '', name: '', url: '', imageUrl: '' };

export const categoryShape: Shape<StoreCategory> = { ...brandShape, contextId: '', color: '' };

export const dynamicCollectionShape: Shape<DynamicCollection> = { handleName: '', title: '' };

export const homeCollectionShape: Shape<Omit<ProductsCollectionEntry, 'productData'>> = {
  id: '',
  title: '',
  name: '',
};

export const filterShape: Shape<ProductFilter> = {
  subTypes: [
    {
      subTypeName: '',
      subTypeImage: '',
      collections: [{ collectionName: '', collectionImage: '', handle: '' }],
    },
  ],
};

const offerShape: Shape<ProductOffer> = { code: '', description: '' };

/** How the stock is kept isn't named: null and missing are two things there. */
const variantShape: Shape<ProductVariant> = {
  title: '',
  price: 0,
  compareAtPrice: 0,
  inventoryQuantity: 0,
};

const productShape: Shape<StoreProduct> = {
  productId: '',
  productName: '',
  productType: '',
  vendor: '',
  handle: '',
  deepLinkUrl: '',
  productImages: [''],
  originalSrc: '',
  rating: 0,
  position: 0,
  productDescription: '',
};

type Fields = Record<string, unknown>;

const getRecords = (map: unknown): [key: string, record: Fields][] =>
  Object.entries(map ?? {}).filter(
    ([, value]) => !!value && typeof value === 'object' && !Array.isArray(value),
  );

/** One product with its sizes. In a map its key tells the id too. */
export function readProduct(answer: unknown, key = ''): StoreProduct {
  const product = fit<StoreProduct>(productShape, answer);
  const productId = product.productId || key;
  const sizes = getRecords(product.mapVariant).map(([sizeKey, sent]) => {
    const size = fit<ProductVariant>(variantShape, sent);
    return { ...size, id: size.id ?? sizeKey, productId };
  });
  return {
    ...product,
    productId,
    productImages: product.productImages.filter(Boolean),
    ...(product.offers && { offers: fit<ProductOffer[]>([offerShape], product.offers) }),
    mapVariant: Object.fromEntries(sizes.map((size) => [size.id, size])),
  };
}

/** Lists of the store come as a map or as a list. An error text is neither, nor an empty list. */
function readEntries(reply: unknown) {
  const records = getRecords(reply);
  if (!reply || typeof reply !== 'object' || (!records.length && Object.keys(reply).length)) {
    throw new ServiceError('Records of the store were expected', 200, reply);
  }
  return records;
}

/** The products of a page, in order. */
export const readProducts = (reply: unknown): StoreProduct[] =>
  readEntries(reply).map(([key, answer]) => readProduct(answer, key));

/** The products of a page by id. */
export const readPage = (reply: unknown): ProductMap =>
  Object.fromEntries(readProducts(reply).map((product) => [product.productId, product]));

/**
 * The wish list by product id, each product with the fields of its entry. One that the store has no
 * more keeps its id, so that it can be taken off the list.
 */
const readWishlist = (reply: unknown): Record<string, WishlistProduct> =>
  Object.fromEntries(
    readEntries(reply).map(([, answer]) => {
      const { mapProduct, ...entry } = answer as unknown as WishlistItem;
      const productId = String(entry.productExternalId ?? '');
      const product = readProduct({ ...entry, productId, ...mapProduct?.[productId] });
      return [productId, { wishListId: entry.id, ...product }];
    }),
  );

/** Whether the product with this id is on her wish list. */
interface Wish {
  id: string;
  isOn: boolean;
}

export const wishShape: Shape<Wish> = { id: '', isOn: false };

/** Begins a read of the wish list. What she puts on it or takes off until the answer comes holds. */
export function beginWishlist() {
  const bringUpToDate = beginRead(wishShape);
  return (reply: unknown): Record<string, WishlistProduct> => {
    const listed = readWishlist(reply);
    const held = getWishlistProducts(getStoreState()!);
    const wishes = Object.keys({ ...listed, ...held }).map((id): Wish => ({
      id,
      isOn: id in listed,
    }));
    return Object.fromEntries(
      bringUpToDate(wishes)
        .filter(({ isOn }) => isOn)
        .map(({ id }) => [id, listed[id] ?? held[id]!]),
    );
  };
}
