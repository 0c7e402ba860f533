/*
 * Describes the kinds of classified ads, their categories and the fields of their forms in five
 * languages, and turns them into records in one language. Fields are defined once and kinds refer
 * to them by key; the tables also give the key types, so a mistyped key does not compile. When the
 * module loads, the categories are flattened into the list kinds, from which the lookups and
 * records work. Ids are not written in the tables but come from the keys through idOf.
 */
import type { AdCategory, AdFieldMetadata } from '@/features/classifieds/types';

import { inLanguage, type Texts } from '../languages';
import { idOf } from './ids';

/**
 * The order is fixed: English, Hindi, Telugu, Tamil, Kannada. All five are plain strings, so the
 * compiler does not notice two that are swapped.
 */
const texts = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

/**
 * The id stands for the choice in every language; just the title is translated. The sample ads
 * hold such ids in their details, for example 'good' or 'borewell', so renaming one means changing
 * it there too.
 */
interface Option {
  id: string;
  title: Texts;
}

/**
 * A field before a language is chosen. The omitted properties are those that fieldRecord computes:
 * the key from the table, the others from their translations. Partial makes the rest optional, and
 * fieldType is then demanded again because fieldRecord has no default for it.
 */
interface Field extends Omit<
  Partial<AdFieldMetadata>,
  'fieldKey' | 'fieldLabel' | 'placeHolder' | 'options'
> {
  fieldType: string;
  label: Texts;
  hint?: Texts;
  options?: Option[];
}

/**
 * Meant to be spread first into a field, so that later properties win: age takes this and lowers
 * maxLength from 60 to 20.
 */
const line = { fieldType: 'textinput', keyboardType: 'default', maxLength: 60 };
/**
 * Nine digits reach 999999999; year lowers the limit to 4.
 */
const number = { fieldType: 'textinput', keyboardType: 'numeric', maxLength: 9 };

