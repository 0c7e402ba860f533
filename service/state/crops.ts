/*
 * Holds the fixed crop catalogue and turns its entries into the records that the services send.
 * Elsewhere a crop is passed around by its key; ids appear only at the edge, where `cropRecord`
 * writes them and `cropKeyOf` reads them back. Crops outside the catalogue are covered by one
 * extra choice, `other`, which has its own id and record and is accepted only by the functions for
 * asked crops. The tables are built once on loading and only read afterwards, and the language is
 * chosen on each call.
 */
import { inLanguage, type Texts } from '../languages';

import { hasCropCare } from './cropCare';
import { idOf } from './ids';

/**
 * The parameter list doubles as the type of the names that `crop` takes, so a language added here
 * becomes required in each catalogue entry.
 */
const texts = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

/**
 * The order of these keys is the order of the groups in `categorizedCrops`. A type that no crop
 * uses would still appear there, with an empty list of plants.
 */
const cropTypes = {
  cereals: texts('Cereals', 'अनाज', 'ధాన్యాలు', 'தானியங்கள்', 'ಧಾನ್ಯಗಳು'),
  pulses: texts('Pulses', 'दलहन', 'పప్పుధాన్యాలు', 'பயறு வகைகள்', 'ದ್ವಿದಳ ಧಾನ್ಯಗಳು'),
  oilseeds: texts('Oilseeds', 'तिलहन', 'నూనెగింజలు', 'எண்ணெய் வித்துக்கள்', 'ಎಣ್ಣೆ ಕಾಳುಗಳು'),
  cash: texts('Cash Crops', 'नकदी फ़सलें', 'వాణిజ్య పంటలు', 'பணப்பயிர்கள்', 'ವಾಣಿಜ್ಯ ಬೆಳೆಗಳು'),
  vegetables: texts('Vegetables', 'सब्ज़ियाँ', 'కూరగాయలు', 'காய்கறிகள்', 'ತರಕಾರಿಗಳು'),
  fruits: texts('Fruits', 'फल', 'పండ్లు', 'பழங்கள்', 'ಹಣ್ಣುಗಳು'),
  spices: texts('Spices', 'मसाले', 'సుగంధ ద్రవ్యాలు', 'நறுமணப் பயிர்கள்', 'ಸಾಂಬಾರ ಬೆಳೆಗಳು'),
};

/** What the app takes for a crop that has no season, such as a tree. */
export const NO_SEASON = 2_147_483_647;

/**
 * What the catalogue stores for a crop. The key, the id and the picture path are not part of it;
 * `cropRecord` derives them.
 */
interface Crop {
  /**
   * Must be a key of `cropTypes`, so a misspelt group fails to compile instead of leaving the crop
   * out of the selection.
   */
  type: keyof typeof cropTypes;
  name: Texts;
  /**
   * Length of the season, or `NO_SEASON`. That value is passed on as it is in `durationWeeks`, so
   * whoever calculates with weeks has to test for it first.
   */
  weeks: number;
  /** Nitrogen, phosphorus and potassium in kilograms an acre. */
  npk: [number, number, number];
}

/**
 * The names come last as rest arguments, which keeps a catalogue entry on one line where it fits.
 * They are in the order of `texts`: English, Hindi, Telugu, Tamil, Kannada.
 */
const crop = (
  type: Crop['type'],
  weeks: number,
  npk: Crop['npk'],
  ...names: Parameters<typeof texts>
): Crop => ({ type, weeks, npk, name: texts(...names) });

