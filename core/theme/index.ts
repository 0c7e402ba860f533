export { appColors, type AppColorName } from './colors';
export {
  deviceDimensions,
  heightToPercentage,
  isNarrowPhone,
  widthToPercentage,
} from './dimensions';
export { fitFontSize, openSeams } from './fitText';
export { appFonts } from './fonts';
export { hitSlopFor, spacing, touchTarget } from './spacing';
export { globalStyles, shadow } from './styles';
