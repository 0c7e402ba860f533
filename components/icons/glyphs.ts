/**
 * The glyphs that the app draws of three sets, each of which holds thousands. Another one is added
 * with its number, which is in `@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/`
 * (there it is decimal).
 */
export const glyphs = {
  community: {
    'account-arrow-right': 0xf0b53,
    close: 0xf0156,
    'close-circle': 0xf0159,
    'comment-outline': 0xf0182,
    'dots-vertical': 0xf01d9,
    'map-marker': 0xf034e,
    'percent-circle': 0xf1a04,
    'plus-circle': 0xf0417,
    'share-variant': 0xf0497,
    'thumb-up': 0xf0513,
    'thumb-up-outline': 0xf0514,
  },
  awesome: {
    language: 0xf1ab,
    rupee: 0xf156,
    'sign-out': 0xf08b,
    whatsapp: 0xf232,
  },
  awesome5: {
    award: 0xf559,
    bug: 0xf188,
    calculator: 0xf1ec,
    'calendar-alt': 0xf073,
    camera: 0xf030,
    image: 0xf03e,
    leaf: 0xf06c,
    'map-marker-alt': 0xf3c5,
    'microphone-alt': 0xf3c9,
    images: 0xf302,
    'shopping-cart': 0xf07a,
    'user-alt': 0xf406,
    'user-check': 0xf4fc,
    'user-edit': 0xf4ff,
    video: 0xf03d,
  },
} as const;
