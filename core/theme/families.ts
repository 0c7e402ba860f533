import { appColors } from './colors';
import { isNarrowPhone } from './dimensions';
import { spacing } from './spacing';

/** The entries of `globalStyles` that come in families: one for each size, side or corner. */

export const spacingStyles = {
  paddingLAll: { padding: spacing.L },
  paddingLH: { paddingHorizontal: spacing.L },
  paddingLV: { paddingVertical: spacing.L },
  paddingAll: { padding: spacing.M },
  paddingH: { paddingHorizontal: spacing.M },
  paddingV: { paddingVertical: spacing.M },
  paddingSMAll: { padding: spacing.SM },
  paddingSMH: { paddingHorizontal: spacing.SM },
  paddingSMV: { paddingVertical: spacing.SM },
  paddingXSAll: { padding: spacing.XS },
  paddingXSH: { paddingHorizontal: spacing.XS },
  paddingXSV: { paddingVertical: spacing.XS },
  marginLAll: { margin: spacing.L },
  marginLH: { marginHorizontal: spacing.L },
  marginLV: { marginVertical: spacing.L },
  marginAll: { margin: spacing.M },
  marginH: { marginHorizontal: spacing.M },
  marginV: { marginVertical: spacing.M },
  marginSMAll: { margin: spacing.SM },
  marginSMH: { marginHorizontal: spacing.SM },
  marginSMV: { marginVertical: spacing.SM },
  marginXSAll: { margin: spacing.XS },
  marginXSH: { marginHorizontal: spacing.XS },
  marginXSV: { marginVertical: spacing.XS },
};

/** The content is clipped to the rounded shape. */
const clip = { overflow: 'hidden' } as const;

export const radiusStyles = {
  bordrRadius48: { borderRadius: 48, ...clip },
  bordrRadius44: { borderRadius: 44, ...clip },
  bordrRadius40: { borderRadius: 40, ...clip },
  bordrRadius36: { borderRadius: 36, ...clip },
  bordrRadius30: { borderRadius: 30, ...clip },
  bordrRadius24: { borderRadius: 24, ...clip },
  bordrRadius20: { borderRadius: 20, ...clip },
  bordrRadius16: { borderRadius: 16, ...clip },
  bordrRadius12: { borderRadius: 12, ...clip },
  bordrRadius10: { borderRadius: 10, ...clip },
  bordrRadius8: { borderRadius: 8, ...clip },

  bordrTLRadius30: { borderTopLeftRadius: 30, ...clip },
  bordrTLRadius24: { borderTopLeftRadius: 24, ...clip },
  bordrTLRadius20: { borderTopLeftRadius: 20, ...clip },
  bordrTLRadius16: { borderTopLeftRadius: 16, ...clip },
  bordrTLRadius12: { borderTopLeftRadius: 12, ...clip },
  bordrTLRadius10: { borderTopLeftRadius: 10, ...clip },
  bordrTLRadius8: { borderTopLeftRadius: 8, ...clip },

  bordrTRRadius30: { borderTopRightRadius: 30, ...clip },
  bordrTRRadius24: { borderTopRightRadius: 24, ...clip },
  bordrTRRadius20: { borderTopRightRadius: 20, ...clip },
  bordrTRRadius16: { borderTopRightRadius: 16, ...clip },
  bordrTRRadius12: { borderTopRightRadius: 12, ...clip },
  bordrTRRadius10: { borderTopRightRadius: 10, ...clip },
  bordrTRRadius8: { borderTopRightRadius: 8, ...clip },

  bordrBLRadius30: { borderBottomLeftRadius: 30, ...clip },
  bordrBLRadius24: { borderBottomLeftRadius: 24, ...clip },
  bordrBLRadius20: { borderBottomLeftRadius: 20, ...clip },
  bordrBLRadius16: { borderBottomLeftRadius: 16, ...clip },
  bordrBLRadius12: { borderBottomLeftRadius: 12, ...clip },
  bordrBLRadius10: { borderBottomLeftRadius: 10, ...clip },
  bordrBLRadius8: { borderBottomLeftRadius: 8, ...clip },

  bordrBRRadius30: { borderBottomRightRadius: 30, ...clip },
  bordrBRRadius24: { borderBottomRightRadius: 24, ...clip },
  bordrBRRadius20: { borderBottomRightRadius: 20, ...clip },
  bordrBRRadius16: { borderBottomRightRadius: 16, ...clip },
  bordrBRRadius12: { borderBottomRightRadius: 12, ...clip },
  bordrBRRadius10: { borderBottomRightRadius: 10, ...clip },
  bordrBRRadius8: { borderBottomRightRadius: 8, ...clip },
};

