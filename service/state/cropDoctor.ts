/*
 * Keeps the photo diagnoses of all farmers in one list and shapes them into the answers that the
 * app's crop doctor screens expect. The list starts with a season of samples for one known farmer;
 * `diagnose` then puts new entries at its front or replaces an earlier one. The history, the
 * single result, the shared result and the map plot are all derived from a stored `Diagnosis` on
 * request, so only keys are stored and the texts follow the language of the reader. Crops come
 * from the catalogue, diseases and pests from their own tables.
 */
import type {
  CropDocResult,
  CropDocResultResponse,
  DiagnoseCropData,
  MapDetails,
  MetricStress,
  SharedCropDocResultData,
} from '@/features/cropdoctor/types';

import { inLanguage, type Texts } from '../languages';

import { cropKeys, cropRecord, type CropKey } from './crops';
import {
  diseaseId,
  diseaseName,
  diseaseOf,
  diseaseTexts,
  kindName,
  seasonalPests,
  type DiseaseKey,
} from './diseases';
import { userIdOf } from './identity';
import { people } from './people';
import { daysAgo, idOf } from './ids';

/** The services send null for what there isn't. */
type Sent<Value> = Value extends object
  ? { [Name in keyof Value]: Sent<Value[Name]> | null }
  : Value;

/**
 * Takes the five languages by position, so a swapped pair of arguments still compiles and shows up
 * only as text in the wrong language.
 */
const texts = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

/**
 * The keys form the type of `Diagnosis.advice`, so a stored diagnosis can name only a text that
 * exists here. `unclear` is also what `diagnose` sends with each answer, whatever it found.
 */
const advice = {
  unclear: texts(
    'We could not find a disease in this photo. Take a new one close to the damaged leaf, in daylight.',
    'इस फ़ोटो में हमें कोई रोग नहीं मिला। दिन की रोशनी में, ख़राब पत्ती के पास से नई फ़ोटो लें।',
    'ఈ ఫోటోలో తెగులును గుర్తించలేకపోయాం. పగటి వెలుతురులో, దెబ్బతిన్న ఆకు దగ్గర నుంచి కొత్త ఫోటో తీయండి.',
    'இந்தப் படத்தில் நோயைக் கண்டறிய முடியவில்லை. பகல் வெளிச்சத்தில், பாதித்த இலைக்கு அருகில் புதிய படம் எடுங்கள்.',
    'ಈ ಫೋಟೋದಲ್ಲಿ ರೋಗವನ್ನು ಗುರುತಿಸಲು ಆಗಲಿಲ್ಲ. ಹಗಲು ಬೆಳಕಿನಲ್ಲಿ, ಹಾನಿಯಾದ ಎಲೆಯ ಹತ್ತಿರದಿಂದ ಹೊಸ ಫೋಟೋ ತೆಗೆಯಿರಿ.',
  ),
  sprayEarly: texts(
    'Spray before 9 in the morning, and look at the field again after 5 days.',
    'सुबह 9 बजे से पहले छिड़काव करें और 5 दिन बाद खेत फिर देखें।',
    'ఉదయం 9 గంటలలోపు పిచికారీ చేసి, 5 రోజుల తర్వాత పొలాన్ని మళ్లీ చూడండి.',
    'காலை 9 மணிக்கு முன் தெளித்து, 5 நாட்களுக்குப் பிறகு வயலை மீண்டும் பாருங்கள்.',
    'ಬೆಳಿಗ್ಗೆ 9 ಗಂಟೆಯೊಳಗೆ ಸಿಂಪಡಿಸಿ, 5 ದಿನಗಳ ನಂತರ ಹೊಲವನ್ನು ಮತ್ತೆ ನೋಡಿ.',
  ),
};

/**
 * These go out with each new diagnosis unchanged; they do not depend on the photo.
 */
const tags: Texts[] = [
  texts('Plant', 'पौधा', 'మొక్క', 'செடி', 'ಗಿಡ'),
  texts('Leaf', 'पत्ती', 'ఆకు', 'இலை', 'ಎಲೆ'),
  texts('Soil', 'मिट्टी', 'నేల', 'மண்', 'ಮಣ್ಣು'),
];

/**
 * Holds keys instead of translated texts, which lets one entry be read in any language later.
 */
interface Diagnosis {
  /**
   * Also the seed of the plot id in `measure`, so it has to stay the same when a diagnosis is
   * replaced.
   */
  id: string;
  userId: string;
  imageUrl: string;
  createdOn: string;
  /**
   * Empty when nothing was found. `diagnose` and `resultOf` turn that into null, while the history
   * and the shared result keep an empty list.
   */
  diseases: DiseaseKey[];
  /** An expert has added it. */
  advice?: keyof typeof advice;
  /**
   * `affected` is sent as the estimated stress and `area` as the crop area in acres. An area of 0
   * is possible, and `plotAround` then draws the field as if it were 1.
   */
  plot?: { affected: number; area: number };
}

