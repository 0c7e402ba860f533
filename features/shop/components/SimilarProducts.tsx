/*
 * Shows similar products as a rail under a heading, with a way to the full list. The caller does
 * the reading and passes its state in; the body is either the cards or the panel for loading,
 * failure and emptiness. The heading's text is also handed to the list screen as its title.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton, type Read } from '@/components';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { PRODUCTS_FROM } from '../constants';
import { useGetNativeStorefrontAppSettings } from '../selectors';
import { clearProducts } from '../storeReducer';
import { getSettingsTitle } from '../storeSettings';
import type { StoreProduct } from '../types';
import { logViewAll, RailCards, RailHeader, RailState } from './ProductRail';

interface SimilarProductsProps {
  product: StoreProduct;
  /**
   * Spread whole into RailState when there are no cards, which takes its loading flag, failure
   * flag and reload from it.
   */
  similar: Read<StoreProduct[]>;
  /** Source of the list that the product came from; its cards carry it on. */
  from: string;
  isFromMainStack: boolean;
}

/** A rail of products like the one on show. */
export function SimilarProducts(props: SimilarProductsProps) {
  const navigate = useNavigate();
  const { product, similar, from, isFromMainStack } = props;
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const { similarProductsTitle } = useGetNativeStorefrontAppSettings().productDetailsScreenConfig;
  // The title from the settings wins; the built-in one steps in for null or undefined, but not for
  // an empty text.
  const title = getSettingsTitle(similarProductsTitle, language) ?? appStrings.similarProductsTitle;

  // The stored similar products are cleared before the move, so the list screen does not open on
  // those of another product. The product id goes along to tell whose similar products are wanted.
  const openAll = () => {
    const { productId } = product;
    logViewAll('productDetail', { productId, eventFrom: PRODUCTS_FROM.SIMILAR });
    dispatch(clearProducts({ type: PRODUCTS_FROM.SIMILAR }));
    navigate('VivuDavedProductsList', {
      dyCollectionTitle: title,
      from: PRODUCTS_FROM.SIMILAR,
      initialFetch: false,
      productId,
      ...(isFromMainStack && { isFromMainStack }),
    });
  };
  // Data that has not arrived and an empty answer both go to RailState, which tells them apart by
  // its flags.
  const renderBody = () => {
    if (!similar.data?.length) return <RailState {...similar} />;
    return (
      <RailCards
        products={similar.data}
        from={from}
        label="similar"
        hideVariantPopUp
        isFromMainStack={isFromMainStack}
      />
    );
  };
  return (
    <View style={styles.card}>
      <RailHeader title={title} onViewAll={openAll} />
      {renderBody()}
    </View>
  );
}

export function SheetCloser({ onPress }: { onPress: () => void }) {
  return (
    <IconButton
      icon={{ name: 'close' }}
      label="closeSimilarProductsModal"
      color={appColors.black}
      style={styles.close}
      onPress={onPress}
    />
  );
}

/**
 * The closing button aligns itself to the right edge, so its parent needs no row for it.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 20, backgroundColor: appColors.white },
  close: { alignSelf: 'flex-end', marginRight: 10 },
});
