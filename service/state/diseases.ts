/*
 * Keeps the pests, diseases and deficiencies in one table and turns an entry into texts for a
 * chosen language and a list of shop products. The keys of the table form the type DiseaseKey, on
 * which the crop calendar and the lookups rest. An id from outside goes through diseaseKeyOf
 * first, since the other functions take the key. Names are stored in five languages; the other
 * texts are English and pass through adviceIn on their way out. Products are matched against the
 * English text, so the language has no effect on them. The tables are filled once, while the
 * module loads.
 */
import type { StoreProduct } from '@/features/shop/types';

import { inLanguage, type Texts } from '../languages';

import { adviceIn } from './advice';
import { catalogue } from './catalogue';
import type { CropKey } from './crops';
import { idOf } from './ids';

/**
 * The kind decides two things: the label that kindName returns and the collection linked to the
 * chemical treatment. A new kind needs an entry in both kindNames and collections; the type
 * checker rejects the Record in the first case and the lookup collections[kind] in the second
 * until it has one.
 */
type Kind = 'insect' | 'disease' | 'nematode' | 'disorder' | 'deficiency';

/**
 * Only the name carries its own translations. The other texts are plain English strings that
 * diseaseTexts hands to adviceIn one at a time, so an entry is written once and stays independent
 * of the language asked for.
 */
interface Disease {
  name: Texts;
  kind: Kind;
  /**
   * Image paths, passed on unchanged and in this order as imageUrls. The list may be empty, as it
   * is for rootKnot, zincDeficiency and magnesiumDeficiency, so whoever shows the first photo must
   * allow for none. Entries may share a picture: leafCurl.png serves whitefly, thrips and
   * leafCurl.
   */
  photos: string[];
  /**
   * One string for each point, because every string becomes an item of its own in a numbered list.
   * Joining two points in one string would also join them under one number.
   */
  symptoms: string[];
  /**
   * Shown as a numbered list too, so the order written here is the order the farmer sees.
   */
  prevention: string[];
  /**
   * Unlike symptoms and prevention, each string here becomes a paragraph without a number, so the
   * texts should read as running prose.
   */
  causes: string[];
  /** The shop offers the products that these texts name. */
  biological: string;
  /**
   * This text is both shown and searched: productsAgainst looks in the English wording for the
   * names of products. A substance must therefore be spelt as in the catalogue, though capitals do
   * not matter. Naming a substance is enough to have it offered, whatever the sentence says about
   * it, so a warning against a product should not name one that the shop sells. A text that names
   * none, like the advice for rootKnot to ask the agriculture officer, is allowed.
   */
  chemical: string;
}

/**
 * Builds the five translations from arguments in a fixed order: English, Hindi, Telugu, Tamil,
 * Kannada. The type checker notices a missing argument but not two that are swapped, since all of
 * them are strings. For example, the second argument of the entry for wilt ends up under hi. It is
 * a const that kindNames, diseases and pestStages call while the module loads, so it has to stand
 * above them.
 */
const name = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

/**
 * Labels for the kinds, as opposed to the names of single diseases. The Record type demands an
 * entry for every Kind, so kindName finds a label whatever kind an entry has.
 */
export const kindNames: Record<Kind, Texts> = {
  insect: name('Insect', 'कीट', 'పురుగు', 'பூச்சி', 'ಕೀಟ'),
  disease: name('Disease', 'रोग', 'తెగులు', 'நோய்', 'ರೋಗ'),
  nematode: name('Nematode', 'सूत्रकृमि', 'నులిపురుగు', 'நூற்புழு', 'ಜಂತುಹುಳು'),
  disorder: name('Disorder', 'विकार', 'శారీరక లోపం', 'உடலியல் கோளாறு', 'ಶಾರೀರಿಕ ದೋಷ'),
  deficiency: name(
    'Deficiency',
    'पोषक तत्व की कमी',
    'పోషక లోపం',
    'ஊட்டச்சத்துக் குறைபாடு',
    'ಪೋಷಕಾಂಶ ಕೊರತೆ',
  ),
};

