/*
 * Builds `globalStyles` from literal entries, from small builders for text, status colours and
 * shadows, and from the groups of entries spread in from `./families`. All of it is computed once,
 * while the module loads, from the narrow-phone flag and the device width, so a window that
 * changes its size later leaves these styles as they are. Everything shares one object literal: an
 * entry that repeats an earlier name, even one out of a spread group, replaces that entry as a
 * whole. `shadow` is exported by itself too, so that other style sheets can spread the same depth
 * into their cards.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { appColors } from './colors';
import { deviceDimensions, isNarrowPhone } from './dimensions';
import { borderStyles, iconStyles, positionStyles, radiusStyles, spacingStyles } from './families';
import { appFonts } from './fonts';

/**
 * Read once, at load, for the last entry of the sheet: its height is 0.6 of this width, so 360
 * gives 360 by 216.
 */
const { deviceWidth } = deviceDimensions;

/** Shadow of a given depth: Android draws it from the elevation, the browser from a box shadow. */
export function shadow(depth: number): ViewStyle {
  // Either branch gives an object with a single key, so callers can spread it into an entry
  // without losing a background or a radius. In the browser the depth is the blur, and a rounded
  // quarter of it is the downward shift: 10 gives 3px down with 10px blur, 15 gives 4px with 15px.
  return Platform.OS === 'web'
    ? { boxShadow: `0px ${Math.round(depth / 4)}px ${depth}px rgba(0,0,0,0.16)` }
    : { elevation: depth };
}

/**
 * Taken from the keys of `appFonts`, so a weight added there is accepted here at once, and a
 * misspelt role fails to compile instead of reaching the screen as an undefined font family.
 */
type FontRole = keyof typeof appFonts;

/** Text style with the sizes [usual, narrow phone]. */
function text(
  font: FontRole,
  size: [number, number],
  lineHeight: [number, number],
  color: string = appColors.black,
) {
  // One index serves both pairs, which keeps a size with the line height meant for it:
  // `titleStyle` is 16 on 22 usually and 14 on 19 on a narrow phone. A text that must not shrink
  // gives the same number twice, as `header5Style` does with 18 on 24.
  const step = isNarrowPhone ? 1 : 0;
  // The weight lies in the font family alone; no `fontWeight` is set. An entry that needs more
  // keys spreads this result first and adds its own after it, so that its own values win.
  return {
    fontFamily: appFonts[font],
    fontSize: size[step],
    lineHeight: lineHeight[step],
    color,
  };
}

/**
 * Kept as a constant because it is used twice: as the entry of the same name and as the base of
 * each status text. A change to its size or line height therefore reaches the order states as
 * well.
 */
const defaultText = text('regularFont', [14, 12], [19, 16]);

/**
 * Gives colours only. The border's width, the radius and the padding come from `orderStatusCard`,
 * so the two belong together in a style list; without it the border colour has no width to show
 * on. They share no key, so their order in the list doesn't matter.
 */
const statusCard = (backgroundColor: string, borderColor: string) => ({
  backgroundColor,
  borderColor,
});
/**
 * The colour has to follow the spread, or the black of `defaultText` would win. `as const` keeps
 * 'capitalize' a literal type; widened to string, it would no longer fit the text styles that
 * `StyleSheet.create` accepts.
 */
const statusText = (color: string) =>
  ({ ...defaultText, color, textTransform: 'capitalize' }) as const;