/** The catalogue, in the order in which the app lists it. A crop's picture has the crop's key. */
export const crops = {
  paddy: crop('cereals', 18, [48, 24, 16], 'Paddy', 'धान', 'వరి', 'நெல்', 'ಭತ್ತ'),
  wheat: crop('cereals', 18, [48, 24, 16], 'Wheat', 'गेहूँ', 'గోధుమ', 'கோதுமை', 'ಗೋಧಿ'),
  maize: crop('cereals', 15, [80, 24, 20], 'Maize', 'मक्का', 'మొక్కజొన్న', 'மக்காச்சோளம்', 'ಮೆಕ್ಕೆಜೋಳ'),
  redGram: crop('pulses', 24, [8, 20, 0], 'Red Gram', 'अरहर', 'కంది', 'துவரை', 'ತೊಗರಿ'),
  greenGram: crop('pulses', 10, [8, 20, 0], 'Green Gram', 'मूंग', 'పెసర', 'பாசிப்பயறு', 'ಹೆಸರು'),
  blackGram: crop('pulses', 11, [8, 20, 0], 'Black Gram', 'उड़द', 'మినుము', 'உளுந்து', 'ಉದ್ದು'),
  chickpea: crop('pulses', 16, [8, 20, 8], 'Chickpea', 'चना', 'శనగ', 'கொண்டைக்கடலை', 'ಕಡಲೆ'),
  groundnut: crop(
    'oilseeds',
    16,
    [12, 16, 20],
    'Groundnut',
    'मूंगफली',
    'వేరుశనగ',
    'நிலக்கடலை',
    'ಶೇಂಗಾ',
  ),
  soybean: crop('oilseeds', 15, [12, 24, 16], 'Soybean', 'सोयाबीन', 'సోయాబీన్', 'சோயாபீன்', 'ಸೋಯಾಬೀನ್'),
  sunflower: crop(
    'oilseeds',
    14,
    [30, 36, 12],
    'Sunflower',
    'सूरजमुखी',
    'పొద్దుతిరుగుడు',
    'சூரியகாந்தி',
    'ಸೂರ್ಯಕಾಂತಿ',
  ),
  mustard: crop('oilseeds', 17, [32, 16, 16], 'Mustard', 'सरसों', 'ఆవాలు', 'கடுகு', 'ಸಾಸಿವೆ'),
  cotton: crop('cash', 24, [60, 24, 24], 'Cotton', 'कपास', 'పత్తి', 'பருத்தி', 'ಹತ್ತಿ'),
  sugarcane: crop('cash', 48, [100, 40, 40], 'Sugarcane', 'गन्ना', 'చెరకు', 'கரும்பு', 'ಕಬ್ಬು'),
  coffee: crop('cash', NO_SEASON, [56, 36, 48], 'Coffee', 'कॉफ़ी', 'కాఫీ', 'காபி', 'ಕಾಫಿ'),
  coconut: crop('cash', NO_SEASON, [35, 22, 84], 'Coconut', 'नारियल', 'కొబ్బరి', 'தென்னை', 'ತೆಂಗು'),
  tomato: crop('vegetables', 18, [60, 24, 24], 'Tomato', 'टमाटर', 'టమాటా', 'தக்காளி', 'ಟೊಮೆಟೊ'),
  onion: crop('vegetables', 17, [40, 20, 24], 'Onion', 'प्याज़', 'ఉల్లి', 'வெங்காயம்', 'ಈರುಳ್ಳಿ'),
  potato: crop(
    'vegetables',
    14,
    [48, 32, 40],
    'Potato',
    'आलू',
    'బంగాళాదుంప',
    'உருளைக்கிழங்கு',
    'ಆಲೂಗಡ್ಡೆ',
  ),
  brinjal: crop('vegetables', 20, [40, 24, 24], 'Brinjal', 'बैंगन', 'వంకాయ', 'கத்தரிக்காய்', 'ಬದನೆಕಾಯಿ'),
  okra: crop('vegetables', 14, [40, 20, 20], 'Okra', 'भिंडी', 'బెండకాయ', 'வெண்டைக்காய்', 'ಬೆಂಡೆಕಾಯಿ'),
  cabbage: crop(
    'vegetables',
    13,
    [48, 24, 24],
    'Cabbage',
    'पत्ता गोभी',
    'క్యాబేజీ',
    'முட்டைக்கோஸ்',
    'ಎಲೆಕೋಸು',
  ),
  cauliflower: crop(
    'vegetables',
    14,
    [48, 24, 24],
    'Cauliflower',
    'फूल गोभी',
    'కాలీఫ్లవర్',
    'காலிஃபிளவர்',
    'ಹೂಕೋಸು',
  ),
  cucumber: crop('vegetables', 12, [32, 20, 20], 'Cucumber', 'खीरा', 'దోసకాయ', 'வெள்ளரிக்காய்', 'ಸೌತೆಕಾಯಿ'),
  carrot: crop('vegetables', 14, [30, 20, 32], 'Carrot', 'गाजर', 'క్యారెట్', 'கேரட்', 'ಕ್ಯಾರೆಟ್'),
  mango: crop('fruits', NO_SEASON, [40, 20, 40], 'Mango', 'आम', 'మామిడి', 'மா', 'ಮಾವು'),
  banana: crop('fruits', 48, [80, 40, 120], 'Banana', 'केला', 'అరటి', 'வாழை', 'ಬಾಳೆ'),
  papaya: crop('fruits', 40, [80, 80, 80], 'Papaya', 'पपीता', 'బొప్పాయి', 'பப்பாளி', 'ಪಪ್ಪಾಯಿ'),
  guava: crop('fruits', NO_SEASON, [40, 16, 24], 'Guava', 'अमरूद', 'జామ', 'கொய்யா', 'ಸೀಬೆ'),
  pomegranate: crop(
    'fruits',
    NO_SEASON,
    [60, 24, 24],
    'Pomegranate',
    'अनार',
    'దానిమ్మ',
    'மாதுளை',
    'ದಾಳಿಂಬೆ',
  ),
  grapes: crop('fruits', NO_SEASON, [100, 100, 160], 'Grapes', 'अंगूर', 'ద్రాక్ష', 'திராட்சை', 'ದ್ರಾಕ್ಷಿ'),
  watermelon: crop('fruits', 13, [40, 24, 24], 'Watermelon', 'तरबूज', 'పుచ్చకాయ', 'தர்பூசணி', 'ಕಲ್ಲಂಗಡಿ'),
  lemon: crop('fruits', NO_SEASON, [48, 24, 32], 'Lemon', 'नींबू', 'నిమ్మ', 'எலுமிச்சை', 'ನಿಂಬೆ'),
  chilli: crop('spices', 26, [120, 24, 48], 'Chilli', 'मिर्च', 'మిరప', 'மிளகாய்', 'ಮೆಣಸಿನಕಾಯಿ'),
  turmeric: crop('spices', 36, [60, 24, 48], 'Turmeric', 'हल्दी', 'పసుపు', 'மஞ்சள்', 'ಅರಿಶಿನ'),
  ginger: crop('spices', 34, [40, 20, 20], 'Ginger', 'अदरक', 'అల్లం', 'இஞ்சி', 'ಶುಂಠಿ'),
  garlic: crop('spices', 18, [40, 20, 20], 'Garlic', 'लहसुन', 'వెల్లుల్లి', 'பூண்டு', 'ಬೆಳ್ಳುಳ್ಳಿ'),
} satisfies Record<string, Crop>;

