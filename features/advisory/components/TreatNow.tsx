/*
 * Shows the biological and the chemical treatment of a disease, each with its description and
 * matching products. Both go through the same section, and the kind tells them apart in analytics.
 * A pressed product is logged and then handed to the caller, while "view all" leads to the shop's
 * list for the treatment's collection. Whether products are still awaited, absent or present
 * decides what a section shows.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CardRail, ZUDLink } from '@/components';
import { logProductViewedEventIntoGA4, logUserEvent } from '@/core/analytics';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import {
  clearProducts,
  PRODUCTS_FROM,
  productTileStep,
  ShopifyProductTile,
  type StoreProduct,
} from '@/features/shop';

import { productViewRecord, type TreatmentKind } from '../treatment';
import type { DiesaseInfo, TreatmentPart } from '../types';

import { HeadingChip } from './PicturedSection';

/** Absent until the products of this very disease have arrived; an empty list says there are none. */
type Products = readonly StoreProduct[] | null | undefined;

interface TreatNowProps {
  diesaseInfo: Pick<DiesaseInfo, 'treatment'>;
  biologicalAgriProducts: Products;
  chemicalAgriProducts: Products;
  /** Opens the product; its view has been logged. */
  onProductClick: (product: StoreProduct) => void;
}

/** How a disease is treated, and what the shop has for it. */
export function TreatNow({
  diesaseInfo: { treatment },
  biologicalAgriProducts,
  chemicalAgriProducts,
  onProductClick,
}: TreatNowProps) {
  return (
    <View style={styles.card}>
      <HeadingChip title={appStrings.treatnow} />
      <TreatmentSection
        label={appStrings.biologicalcontrol}
        kind="biologicalProducts"
        part={treatment.biologicalTreatment}
        products={biologicalAgriProducts}
        onProductClick={onProductClick}
      />
      <View style={styles.divider} />
      <TreatmentSection
        label={appStrings.chemicalcontrol}
        kind="chemicalProducts"
        part={treatment.chemicalTreatment}
        products={chemicalAgriProducts}
        onProductClick={onProductClick}
      />
    </View>
  );
}

interface TreatmentSectionProps {
  label: string;
  /**
   * Also serves as the test id of the section and as the origin in the logged events.
   */
  kind: TreatmentKind;
  part: TreatmentPart;
  /**
   * Not yet there: the description alone. Empty: only the notice that there are no products.
   * Filled: the description and the rail.
   */
  products: Products;
  onProductClick: (product: StoreProduct) => void;
}

function TreatmentSection({ label, kind, part, products, onProductClick }: TreatmentSectionProps) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  // Only the first collection is used. There is no link while products are awaited, when there are
  // none, or when the treatment names no collection.
  const collection = products?.length ? part.collectionZud[0] : undefined;

  // Logging comes first, because the caller's handler is told that the view has been logged. Both
  // events carry the same record.
  const onProductPressHandler = (product: StoreProduct) => {
    const record = productViewRecord(product, kind);
    logProductViewedEventIntoGA4(record);
    logUserEvent('store_product_viewed', null, product.productName, 'view', record);
    onProductClick(product);
  };
  const onProductsCollectionViewAllHandler = (categoryHandle: string) => {
    logUserEvent('crop_disease_products_viewall', null, categoryHandle, 'view', {
      eventFrom: kind,
    });
    // The list is emptied before the screen opens, so that products of an earlier category held
    // under OTHER don't appear in the new one. The same source is passed to the screen.
    dispatch(clearProducts({ type: PRODUCTS_FROM.OTHER }));
    // With initial set to false the tab keeps its own first screen beneath the list, so going back
    // leads there.
    navigate('VivuDavedTab', {
      screen: 'VivuDavedProductsList',
      initial: false,
      params: { categoryHandle, from: PRODUCTS_FROM.OTHER },
    });
  };

  // The check for length 0 is strict on purpose: undefined or null must not claim that the shop
  // has nothing.
  return (
    <View testID={kind} style={styles.section}>
      <View style={styles.labelRow}>
        <Text style={[globalStyles.defaultBoldText, styles.label]}>{label}</Text>
        {collection !== undefined && (
          <ZUDLink
            title={appStrings.viewall}
            onSelect={() => onProductsCollectionViewAllHandler(collection)}
          />
        )}
      </View>
      {products?.length === 0 ? (
        <View style={styles.none}>
          <Text style={globalStyles.defaultText}>{appStrings.noproducts}</Text>
        </View>
      ) : (
        <>
          {!!part.treatmentDescription && (
            <Text style={globalStyles.defaultText}>{part.treatmentDescription}</Text>
          )}
          {!!products && (
            <CardRail
              items={products}
              getKey={({ productId }) => productId}
              cardWidth={productTileStep}
              style={styles.products}
              renderCard={(product) => (
                <ShopifyProductTile
                  productTitle={product.productName}
                  productUrl={product.productImages[0] ?? 'noImage'}
                  hasPrice={false}
                  showButton={false}
                  onProductPress={() => onProductPressHandler(product)}
                />
              )}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The notice has a fixed height of 60, so it stays centred in its section however short the text
 * is.
 */
const styles = StyleSheet.create({
  card: { marginTop: 20 },
  section: { paddingVertical: 12 },
  divider: { height: 1, backgroundColor: appColors.borderColor },
  labelRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 6,
  },
  label: { flexShrink: 1, color: appColors.sfPrimaryColor },
  none: { height: 60, alignItems: 'center', justifyContent: 'center' },
  products: { paddingVertical: 12, paddingHorizontal: 2 },
});