/** Pests, diseases and deficiencies. Doses are a litre of water unless something else is said. */
export const diseases = {
  bollworm: {
    name: name(
      'Pink Bollworm',
      'गुलाबी सुंडी',
      'గులాబీ రంగు పురుగు',
      'இளஞ்சிவப்பு காய்ப்புழு',
      'ಗುಲಾಬಿ ಕಾಯಿಕೊರಕ',
    ),
    kind: 'insect',
    photos: ['pests/bollworm.png', 'crops/cotton.png'],
    symptoms: [
      'Flowers stay closed like a rosette and do not open.',
      'Small round exit holes in green bolls, and pink larvae inside when a boll is cut.',
      'Lint is stained and seeds stick together in pairs.',
    ],
    prevention: [
      'Finish the last picking by December and remove the stalks; do not carry a ratoon crop.',
      'Hang 4 pheromone traps an acre from 45 days after sowing and change the lure every month.',
      'Pick and destroy rosette flowers every week.',
      'Spray when a trap catches 8 moths a night for 3 nights, or 1 boll in 10 has larvae.',
    ],
    causes: [
      'The larvae survive in stalks, double seeds and left-over bolls between two seasons.',
      'Cotton that stands in the field beyond December gives them one generation more.',
    ],
    biological:
      'Release 60,000 Trichogramma bactrae an acre three times, a week apart, from first flowers. Spray neem oil 10000 ppm at 3 ml a litre against the eggs.',
    chemical:
      'From 60 days after sowing spray profenofos 50 EC at 2 ml a litre, and two weeks later emamectin benzoate 5 SG at 0.4 g a litre. Do not use the same product twice in a row.',
  },
  whitefly: {
    name: name('Whitefly', 'सफ़ेद मक्खी', 'తెల్లదోమ', 'வெள்ளை ஈ', 'ಬಿಳಿ ನೊಣ'),
    kind: 'insect',
    photos: ['pests/whitefly.png', 'diseases/leafCurl.png', 'diseases/yellowMosaic.png'],
    symptoms: [
      'Tiny white insects fly up when the plant is shaken.',
      'Leaves turn yellow, curl downwards and feel sticky.',
      'Black sooty mould grows on the sticky leaves.',
    ],
    prevention: [
      'Put up 10 yellow sticky traps an acre at the height of the crop.',
      'Keep the field and its borders free of weeds, where whiteflies live first.',
      'Do not give more nitrogen than recommended: soft leaves draw them.',
    ],
    causes: [
      'Warm, dry weather and dense, over-fertilised plants let the insects multiply quickly.',
      'Spraying the same insecticide again and again kills their natural enemies.',
    ],
    biological:
      'Spray neem oil 10000 ppm at 3 ml a litre on the underside of the leaves, in the evening, twice a week apart.',
    chemical:
      'When there are more than 8 adults a leaf, spray diafenthiuron 50 WP at 1.2 g a litre. Wait 21 days before the harvest.',
  },
  leafhopper: {
    name: name('Leafhopper (Jassid)', 'हरा तेला', 'పచ్చదోమ', 'தத்துப்பூச்சி', 'ಹಸಿರು ಜಿಗಿಹುಳು'),
    kind: 'insect',
    photos: ['pests/grasshopper.png'],
    symptoms: [
      'Edges of the leaves turn yellow, then red, and curl down.',
      'Green wedge-shaped insects move sideways under the leaf.',
      'The plants stay short and shed their buds.',
    ],
    prevention: [
      'Sow a hairy-leaved, tolerant variety.',
      'Buy treated seed: it protects the crop for the first 30 days.',
      'Look under the leaves of 20 plants every week.',
    ],
    causes: ['Cloudy weather with dry spells, and too much nitrogen early in the season.'],
    biological: 'Spray neem oil 10000 ppm at 3 ml a litre at the first yellow edges.',
    chemical: 'When there are more than 2 hoppers a leaf, spray flonicamid 50 WG at 0.3 g a litre.',
  },
  mealybug: {
    name: name('Mealybug', 'मिलीबग', 'పిండినల్లి', 'மாவுப்பூச்சி', 'ಹಿಟ್ಟು ತಿಗಣೆ'),
    kind: 'insect',
    photos: ['pests/mealybug.png'],
    symptoms: [
      'White, cotton-like clusters on shoots, stems and fruit stalks.',
      'Shoots are bent and bunched, leaves are sticky.',
      'Ants run up and down the stem.',
    ],
    prevention: [
      'Pull out and burn the first plants that are attacked.',
      'Destroy ant nests in and around the field.',
      'Remove parthenium and other weeds on the borders.',
    ],
    causes: ['Ants and tools carry the young insects from plant to plant in hot, dry weather.'],
    biological:
      'Wash the clusters off with soap water at 5 g a litre, then spray neem oil at 3 ml a litre.',
    chemical: 'Spray the attacked spots only with profenofos 50 EC at 2 ml a litre.',
  },
  aphid: {
    name: name('Aphid', 'माहू', 'పేనుబంక', 'அசுவினி', 'ಸಸ್ಯ ಹೇನು'),
    kind: 'insect',
    photos: ['pests/aphid.png'],
    symptoms: [
      'Groups of small, soft green or black insects on young shoots and under leaves.',
      'Young leaves curl inwards and are sticky.',
    ],
    prevention: [
      'Put up 10 yellow sticky traps an acre.',
      'Spare ladybirds and their larvae: one eats 50 aphids a day.',
    ],
    causes: ['Cool, cloudy days and late sowing.'],
    biological: 'Spray neem oil 10000 ppm at 3 ml a litre.',
    chemical: 'When a fifth of the plants is attacked, spray thiamethoxam 25 WG at 0.2 g a litre.',
  },
  thrips: {
    name: name('Thrips', 'थ्रिप्स', 'తామర పురుగులు', 'இலைப்பேன்', 'ಥ್ರಿಪ್ಸ್ ನುಸಿ'),
    kind: 'insect',
    photos: ['diseases/leafCurl.png'],
    symptoms: [
      'Leaves curl upwards like a boat and stay small.',
      'Silvery streaks on the leaves, brown scars on the fruit.',
      'Flowers dry up and drop.',
    ],
    prevention: [
      'Put up 25 blue sticky traps an acre.',
      'Grow two rows of maize around the field as a barrier.',
      'Water in time: dry plants suffer most.',
    ],
    causes: [
      'Dry, warm weather between two rains, and seedlings that came with thrips from the nursery.',
    ],
    biological: 'Spray neem oil 10000 ppm at 3 ml a litre in the evening, and again after 7 days.',
    chemical:
      'Spray fipronil 5 SC at 2 ml a litre. If new leaves still curl after 10 days, spray spinetoram 11.7 SC at 1 ml a litre.',
  },
  podBorer: {
    name: name(
      'Fruit and Pod Borer',
      'फल और फली छेदक',
      'కాయతొలుచు పురుగు',
      'காய்த்துளைப்பான்',
      'ಕಾಯಿ ಕೊರಕ',
    ),
    kind: 'insect',
    photos: ['pests/bollworm.png'],
    symptoms: [
      'Round holes in fruits or pods, with half of the larva outside while it feeds.',
      'Flowers and buds are eaten.',
      'Attacked fruits rot and drop.',
    ],
    prevention: [
      'Hang 5 pheromone traps an acre at the start of flowering.',
      'Put up 20 perches an acre for the birds that eat larvae.',
      'Grow one row of marigold to every 14 rows: it draws the moths away.',
    ],
    causes: [
      'Moths lay their eggs on flowers; cloudy days with light rain bring the most of them.',
    ],
    biological:
      'Spray neem oil at 3 ml a litre against eggs, and HaNPV at 100 larval equivalents an acre in the evening against young larvae.',
    chemical:
      'When there is one larva on every second plant, spray chlorantraniliprole 18.5 SC at 0.3 ml a litre. Pick ripe fruits first and wait 3 days for the next picking.',
  },
  stemBorer: {
    name: name('Stem Borer', 'तना छेदक', 'కాండం తొలుచు పురుగు', 'தண்டுத் துளைப்பான்', 'ಕಾಂಡ ಕೊರಕ'),
    kind: 'insect',
    photos: ['pests/stemBorer.png'],
    symptoms: [
      'The middle shoot of a young plant dries up and comes out when it is pulled.',
      'Later, white ears without grain stand upright.',
      'Small holes with waste at the base of the stem.',
    ],
    prevention: [
      'Clip the tips of the seedlings before transplanting: they carry the eggs.',
      'Hang 3 pheromone traps an acre.',
      'Plough the stubble in after the harvest.',
    ],
    causes: ['Larvae live through the dry season in stubble. Late planting meets the most moths.'],
    biological:
      'Release 20,000 Trichogramma japonicum an acre five times, a week apart, from 30 days after transplanting.',
    chemical:
      'Spread cartap hydrochloride 4G at 8 kg an acre, with a hand’s breadth of water standing in the field.',
  },
  planthopper: {
    name: name('Brown Planthopper', 'भूरा फुदका', 'సుడిదోమ', 'புகையான்', 'ಕಂದು ಜಿಗಿಹುಳು'),
    kind: 'insect',
    photos: ['pests/grasshopper.png'],
    symptoms: [
      'Round patches of dry, brown plants that grow larger every day.',
      'Many brown insects at the base of the stems, just above the water.',
    ],
    prevention: [
      'Leave an alley of 30 cm after every 2 metres of plants.',
      'Drain the field for 3 to 4 days when the first insects are seen.',
      'Give nitrogen in three parts, never at once.',
    ],
    causes: ['Closely planted fields with standing water and too much nitrogen.'],
    biological: 'Drain the field and spray neem oil at 3 ml a litre at the base of the plants.',
    chemical:
      'When there are 10 insects a hill, spray pymetrozine 50 WG at 0.6 g a litre at the base of the plants.',
  },
  armyworm: {
    name: name('Fall Armyworm', 'फ़ॉल आर्मीवर्म', 'కత్తెర పురుగు', 'படைப்புழு', 'ಫಾಲ್ ಸೈನಿಕ ಹುಳು'),
    kind: 'insect',
    photos: ['pests/armyworm.png', 'crops/maize.png'],
    symptoms: [
      'Rows of small windows, later ragged holes in the leaves of the whorl.',
      'Wet waste like sawdust in the whorl.',
      'The larva has an upside-down Y on its head.',
    ],
    prevention: [
      'Sow with the first good rain, together with the neighbours.',
      'Hang 4 pheromone traps an acre in the first week.',
      'Drop a pinch of sand with lime (9 to 1) into the whorls of attacked plants.',
    ],
    causes: [
      'Moths fly in from older maize nearby and lay their eggs on plants up to 45 days old.',
    ],
    biological:
      'Spray neem oil 10000 ppm at 3 ml a litre into the whorls when 1 plant in 20 is attacked.',
    chemical:
      'When 1 plant in 10 is attacked, spray emamectin benzoate 5 SG at 0.4 g a litre into the whorls, in the early morning or evening.',
  },
  whiteGrub: {
    name: name('White Grub', 'सफ़ेद लट', 'వేరు పురుగు', 'வெள்ளை வேர்ப்புழு', 'ಬಿಳಿ ಬೇರುಹುಳು'),
    kind: 'insect',
    photos: ['pests/beetle.png'],
    symptoms: [
      'Plants wilt one after the other along a row and come out easily.',
      'White, C-shaped grubs near the roots.',
    ],
    prevention: [
      'Plough in summer: birds eat the grubs.',
      'Shake beetles off neem and acacia trees on the evenings after the first rain and destroy them.',
      'Use only well-rotted manure.',
    ],
    causes: [
      'Beetles lay their eggs in the soil after the first monsoon rain, most of all in fresh manure.',
    ],
    biological: 'Mix 100 kg of neem cake an acre into the soil before sowing.',
    chemical:
      'Treat the seed with imidacloprid 17.8 SL at 2 ml a kilogram and dry it in the shade.',
  },
  mangoHopper: {
    name: name('Mango Hopper', 'आम का भुनगा', 'మామిడి తేనెమంచు పురుగు', 'மா தத்துப்பூச்சி', 'ಮಾವಿನ ಜಿಗಿಹುಳು'),
    kind: 'insect',
    photos: ['pests/grasshopper.png', 'crops/mango.png'],
    symptoms: ['Flower heads dry up and drop.', 'Leaves below are sticky and turn black.'],
    prevention: [
      'Cut out crowded branches after the harvest so that the sun comes in.',
      'Do not irrigate while the tree flowers.',
    ],
    causes: ['Shady, damp orchards that were never pruned.'],
    biological: 'Spray neem oil at 3 ml a litre when the flower buds appear.',
    chemical:
      'Spray imidacloprid 17.8 SL at 0.3 ml a litre before the flowers open, never on open flowers: bees visit them.',
  },

  wilt: {
    name: name('Wilt', 'उकठा रोग', 'ఎండు తెగులు', 'வாடல் நோய்', 'ಸೊರಗು ರೋಗ'),
    kind: 'disease',
    photos: ['diseases/wilt.png'],
    symptoms: [
      'Plants droop and dry up in patches although the soil is moist.',
      'The wood is brown when the stem is split.',
    ],
    prevention: [
      'Grow a tolerant variety, and sorghum or maize in that field for two years.',
      'Do not let water stand around the stems.',
      'Treat the seed with Trichoderma viride at 10 g a kilogram.',
    ],
    causes: ['A fungus that lives in the soil for years and enters through the roots.'],
    biological:
      'Mix 2 kg of Trichoderma viride into 100 kg of manure, keep it moist for a week and put it around the plants.',
    chemical:
      'Pour copper oxychloride 50 WP at 3 g a litre on the soil around attacked plants and their neighbours.',
  },
  leafSpot: {
    name: name('Leaf Spot', 'पत्ती धब्बा रोग', 'ఆకుమచ్చ తెగులు', 'இலைப்புள்ளி நோய்', 'ಎಲೆ ಚುಕ್ಕೆ ರೋಗ'),
    kind: 'disease',
    photos: ['diseases/leafSpot.png', 'diseases/leafBlight.png'],
    symptoms: [
      'Round brown spots with a yellow ring, first on the old leaves.',
      'Spots run together, and the leaves dry up and drop.',
    ],
    prevention: [
      'Collect and burn the leaves of the last crop.',
      'Keep the distance between plants, so that leaves dry soon after rain.',
      'Water at the roots, not over the leaves.',
    ],
    causes: [
      'A fungus that rain splashes from old leaves. It needs leaves that stay wet for half a day.',
    ],
    biological:
      'Spray Pseudomonas fluorescens at 10 g a litre at the first spots and again after 10 days.',
    chemical: 'Spray mancozeb 75 WP at 2.5 g a litre, and again after 12 days if it keeps raining.',
  },
  powderyMildew: {
    name: name('Powdery Mildew', 'चूर्णिल आसिता', 'బూడిద తెగులు', 'சாம்பல் நோய்', 'ಬೂದಿ ರೋಗ'),
    kind: 'disease',
    photos: ['diseases/powderyMildew.png'],
    symptoms: [
      'White powder on the leaves, first on the underside.',
      'Leaves turn yellow and drop; fruits stay small.',
    ],
    prevention: [
      'Remove attacked leaves and do not throw them into the field.',
      'Give potash as recommended: it makes leaves firm.',
    ],
    causes: ['Dry days with cool, dewy nights, most of all from November to February.'],
    biological: 'Spray neem oil at 3 ml a litre with a little soap at the first white spots.',
    chemical:
      'Spray wettable sulphur 80 WP at 3 g a litre in the cool hours, or hexaconazole 5 SC at 2 ml a litre.',
  },
  fruitRot: {
    name: name(
      'Fruit Rot (Anthracnose)',
      'फल सड़न (एन्थ्रेक्नोज)',
      'కాయకుళ్ళు తెగులు',
      'பழ அழுகல் நோய்',
      'ಹಣ್ಣು ಕೊಳೆ ರೋಗ',
    ),
    kind: 'disease',
    photos: ['diseases/fruitRot.png'],
    symptoms: [
      'Sunken, dark round spots with rings on ripening fruits.',
      'Tips of the branches dry up from above.',
    ],
    prevention: [
      'Use seed from healthy fruits, treated with a fungicide.',
      'Pick ripe fruits soon and take rotten ones out of the field.',
      'Dry the harvest on a tarpaulin, never on bare soil.',
    ],
    causes: ['A fungus that comes with the seed and spreads in warm, rainy weather.'],
    biological: 'Spray Pseudomonas fluorescens at 10 g a litre from flowering on, every 15 days.',
    chemical:
      'Spray azoxystrobin 23 SC at 1 ml a litre at the first spots and again after 12 days. Wait 5 days before the next picking.',
  },
  blast: {
    name: name('Rice Blast', 'झोंका रोग', 'అగ్గి తెగులు', 'குலை நோய்', 'ಬೆಂಕಿ ರೋಗ'),
    kind: 'disease',
    photos: ['diseases/leafSpot.png', 'crops/paddy.png'],
    symptoms: [
      'Eye-shaped spots on the leaves, grey inside with a brown edge.',
      'The neck of the ear turns black and breaks; the ear is empty.',
    ],
    prevention: [
      'Treat the seed with Pseudomonas fluorescens at 10 g a kilogram.',
      'Give nitrogen in three parts, and none while there are spots.',
      'Keep grass off the bunds.',
    ],
    causes: [
      'A fungus that spreads by air on cool nights with dew, mostly where much nitrogen was given.',
    ],
    biological: 'Spray Pseudomonas fluorescens at 10 g a litre and repeat after 10 days.',
    chemical:
      'Spray tricyclazole 75 WP at 0.6 g a litre at the first spots, and once more when the ears come out.',
  },
  bacterialBlight: {
    name: name(
      'Bacterial Leaf Blight',
      'जीवाणु झुलसा',
      'బ్యాక్టీరియా ఎండాకు తెగులు',
      'பாக்டீரியா இலைக்கருகல்',
      'ಬ್ಯಾಕ್ಟೀರಿಯಾ ಎಲೆ ಅಂಗಮಾರಿ',
    ),
    kind: 'disease',
    photos: ['diseases/leafBlight.png'],
    symptoms: [
      'Leaves dry from the tip along both edges in a wavy line.',
      'Milky drops on young wounds in the morning.',
    ],
    prevention: [
      'Do not clip the tips of the seedlings where the disease came last year.',
      'Stop nitrogen and drain the field for some days at the first signs.',
      'Do not let water flow from an attacked field into the next.',
    ],
    causes: ['Bacteria that enter through wounds after storms and heavy rain.'],
    biological: 'Spray fresh cow-dung extract at 200 g a litre, strained, twice a fortnight apart.',
    chemical:
      'Nothing cures attacked leaves. Copper oxychloride 50 WP at 2.5 g a litre slows the spread.',
  },
  lateBlight: {
    name: name('Late Blight', 'पछेती झुलसा', 'ఆలస్యపు ఎండు తెగులు', 'பின்கருகல் நோய்', 'ಕೊನೆ ಅಂಗಮಾರಿ'),
    kind: 'disease',
    photos: ['diseases/leafBlight.png', 'diseases/fruitRot.png'],
    symptoms: [
      'Dark, wet patches on leaves and stems that grow within a day or two.',
      'White mould under the leaf in the morning.',
      'Fruits and tubers rot with a brown, hard patch.',
    ],
    prevention: [
      'Plant healthy tubers or seedlings and earth up well.',
      'Do not water in the evening.',
      'Spray before the disease comes when cloudy, wet days are forecast.',
    ],
    causes: ['A mould that spreads very fast on cool, wet and foggy days.'],
    biological:
      'Pull out the first attacked plants and bury them. Biological sprays alone do not stop it.',
    chemical:
      'Spray cymoxanil 8% + mancozeb 64% WP at 3 g a litre at once, and mancozeb 75 WP at 2.5 g a litre after 7 days.',
  },
  yellowMosaic: {
    name: name('Yellow Mosaic', 'पीला मोज़ेक', 'పల్లాకు తెగులు', 'மஞ்சள் தேமல் நோய்', 'ಹಳದಿ ಮೊಸಾಯಿಕ್'),
    kind: 'disease',
    photos: ['diseases/yellowMosaic.png'],
    symptoms: [
      'Bright yellow and green patches on young leaves.',
      'Few flowers; pods are small, yellow and curled.',
    ],
    prevention: [
      'Sow a resistant variety.',
      'Pull out attacked plants in the first 30 days.',
      'Keep whiteflies down: they carry the virus.',
    ],
    causes: [
      'A virus that whiteflies carry from weeds and older crops. There is no cure for a sick plant.',
    ],
    biological: 'Against the whiteflies spray neem oil at 3 ml a litre every 10 days.',
    chemical: 'Against the whiteflies spray thiamethoxam 25 WG at 0.2 g a litre.',
  },
  leafCurl: {
    name: name(
      'Leaf Curl Virus',
      'पर्ण कुंचन विषाणु',
      'ఆకుముడత వైరస్',
      'இலைச்சுருட்டை நச்சுயிரி',
      'ಎಲೆ ಮುದುಡು ನಂಜು',
    ),
    kind: 'disease',
    photos: ['diseases/leafCurl.png'],
    symptoms: [
      'Leaves are small, thick and curled upwards.',
      'The plant looks like a bush and bears almost no fruit.',
    ],
    prevention: [
      'Raise the seedlings under a 40-mesh net.',
      'Pull out and bury sick plants as soon as they are seen.',
      'Grow two rows of maize around the field before planting.',
    ],
    causes: ['A virus that whiteflies carry. There is no cure for a sick plant.'],
    biological: 'Against the whiteflies spray neem oil at 3 ml a litre every 10 days.',
    chemical: 'Against the whiteflies spray diafenthiuron 50 WP at 1.2 g a litre.',
  },
  rust: {
    name: name('Rust', 'रतुआ रोग', 'తుప్పు తెగులు', 'துரு நோய்', 'ತುಕ್ಕು ರೋಗ'),
    kind: 'disease',
    photos: ['diseases/rust.png'],
    symptoms: [
      'Orange-brown dots under the leaves that leave powder on the finger.',
      'Leaves dry up but stay on the plant.',
    ],
    prevention: ['Sow in time and pull out plants that grow by themselves from the last crop.'],
    causes: ['A fungus whose powder travels far with the wind in mild, moist weather.'],
    biological: 'Spray neem oil at 3 ml a litre at the first dots.',
    chemical: 'Spray tebuconazole 25.9 EC at 1 ml a litre, and again after 15 days.',
  },

  rootKnot: {
    name: name(
      'Root-Knot Nematode',
      'जड़ गांठ सूत्रकृमि',
      'వేరుబుడిపె నులిపురుగు',
      'வேர்முடிச்சு நூற்புழு',
      'ಬೇರು ಗಂಟು ಜಂತುಹುಳು',
    ),
    kind: 'nematode',
    photos: [],
    symptoms: [
      'Plants stay short and wilt at noon.',
      'Knots on the roots when a plant is pulled out.',
    ],
    prevention: [
      'Grow marigold or sesame in that field for a season.',
      'Cover nursery beds with clear plastic for 4 weeks in summer.',
    ],
    causes: ['Tiny worms in sandy soils, where the same vegetables grow year after year.'],
    biological: 'Mix 200 kg of neem cake an acre into the soil before planting.',
    chemical:
      'Ask the agriculture officer before you use any granules against worms in the soil: most of them are poisonous to people and cattle.',
  },
  blossomEndRot: {
    name: name(
      'Blossom End Rot',
      'फल के सिरे का सड़ना',
      'కాయ అడుగు కుళ్ళు',
      'காய் அடி அழுகல்',
      'ಕಾಯಿಯ ತುದಿ ಕೊಳೆ',
    ),
    kind: 'disorder',
    photos: ['diseases/fruitRot.png'],
    symptoms: ['A flat, dark and leathery patch at the lower end of the fruit.'],
    prevention: [
      'Water little and often, so that the soil is never dry and then wet.',
      'Mulch the beds.',
    ],
    causes: [
      'The fruit gets too little calcium when the water supply changes. It is no infection.',
    ],
    biological: 'Give 50 kg of gypsum an acre before planting.',
    chemical: 'Spray calcium nitrate at 5 g a litre on young fruits, twice a week apart.',
  },
  zincDeficiency: {
    name: name('Zinc Deficiency', 'जस्ते की कमी', 'జింక్ లోపం', 'துத்தநாகக் குறைபாடு', 'ಸತುವಿನ ಕೊರತೆ'),
    kind: 'deficiency',
    photos: [],
    symptoms: [
      'Brown, rusty dots on the lower leaves two to three weeks after planting.',
      'White stripes beside the midrib of young leaves.',
    ],
    prevention: [
      'Give 20 kg of zinc sulphate an acre every second year, never together with phosphate.',
    ],
    causes: ['Soils that are salty, chalky or under water for long.'],
    biological: 'Mix 2 tonnes of compost an acre into the soil.',
    chemical: 'Spray zinc sulphate at 2 g a litre with 1 g of slaked lime, twice a week apart.',
  },
  magnesiumDeficiency: {
    name: name(
      'Magnesium Deficiency',
      'मैग्नीशियम की कमी',
      'మెగ్నీషియం లోపం',
      'மெக்னீசியக் குறைபாடு',
      'ಮೆಗ್ನೀಸಿಯಂ ಕೊರತೆ',
    ),
    kind: 'deficiency',
    photos: [],
    symptoms: ['Old leaves turn red or yellow between the veins, and the veins stay green.'],
    prevention: ['Give manure every year and have the soil tested every third.'],
    causes: ['Light soils after heavy rain, and much potash without magnesium.'],
    biological: 'Mix 2 tonnes of compost an acre into the soil.',
    chemical: 'Spray magnesium sulphate at 10 g a litre 45 and 75 days after sowing.',
  },
} satisfies Record<string, Disease>;