export const borderStyles = {
  bordrWidthAll: { borderWidth: 1, borderColor: appColors.borderColor },
  bordrTWidth: { borderTopWidth: 1, borderColor: appColors.borderColor },
  bordrRWidth: { borderRightWidth: 1, borderColor: appColors.borderColor },
  bordrBWidth: { borderBottomWidth: 1, borderColor: appColors.borderColor },
  bordrLWidth: { borderLeftWidth: 1, borderColor: appColors.borderColor },
} as const;

const square = (side: number) => ({ width: side, height: side });
const squareByPhone = (narrow: number, usual: number) => square(isNarrowPhone ? narrow : usual);

export const iconStyles = {
  icon120: square(120),
  icon100: square(100),
  icon80: square(80),
  icon64: square(64),
  icon60: square(60),
  icon56: square(56),
  icon50: square(50),
  icon48: square(48),
  icon44: square(44),
  icon40: square(40),
  icon36: square(36),
  icon30: square(30),
  icon24: square(24),
  icon20: square(20),
  icon16: square(16),
  icon12: square(12),
  icon10: square(10),
  // The two numbers are the narrow phone's side and the usual one, not width and height.
  icon44x48: squareByPhone(44, 48),
  icon40x44: squareByPhone(40, 44),
  icon36x40: squareByPhone(36, 40),
  icon30x36: squareByPhone(30, 36),
  icon24x30: squareByPhone(24, 30),
  icon20x24: squareByPhone(20, 24),
  icon16x20: squareByPhone(16, 20),
};

/** Out of the flow, above what lies there. */
const above = { position: 'absolute', zIndex: 999 } as const;

export const positionStyles = {
  positionAbsZIndex: above,

  positionTLL: { ...above, top: spacing.L, left: spacing.L },
  positionTL: { ...above, top: spacing.M, left: spacing.M },
  positionTLSM: { ...above, top: spacing.SM, left: spacing.SM },
  positionTLXS: { ...above, top: spacing.XS, left: spacing.XS },
  positionTL0: { ...above, top: 0, left: 0 },

  positionTRL: { ...above, top: spacing.L, right: spacing.L },
  positionTR: { ...above, top: spacing.M, right: spacing.M },
  positionTRSM: { ...above, top: spacing.SM, right: spacing.SM },
  positionTRXS: { ...above, top: spacing.XS, right: spacing.XS },
  positionTR0: { ...above, top: 0, right: 0 },

  positionBRL: { ...above, bottom: spacing.L, right: spacing.L },
  positionBR: { ...above, bottom: spacing.M, right: spacing.M },
  positionBRSM: { ...above, bottom: spacing.SM, right: spacing.SM },
  positionBRXS: { ...above, bottom: spacing.XS, right: spacing.XS },
  positionBR0: { ...above, bottom: 0, right: 0 },

  positionBLL: { ...above, bottom: spacing.L, left: spacing.L },
  positionBL: { ...above, bottom: spacing.M, left: spacing.M },
  positionBLSM: { ...above, bottom: spacing.SM, left: spacing.SM },
  positionBLXS: { ...above, bottom: spacing.XS, left: spacing.XS },
  positionBL0: { ...above, bottom: 0, left: 0 },
};
