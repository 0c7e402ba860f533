/*
 * Shows one cart line as picture, texts and a control, and hands each action back through a
 * callback together with the line; it changes no cart state itself. Whether the size is available
 * decides the rest: an available line gets the quantity button, a sold out one gets a delete
 * button and a notice below. The row is memoized, so a list can skip rows with unchanged props as
 * long as it passes stable callbacks.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { CutText, Icon, IconButton, Touchable, ZUDImage } from '@/components';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { ZUDCartButton, type CartLine, type QuantityAction } from '@/features/shop';
import { images } from '@/src/assets/images';

interface CartRowProps {
  line: CartLine;
  /**
   * Disables the quantity button only; opening the product and taking out a sold out size stay
   * possible.
   */
  isBusy: boolean;
  /**
   * Gets the line itself, so a parent can share one function between all rows and keep the memo
   * effective.
   */
  onOpen: (line: CartLine) => void;
  onChange: (line: CartLine, quantity: number, action: QuantityAction) => void;
  /** For a size that is sold out. */
  onTakeOut: (line: CartLine) => void;
}

/**
 * A line without an image address gets the placeholder and returns before the badge, so a sold out
 * size without a picture is marked only by the notice and the delete button of the row.
 */
function Picture({ line }: { line: CartLine }) {
  if (!line.productImage) {
    return (
      <View style={styles.picture}>
        <Image source={images.noImage} resizeMode="contain" style={globalStyles.icon40} />
        <Text style={globalStyles.defaultXSText}>{appStrings.noimage}</Text>
      </View>
    );
  }
  return (
    <View style={styles.picture}>
      <ZUDImage imageUrl={line.productImage} imageStyle={globalStyles.icon64} />
      {!line.isVariantAvailForSale && (
        <Image source={images.soldoutGreyIcon} resizeMode="contain" style={styles.soldOut} />
      )}
    </View>
  );
}

/** One size in the cart. */
export const CartRow = memo(function CartRow({
  line,
  isBusy,
  onOpen,
  onChange,
  onTakeOut,
}: CartRowProps) {
  // Called for its effect alone: the texts are read from appStrings while rendering, and memo
  // keeps a row from following its parent's render when its props are the same.
  useLanguage();
  // The old price is struck through beside the current one when it is set and differs: 120 against
  // 100 shows both, 100 against 100 only one. The comparison is strict, so both must be of the
  // same type to count as equal.
  const { price, compareAtPrice, isVariantAvailForSale } = line;
  return (
    <View style={styles.line} testID="cartLine">
      <View style={styles.row}>
        <Touchable
          style={styles.product}
          onPress={() => onOpen(line)}
          accessibilityLabel={`${line.productName}, ${line.title}`}
        >
          <Picture line={line} />
          <View style={styles.texts}>
            <CutText style={[globalStyles.defaultSmallText, styles.vendor]}>
              {line.vendorName}
            </CutText>
            <CutText numberOfLines={2} style={[globalStyles.defaultBoldText, styles.capital]}>
              {line.productName}
            </CutText>
            <Text style={globalStyles.defaultText}>
              {`${appStrings.price} `}
              <Text style={globalStyles.defaultBoldText}>{`₹${price}`}</Text>
              {!!compareAtPrice && compareAtPrice !== price && (
                <>
                  {'  '}
                  <Text style={styles.before}>{`₹${compareAtPrice}`}</Text>
                </>
              )}
            </Text>
            <CutText style={globalStyles.defaultText}>{`${appStrings.size} ${line.title}`}</CutText>
          </View>
        </Touchable>
        {isVariantAvailForSale ? (
          <ZUDCartButton
            size="SM"
            productCount={line.cartQty}
            disabled={isBusy}
            onClick={(quantity, action) => onChange(line, quantity, action)}
          />
        ) : (
          <IconButton
            icon={{ name: 'delete-outline' }}
            label={appStrings.remove}
            color={appColors.scarlet}
            onPress={() => onTakeOut(line)}
            testID="takeOut"
          />
        )}
      </View>
      {!isVariantAvailForSale && (
        <View style={styles.notice}>
          <Icon name="info-outline" size={16} color={appColors.scarlet} />
          <Text style={[globalStyles.defaultSmallText, styles.noticeText]}>
            {appStrings.itemNotAvailable}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: appColors.whiteSmoke,
    backgroundColor: appColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
  },
  soldOut: { position: 'absolute', right: 2, bottom: 2, width: 44, height: 44 },
  texts: { flex: 1, gap: 1 },
  vendor: { color: appColors.mamba, textTransform: 'capitalize' },
  capital: { textTransform: 'capitalize' },
  before: { color: appColors.mamba, textDecorationLine: 'line-through' },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
  noticeText: { flex: 1, color: appColors.scarlet },
});