/**
 * The union of the literal keys, such as 'bollworm' or 'rust'. It stays this exact because
 * diseases is checked with satisfies; an annotation as Record<string, Disease> would widen the
 * keys to string. A misspelt or removed key is then an error in seasonalPests instead of a gap at
 * run time.
 */
export type DiseaseKey = keyof typeof diseases;

/**
 * Object.keys is typed as string[], hence the cast. It holds as long as nothing adds properties to
 * diseases at run time. The keys come in the order in which the entries are written, insects
 * first, so moving an entry changes the order for anyone who lists them.
 */
export const diseaseKeys = Object.keys(diseases) as DiseaseKey[];

/**
 * The id is derived from the key and not stored in the entry. The key 'rust' hands the text
 * "disease rust" to idOf. Renaming a key therefore changes that text too, and an id kept elsewhere
 * from before may no longer be found by diseaseKeyOf. Translations and other texts can change
 * without touching the id.
 */
export const diseaseId = (key: DiseaseKey): string => idOf(`disease ${key}`);

/**
 * The way back from an id to its key, worked out once for all entries. It relies on idOf giving
 * the same string for the same text every time, since diseaseTexts computes the id afresh. Two
 * keys with the same id would leave only the later one reachable. The line runs while the module
 * loads, so diseaseKeys and diseaseId must be defined above it.
 */