export interface CropDoctorState {
  /** Of all farmers, the newest first. */
  diagnoses: Diagnosis[];
}

/** What the known farmer has sent over the season. */
const season: Omit<Diagnosis, 'id' | 'userId' | 'createdOn'>[] = [
  {
    imageUrl: 'pests/whitefly.png',
    diseases: ['whitefly'],
    advice: 'sprayEarly',
    plot: { affected: 0.4, area: 2.5 },
  },
  { imageUrl: 'crops/chilli.png', diseases: [], advice: 'unclear' },
  { imageUrl: 'diseases/leafCurl.png', diseases: ['leafCurl', 'thrips'] },
  { imageUrl: 'diseases/fruitRot.png', diseases: ['fruitRot'], plot: { affected: 0.2, area: 1 } },
  { imageUrl: 'pests/bollworm.png', diseases: ['bollworm'] },
  { imageUrl: 'diseases/leafSpot.png', diseases: ['leafSpot'] },
  { imageUrl: 'crops/cotton.png', diseases: [], plot: { affected: 0.1, area: 0 } },
  { imageUrl: 'pests/mealybug.png', diseases: ['mealybug'] },
  { imageUrl: 'pests/aphid.png', diseases: ['aphid'] },
  { imageUrl: 'diseases/wilt.png', diseases: ['wilt'], advice: 'sprayEarly' },
  { imageUrl: 'diseases/powderyMildew.png', diseases: ['powderyMildew'] },
  { imageUrl: 'pests/stemBorer.png', diseases: ['stemBorer'] },
];

/**
 * The samples are dated 9 days apart, from 3 days ago for index 0 to 3 + 11 * 9 = 102 days ago for
 * the last, which gives the newest-first order that the state requires. The copies are shallow:
 * disease lists and plots are shared with the samples and must not be changed in place.
 */
export const createCropDoctorState = (): CropDoctorState => ({
  diagnoses: season.map((sample, index) => ({
    ...sample,
    id: idOf(`diagnosis ${index}`),
    userId: userIdOf(people.lakshmi.phone),
    createdOn: daysAgo(3 + index * 9),
  })),
});

/**
 * Without a plot the id is null but the two numbers are 0, so only the id tells an unmeasured
 * field from one that measured 0.
 */
const measure = ({ id, plot }: Diagnosis): Sent<MetricStress> => ({
  plotId: plot ? idOf(`plot ${id}`) : null,
  estimatedStress: plot?.affected ?? 0,
  estimatedCropArea: plot?.area ?? 0,
});

const causesOf = (key: DiseaseKey, language: string) => [
  { name: diseaseName(key, language), causeCategories: [{ type: kindName(key, language) }] },
];

export const diseaseRecord = (key: DiseaseKey, language: string) => ({
  ...diseaseTexts(key, language),
  diseaseCauses: causesOf(key, language),
});

/** The crops that the crop doctor can tell something of. */
export const diagnosableCrops = (isKnown: boolean): CropKey[] =>
  cropKeys.filter((key) => key in seasonalPests === isKnown);

/**
 * Serves both as the finding of every third new photo and as the fallback for a crop without pests
 * of its own. The array itself is stored in diagnoses, so changing it would change those too.
 */
const commonDiseases: DiseaseKey[] = ['leafCurl', 'fruitRot'];

const diseasesOf = (crop: CropKey): DiseaseKey[] => {
  // Takes the first list in the crop's entry, whatever its key. The default steps in only if the
  // crop has no entry or its entry has no lists; an empty first list stays empty.
  const [keys = commonDiseases] = Object.values(seasonalPests[crop] ?? {});
  return keys.slice(0, 2);
};

/**
 * Filtering keeps the order of the state, so a farmer's diagnoses come out newest first as well.
 */
const ofUser = ({ diagnoses }: CropDoctorState, userId: string) =>
  diagnoses.filter((diagnosis) => diagnosis.userId === userId);

/**
 * Nobody here can look at a photo. A farmer's new photos have in turn two diseases, a crop that is to
 * be told first, and nothing to be found.
 */
