/*
 * Draws a button in one of two forms, a flat fill or a gradient, around the same label, icon and
 * spinner. The flags are first boiled down to three answers: whether it looks grey, whether it is
 * green enough for white text, and whether it takes presses. Label, spinner and surface are then
 * built once from these and handed to whichever form is chosen, so both forms react and are named
 * to screen readers alike.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { appColors, appFonts, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import { Icon, type IconReference } from '../icons/Icon';
import { RippleSurface } from './RippleSurface';

export interface ZUDButtonProps {
  /**
   * Becomes the test ID, and the spoken name where there is no title. An empty one falls back to
   * 'button'.
   */
  id?: string;
  title?: string;
  /** Stands before the title. */
  icon?: IconReference;
  onSelect?: () => void;
  /** Fill of the plain form. */
  buttonColor?: string;
  /** False makes it grey: something is still missing, and a press tells what. */
  isReady?: boolean;
  isLoading?: boolean;
  /**
   * Stops presses and turns the button grey, though not while `isLoading` is set: then it keeps
   * its colours under the spinner.
   */
  disabledClickEvent?: boolean;
  /** False draws the gradient form. */
  disableLinearGradient?: boolean;
  /** True gives the plain form four equal corners. */
  disableLeafCurve?: boolean;
  /**
   * Comes after `buttonColor`, so a background in here wins. In the gradient form it goes to the
   * gradient, not to the surface inside.
   */
  btnStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Unless given, one that stands out from the button. */
  loaderColor?: string;
  /** Outer frame of the gradient form. */
  btnContainer?: StyleProp<ViewStyle>;
}

/** The main action button. */
export function ZUDButton({
  id = 'zudButton',
  title,
  icon,
  onSelect,
  buttonColor = appColors.sfPrimaryColor,
  isReady = true,
  isLoading = false,
  disabledClickEvent = false,
  disableLinearGradient = true,
  disableLeafCurve = false,
  btnStyle,
  buttonTextStyle,
  loaderColor,
  btnContainer,
}: ZUDButtonProps) {
  // Grey and disabled are separate. With `isReady` false and nothing else set, this is true but
  // `isDisabled` stays false, so the press still reaches `onSelect`.
  const isGrey = !isReady || (disabledClickEvent && !isLoading);
  // Merged in the same order as the plain form's own style, so this is the fill that will really
  // be seen before grey is laid over it.
  const { backgroundColor } = StyleSheet.flatten([{ backgroundColor: buttonColor }, btnStyle]);
  // Compares the colour strings as they are: the same green written in another way would not get
  // the white label.
  const isGreen = !isGrey && disableLinearGradient && backgroundColor === appColors.sfPrimaryColor;
  const isDisabled = isLoading || disabledClickEvent;
  const surface = {
    rippleColor: appColors.sfPrimaryColor,
    onPress: () => onSelect?.(),
    disabled: isDisabled,
    testID: id || 'button',
    accessibilityLabel: title || id || 'button',
    accessibilityState: { disabled: isDisabled, busy: isLoading },
  };
  // Later entries win: the caller's text style beats the white, and grey beats the caller's. It is
  // flattened because the icon needs the final colour as one value.
  const labelStyle = StyleSheet.flatten<TextStyle>([
    globalStyles.defaultText,
    styles.label,
    isGreen && styles.labelOnGreen,
    buttonTextStyle,
    isGrey && styles.labelOnGrey,
  ]);
  // The label keeps its room while the spinner stands over it, so the button keeps its size.
  const content = (
    <>
      <View style={[styles.face, isLoading && styles.hidden]} aria-hidden={isLoading}>
        {icon && <Icon {...icon} size={20} color={labelStyle.color as string} />}
        <Text style={labelStyle}>{title}</Text>
      </View>
      {isLoading && (
        <View style={styles.spinner}>
          <ActivityIndicator
            size="small"
            color={loaderColor ?? (isGreen ? appColors.white : appColors.black)}
          />
        </View>
      )}
    </>
  );

  if (disableLinearGradient) {
    const shape = disableLeafCurve ? styles.evenCorners : styles.leaf;
    return (
      <RippleSurface
        {...surface}
        style={[
          styles.plain,
          shape,
          { backgroundColor: buttonColor },
          btnStyle,
          isGrey && styles.grey,
        ]}
      >
        {content}
      </RippleSurface>
    );
  }
  // The surface grows to fill the gradient's minimum height of 50, so the whole face can be
  // pressed, and the gradient clips whatever runs past its edges.
  return (
    <View style={btnContainer}>
      <LinearGradient
        colors={[appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.gradient, btnStyle]}
      >
        <RippleSurface {...surface} style={styles.gradientSurface}>
          {content}
        </RippleSurface>
      </LinearGradient>
    </View>
  );
}

/**
 * The plain form's padding is 6 on a screen lower than 360 and 8 from 360 up.
 */
const styles = StyleSheet.create({
  plain: {
    minHeight: touchTarget,
    justifyContent: 'center',
    paddingVertical: deviceDimensions.deviceHeight < 360 ? 6 : 8,
  },
  leaf: { paddingHorizontal: 20, borderTopLeftRadius: 65, borderBottomRightRadius: 65 },
  evenCorners: { paddingHorizontal: 10, marginVertical: 10, borderRadius: 6 },
  gradient: { minHeight: 50, overflow: 'hidden' },
  gradientSurface: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  label: { flexShrink: 1, fontFamily: appFonts.boldFont, textAlign: 'center' },
  grey: { backgroundColor: appColors.bodyColor },
  labelOnGrey: { color: appColors.nevada },
  labelOnGreen: { color: appColors.white },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