const keysById = new Map(diseaseKeys.map((key) => [diseaseId(key), key]));

/**
 * Accepts unknown so that a value from outside can be passed without a check beforehand. String()
 * turns a number, null or undefined into text, which simply matches no id, and the result is
 * undefined. Callers have to deal with that case before they use the key in the other functions. A
 * Map is asked rather than a plain object, so words like "constructor" find nothing inherited.
 */
export const diseaseKeyOf = (id: unknown): DiseaseKey | undefined => keysById.get(String(id));

/**
 * Widens the exact type of a single entry to Disease, so that callers can treat all entries alike;
 * an empty photos list, for one, would otherwise have a type of its own. It returns the entry
 * itself and not a copy, so a change made by a caller would stay for every later reader.
 */
export const diseaseOf = (key: DiseaseKey): Disease => diseases[key];

/** Which ones come to a crop, with the stages of the crop in which they do. */
export const seasonalPests: Partial<Record<CropKey, Partial<Record<PestStage, DiseaseKey[]>>>> = {
  cotton: {
    seedling: ['leafhopper', 'aphid', 'thrips', 'wilt'],
    growth: ['whitefly', 'mealybug', 'leafSpot'],
    flowering: ['bollworm', 'whitefly', 'leafSpot', 'magnesiumDeficiency', 'mealybug'],
  },
  chilli: {
    seedling: ['thrips', 'aphid', 'rootKnot'],
    growth: ['thrips', 'whitefly', 'leafCurl', 'wilt'],
    flowering: ['fruitRot', 'powderyMildew', 'podBorer'],
  },
  paddy: {
    seedling: ['stemBorer', 'zincDeficiency', 'blast'],
    growth: ['stemBorer', 'planthopper', 'blast', 'bacterialBlight'],
    flowering: ['planthopper', 'blast', 'stemBorer'],
  },
  redGram: {
    seedling: ['wilt', 'aphid', 'leafSpot'],
    flowering: ['podBorer', 'wilt', 'yellowMosaic', 'powderyMildew'],
  },
  tomato: {
    seedling: ['whitefly', 'leafCurl', 'wilt'],
    growth: ['leafSpot', 'lateBlight', 'whitefly', 'rootKnot'],
    flowering: ['podBorer', 'lateBlight', 'blossomEndRot', 'fruitRot', 'leafSpot'],
  },
  maize: {
    seedling: ['armyworm', 'stemBorer', 'zincDeficiency'],
    growth: ['armyworm', 'leafSpot', 'rust', 'aphid'],
  },
  groundnut: {
    seedling: ['whiteGrub', 'aphid', 'wilt'],
    growth: ['leafSpot', 'rust', 'thrips', 'whiteGrub'],
  },
  onion: {
    seedling: ['thrips', 'wilt', 'leafSpot'],
    growth: ['thrips', 'leafSpot', 'zincDeficiency'],
  },
  potato: {
    seedling: ['aphid', 'whiteGrub', 'wilt'],
    growth: ['lateBlight', 'leafSpot', 'aphid', 'leafhopper'],
  },
  greenGram: {
    seedling: ['whitefly', 'yellowMosaic', 'aphid'],
    flowering: ['podBorer', 'powderyMildew', 'yellowMosaic', 'leafSpot'],
  },
  mango: { flowering: ['mangoHopper', 'powderyMildew', 'fruitRot', 'mealybug'] },
  wheat: { growth: ['rust', 'aphid', 'powderyMildew'] },
  brinjal: { growth: ['podBorer', 'whitefly', 'wilt', 'leafhopper'] },
  okra: { growth: ['whitefly', 'yellowMosaic', 'podBorer', 'leafhopper'] },
};

