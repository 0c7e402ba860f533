/*
 * Draws a heart, filled or hollow, as the parent tells it, and reports a press with the opposite
 * of `isFav`. It keeps no state, so the heart turns only when the parent passes a new value. While
 * `isLoading` is set a spinner takes its place and presses are off, so no second change can start
 * from here.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Touchable } from '@/components';
import { appColors, globalStyles, hitSlopFor } from '@/core/theme';

interface ZUDFavoriteIconButtonProps {
  isFav?: boolean;
  /** Called with what the heart is to become. */
  onClick?: (isFav: boolean) => void;
  disabled?: boolean;
  isLoading?: boolean;
  /**
   * Comes after the shared heart style and wins where both set the same property.
   */
  additionalStyle?: StyleProp<ViewStyle>;
}

/** The heart that puts a product on the wish list and takes it off. */
export function ZUDFavoriteIconButton({
  isFav = false,
  onClick,
  disabled = false,
  isLoading = false,
  additionalStyle,
}: ZUDFavoriteIconButtonProps) {
  return (
    <Touchable
      style={[globalStyles.heartIconStyle, additionalStyle]}
      disabled={disabled || isLoading}
      onPress={() => onClick?.(!isFav)}
      hitSlop={hitSlopFor(32)}
      accessibilityLabel="clickWishlistIcon"
      accessibilityState={{ selected: isFav, busy: isLoading }}
    >
      {isLoading ? (
        <ActivityIndicator size={12} color={appColors.sfPrimaryColor} />
      ) : (
        <Icon
          name={isFav ? 'favorite' : 'favorite-border'}
          size={18}
          color={isFav ? appColors.filledHeart : appColors.disableText}
        />
      )}
    </Touchable>
  );
}
