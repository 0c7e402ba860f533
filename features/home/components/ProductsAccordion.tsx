/*
 * Draws a titled rail of one collection's products in order of position, with a link to view all
 * of them once there are enough. A tap on a tile first logs the view, to GA4 and as a home event,
 * and then hands the product with its collection handle to the parent. The two exported helpers
 * hold no state of the rail, so they work with any product passed to them.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CardRail, Touchable } from '@/components';
import { logProductViewedEventIntoGA4 } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import {
  byPosition,
  getViewedProductData,
  productTileStep,
  ShopifyProductTile,
  type StoreProduct,
} from '@/features/shop';

import { logHomeEvent } from '../logHomeEvent';

/** Tells that a product of the home screen is looked at. */
export function logViewedProduct(product: StoreProduct, eventFrom: string, extra?: object) {
  // The extra fields are spread last, so they win over equal keys of the product data. Both logs
  // below get this same object.
  const viewed = { ...getViewedProductData(product, eventFrom), ...extra };
  logProductViewedEventIntoGA4(viewed);
  logHomeEvent('store_product_viewed', product.productName || 'products', {
    eventAction: 'view',
    extra: viewed,
  });
}

/** What the small tile shows of a product. */
export function getTileFacts({ productName, productImages, mapVariant }: StoreProduct) {
  // Only the first variant gives the price and the quantity. Object.values lists integer-like keys
  // first, in rising order, so keys '20' and '7' give the variant of '7', whichever was added
  // first. An empty map leaves variant undefined, and hasPrice becomes false.
  const [variant] = Object.values(mapVariant);
  return {
    productTitle: productName,
    productUrl: productImages[0] || 'noImage',
    hasPrice: !!variant,
    actualPrice: variant?.compareAtPrice,
    discountPrice: variant?.price,
    quantity: variant?.title,
    showButton: false,
  };
}

interface ProductsAccordionProps {
  productsTitle: string;
  /** Handle of the collection. */
  productType: string;
  /**
   * The memo below compares props by reference, so a parent that builds a new array or new
   * callbacks at each render gains nothing from it.
   */
  shopifyProducts: readonly StoreProduct[];
  onProductClick: (product: StoreProduct, collection: string) => void;
  onViewAllClick: (title: string, collection: string) => void;
}

/**
 * The least number of products that brings the link: five show it, four don't.
 */
const withViewAll = 5;

/** A rail of one collection's products. */
export const ProductsAccordion = memo(function ProductsAccordion({
  productsTitle,
  productType,
  shopifyProducts,
  onProductClick,
  onViewAllClick,
}: ProductsAccordionProps) {
  // The link's text isn't a prop, so memo alone would keep the old words after a change of
  // language.
  useLanguage();
  // sort works in place, hence the copy: the caller's array keeps its order. A new order is worked
  // out only when the array reference changes.
  const products = useMemo(() => [...shopifyProducts].sort(byPosition), [shopifyProducts]);
  // Stands after the hooks, so that their number stays the same when the list turns empty or
  // fills.
  if (!products.length) return null;

  const onProductSelection = (product: StoreProduct) => {
    // Logging and the callback share this try. A throw in either is recorded instead of leaving
    // the press handler, and one while logging also skips onProductClick.
    try {
      logViewedProduct(product, 'homeProducts', {
        collectionHandleName: productType,
        collectionTitle: productsTitle,
      });
      onProductClick(product, productType);
    } catch (error) {
      recordErrorHandler(error, 'onProductSelection');
    }
  };
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          {productsTitle}
        </Text>
        {products.length >= withViewAll && (
          <Touchable
            style={styles.all}
            onPress={() => onViewAllClick(productsTitle, productType)}
            accessibilityLabel={`${appStrings.viewall} ${productsTitle}`}
          >
            <Text style={globalStyles.textButton}>{appStrings.viewall}</Text>
          </Touchable>
        )}
      </View>
      <CardRail
        items={products}
        getKey={({ productId }) => productId}
        cardWidth={productTileStep}
        style={styles.cards}
        renderCard={(product) => (
          <ShopifyProductTile
            {...getTileFacts(product)}
            onProductPress={() => onProductSelection(product)}
          />
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginTop: 5, backgroundColor: appColors.white },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: touchTarget, paddingLeft: 15 },
  title: { flex: 1, textTransform: 'capitalize' },
  all: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 15 },
  cards: { paddingLeft: 15, paddingVertical: 8 },
});