/**
 * The three stages that the crop calendar uses as keys. A crop may leave stages out there: redGram
 * has no growth, and mango has flowering only. A lookup by crop and stage can thus give undefined
 * at either step, which the Partial types make callers handle.
 */
export type PestStage = 'seedling' | 'growth' | 'flowering';

/**
 * In contrast to the calendar, this table must name every stage, and the Record type enforces it.
 * The entries follow the course of the season, from sowing to harvest, and listing the object's
 * keys keeps that order.
 */
export const pestStages: Record<PestStage, Texts> = {
  seedling: name(
    'Sowing to Seedling',
    'बुवाई से पौध तक',
    'విత్తనం నుండి మొలక వరకు',
    'விதைப்பு முதல் நாற்று வரை',
    'ಬಿತ್ತನೆಯಿಂದ ಸಸಿಯವರೆಗೆ',
  ),
  growth: name('Growth of Leaves', 'पत्तियों की बढ़वार', 'ఆకుల ఎదుగుదల', 'இலை வளர்ச்சி', 'ಎಲೆಗಳ ಬೆಳವಣಿಗೆ'),
  flowering: name(
    'Flowering to Harvest',
    'फूल से कटाई तक',
    'పూత నుండి కోత వరకు',
    'பூப்பு முதல் அறுவடை வரை',
    'ಹೂವಿನಿಂದ ಕೊಯ್ಲಿನವರೆಗೆ',
  ),
};