/** What ads of the kinds below can tell, by the key of the field. */
const fields = {
  cost: {
    ...number,
    label: texts('Price (₹)', 'कीमत (₹)', 'ధర (₹)', 'விலை (₹)', 'ಬೆಲೆ (₹)'),
    hint: texts('e.g. 45000', 'जैसे 45000', 'ఉదా. 45000', 'எ.கா. 45000', 'ಉದಾ. 45000'),
    required: true,
  },
  addressDetails: {
    fieldType: 'textarea',
    keyboardType: 'default',
    maxLength: 250,
    rowSpan: 3,
    label: texts('Address', 'पता', 'చిరునామా', 'முகவரி', 'ವಿಳಾಸ'),
    hint: texts(
      'Village, mandal, district',
      'गाँव, तहसील, ज़िला',
      'గ్రామం, మండలం, జిల్లా',
      'கிராமம், வட்டம், மாவட்டம்',
      'ಗ್ರಾಮ, ತಾಲ್ಲೂಕು, ಜಿಲ್ಲೆ',
    ),
  },
  brand: {
    ...line,
    label: texts('Make and model', 'कंपनी और मॉडल', 'కంపెనీ, మోడల్', 'நிறுவனம், மாடல்', 'ಕಂಪನಿ, ಮಾದರಿ'),
  },
  year: {
    ...number,
    maxLength: 4,
    label: texts('Year of purchase', 'खरीद का साल', 'కొన్న సంవత్సరం', 'வாங்கிய ஆண்டு', 'ಖರೀದಿಸಿದ ವರ್ಷ'),
  },
  condition: {
    fieldType: 'dropdown',
    label: texts('Condition', 'हालत', 'పరిస్థితి', 'நிலை', 'ಸ್ಥಿತಿ'),
    required: true,
    options: [
      { id: 'good', title: texts('Good', 'अच्छी', 'బాగుంది', 'நல்ல நிலை', 'ಚೆನ್ನಾಗಿದೆ') },
      { id: 'new', title: texts('Like new', 'नई जैसी', 'కొత్తదిలా ఉంది', 'புதியது போல', 'ಹೊಸದರಂತೆ') },
      {
        id: 'repair',
        title: texts(
          'Needs repair',
          'मरम्मत चाहिए',
          'మరమ్మతు కావాలి',
          'பழுது பார்க்க வேண்டும்',
          'ದುರಸ್ತಿ ಬೇಕು',
        ),
      },
    ],
  },
  hours: {
    ...number,
    label: texts('Hours run', 'कितने घंटे चली', 'నడిచిన గంటలు', 'ஓடிய மணி நேரம்', 'ಓಡಿದ ಗಂಟೆಗಳು'),
  },
  age: {
    ...line,
    maxLength: 20,
    label: texts('Age', 'उम्र', 'వయసు', 'வயது', 'ವಯಸ್ಸು'),
  },
  milk: {
    ...number,
    label: texts(
      'Milk a day (litres)',
      'रोज़ का दूध (लीटर)',
      'రోజుకు పాలు (లీటర్లు)',
      'ஒரு நாள் பால் (லிட்டர்)',
      'ದಿನಕ್ಕೆ ಹಾಲು (ಲೀಟರ್)',
    ),
  },
  count: {
    ...number,
    label: texts('How many', 'कितने हैं', 'ఎన్ని ఉన్నాయి', 'எத்தனை', 'ಎಷ್ಟು ಇವೆ'),
  },
  quantity: {
    ...line,
    label: texts('Quantity', 'मात्रा', 'పరిమాణం', 'அளவு', 'ಪ್ರಮಾಣ'),
    hint: texts(
      'e.g. 20 quintals',
      'जैसे 20 क्विंटल',
      'ఉదా. 20 క్వింటాళ్లు',
      'எ.கா. 20 குவிண்டால்',
      'ಉದಾ. 20 ಕ್ವಿಂಟಾಲ್',
    ),
    required: true,
  },
  organic: {
    fieldType: 'dropdown',
    label: texts('Grown', 'कैसे उगाया', 'ఎలా పండించారు', 'விளைவித்த முறை', 'ಬೆಳೆದ ವಿಧಾನ'),
    options: [
      { id: 'usual', title: texts('As usual', 'सामान्य', 'మామూలుగా', 'வழக்கமான முறை', 'ಸಾಮಾನ್ಯವಾಗಿ') },
      { id: 'organic', title: texts('Organic', 'जैविक', 'సేంద్రియంగా', 'இயற்கை முறை', 'ಸಾವಯವವಾಗಿ') },
    ],
  },
  area: {
    ...line,
    label: texts('Area', 'क्षेत्रफल', 'విస్తీర్ణం', 'பரப்பளவு', 'ವಿಸ್ತೀರ್ಣ'),
    hint: texts('e.g. 2 acres', 'जैसे 2 एकड़', 'ఉదా. 2 ఎకరాలు', 'எ.கா. 2 ஏக்கர்', 'ಉದಾ. 2 ಎಕರೆ'),
    required: true,
  },
  water: {
    fieldType: 'dropdown',
    label: texts('Water', 'पानी', 'నీరు', 'தண்ணீர்', 'ನೀರು'),
    options: [
      { id: 'borewell', title: texts('Borewell', 'बोरवेल', 'బోరు', 'ஆழ்துளைக் கிணறு', 'ಕೊಳವೆ ಬಾವಿ') },
      { id: 'canal', title: texts('Canal', 'नहर', 'కాలువ', 'கால்வாய்', 'ಕಾಲುವೆ') },
      { id: 'rain', title: texts('Rain only', 'सिर्फ़ बारिश', 'వర్షాధారం', 'மானாவாரி', 'ಮಳೆ ಆಶ್ರಿತ') },
    ],
  },
} satisfies Record<string, Field>;

/**
 * satisfies checks the table yet keeps its literal keys, so this is a union of 'cost', 'brand' and
 * so on. If the table were annotated as Record<string, Field>, this would be plain string and a
 * kind could name a field that does not exist.
 */
export type FieldKey = keyof typeof fields;

interface Kind {
  name: Texts;
  /**
   * A bare name that photoOf completes. It need not be unique: both kinds of land use 'land'.
   */
  picture: string;
  /**
   * What the kind adds to the form, in the order shown. fieldRecords puts cost before and
   * addressDetails after these, so listing either here would show it twice.
   */
  fields: FieldKey[];
}

/**
 * Several kinds hold this very array, while tractors spreads it into a new one to add hours.
 * Changing it in place would change the forms of all that share it.
 */
const machine: FieldKey[] = ['brand', 'condition', 'year'];
const harvest: FieldKey[] = ['quantity', 'organic'];

/**
 * Categories and kinds are listed in the order written here, as nothing below sorts them. The key
 * of a kind has to be unique over all categories, not just within its own: kindOf and kindId go by
 * the key alone, so with a duplicate the first kind would be found for both.
 */
