/*
 * Joins tables that hold no wording (pictures, sources, product handles) with the texts of a
 * language to make news, tips, films and blog articles. The tables and the texts meet by story or
 * subject key, and an entry's position in its table sets its age. News, tips and films get ids
 * made from key and language, so the same entry has another id in each language. Nothing is
 * stored: lists are built anew on each call, and looking up an article relies on the same key and
 * language giving the same id again.
 */
import { deployment } from '@/core/config/deployment';
import type { BlogArticle, NewsData, TipsData, VideoData } from '@/features/news/types';
import type { LanguageCode } from '@/core/strings';

import { inLanguage, isLanguage, languageNames } from '../../languages';
import { daysAgo, idOf } from '../ids';

import { en } from './en';
import { hi } from './hi';
import { kn } from './kn';
import { ta } from './ta';
import { te } from './te';
import type { NewsTexts, Section, StoryKey, SubjectKey } from './types';

/**
 * The type demands a full set of texts for each language code, so a new code fails to compile
 * until its texts are added here.
 */
const texts: Record<LanguageCode, NewsTexts> = { en, hi, te, ta, kn };
/**
 * The order of `languageNames` carries through to tips, films and `tivoranLanguages`.
 */
const languages = Object.keys(languageNames) as LanguageCode[];

/**
 * The order matters twice: it sets the age of each story, and the short video feed takes the
 * fourth one, now `bollworm`, by its position. Pictures stand without their extension, which
 * `newsIn` adds.
 */
const stories: Record<StoryKey, [section: Section, picture: string, source: 'daily' | 'office']> = {
  monsoon: ['weather', 'news/rain', 'office'],
  cottonPrice: ['market', 'news/market', 'daily'],
  soilCard: ['scheme', 'news/ploughing', 'office'],
  bollworm: ['crop', 'pests/bollworm', 'daily'],
  dripSubsidy: ['scheme', 'products/dripKit', 'office'],
  chilliExport: ['market', 'crops/chilli', 'daily'],
  heatWave: ['weather', 'news/harvesting', 'office'],
  insurance: ['scheme', 'crops/paddy', 'office'],
  onionStore: ['market', 'crops/onion', 'daily'],
  drone: ['crop', 'news/spraying', 'daily'],
  seedCheck: ['crop', 'news/planting', 'office'],
  milletDay: ['market', 'crops/wheat', 'daily'],
};

/**
 * The property names are those of an article, because `newsIn` spreads the chosen entry straight
 * into it.
 */
const sources = {
  daily: { sourceName: 'Rythu Daily', iconUrl: 'badges/goldBadge.png' },
  office: { sourceName: 'Krishi Seva', iconUrl: '' },
};

/**
 * Ages grow by 0.8 days per story: the first is 0.1 days old, the twelfth 11 * 0.8 + 0.1 = 8.9.
 */
export const newsIn = (language: string): NewsData[] => {
  // An unknown language falls back to English before the id is made, so such an article carries
  // its English id and `findNews` can find it.
  const spoken = isLanguage(language) ? language : 'en';
  return (Object.keys(stories) as StoryKey[]).map((key, index) => {
    const [section, picture, source] = stories[key];
    const [title, description] = texts[spoken].stories[key];
    return {
      // An article is asked for without a language, so its id knows it.
      id: idOf(`news ${key} ${spoken}`),
      title,
      description,
      fullDescription: `<p>${description}</p><p>${texts[spoken].advice[section]}</p>`,
      imageUrl: `${picture}.png`,
      ...sources[source],
      iconWidth: 100,
      iconHeight: 100,
      isSourceNameRequired: true,
      createdOn: daysAgo(index * 0.8 + 0.1),
    };
  });
};

/**
 * Goes through the articles of each language until an id fits; undefined if none does. `flatMap`
 * also hands over an index, which `newsIn` ignores as long as it takes a single parameter.
 */
export const findNews = (id: string) =>
  languages.flatMap(newsIn).find((article) => article.id === id);

/**
 * There must be at least one picture, since films and blog articles take the first without
 * checking. Tips show them all. Products may be empty.
 */
interface Subject {
  pictures: string[];
  /** Handles of the store's products that go with it. */
  products: string[];
}

