/*
 * Holds the titles, switches and search timings that the shop's screens start from, and picks a
 * title by language. `titled` puts the English text in `title` and the four others under
 * `translations`, and `getSettingsTitle` reads that same shape back. A missing or empty text comes
 * out as undefined, not as the English one, so a caller needs its own fallback.
 */
import type { StoreSettings, TitleRecord } from './types';

/**
 * The arguments are English, Hindi, Telugu, Tamil and Kannada, in that order. All are plain
 * strings, so the type check can't notice two that are swapped. `translations` gets no `en` key:
 * for `popular`, 'en' reads "Popular in your area" from `title`, while 'te' reads
 * `translations.te.title`.
 */
const titled = (title: string, hi: string, te: string, ta: string, kn: string): TitleRecord => ({
  title,
  translations: { hi: { title: hi }, te: { title: te }, ta: { title: ta }, kn: { title: kn } },
});

/**
 * One object stands both at the top of the settings and in `productDetailsScreenConfig`; changed
 * in place, it would change in both.
 */
const recommended = titled(
  'Recommended for you',
  'आपके लिए सुझाव',
  'మీ కోసం సూచించినవి',
  'உங்களுக்கான பரிந்துரைகள்',
  'ನಿಮಗಾಗಿ ಸೂಚಿಸಿದವು',
);
/**
 * Shared in the same two places as `recommended`, so a new wording here reaches both.
 */
const popular = titled(
  'Popular in your area',
  'आपके इलाके में लोकप्रिय',
  'మీ ప్రాంతంలో ఎక్కువగా కొనేవి',
  'உங்கள் பகுதியில் பிரபலமானவை',
  'ನಿಮ್ಮ ಪ್ರದೇಶದಲ್ಲಿ ಜನಪ್ರಿಯ',
);
/**
 * Shared by the home and search screen settings, where the section that it heads is off by
 * default.
 */
const topSearches = titled(
  'Top Searches',
  'सबसे ज़्यादा खोजे गए',
  'ఎక్కువగా వెతికినవి',
  'அதிகம் தேடியவை',
  'ಹೆಚ್ಚು ಹುಡುಕಿದವು',
);

/** The store's settings until the service sends its own; each of its keys replaces one of these. */
export const storeSettingsData: StoreSettings = {
  searchDebounceDelayInMs: 600,
  minSearchCharacters: 2,
  isAbortPrevStrokeSearAPIEnabled: false,
  recommendedCollectionTitle: recommended,
  popularCollectionTitle: popular,
  bestSellingCollectionTitle: titled(
    'Best Selling',
    'सबसे ज़्यादा बिकने वाले',
    'ఎక్కువగా అమ్ముడైనవి',
    'அதிகம் விற்பவை',
    'ಹೆಚ್ಚು ಮಾರಾಟವಾದವು',
  ),
  nativeHomeScreenConfig: {
    enableTopSearchProductsSection: false,
    topSearchCollectionTitle: topSearches,
  },
  productSearchScreenConfig: {
    enableTopSearchProductsSection: false,
    topSearchCollectionTitle: topSearches,
  },
  productDetailsScreenConfig: {
    similarProductsTitle: titled(
      'Similar Products',
      'मिलते-जुलते उत्पाद',
      'ఇలాంటి ఉత్పత్తులు',
      'இதே போன்ற பொருட்கள்',
      'ಇಂತಹ ಇತರ ಉತ್ಪನ್ನಗಳು',
    ),
    recommendedCollectionTitle: recommended,
    popularCollectionTitle: popular,
    displaySimilarProductsSec: true,
    displayRecomm4uSec: true,
    displayPopularInUrAreaSec: true,
  },
  farmMachineryScreenConfig: {
    horizantalCollection1: {
      handle: 'best-quality-sprayers',
      CollectionTitleConfig: titled(
        "Today's offer",
        'आज का ऑफ़र',
        'నేటి ఆఫర్',
        'இன்றைய சலுகை',
        'ಇಂದಿನ ಆಫರ್',
      ),
    },
    horizantalCollection2: {
      handle: 'farm-implements-1',
      CollectionTitleConfig: titled(
        'Top Selling',
        'सबसे ज़्यादा बिकने वाले',
        'ఎక్కువగా అమ్ముడైనవి',
        'அதிகம் விற்பவை',
        'ಹೆಚ್ಚು ಮಾರಾಟವಾದವು',
      ),
    },
    horizantalCollection3: {
      handle: 'farmer-safety-kit',
      CollectionTitleConfig: titled(
        'Best selling in your area',
        'आपके इलाके में सबसे ज़्यादा बिकने वाले',
        'మీ ప్రాంతంలో ఎక్కువగా అమ్ముడైనవి',
        'உங்கள் பகுதியில் அதிகம் விற்பவை',
        'ನಿಮ್ಮ ಪ್ರದೇಶದಲ್ಲಿ ಹೆಚ್ಚು ಮಾರಾಟವಾದವು',
      ),
    },
  },
  festivalSaleCollectionScreenConfig: {
    enableFestivalSaleCollection: true,
    handle: 'hand-picked-deals',
    festivalSaleCollectionTitle: titled(
      'Hand Picked Deals',
      'चुनिंदा ऑफ़र',
      'ఎంపిక చేసిన ఆఫర్లు',
      'தேர்ந்தெடுத்த சலுகைகள்',
      'ಆಯ್ದ ಆಫರ್‌ಗಳು',
    ),
  },
};

/** The title in a language, or undefined where the settings have none. */
export const getSettingsTitle = (
  record: TitleRecord | null | undefined,
  language: string,
): string | undefined =>
  (language === 'en'
    ? record?.title
    : record?.translations?.[language as keyof typeof record.translations]?.title) || undefined;