export const adCategories = {
  machinery: {
    name: texts('Machinery', 'मशीनें', 'యంత్రాలు', 'இயந்திரங்கள்', 'ಯಂತ್ರಗಳು'),
    kinds: {
      tractors: {
        name: texts(
          'Tractors and tillers',
          'ट्रैक्टर और टिलर',
          'ట్రాక్టర్లు, టిల్లర్లు',
          'டிராக்டர், டில்லர்',
          'ಟ್ರ್ಯಾಕ್ಟರ್, ಟಿಲ್ಲರ್',
        ),
        picture: 'tractor',
        fields: [...machine, 'hours'],
      },
      implements: {
        name: texts('Implements', 'कृषि औज़ार', 'పనిముట్లు', 'பண்ணைக் கருவிகள்', 'ಕೃಷಿ ಉಪಕರಣಗಳು'),
        picture: 'seedDrill',
        fields: machine,
      },
      irrigation: {
        name: texts(
          'Pumps and sprayers',
          'पंप और स्प्रेयर',
          'పంపులు, స్ప్రేయర్లు',
          'பம்பு, தெளிப்பான்',
          'ಪಂಪ್, ಸ್ಪ್ರೇಯರ್',
        ),
        picture: 'pump',
        fields: machine,
      },
    },
  },
  livestock: {
    name: texts('Livestock', 'पशु', 'పశువులు', 'கால்நடைகள்', 'ಜಾನುವಾರು'),
    kinds: {
      dairy: {
        name: texts('Cows and buffaloes', 'गाय और भैंस', 'ఆవులు, గేదెలు', 'பசு, எருமை', 'ಹಸು, ಎಮ್ಮೆ'),
        picture: 'cow',
        fields: ['age', 'milk', 'count'],
      },
      bullocks: {
        name: texts('Bullocks', 'बैल', 'ఎద్దులు', 'காளைகள்', 'ಎತ್ತುಗಳು'),
        picture: 'bullocks',
        fields: ['age', 'count'],
      },
      goats: {
        name: texts('Goats and sheep', 'बकरी और भेड़', 'మేకలు, గొర్రెలు', 'ஆடுகள்', 'ಮೇಕೆ, ಕುರಿ'),
        picture: 'goat',
        fields: ['age', 'count'],
      },
      poultry: {
        name: texts('Poultry', 'मुर्गियाँ', 'కోళ్లు', 'கோழிகள்', 'ಕೋಳಿಗಳು'),
        picture: 'hens',
        fields: ['age', 'count'],
      },
    },
  },
  produce: {
    name: texts('Produce', 'उपज', 'పంట దిగుబడి', 'விளைபொருட்கள்', 'ಕೃಷಿ ಉತ್ಪನ್ನ'),
    kinds: {
      vegetables: {
        name: texts('Vegetables', 'सब्ज़ियाँ', 'కూరగాయలు', 'காய்கறிகள்', 'ತರಕಾರಿಗಳು'),
        picture: 'tomatoes',
        fields: harvest,
      },
      fruits: {
        name: texts('Fruits', 'फल', 'పండ్లు', 'பழங்கள்', 'ಹಣ್ಣುಗಳು'),
        picture: 'mangoes',
        fields: harvest,
      },
      grains: {
        name: texts(
          'Grains, cotton, spices',
          'अनाज, कपास, मसाले',
          'ధాన్యాలు, పత్తి, మసాలాలు',
          'தானியம், பருத்தி, மசாலா',
          'ಧಾನ್ಯ, ಹತ್ತಿ, ಮಸಾಲೆ',
        ),
        picture: 'maize',
        fields: harvest,
      },
    },
  },
  seeds: {
    name: texts('Seeds and plants', 'बीज और पौधे', 'విత్తనాలు, మొక్కలు', 'விதை, நாற்று', 'ಬೀಜ, ಸಸಿ'),
    kinds: {
      seed: {
        name: texts('Seeds', 'बीज', 'విత్తనాలు', 'விதைகள்', 'ಬೀಜಗಳು'),
        picture: 'paddySeed',
        fields: ['quantity'],
      },
      saplings: {
        name: texts('Saplings', 'पौधे', 'మొక్కలు', 'நாற்றுகள்', 'ಸಸಿಗಳು'),
        picture: 'saplings',
        fields: ['quantity'],
      },
      fodder: {
        name: texts('Fodder', 'चारा', 'పశుగ్రాసం', 'தீவனம்', 'ಮೇವು'),
        picture: 'straw',
        fields: ['quantity'],
      },
    },
  },
  land: {
    name: texts('Land', 'ज़मीन', 'భూమి', 'நிலம்', 'ಭೂಮಿ'),
    kinds: {
      landForLease: {
        name: texts('For lease', 'पट्टे पर', 'కౌలుకు', 'குத்தகைக்கு', 'ಗುತ್ತಿಗೆಗೆ'),
        picture: 'land',
        fields: ['area', 'water'],
      },
      landForSale: {
        name: texts('For sale', 'बिक्री के लिए', 'అమ్మకానికి', 'விற்பனைக்கு', 'ಮಾರಾಟಕ್ಕೆ'),
        picture: 'land',
        fields: ['area', 'water'],
      },
    },
  },
  vehicles: {
    name: texts('Vehicles', 'गाड़ियाँ', 'వాహనాలు', 'வாகனங்கள்', 'ವಾಹನಗಳು'),
    kinds: {
      goodsVehicles: {
        name: texts('Goods vehicles', 'मालवाहक', 'సరుకు వాహనాలు', 'சரக்கு வாகனங்கள்', 'ಸರಕು ವಾಹನಗಳು'),
        picture: 'truck',
        fields: machine,
      },
    },
  },
} satisfies Record<string, { name: Texts; kinds: Record<string, Kind> }>;