/**
 * Every sentence gets a paragraph of its own. The empty separator in join matters: an array put
 * into text without it would show commas between the paragraphs. An empty list gives an empty
 * string.
 */
const paragraph = (sentences: string[]) => sentences.map((text) => `<p>${text}</p>`).join('');
/**
 * Wraps the sentences as items of one ordered list and leaves the counting to the browser, so the
 * texts must not begin with numbers themselves. Three symptoms give one list with three items; an
 * empty list still gives the list element, with nothing inside.
 */
const numbered = (sentences: string[]) =>
  `<ol>${sentences.map((text) => `<li>${text}</li>`).join('')}</ol>`;

/**
 * Two sorts of key share this table. The key biological serves the biological treatment of every
 * entry, whatever its kind; the others are kinds and serve the chemical treatment only. For
 * whitefly, an insect, this gives 'organic-farming' and 'insecticides'; for blossomEndRot, a
 * disorder, it gives 'organic-farming' and 'fertilizers'. A nematode leads to 'organic-farming'
 * both times. The const assertion keeps the values as literal types.
 */
const collections = {
  biological: 'organic-farming',
  insect: 'insecticides',
  disease: 'fungicides',
  nematode: 'organic-farming',
  disorder: 'fertilizers',
  deficiency: 'fertilizers',
} as const;