export function diagnose(
  state: CropDoctorState,
  photo: { userId: string; imageUrl: string; crop?: CropKey; earlierId?: string },
  language: string,
): Sent<DiagnoseCropData> {
  const { userId, imageUrl, crop, earlierId } = photo;
  // Counted before the new entry is stored, so a farmer's first photo gets turn 0, the second 1,
  // the third 2 and the fourth 0 again. The `new` prefix given below is what sets these entries
  // apart for the count.
  const turn = ofUser(state, userId).filter(({ id }) => id.startsWith('new')).length % 3;
  // A named crop outranks the turn. After turn 1 has offered crops, the app can therefore send the
  // same photo again with a crop and get diseases.
  const diseases = crop ? diseasesOf(crop) : turn === 0 ? commonDiseases : [];
  const earlier = state.diagnoses.find(({ id }) => id === earlierId);
  // The earlier entry is spread first, so its advice and plot survive while the fields below
  // replace the rest. Keeping its id means that a repeated photo does not move the turn on. For a
  // new entry the list length is part of the seed, and it grows with each addition.
  const diagnosis: Diagnosis = {
    ...earlier,
    id: earlier?.id ?? `new${idOf(`${userId} ${state.diagnoses.length}`)}`,
    userId,
    imageUrl,
    createdOn: new Date().toISOString(),
    diseases,
  };
  // Removes the earlier entry by identity and puts its successor in front. With no earlier entry
  // the filter drops nothing.
  state.diagnoses = [diagnosis, ...state.diagnoses.filter((other) => other !== earlier)];
  return {
    cropDoctorId: diagnosis.id,
    imageUrl,
    diagnosisDetails: diseases.length
      ? diseases.map((key) => ({
          id: diseaseId(key),
          causeDescription: diseaseTexts(key, language).causeDescription,
          diseaseCauses: causesOf(key, language),
          imageUrls: diseaseOf(key).photos,
        }))
      : null,
    crops:
      diseases.length === 0 && turn === 1
        ? diagnosableCrops(true)
            .slice(0, 5)
            .map((key) => cropRecord(key, language))
        : [],
    responseData: {
      cognitiveMessage: inLanguage(advice.unclear, language),
      customVisionTags: tags.map((tag) => inLanguage(tag, language)),
    },
  };
}

export const historyOf = (
  state: CropDoctorState,
  userId: string,
  language: string,
): CropDocResult[] =>
  ofUser(state, userId).map((diagnosis) => ({
    id: diagnosis.id,
    imageUrl: diagnosis.imageUrl,
    createdOn: diagnosis.createdOn,
    updateMsg: diagnosis.advice ? 'Updated by an expert' : '',
    suggestion: inLanguage(advice[diagnosis.advice ?? 'unclear'], language),
    metricStress: measure(diagnosis),
    diagnosisDetails: diagnosis.diseases.map((key) => ({
      diseaseId: diseaseId(key),
      causeInfo: [{ name: diseaseName(key, language) }],
      description: diseaseTexts(key, language).causeDescription,
    })),
  }));

/**
 * Unlike the history, this sends an empty message when there is no advice, and null when no
 * disease was found.
 */
export const resultOf = (diagnosis: Diagnosis, language: string): Sent<CropDocResultResponse> => ({
  uploadedImage: diagnosis.imageUrl,
  suggestedMessage: diagnosis.advice ? inLanguage(advice[diagnosis.advice], language) : '',
  metricStress: measure(diagnosis),
  diseaseDetails: diagnosis.diseases.length
    ? diagnosis.diseases.map((key) => diseaseRecord(key, language))
    : null,
});

export const sharedResultOf = (
  diagnosis: Diagnosis,
  language: string,
): SharedCropDocResultData => ({
  uploadedImage: diagnosis.imageUrl,
  diseaseDetails: diagnosis.diseases.map((key) => ({
    diseaseId: diseaseId(key),
    diseaseCauseName: diseaseName(key, language),
    diseaseCauseType: kindName(key, language),
    causeDescription: diseaseTexts(key, language).causeDescription,
  })),
});

/** A field beside the farmer's house, a little crooked as fields are. */
export function plotAround(
  { plot }: Diagnosis,
  [longitude, latitude]: readonly [number, number],
): MapDetails {
  // The side grows with the square root of the area, so that the drawn surface grows in
  // proportion: area 4 gives 0.0018 degrees, twice the side of area 1. `||` also catches an area
  // of 0, which would shrink the polygon to a point.
  const side = 0.0009 * Math.sqrt(plot?.area || 1);
  // Offsets are in fractions of the side, east before north, because GeoJSON puts longitude first.
  // The last corner repeats the first, since a GeoJSON ring has to be closed.
  const corners = [
    [-0.5, 0.45],
    [0.5, 0.55],
    [0.6, -0.4],
    [-0.1, -0.6],
    [-0.55, -0.3],
    [-0.5, 0.45],
  ].map(([east = 0, north = 0]) => [longitude + east * side, latitude + north * side]);
  // The visible region spans 2.5 sides, which leaves a margin around corners that reach at most
  // 0.6 of a side from the centre.
  return {
    areaUnit: 'acres',
    input_Latitude: latitude,
    input_Langitude: longitude,
    latitudeDelta: side * 2.5,
    longitudeDelta: side * 2.5,
    plotBoundaryJson: JSON.stringify({
      type: 'Feature',
      properties: {},
      geometry: { type: 'Polygon', coordinates: [corners] },
    }),
  };
}