/** The styles that all screens are composed of. Later entries of a style list win. */
export const globalStyles = StyleSheet.create({
  // Layout: "Content" aligns along the direction, "Item" across it.
  mainContainer: { flex: 1, backgroundColor: appColors.white },
  flexRow: { flex: 1, flexDirection: 'row' },
  flexRowWrap: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  rowWrap: { flexDirection: 'row', flexWrap: 'wrap' },
  rowCenter: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  rowContentStart: { flexDirection: 'row', justifyContent: 'flex-start' },
  rowContentCenter: { flexDirection: 'row', justifyContent: 'center' },
  rowContentEnd: { flexDirection: 'row', justifyContent: 'flex-end' },
  rowItemStart: { flexDirection: 'row', alignItems: 'flex-start' },
  rowItemCenter: { flexDirection: 'row', alignItems: 'center' },
  rowItemEnd: { flexDirection: 'row', alignItems: 'flex-end' },
  rowSpaceBetween: { flexDirection: 'row', justifyContent: 'space-between' },
  rowEvenSpace: { flexDirection: 'row', justifyContent: 'space-evenly' },
  rowSpaceBetweenItemCenter: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  flexColumn: { flex: 1, flexDirection: 'column' },
  columnCenter: { flexDirection: 'column', justifyContent: 'center', alignItems: 'center' },
  columnContentStart: { flexDirection: 'column', justifyContent: 'flex-start' },
  columnContentCenter: { flexDirection: 'column', justifyContent: 'center' },
  columnContentEnd: { flexDirection: 'column', justifyContent: 'flex-end' },
  columnContentSpaceBetween: { flexDirection: 'column', justifyContent: 'space-between' },
  columnItemStart: { flexDirection: 'column', alignItems: 'flex-start' },
  columnItemCenter: { flexDirection: 'column', alignItems: 'center' },
  columnItemEnd: { flexDirection: 'column', alignItems: 'flex-end' },
  columnItemSpaceBetween: { flexDirection: 'column' },
  allCenter: { justifyContent: 'center', alignItems: 'center' },
  bottomRightEnd: { justifyContent: 'flex-end', alignItems: 'flex-end' },

  // Text
  defaultText,
  defaultBoldText: text('boldFont', [14, 12], [19, 16]),
  defaultSmallText: text('regularFont', [12, 10], [16, 13]),
  defaultXSText: text('regularFont', [10, 8], [13, 11]),
  disabledTextWithStirke: {
    ...text('regularFont', [14, 12], [19, 16], appColors.disableText),
    textDecorationLine: 'line-through',
    marginLeft: 10,
  },
  titleStyle: text('boldFont', [16, 14], [22, 19]),
  header3Style: text('regularFont', [24, 22], [32, 30]),
  header4Style: text('regularFont', [20, 18], [27, 24]),
  header5Style: text('mediumFont', [18, 18], [24, 24]),
  textCentrRegularFont: { fontFamily: appFonts.regularFont, textAlign: 'center' },
  textCentrMediumFont: { fontFamily: appFonts.mediumFont, textAlign: 'center' },
  textCentrBoldFont: { fontFamily: appFonts.boldFont, textAlign: 'center' },

  ...spacingStyles,
  ...radiusStyles,
  ...borderStyles,
  ...iconStyles,
  ...positionStyles,

  // Cards, buttons and bars
  whiteCard: { backgroundColor: appColors.white, ...shadow(10) },
  bottomBtnsSection: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: appColors.white,
    ...shadow(15),
  },
  buttonStyle: {
    backgroundColor: appColors.borderColor,
    borderRadius: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  textButton: text('mediumFont', [14, 12], [19, 16], appColors.sfSecondaryText),
  btnStyle: { backgroundColor: appColors.sfPrimaryColor, borderRadius: 10, padding: 8 },

  // Product cards
  offerCardStyle: {
    position: 'absolute',
    top: -1,
    left: -1,
    zIndex: 9,
    backgroundColor: appColors.sfSecondaryColor,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderBottomRightRadius: 20,
    borderTopLeftRadius: 16,
  },
  offerCardSquareStyle: {
    backgroundColor: appColors.sfSecondaryColor,
    marginLeft: 10,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
  },
  ratingStyle: {
    backgroundColor: appColors.mediumGreen,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 6,
  },
  heartIconStyle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(255,255,255,0.65)',
  },
  soldOutSection: {
    position: 'absolute',
    width: '100%',
    height: 140,
    backgroundColor: 'rgba(255,255,255,0.75)',
  },
  soldoutIconStyle: { position: 'absolute', bottom: 6, right: 10, width: 80, height: 80 },

  // Orders
  orderStatusCard: {
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
  deliveredCard: statusCard(appColors.lightGreen, appColors.mediumGreen),
  deliveredTxtStyle: statusText(appColors.mediumGreen),
  processingCard: statusCard(appColors.lightOrange, appColors.sfSecondaryColor),
  processingTxtStyle: statusText(appColors.sfSecondaryText),
  cancelledCard: statusCard(appColors.lightRed, appColors.darkRed),
  cancelledTxtStyle: statusText(appColors.darkRed),
  unfullfilledCard: statusCard(appColors.unfulfilledGrey, appColors.mediumGrey),
  unfullfilledxtStyle: statusText(appColors.mediumGrey),
  ordProductImgSection: {
    width: 100,
    height: 100,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  ordProductImgStyle: { width: 80, height: 80 },

  // Count badge on an icon
  countSection: {
    position: 'absolute',
    top: -7,
    right: -3,
    width: 16,
    height: 16,
    borderRadius: 8,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: appColors.sfSecondaryColor,
  },
  countTextStyle: { ...text('mediumFont', [10, 8], [13, 11]), textAlign: 'center' },

  // Bottom sheets
  centeredView: { flex: 1, justifyContent: 'flex-end' },
  centeredBottomView: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: appColors.overlayColor,
  },
  modalViewSec: {
    width: '100%',
    backgroundColor: appColors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    ...shadow(10),
  },

  // Profile button of the header
  headerMenuProfileSection: {
    width: 40,
    height: 40,
    borderRadius: 16,
    backgroundColor: appColors.white,
    ...shadow(12),
  },
  headerMenuProfileIconStyle: { width: 38, height: 38, borderRadius: 16 },
  hamburgerSection: {
    position: 'absolute',
    bottom: -2,
    right: -2,
    zIndex: 9,
    backgroundColor: appColors.white,
    borderRadius: 12,
    padding: 2,
  },

  // Sign-in screens
  bodyPrimaryColor: {
    flex: 1,
    backgroundColor: appColors.sfPrimaryColor,
    paddingTop: Platform.OS === 'android' ? 20 : 70,
  },
  farmerWithPlouge: { width: deviceWidth, height: deviceWidth * 0.6 },
});