/** What the pest guide and the crop doctor both tell of it; each puts the name in its own place. */
export function diseaseTexts(key: DiseaseKey, language: string) {
  // The name is not taken out here, in line with the comment above. All the texts are still
  // English at this point; only photos goes out as it is.
  const { kind, photos, symptoms, prevention, causes, biological, chemical } = diseaseOf(key);
  // Fixes the language so that the function can be given straight to map, which passes the text as
  // first argument, while adviceIn wants it second. Each sentence is translated before numbered or
  // paragraph wraps it, so adviceIn receives exactly the sentence from the table. Wrapping first
  // would hand it text with markup in it.
  const tell = (text: string) => adviceIn(language, text);
  // Two formats leave together: symptoms, priventiveMeasures and causeDescription are HTML, while
  // both treatment descriptions are plain text. The spelling of the property names is part of the
  // result, so changing one changes what callers receive. The array in imageUrls is the one from
  // the table and must not be sorted or extended in place. Each collectionZud is a list, here with
  // a single collection in it.
  return {
    id: diseaseId(key),
    imageUrls: photos,
    symptoms: numbered(symptoms.map(tell)),
    priventiveMeasures: numbered(prevention.map(tell)),
    causeDescription: paragraph(causes.map(tell)),
    treatment: {
      biologicalTreatment: {
        treatmentDescription: tell(biological),
        collectionZud: [collections.biological],
      },
      chemicalTreatment: {
        treatmentDescription: tell(chemical),
        collectionZud: [collections[kind]],
      },
    },
  };
}