/**
 * The exact key names are available as a union because the catalogue uses `satisfies`; an
 * annotation as `Record<string, Crop>` would widen this to any string.
 */
export type CropKey = keyof typeof crops;

/**
 * `Object.keys` is typed as returning plain strings, hence the cast. It yields the keys in the
 * order they are written, so the catalogue order carries over to each list built from this one.
 */
export const cropKeys = Object.keys(crops) as CropKey[];

/**
 * Ids are calculated anew for each record, so `idOf` has to give the same result for the same
 * seed; otherwise the lookup below would not find an id that was sent out. Renaming a crop's key
 * changes its seed, and its picture path too.
 */
const cropId = (key: CropKey): string => idOf(`crop ${key}`);

/**
 * Turns the id calculation round, since a key is looked up from an id here rather than worked out
 * of it.
 */
const keysById = new Map(cropKeys.map((key) => [cropId(key), key]));

/**
 * Accepts unchecked input from a request. Anything is made a string first, so a missing id becomes
 * `undefined` as text, matches no crop and gives undefined instead of an error.
 */
export const cropKeyOf = (id: unknown): CropKey | undefined => keysById.get(String(id));

/** A crop as the services send it. */
export function cropRecord(key: CropKey, language: string) {
  // The name is used twice: translated for display, and in English for the code, which therefore
  // stays the same in every language. Red Gram becomes `RED_GRAM`.
  const { type, name, weeks, npk }: Crop = crops[key];
  return {
    id: cropId(key),
    cropName: inLanguage(name, language),
    cropCode: name.en.toUpperCase().replaceAll(' ', '_'),
    cropType: inLanguage(cropTypes[type], language),
    extraAttributes: { imageUrl: `crops/${key}.png` },
    isCropCareEnabled: hasCropCare(key),
    durationWeeks: weeks,
    npkValues: npk,
  };
}

/**
 * Built like a catalogue id, with `other` in the place of the key. A catalogue crop with the key
 * `other` would get the same seed and could no longer be told apart from this choice.
 */
const otherId = idOf('crop other');

/** What the crops outside the catalogue are asked about under. */
export const otherCrop = (language: string) => ({
  id: otherId,
  cropName: inLanguage(texts('Other', 'दूसरी फ़सल', 'ఇతర పంట', 'மற்ற பயிர்', 'ಇತರ ಬೆಳೆ'), language),
  cropCode: 'OTHER',
  cropType: 'Other',
  extraAttributes: { imageUrl: 'crops/greenGram.png' },
  isCropCareEnabled: false,
  durationWeeks: NO_SEASON,
  npkValues: [],
});

/** Questions of the forum may be about a crop outside the catalogue. */
export type AskedCrop = CropKey | 'other';

/**
 * The extra choice is tested first because `keysById` does not contain it. An id that is neither
 * gives undefined, which the caller has to handle.
 */
export const askedCropOf = (id: unknown): AskedCrop | undefined =>
  id === otherId ? 'other' : cropKeyOf(id);

/**
 * The counterpart of `askedCropOf`: the record returned here carries the id that leads back to the
 * same choice. For `other` the list of nutrient values is empty, so readers can't count on three
 * numbers.
 */
export const askedCropRecord = (crop: AskedCrop, language: string) =>
  crop === 'other' ? otherCrop(language) : cropRecord(crop, language);

/** The whole catalogue in groups, as the crop selection shows it. */
export const categorizedCrops = (language: string) =>
  (Object.keys(cropTypes) as Crop['type'][]).map((type) => ({
    cropType: inLanguage(cropTypes[type], language),
    plants: cropKeys
      .filter((key) => crops[key].type === type)
      .map((key) => cropRecord(key, language)),
  }));
