/** The three weights. The files behind the names are loaded by the fonts adapter at start. */
export const appFonts = {
  boldFont: 'OpenSans-Bold',
  mediumFont: 'OpenSans-Medium',
  regularFont: 'OpenSans-Regular',
} as const;