/**
 * Reads the stored translations through inLanguage, whereas the longer texts go through adviceIn.
 * A new entry therefore brings its five names along in the table itself.
 */
export const diseaseName = (key: DiseaseKey, language: string): string =>
  inLanguage(diseaseOf(key).name, language);

/**
 * Takes two steps, from the key to the kind and from the kind to its label. The key 'wilt' has the
 * kind 'disease', so the English label is "Disease"; 'zincDeficiency' leads to "Deficiency" in the
 * same way.
 */
export const kindName = (key: DiseaseKey, language: string): string =>
  inLanguage(kindNames[diseaseOf(key).kind], language);

/** The name of a product up to its strength: "Mancozeb 75% WP" is mancozeb in a text. */
const substance = (productName: string) => productName.split(/ \d/, 1)[0]!.toLowerCase();

/**
 * Prepared once while the module loads, so the catalogue must be complete by then, and later
 * changes to it are not seen here. The pattern may match anywhere in productType, so a longer
 * label that contains one of the three words passes too, but capitals count. A product without a
 * type is treated as an empty label and drops out. Only the part of a name before the first space
 * and digit is kept, so a mixture called "Cymoxanil 8% + Mancozeb 64% WP" would be known as
 * "cymoxanil" alone.
 */
const remedies = catalogue
  .filter(({ productType }) => /Insecticides|Fungicides|Fertilizers/.test(productType ?? ''))
  .map((product) => ({ product, substance: substance(product.productName) }));

/** The products that a treatment names, and no others: one for another disease does harm. */
export function productsAgainst(key: DiseaseKey, kind: 'biological' | 'chemical'): StoreProduct[] {
  // The English text is put in lower case because the substances are too; without that, a name at
  // the start of a sentence would be missed. The text for lateBlight contains both "cymoxanil" and
  // "mancozeb", so products of either substance are returned. Strength plays no part in the match,
  // and a product name without a number must appear in full. The result keeps the order of the
  // catalogue and is empty when nothing matches. In the filter below, name is the substance of a
  // product and hides the helper of the same name.
  const text = diseaseOf(key)[kind].toLowerCase();
  return remedies
    .filter(({ substance: name }) => text.includes(name))
    .map(({ product }) => product);
}
