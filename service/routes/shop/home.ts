/*
 * Supplies the store's home screen with categories, brands, rails, machinery filters and settings.
 * Fixed tables hold the titles in five languages, and small builders turn them into replies,
 * mostly in one chosen language. A handle ties the parts together, as it names a collection in
 * replies and in store addresses. `shelves` and `categories` also serve the banner and product
 * routes, so a change to a shelf shows there too.
 */
import type {
  DynamicCollection,
  ProductFilter,
  StoreBrand,
  StoreCategory,
} from '@/features/shop/types';

import type { Call, Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';
import { makerHandle } from '../../state/catalogue';
import { makers, type MakerKey } from '../../state/goods';
import { idOf } from '../../state/ids';

/**
 * The order is English, Hindi, Telugu, Tamil, Kannada. All five are plain strings, so the type
 * checker won't notice two that are swapped.
 */
const texts = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

interface Shelf {
  /**
   * Seeds the category's id and ends its address, so changing it changes id, name and link
   * together.
   */
  handle: string;
  /**
   * Product search also uses these titles, to turn a shopper's words into the English one.
   */
  title: Texts;
  /** Of one product. */
  picture: string;
  color: string;
}

const shelf = (handle: string, picture: string, color: string, title: Texts): Shelf => ({
  handle,
  picture,
  color,
  title,
});

/**
 * The order is the one in which categories are sent, and `get-collections-details` takes its four
 * from the top.
 */
export const shelves: readonly Shelf[] = [
  shelf('seeds', 'tomatoSeeds', '#e3f0ea', texts('Seeds', 'बीज', 'విత్తనాలు', 'விதைகள்', 'ಬೀಜಗಳು')),
  shelf(
    'fertilizers',
    'ureaBag',
    '#fff0d9',
    texts('Fertilizers', 'खाद', 'ఎరువులు', 'உரங்கள்', 'ಗೊಬ್ಬರಗಳು'),
  ),
  shelf(
    'insecticides',
    'insecticideBottle',
    '#ffe1e1',
    texts('Insecticides', 'कीटनाशक', 'పురుగుమందులు', 'பூச்சிக்கொல்லி', 'ಕೀಟನಾಶಕಗಳು'),
  ),
  shelf(
    'fungicides',
    'fungicideBottle',
    '#e3f0ff',
    texts('Fungicides', 'फफूंदनाशक', 'తెగుళ్ల మందులు', 'பூஞ்சைக்கொல்லி', 'ಶಿಲೀಂಧ್ರನಾಶಕಗಳು'),
  ),
  shelf(
    'herbicides',
    'herbicideCan',
    '#f3f4f7',
    texts('Herbicides', 'खरपतवारनाशक', 'కలుపు మందులు', 'களைக்கொல்லி', 'ಕಳೆನಾಶಕಗಳು'),
  ),
  shelf(
    'growth-promoters',
    'growthPromoterBottle',
    '#d2f6c0',
    texts('Growth Promoters', 'बढ़वार के लिए', 'ఎదుగుదల మందులు', 'வளர்ச்சி ஊக்கி', 'ಬೆಳವಣಿಗೆಗೆ'),
  ),
  shelf(
    'agri-implements',
    'powerTiller',
    '#fbe7b4',
    texts('Farm Machinery', 'कृषि यंत्र', 'వ్యవసాయ యంత్రాలు', 'பண்ணை இயந்திரங்கள்', 'ಕೃಷಿ ಯಂತ್ರಗಳು'),
  ),
  shelf(
    'irrigation',
    'dripKit',
    '#cce0e3',
    texts('Irrigation', 'सिंचाई', 'నీటిపారుదల', 'பாசனம்', 'ನೀರಾವರಿ'),
  ),
  shelf(
    'festival-seasonal-sale',
    'tarpaulin',
    '#fbe7b4',
    texts('Season Sale', 'सीज़न सेल', 'సీజన్ సేల్', 'பருவ விற்பனை', 'ಋತು ಮಾರಾಟ'),
  ),
  shelf(
    'organic-farming',
    'neemOilBottle',
    '#f4fbd3',
    texts('Organic Farming', 'जैविक खेती', 'సేంద్రియ సాగు', 'இயற்கை விவசாயம்', 'ಸಾವಯವ ಕೃಷಿ'),
  ),
  shelf(
    'animal-care',
    'feedBag',
    '#ffefe0',
    texts('Animal Care', 'पशुओं के लिए', 'పశువుల కోసం', 'கால்நடை பராமரிப்பு', 'ಜಾನುವಾರುಗಳಿಗೆ'),
  ),
  shelf(
    'hand-tools',
    'handHoe',
    '#f0f3e8',
    texts('Hand Tools', 'हाथ के औज़ार', 'చేతి పనిముట్లు', 'கைக் கருவிகள்', 'ಕೈ ಉಪಕರಣಗಳು'),
  ),
];

/**
 * Handles of shelves, matched by text: one that no shelf has is silently left out. The reply keeps
 * the order of `shelves`, not of this list.
 */
const onSale = [
  'seeds',
  'fertilizers',
  'insecticides',
  'growth-promoters',
  'irrigation',
  'hand-tools',
];

/**
 * `origin` has to end with a slash, since none is added here. Brands use this address too, with
 * the maker's handle.
 */
const shelfPage = (origin: string, handle: string) => `${origin}store/collections/${handle}`;

/**
 * Asks only for language and origin, though routes pass the whole call. The shelf `seeds` gives
 * `seeds` as name and context, and `products/tomatoSeeds.png` as image.
 */
export const categories = ({
  language,
  origin,
}: Pick<Call, 'language' | 'origin'>): StoreCategory[] =>
  shelves.map(({ handle, title, picture, color }) => ({
    id: idOf(`category ${handle}`),
    title: inLanguage(title, language),
    name: handle,
    contextId: handle,
    url: shelfPage(origin, handle),
    imageUrl: `products/${picture}.png`,
    color,
  }));

/**
 * Without `keys`, all makers are listed; with them, just those, in the given order. The name and
 * address use the maker's handle, but the picture's file is named by the key itself.
 */
const brands = ({ origin }: Call, keys = Object.keys(makers) as MakerKey[]): StoreBrand[] =>
  keys.map((key) => ({
    id: idOf(`brand ${key}`),
    title: makers[key],
    name: makerHandle(key),
    url: shelfPage(origin, makerHandle(key)),
    imageUrl: `brands/${key}.png`,
  }));

/**
 * Chooses by `showIn` between two kinds of content: categories for the first two cases, brands for
 * the third.
 */
function readShelves(call: Call) {
  switch (call.query.showIn) {
    case 'home':
      return categories(call);
    case 'festival-seasonal-sale':
      return categories(call).filter(({ name }) => onSale.includes(name!));
    case 'brands.farm-machinery':
      return brands(call, ['ironPlough', 'waterWay', 'sunField']);
    default:
      // A place that isn't listed above gets an empty list, not a refusal.
      return [];
  }
}

/** Collections that the store shows as rails of their own. */
const rails: Record<string, Texts> = {
  'vegetable-seeds': texts(
    'Vegetable Seeds',
    'सब्ज़ियों के बीज',
    'కూరగాయల విత్తనాలు',
    'காய்கறி விதைகள்',
    'ತರಕಾರಿ ಬೀಜಗಳು',
  ),
  'crop-protection': texts(
    'Protect Your Crop',
    'फ़सल की सुरक्षा',
    'పంట రక్షణ',
    'பயிர் பாதுகாப்பு',
    'ಬೆಳೆ ರಕ್ಷಣೆ',
  ),
  'hand-picked-deals': texts(
    'Deals of the Week',
    'इस हफ़्ते के ऑफ़र',
    'ఈ వారం ఆఫర్లు',
    'இந்த வார சலுகைகள்',
    'ಈ ವಾರದ ಆಫರ್‌ಗಳು',
  ),
};

/**
 * Sends every language at once, whatever the call's own is. English is split off as the title and
 * the rest go under their codes: `vegetable-seeds` gets the title `Vegetable Seeds` and
 * translations for `hi`, `te`, `ta` and `kn`.
 */
const dynamicCollections = (): DynamicCollection[] =>
  Object.entries(rails).map(([handleName, { en, ...others }]) => ({
    handleName,
    title: en,
    translations: Object.fromEntries(
      Object.entries(others).map(([language, title]) => [language, { title }]),
    ),
  }));

/**
 * Picture and handle are both strings, so their order has to be watched by hand: the picture names
 * a product image, the handle the collection to open.
 */
type Collection = [title: Texts, picture: string, handle: string];

/** Kinds of machines, each with its collections. */
const machinery: [title: Texts, picture: string, collections: Collection[]][] = [
  [
    texts('Sprayers', 'स्प्रेयर', 'స్ప్రేయర్లు', 'தெளிப்பான்கள்', 'ಸ್ಪ್ರೇಯರ್‌ಗಳು'),
    'batterySprayer',
    [
      [
        texts('Best Sprayers', 'अच्छे स्प्रेयर', 'మంచి స్ప్రేయర్లు', 'சிறந்த தெளிப்பான்கள்', 'ಉತ್ತಮ ಸ್ಪ್ರೇಯರ್‌ಗಳು'),
        'knapsackSprayer',
        'best-quality-sprayers',
      ],
      [texts('Safety', 'सुरक्षा', 'భద్రత', 'பாதுகாப்பு', 'ಸುರಕ್ಷತೆ'), 'gloves', 'farmer-safety-kit'],
    ],
  ],
  [
    texts('Tillage and Harvest', 'जुताई और कटाई', 'దుక్కి, కోత', 'உழவும் அறுவடையும்', 'ಉಳುಮೆ ಮತ್ತು ಕೊಯ್ಲು'),
    'rotavator',
    [
      [
        texts('Machines', 'मशीनें', 'యంత్రాలు', 'இயந்திரங்கள்', 'ಯಂತ್ರಗಳು'),
        'powerTiller',
        'farm-implements-1',
      ],
      [
        texts('Hand Tools', 'हाथ के औज़ार', 'చేతి పనిముట్లు', 'கைக் கருவிகள்', 'ಕೈ ಉಪಕರಣಗಳು'),
        'sickle',
        'hand-tools',
      ],
    ],
  ],
  [
    texts('Irrigation', 'सिंचाई', 'నీటిపారుదల', 'பாசனம்', 'ನೀರಾವರಿ'),
    'waterPump',
    [
      [
        texts(
          'Pumps and Drip',
          'पंप और ड्रिप',
          'పంపులు, డ్రిప్',
          'பம்பும் சொட்டுநீரும்',
          'ಪಂಪ್ ಮತ್ತು ಹನಿ ನೀರಾವರಿ',
        ),
        'dripKit',
        'irrigation',
      ],
    ],
  ],
];

/**
 * Titles follow the `language` in the query, not the call's own as in `categories`. The `!` relies
 * on the route listing `language` as required. The result keeps the nesting of `machinery`:
 * Irrigation holds one collection, Pumps and Drip, which opens `irrigation`.
 */
const filters = ({ query }: Call): ProductFilter => ({
  subTypes: machinery.map(([title, picture, collections]) => ({
    subTypeName: inLanguage(title, query.language!),
    subTypeImage: `products/${picture}.png`,
    collections: collections.map(([name, image, handle]) => ({
      collectionName: inLanguage(name, query.language!),
      collectionImage: `products/${image}.png`,
      handle,
    })),
  })),
});

/**
 * Like the helper of the same name among the banners, but under `native-service/api`. Without a
 * third argument the route requires no query fields.
 */
const get = (path: string, reply: Route['reply'], query: string[] = []): Route => ({
  method: 'GET',
  path: `native-service/api/${path}`,
  requires: { query },
  reply,
});

/**
 * `storeConfig` is spread last, so a key in the settings replaces the whole default of that name
 * and isn't merged into it: a `nativeHomeScreenConfig` there must repeat
 * `enableTopSearchProductsSection` to keep it. `get-personalized-brands` hands over the call
 * alone, so `brands` falls back to all makers.
 */
export const storeHomeRoutes: Route[] = [
  get('configuration/get-config-details', ({ state }) => ({
    // The app has the rest built in.
    configuration: {
      nativeHomeScreenConfig: { enableTopSearchProductsSection: true },
      productSearchScreenConfig: { enableTopSearchProductsSection: true },
      ...state.settings.storeConfig,
    },
  })),
  get('home/get-native-dynamic-collections-details', dynamicCollections),
  get('home/get-brands-categories', readShelves, ['showIn']),
  get('home/get-personalized-brands', (call) => brands(call), ['userId']),
  get('products/filters', filters, ['input', 'language']),
  get('products/get-product-filters', () => ({})),
];
