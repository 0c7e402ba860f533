/*
 * Shows one tip on a dark card: heading, pictures, text and the products that belong to it. The
 * tip and the moves between tips come from the parent; the popup itself reads only the products,
 * by the handles named in the tip. While they load a spinner takes their place, and without any
 * the strip is left out, so the tip can be read in either case.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconButton, useRead, ZUDActivityIndicator } from '@/components';
import { getDateMonthYearFromDateTimeWithHyphen } from '@/core/dates';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { getProductsByHandleNameApi, ShopifyProductTile, type StoreProduct } from '@/features/shop';

import type { TipsData } from '../types';
import { Age } from './Age';
import { DarkCard } from './DarkCard';
import { TipImageCarousel } from './TipImageCarousel';

interface TipPopupProps {
  /**
   * Its imageUrls must be a list, empty when there are no pictures, as the length is read without
   * a check.
   */
  tip: TipsData;
  onClose: () => void;
  onProductPress: (product: StoreProduct) => void;
  /** Absent at the ends of the list. */
  onPreviousTipPress?: () => void;
  onNextTipPress?: () => void;
}

/**
 * Logs a failure and throws it again, so that the reading hook still learns of it instead of
 * taking it for an empty answer.
 */
async function loadTipProducts(handles: string[]) {
  try {
    // The await matters: without it the promise would leave the try block at once, and its
    // rejection would never reach the catch.
    return await getProductsByHandleNameApi(handles);
  } catch (error) {
    recordErrorHandler(error, 'loadTipProducts');
    throw error;
  }
}

export function TipPopup({
  tip,
  onClose,
  onProductPress,
  onPreviousTipPress,
  onNextTipPress,
}: TipPopupProps) {
  const { title, createdOn, description, imageUrls, productCollectionDetails } = tip;
  // Brings one handle, a list or none into a flat list: 'a' becomes ['a'], ['a', 'b'] stays as it
  // is, and a missing one becomes []. Empty handles are dropped.
  const handles = [productCollectionDetails?.handle ?? []].flat().filter(Boolean);
  // With no handle left the hook gets false in place of a question, not an empty list.
  const products = useRead(handles.length > 0 && handles, () => loadTipProducts(handles), {
    quiet: true,
  });
  // Handed to the card apart from its content, so the buttons don't scroll with the tip. An arrow
  // whose callback is absent isn't drawn at all, rather than drawn as disabled.
  const controls = (
    <>
      <IconButton
        icon={{ name: 'close' }}
        label={appStrings.close}
        testID="closeTip"
        onPress={onClose}
        style={[styles.control, styles.close]}
      />
      {onPreviousTipPress && (
        <IconButton
          icon={{ name: 'chevron-left' }}
          label={appStrings.previoustip}
          testID="previousTip"
          onPress={onPreviousTipPress}
          style={[styles.control, styles.previous]}
        />
      )}
      {onNextTipPress && (
        <IconButton
          icon={{ name: 'chevron-right' }}
          label={appStrings.nexttip}
          testID="nextTip"
          onPress={onNextTipPress}
          style={[styles.control, styles.next]}
        />
      )}
    </>
  );
  // The key on the scroll view mounts everything in it anew for another tip, the carousel
  // included, while the card and its buttons stay.
  return (
    <DarkCard visible onClose={onClose} controls={controls}>
      <View style={styles.heading} testID="tip">
        <Text accessibilityRole="header" style={globalStyles.titleStyle}>
          {title}
        </Text>
        <Age>{getDateMonthYearFromDateTimeWithHyphen(createdOn)}</Age>
      </View>
      {/* A new tip starts at its beginning. */}
      <ScrollView key={tip.id} style={styles.scroll}>
        {imageUrls.length > 0 && <TipImageCarousel tipImages={imageUrls} />}
        <ScrollView nestedScrollEnabled style={styles.text} contentContainerStyle={styles.words}>
          <Text style={globalStyles.defaultText}>{description}</Text>
        </ScrollView>
        {products.isLoading && (
          <View style={styles.loading}>
            <ZUDActivityIndicator iconSize="large" />
          </View>
        )}
        {!!products.data?.length && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.inset}
          >
            {products.data.map((product) => {
              // The price shown is that of the first variant. Keys that are whole numbers come in
              // rising order, so of '20' and '3' it is '3'. Without variants this is undefined,
              // and the tile gets no price.
              const [variant] = Object.values(product.mapVariant ?? {});
              return (
                <ShopifyProductTile
                  key={product.productId}
                  productTitle={product.productName}
                  productUrl={product.productImages?.[0] ?? 'noImage'}
                  hasPrice={!!variant}
                  actualPrice={variant?.compareAtPrice ?? null}
                  discountPrice={variant?.price ?? null}
                  quantity={variant?.title ?? null}
                  showButton
                  onProductPress={() => onProductPress(product)}
                />
              );
            })}
          </ScrollView>
        )}
      </ScrollView>
    </DarkCard>
  );
}

/**
 * The close button and the arrows hang over the edge through negative offsets. The heading
 * therefore keeps more room on its right, and the words more at both sides.
 */
const styles = StyleSheet.create({
  heading: { gap: 6, padding: 15, paddingRight: 35 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  text: { flexGrow: 0, maxHeight: isNarrowPhone ? 160 : 190 },
  // The arrows reach into the card.
  words: { paddingVertical: 15, paddingHorizontal: 28 },
  inset: { padding: 15 },
  loading: { height: 120 },
  control: {
    position: 'absolute',
    borderRadius: 22,
    backgroundColor: appColors.white,
    ...shadow(6),
  },
  close: { top: -18, right: -14 },
  previous: { top: '48%', left: -20 },
  next: { top: '48%', right: -20 },
});