export type AdCategoryKey = keyof typeof adCategories;
/**
 * Takes one category at a time. keyof on the union of all the kinds objects would leave just the
 * keys that they have in common, and they have none.
 */
type KindsOf<Key extends AdCategoryKey> = keyof (typeof adCategories)[Key]['kinds'];
/**
 * Maps each category to the keys of its kinds, then reads out all the values, which gives one
 * union from 'tractors' to 'goodsVehicles'.
 */
export type AdKindKey = { [Key in AdCategoryKey]: KindsOf<Key> }[AdCategoryKey];

/**
 * 'cow' becomes 'ads/cowForSale.png'.
 */
export const photoOf = (name: string) => `ads/${name}ForSale.png`;

/**
 * The words before the key give idOf a different text for a category than for a kind, even if both
 * had the same key.
 */
const categoryId = (key: string) => idOf(`ad category ${key}`);
const kindId = (key: string) => idOf(`ad kind ${key}`);

/**
 * One flat list, in which each kind carries the id of its category beside its own. It is built
 * once at load, so it has to stand below categoryId and kindId, which are constants and cannot be
 * called before they are set.
 */
const kinds = Object.entries(adCategories).flatMap(([category, { kinds: own }]) =>
  Object.entries(own as Record<string, Kind>).map(([key, kind]) => ({
    key,
    ...kind,
    id: kindId(key),
    catId: categoryId(category),
  })),
);

/**
 * The list holds every AdKindKey, hence the assertion that something is found.
 */
export const kindOf = (key: AdKindKey) => kinds.find((kind) => kind.key === key)!;

export const categoryRecords = (language: string): AdCategory[] =>
  Object.entries(adCategories).map(([key, { name }]) => {
    // Computed the same way as catId in kinds; the filter below relies on the two being equal.
    const id = categoryId(key);
    return {
      id,
      name: inLanguage(name, language),
      media: [{ mediaUrl: `bazaar/${key}.png` }],
      subCategories: kinds
        .filter(({ catId }) => catId === id)
        .map((kind) => ({
          id: kind.id,
          name: inLanguage(kind.name, language),
          catId: id,
          media: [{ mediaUrl: photoOf(kind.picture) }],
        })),
    };
  });

/**
 * Merges three layers: defaults, then what the table says, then the computed properties. For cost,
 * required goes from false to true and vaild is false; brand says nothing of required, which
 * leaves it false and makes vaild true. A missing hint becomes an empty string and missing options
 * an empty list.
 */
function fieldRecord(key: FieldKey, language: string): AdFieldMetadata {
  // The annotation is needed: entries of the table differ in type, and not all of them have a hint
  // or options to take out.
  const { label, hint, options, ...field }: Field = fields[key];
  return {
    defaultValue: '',
    hide: false,
    required: false,
    ...field,
    fieldKey: key,
    fieldLabel: inLanguage(label, language),
    placeHolder: hint ? inLanguage(hint, language) : '',
    vaild: !field.required,
    options: (options ?? []).map(({ id, title }) => ({ id, title: inLanguage(title, language) })),
  };
}

/** The form of a kind of ad; undefined for an id that is none. */
export function fieldRecords(subCatId: string, language: string): AdFieldMetadata[] | undefined {
  // Compares with the id from kindId, not with the key such as 'tractors'.
  const kind = kinds.find(({ id }) => id === subCatId);
  if (!kind) return undefined;
  // For tractors this gives cost, brand, condition, year, hours, addressDetails. Spreading copies
  // the keys, so the shared arrays stay as they are.
  const keys: FieldKey[] = ['cost', ...kind.fields, 'addressDetails'];
  return keys.map((key) => fieldRecord(key, language));
}
