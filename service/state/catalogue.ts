/*
 * Builds the store's products once, when the module loads, and answers lookups, searches and pages
 * from that one list. `catalogue` keeps the order of `goods`, and `collectionsOf` pairs the two by
 * position, so neither may be sorted or filtered in between. The finding functions return lists
 * that `toPage` can cut into pages.
 */
import type { ProductMap, StoreProduct } from '@/features/shop/types';

import { goods, makers, type Good, type MakerKey } from './goods';

/**
 * Each run of other characters becomes one hyphen, and one at either end is cut off: `Neem Oil (1
 * L)` gives `neem-oil-1-l`.
 */
const kebab = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export const makerHandle = (maker: MakerKey) => kebab(makers[maker]);

/** The store's ids have 13 digits, those of its sizes 14. */
const firstProductId = 7_400_000_000_101;
/**
 * Each product has ten numbers for its sizes. The second size of the third product is
 * 42100000000001 + 20 + 1 = 42100000000022. An eleventh size would take the first number of the
 * next product.
 */
const firstVariantId = 42_100_000_000_001;

const html = ({ about, use }: Good) =>
  `<p>${about}</p><p><strong>How to use</strong></p><p>${use}</p>`;

function toProduct(good: Good, index: number): StoreProduct {
  // Without an id of its own a product is numbered by its place, so moving it in `goods` changes
  // its id.
  const productId = good.id ?? String(firstProductId + index);
  const handle = kebab(good.name);
  return {
    productId,
    id: productId,
    productName: good.name,
    productType: good.type,
    vendor: makers[good.maker],
    handle,
    deepLinkUrl: '',
    productImages: good.picture ? [`products/${good.picture}.png`] : [],
    originalSrc: '',
    position: 0,
    rating: good.rating ?? 0,
    productDescription: html(good),
    offers: good.collections.includes('hand-picked-deals')
      ? [{ code: 'SOWING10', description: '10% off on orders above ₹500' }]
      : [],
    mapVariant: Object.fromEntries(
      good.sizes.map(([title, price, compareAtPrice, stock = 80], place) => {
        const id = firstVariantId + index * 10 + place;
        return [
          id,
          {
            id,
            productId,
            title,
            price,
            compareAtPrice: compareAtPrice ?? 0,
            inventoryManagement: good.stockRule === 'notCounted' ? null : 'shopify',
            inventoryPolicy: good.stockRule === 'soldWhenOut' ? 'continue' : 'deny',
            inventoryQuantity: good.stockRule ? 0 : stock,
            adminGraphqlApiId: `gid://shopify/ProductVariant/${id}`,
          },
        ];
      }),
    ),
  };
}

export const catalogue: readonly StoreProduct[] = goods.map(toProduct);

const collectionsOf = new Map(
  catalogue.map(({ productId }, index) => {
    const { collections, maker } = goods[index]!;
    return [productId, new Set([...collections, makerHandle(maker)])];
  }),
);

/**
 * Ids are compared as text, so a number finds its product too.
 */
export const findProduct = (productId: unknown): StoreProduct | undefined =>
  catalogue.find((product) => product.productId === String(productId));

/**
 * One shared handle is enough, and no handles give no products.
 */
export const productsIn = (handles: readonly string[]): StoreProduct[] =>
  catalogue.filter(({ productId }) =>
    handles.some((handle) => collectionsOf.get(productId)!.has(handle)),
  );

/** Products that share the most collections with this one, the nearest first. */
export function productsLike(productId: string): StoreProduct[] {
  const own = collectionsOf.get(productId);
  if (!own) return [];
  const nearness = (other: StoreProduct) =>
    [...collectionsOf.get(other.productId)!].filter((handle) => own.has(handle)).length;
  // `filter` makes a new list, so sorting leaves `catalogue` as it is. Equally near products keep
  // their order.
  return catalogue
    .filter((other) => other.productId !== productId && nearness(other) > 0)
    .sort((one, other) => nearness(other) - nearness(one));
}

/** Products that hold every word of the text somewhere in their name, kind, maker or description. */
export function searchProducts(text: string): StoreProduct[] {
  const words = text.toLowerCase().split(/\s+/).filter(Boolean);
  if (!words.length) return [];
  const find = (fields: (product: StoreProduct) => unknown[]) =>
    catalogue.filter((product) => {
      const content = fields(product).join(' ').toLowerCase();
      return words.every((word) => content.includes(word));
    });
  // Products with all words in the name come first. The set then drops their second appearance
  // among the wider matches.
  const byName = find(({ productName }) => [productName]);
  const byAll = find((product) => [
    product.productName,
    product.productType,
    product.vendor,
    product.productDescription,
  ]);
  return [...new Set([...byName, ...byAll])];
}

/** One page as the service sends it. An empty one ends the list. */
export function toPage(
  products: readonly StoreProduct[],
  { pageNum, pageSize }: Record<string, string>,
): ProductMap {
  // A missing, zero or unreadable size counts as 10, and such a page number as 1. Page 3 starts at
  // 20 and holds positions 21 to 30.
  const size = Number(pageSize) || 10;
  const start = ((Number(pageNum) || 1) - 1) * size;
  return Object.fromEntries(
    products
      .slice(start, start + size)
      .map((product, index) => [product.productId, { ...product, position: start + index + 1 }]),
  );
}
