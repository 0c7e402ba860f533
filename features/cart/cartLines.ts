import { PRODUCTS_FROM, type CartLine, type CartProduct } from '@/features/shop';

/** The sizes in the cart, whether for sale or not, each with what the screens tell of its product. */
export const getCartLines = (cart: Readonly<Record<string, CartProduct>>): CartLine[] =>
  Object.values(cart).flatMap((product) =>
    Object.values(product.mapVariant ?? {})
      .filter(({ cartQty = 0 }) => cartQty > 0)
      .map((size) => ({
        ...size,
        productUniqueId: product.productId ?? '',
        productName: product.productName ?? '',
        productImage: product.productImages?.[0] ?? '',
        vendorName: product.vendor ?? '',
        productHandle: product.handle ?? '',
        productType: product.productType ?? '',
        type: product.type || PRODUCTS_FROM.OTHER,
      })),
  );
