import type { Texts } from '../languages';

import { idOf } from './ids';

interface Disease {
  /** Path in the media store. */
  picture: string;
  name: Texts;
}

const disease = (
  picture: string,
  en: string,
  hi: string,
  te: string,
  ta: string,
  kn: string,
): Disease => ({ picture: `${picture}.png`, name: { en, hi, te, ta, kn } });

/** What troubles the crops: diseases and pests, as the crop doctor and the forum know them. */
export const diseases = {
  leafBlight: disease(
    'diseases/leafBlight',
    'Leaf blight',
    'पत्ती झुलसा',
    'ఆకు ఎండు తెగులు',
    'இலைக்கருகல்',
    'ಎಲೆ ಅಂಗಮಾರಿ',
  ),
  leafSpot: disease(
    'diseases/leafSpot',
    'Leaf spot',
    'पत्ती धब्बा',
    'ఆకు మచ్చ తెగులు',
    'இலைப்புள்ளி',
    'ಎಲೆ ಚುಕ್ಕೆ ರೋಗ',
  ),
  leafCurl: disease(
    'diseases/leafCurl',
    'Leaf curl',
    'पत्ती मरोड़',
    'ఆకు ముడత',
    'இலைச்சுருட்டல்',
    'ಎಲೆ ಮುದುಡು ರೋಗ',
  ),
  yellowMosaic: disease(
    'diseases/yellowMosaic',
    'Yellow mosaic',
    'पीला मोज़ेक',
    'పల్లాకు తెగులు',
    'மஞ்சள் தேமல்',
    'ಹಳದಿ ನಂಜು ರೋಗ',
  ),
  powderyMildew: disease(
    'diseases/powderyMildew',
    'Powdery mildew',
    'चूर्णी फफूंद',
    'బూడిద తెగులు',
    'சாம்பல் நோய்',
    'ಬೂದಿ ರೋಗ',
  ),
  rust: disease('diseases/rust', 'Rust', 'रतुआ', 'తుప్పు తెగులు', 'துரு நோய்', 'ತುಕ್ಕು ರೋಗ'),
  wilt: disease('diseases/wilt', 'Wilt', 'उकठा', 'ఎండు తెగులు', 'வாடல் நோய்', 'ಸೊರಗು ರೋಗ'),
  fruitRot: disease(
    'diseases/fruitRot',
    'Fruit rot',
    'फल सड़न',
    'కాయ కుళ్ళు',
    'காய் அழுகல்',
    'ಕಾಯಿ ಕೊಳೆ ರೋಗ',
  ),
  aphid: disease('pests/aphid', 'Aphids', 'माहू', 'పేనుబంక', 'அசுவினி', 'ಸಸ್ಯ ಹೇನು'),
  whitefly: disease('pests/whitefly', 'Whitefly', 'सफ़ेद मक्खी', 'తెల్లదోమ', 'வெள்ளை ஈ', 'ಬಿಳಿ ನೊಣ'),
  mealybug: disease('pests/mealybug', 'Mealybug', 'मिलीबग', 'పిండినల్లి', 'மாவுப்பூச்சி', 'ಹಿಟ್ಟು ತಿಗಣೆ'),
  bollworm: disease(
    'pests/bollworm',
    'Pink bollworm',
    'गुलाबी सुंडी',
    'గులాబీ రంగు పురుగు',
    'இளஞ்சிவப்பு காய்ப்புழு',
    'ಗುಲಾಬಿ ಕಾಯಿಕೊರಕ',
  ),
  armyworm: disease(
    'pests/armyworm',
    'Fall armyworm',
    'फ़ॉल आर्मीवर्म',
    'కత్తెర పురుగు',
    'படைப்புழு',
    'ಸೈನಿಕ ಹುಳು',
  ),
  stemBorer: disease(
    'pests/stemBorer',
    'Stem borer',
    'तना छेदक',
    'కాండం తొలుచు పురుగు',
    'தண்டுத்துளைப்பான்',
    'ಕಾಂಡ ಕೊರಕ',
  ),
} satisfies Record<string, Disease>;

export type DiseaseKey = keyof typeof diseases;

export const diseaseKeys = Object.keys(diseases) as DiseaseKey[];

export const diseaseId = (key: DiseaseKey): string => idOf(`disease ${key}`);