const subjects: Record<SubjectKey, Subject> = {
  whitefly: {
    pictures: ['products/yellowTrap', 'pests/whitefly'],
    products: ['yellow-sticky-traps', 'neem-oil-10000-ppm'],
  },
  drip: { pictures: ['products/dripKit'], products: ['drip-kit-for-vegetables'] },
  seedTreatment: { pictures: ['news/planting'], products: ['trichoderma-viride'] },
  neemOil: {
    pictures: ['products/neemOilBottle', 'news/spraying'],
    products: ['neem-oil-10000-ppm', 'battery-sprayer'],
  },
  mulch: { pictures: ['products/mulchFilm'], products: ['mulch-film-25-micron'] },
  soilSample: { pictures: ['news/ploughing'], products: [] },
  sprayTime: {
    pictures: ['news/spraying', 'products/gloves'],
    products: ['work-gloves', 'knapsack-sprayer'],
  },
  storage: { pictures: ['tasks/storage'], products: ['tarpaulin-200-gsm'] },
  compost: { pictures: ['products/compostBag'], products: ['vermicompost'] },
  tomatoStakes: { pictures: ['crops/tomato'], products: [] },
  urea: { pictures: ['products/ureaBag', 'tasks/fertilizing'], products: ['vermicompost'] },
};

/**
 * A subject's index here sets its age: tips are 2 days apart, films 3 and blog articles 6.
 */
const subjectKeys = Object.keys(subjects) as SubjectKey[];
const toPng = (picture: string) => `${picture}.png`;

/** Those in the farmer's language first; with `only`, no others than in these. */
function inLanguages<Item>(
  own: string,
  only: string,
  make: (language: LanguageCode, key: SubjectKey, index: number) => Item,
): Item[] {
  // Splitting an empty string gives one empty part; the filter drops it, so that no restriction
  // remains. Codes are compared exactly as they stand: "hi,te" gives two languages, while a blank
  // after the comma would keep the second from matching.
  const chosen = only.split(',').filter(Boolean);
  // `filter` returns a new array, so sorting in place leaves the shared `languages` as it was. The
  // comparison is 0 unless one side is `own`, and the sort is stable, so the other languages keep
  // their order.
  return languages
    .filter((language) => !chosen.length || chosen.includes(language))
    .sort((one, other) => Number(other === own) - Number(one === own))
    .flatMap((language) => subjectKeys.map((key, index) => make(language, key, index)));
}

export const tipsIn = (own: string, only = ''): TipsData[] =>
  inLanguages(own, only, (language, key, index) => {
    const [title, description] = texts[language].subjects[key];
    // Without products the length is 0, and spreading 0 adds nothing: tips on `soilSample` and
    // `tomatoStakes` have no `productCollectionDetails` at all.
    const { pictures, products } = subjects[key];
    return {
      id: idOf(`tip ${key} ${language}`),
      title,
      description,
      createdOn: daysAgo(index * 2 + 0.3),
      imageUrls: pictures.map(toPng),
      ...(products.length && { productCollectionDetails: { handle: products } }),
    };
  });

/** Ids of the video site have eleven characters. */
const videoIdOf = (key: SubjectKey, language: string) =>
  idOf(`film ${key} ${language}`).slice(0, 11);

/**
 * A film has two ids: `id` names the entry, while `videoLink` is the shorter one by which
 * `filmPictures` finds its picture. Both must go on using the same `videoIdOf`.
 */
export const videosIn = (own: string, only = ''): VideoData[] =>
  inLanguages(own, only, (language, key, index) => {
    const [title, description] = texts[language].subjects[key];
    return {
      id: idOf(`video ${key} ${language}`),
      title,
      description,
      createdOn: daysAgo(index * 3 + 1),
      videoLink: videoIdOf(key, language),
    };
  });

/** The picture of a film by its id at the video site. */
export const filmPictures = new Map(
  languages.flatMap((language) =>
    subjectKeys.map((key) => [videoIdOf(key, language), subjects[key].pictures[0]!] as const),
  ),
);

/**
 * `origin` has to end with a slash, as "media/" follows it directly. Handles come from the key
 * alone, so an article keeps its handle in each language: `seedTreatment` becomes "seedtreatment".
 * The cursor is the position in the list, encoded.
 */
export const blogsIn = (language: string, origin: string): BlogArticle[] => {
  // Renamed because `subjects` of the module, which holds the pictures, is needed below as well.
  const { subjects: written, guide } = inLanguage(texts, language);
  return subjectKeys.map((key, index) => ({
    cursor: Buffer.from(`article+${index}`).toString('base64'),
    node: {
      title: `${written[key][0]}: ${guide}`,
      handle: key.toLowerCase(),
      // One article has no picture.
      ...(key !== 'soilSample' && {
        image: { src: `${origin}media/${subjects[key].pictures[0]}.png${deployment.sasToken}` },
      }),
      content: written[key][1],
      publishedAt: daysAgo(index * 6 + 2),
    },
  }));
};

export const tivoranLanguages = languages.map((id) => ({ id, language: languageNames[id] }));
