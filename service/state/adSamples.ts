/*
 * Holds the classified ads that exist from the start, as plain data written by hand. Sellers,
 * kinds and fields are given by key, and their types come from the modules that define them, so a
 * key that is gone there stops this list from compiling. The helper ad turns one compact call into
 * one SampleAd, with the rarer properties in a last argument. The list runs from the newest ad to
 * the oldest, from 0.1 to 85 days; nothing here sorts it, so a new ad has to be put in its place
 * by hand to keep that order.
 */
import type { AdKindKey, FieldKey } from './adKinds';
import type { PersonKey } from './people';

/**
 * An ad as it is written down here, not as the app receives it: it has no id, no date and no
 * category, and its texts are not translated. Whoever reads the list has to derive these from the
 * keys and from daysAgo.
 */
export interface SampleAd {
  /**
   * The seller, as a key and not a name. The same person may offer several things, even of one
   * kind: one seller has two 'seed' ads. Seller and kind together are therefore not enough to tell
   * ads apart.
   */
  by: PersonKey;
  /**
   * The category is left out because the kind settles it: kindOf('landForLease') finds a record
   * whose catId is that of land. The kind also decides which details make sense for the ad.
   */
  kind: AdKindKey;
  /**
   * One string in the language of the seller, unlike the names of kinds, which exist in five. The
   * list mixes languages on purpose of its data: a reader sees the same title whatever language is
   * chosen.
   */
  title: string;
  /**
   * Kept apart from details, although the form has it as the field cost. The empty string means
   * that no price is given, as in the ad for renting out a leveller, so check for it before
   * calculating; it is not the same as 0. No unit is stored either: one fruit ad has 85 beside a
   * quantity of 3 tonnes.
   */
  price: number | '';
  /** Names of pictures; "video" is the one film of the media store. */
  photos: string[];
  /**
   * An age instead of a date, so the ads are equally fresh whenever the service starts. Fractions
   * are allowed and give the time of day some spread: 0.1 is 2.4 hours, 1.5 is a day and a half.
   */
  daysAgo: number;
  /**
   * Answers to the fields of the kind. The type accepts any field key, so it does not notice hours
   * on a cow; compare with the fields of the kind in adCategories. Values are strings even for
   * numeric fields, such as milk: '14'. For the dropdowns condition, organic and water the value
   * has to be the id of an option, 'repair' and not 'Needs repair', which the compiler does not
   * check either. Price and address are not given here by any of the samples.
   */
  details: Partial<Record<FieldKey, string>>;
  /**
   * Left out for ads that are still open, so undefined has to count as false. The sold ones stay
   * in the list among the others, the newest of them 11 days old.
   */
  isSold?: boolean;
  /**
   * Absent means false here too. One ad sets it, a plot of land for sale.
   */
  dontDisturb?: boolean;
  /**
   * Pairs of writer and text, with the earliest first: a question stands before the seller's
   * answer to it. The seller may write as well, under the same key as in by. An @ with a name at
   * the start is simply part of the text. No time is stored, so the order in the array is all that
   * tells which came first.
   */
  comments?: [by: PersonKey, text: string][];
}

/**
 * Takes what nearly every ad needs by position and the rest by name in more. As more is spread
 * last, it adds properties, such as { isSold: true }, and would also override a positional one of
 * the same name. If it is omitted, isSold, dontDisturb and comments are absent from the result,
 * not set to false or an empty list. To give more, details has to be passed first, even if it is
 * empty.
 */
const ad = (
  by: PersonKey,
  kind: AdKindKey,
  title: string,
  price: number | '',
  photos: string[],
  daysAgo: number,
  details: SampleAd['details'] = {},
  more: Partial<SampleAd> = {},
): SampleAd => ({ by, kind, title, price, photos, daysAgo, details, ...more });

/** What farmers offer when the service starts. */
export const sampleAds: SampleAd[] = [
  ad(
    'gurpreet',
    'tractors',
    '45 HP tractor, single owner, all papers clear',
    420000,
    ['tractor', 'rotavator', 'video'],
    0.1,
    { brand: '45 HP, power steering', condition: 'good', year: '2017', hours: '3200' },
    {
      comments: [
        ['ramesh', 'Are the rear tyres original?'],
        ['gurpreet', 'Changed last year, 80% left.'],
      ],
    },
  ),
  ad(
    'venkatesh',
    'dairy',
    'ముర్రా గేదె, రెండో ఈత, రోజుకు 12 లీటర్ల పాలు',
    95000,
    ['buffalo'],
    0.3,
    { age: '5', milk: '12', count: '1' },
    {
      comments: [['lakshmi', 'ఈనిన ఎన్ని రోజులైంది?']],
    },
  ),
  ad(
    'sunita',
    'fruits',
    'Pomegranate and grapes straight from the farm, sorted and packed',
    85,
    ['grapes'],
    0.4,
    { quantity: '3 tonnes', organic: 'usual' },
  ),
  ad(
    'lakshmi',
    'grains',
    'Dry chilli of this season, stalks removed',
    19500,
    ['chillies', 'cotton'],
    0.8,
    { quantity: '8 quintals', organic: 'usual' },
    {
      comments: [
        ['srinivasRao', 'What is the moisture?'],
        ['hasmukh', 'I take all of it if you deliver to Khammam.'],
      ],
    },
  ),
  ad(
    'basavaraj',
    'bullocks',
    'ಉಳುಮೆಗೆ ತಯಾರಾದ ಹಳ್ಳಿಕಾರ್ ಜೋಡಿ ಎತ್ತುಗಳು',
    140000,
    ['bullocks'],
    1,
    { age: '6', count: '2' },
    {
      comments: [
        ['lakshmi', 'Are they used to black soil?'],
        ['basavaraj', '@lakshmi Yes, they have ploughed nothing else.'],
      ],
    },
  ),
  ad(
    'mallesh',
    'vegetables',
    'Fresh tomatoes, 120 crates every second day',
    420,
    ['tomatoes'],
    1.2,
    { quantity: '120 crates', organic: 'usual' },
  ),
  ad(
    'murugan',
    'implements',
    'Rotavator 6 feet, 42 blades, used for two seasons',
    78000,
    ['rotavator'],
    1.5,
    { brand: '6 ft, multi speed', condition: 'good', year: '2022' },
  ),
  ad(
    'ramesh',
    'vegetables',
    'नासिक का लाल प्याज़, भंडारण के लायक',
    2100,
    ['onions'],
    1.8,
    { quantity: '60 क्विंटल', organic: 'usual' },
    {
      comments: [['mohit', 'गोहाना तक भाड़ा कितना लगेगा?']],
    },
  ),
  ad(
    'rajitha',
    'landForLease',
    'Four acres with borewell beside the Armoor road',
    60000,
    ['land'],
    2,
    { area: '4 acres', water: 'borewell' },
  ),
  ad(
    'joseph',
    'saplings',
    'Grafted nutmeg and coconut saplings, one year old',
    250,
    ['saplings', 'coconuts'],
    2.2,
    { quantity: '400 plants' },
  ),
  ad('kamla', 'goats', 'सिरोही बकरियाँ, टीके लगे हुए', 11000, ['goat', 'blackGoat'], 2.5, {
    age: '1.5 साल',
    count: '9',
  }),
  ad(
    'prakash',
    'irrigation',
    '5 HP open-well pump with 100 m of pipe',
    14500,
    ['pump', 'dripPipes'],
    3,
    { brand: '5 HP, three phase', condition: 'good', year: '2020' },
  ),
  ad('kavitha', 'dairy', 'ಎಚ್‌ಎಫ್ ಹಸು, ಮೊದಲ ಕರು, ದಿನಕ್ಕೆ 14 ಲೀಟರ್', 72000, ['cow', 'milkCan'], 3.1, {
    age: '4',
    milk: '14',
    count: '1',
  }),
  ad(
    'hasmukh',
    'goodsVehicles',
    'Mini truck for vegetable transport, new body',
    310000,
    ['truck'],
    3.6,
    { brand: '1 tonne, diesel', condition: 'good', year: '2018' },
  ),
  ad('sattemma', 'poultry', 'నాటు కోళ్లు, పుంజులు కూడా ఉన్నాయి', 450, ['hens'], 4, {
    age: '8 నెలలు',
    count: '30',
  }),
  ad('shyamKishore', 'fruits', 'हाजीपुर का केला, घौद के भाव में', 280, ['bananas'], 4.2, {
    quantity: '150 घौद',
    organic: 'organic',
  }),
  ad('srinivasRao', 'seed', 'Paddy seed BPT 5204, cleaned and treated', 1150, ['paddySeed'], 4.5, {
    quantity: '40 bags of 25 kg',
  }),
  ad('satyendra', 'fodder', 'गेहूँ का भूसा, ट्रॉली में भरा हुआ', 650, ['straw'], 5, {
    quantity: '25 क्विंटल',
  }),
  ad('priya', 'fruits', 'Tender coconuts, cut on order', 22, ['coconuts'], 5.3, {
    quantity: '2000 nuts',
    organic: 'organic',
  }),
  ad('mohit', 'implements', 'Seed drill with 9 tines for wheat', 36000, ['seedDrill'], 5.6, {
    brand: '9 tines, with fertilizer box',
    condition: 'new',
    year: '2023',
  }),
  ad(
    'shaikBasha',
    'landForSale',
    'Red soil with clear title, 300 m from the highway',
    1800000,
    ['land'],
    6,
    { area: '2 acres', water: 'rain' },
    { dontDisturb: true },
  ),
  ad('manjunath', 'grains', 'Maize, dried to 12% moisture', 2150, ['maize'], 6.4, {
    quantity: '90 quintals',
    organic: 'usual',
  }),
  ad(
    'lakshmi',
    'irrigation',
    'Battery sprayer, 16 litres, second battery included',
    2400,
    ['sprayer'],
    7,
    { brand: '16 l, 12 V', condition: 'good', year: '2023' },
    {
      comments: [['sattemma', 'Is it still there? I can come tomorrow.']],
    },
  ),
  ad('rafikul', 'vegetables', 'Potatoes from cold storage, large size', 1450, ['potatoes'], 7.5, {
    quantity: '200 bags',
    organic: 'usual',
  }),
  ad('suresh', 'grains', 'ऊटी लहसुन, मोटी कली', 9800, ['garlic'], 8, {
    quantity: '15 क्विंटल',
    organic: 'usual',
  }),
  ad(
    'gurpreet',
    'dairy',
    'Two Murrah buffaloes, both in milk',
    210000,
    ['buffalo', 'milkCan'],
    8.3,
    { age: '5 and 6', milk: '26', count: '2' },
  ),
  ad('sanjukta', 'poultry', 'Country hens and eggs for hatching', 380, ['hens'], 9, {
    age: '6 months',
    count: '24',
  }),
  ad('venkatesh', 'tractors', 'Power tiller 12 HP with trailer', 118000, ['powerTiller'], 9.4, {
    brand: '12 HP diesel',
    condition: 'good',
    year: '2019',
    hours: '1400',
  }),
  ad('haritaSeeds', 'seed', 'Hybrid maize seed for rabi, lab tested', 1650, ['maizeSeed'], 10, {
    quantity: '4 kg bags, any number',
  }),
  ad('murugan', 'dairy', 'நாட்டு பசு, கன்றுடன்', 48000, ['cow'], 10.5, {
    age: '4',
    milk: '6',
    count: '1',
  }),
  ad(
    'prakash',
    'grains',
    'Cotton, first picking, clean and dry',
    7200,
    ['cotton'],
    11,
    { quantity: '22 quintals', organic: 'usual' },
    { isSold: true },
  ),
  ad('rajitha', 'grains', 'Turmeric fingers, polished, 3.5% curcumin', 13200, ['turmeric'], 12, {
    quantity: '18 quintals',
    organic: 'usual',
  }),
  ad('savitri', 'vegetables', 'आलू चिप्सोना, सीधे खेत से', 1300, ['potatoes'], 12.5, {
    quantity: '80 क्विंटल',
    organic: 'usual',
  }),
  ad(
    'ramesh',
    'irrigation',
    'Drip laterals for two acres, 16 mm, used one year',
    18000,
    ['dripPipes'],
    13,
    { brand: '16 mm, 40 cm spacing', condition: 'good', year: '2024' },
  ),
  ad('joseph', 'fruits', 'Nendran bananas for chips', 48, ['bananas'], 13.8, {
    quantity: '800 kg',
    organic: 'organic',
  }),
  ad('kavitha', 'implements', 'Chaff cutter with 2 HP motor', 16500, ['chaffCutter'], 14, {
    brand: '2 HP, single phase',
    condition: 'good',
    year: '2021',
  }),
  ad('gurpreet', 'fodder', 'Silage of maize in 50 kg bags', 350, ['straw'], 15, {
    quantity: '300 bags',
  }),
  ad('srinivasRao', 'landForLease', 'Canal land for two paddy crops', 45000, ['land'], 16, {
    area: '3 acres',
    water: 'canal',
  }),
  ad(
    'hasmukh',
    'grains',
    'Cotton, second picking, ginned on request',
    6400,
    ['cotton'],
    17,
    { quantity: '50 quintals', organic: 'usual' },
    { isSold: true },
  ),
  ad('mallesh', 'goats', 'నెల్లూరు గొర్రె పిల్లలు', 7500, ['goat'], 17.5, { age: '5 నెలలు', count: '12' }),
  ad('sunita', 'irrigation', 'Solar pump 3 HP, four panels', 95000, ['pump'], 18, {
    brand: '3 HP DC',
    condition: 'new',
    year: '2023',
  }),
  ad('basavaraj', 'seed', 'Chickpea seed JG 11, own growing', 7800, ['cottonSeed'], 19, {
    quantity: '6 quintals',
  }),
  ad(
    'shaikBasha',
    'bullocks',
    'Ongole pair, trained for ploughing and cart',
    165000,
    ['bullocks'],
    20,
    { age: '5', count: '2' },
  ),
  ad('manjunath', 'tractors', 'Tractor 35 HP, engine rebuilt this year', 275000, ['tractor'], 21, {
    brand: '35 HP',
    condition: 'good',
    year: '2012',
    hours: '6800',
  }),
  ad(
    'lakshmi',
    'seed',
    'Cotton seed, two packets too many',
    850,
    ['cottonSeed'],
    22,
    { quantity: '2 packets' },
    { isSold: true },
  ),
  ad('satyendra', 'tractors', 'पावर टिलर, गन्ने की निराई के लिए', 64000, ['powerTiller'], 24, {
    brand: '7 HP पेट्रोल',
    condition: 'good',
    year: '2021',
    hours: '600',
  }),
  ad('priya', 'saplings', 'Papaya and drumstick seedlings in trays', 12, ['saplings'], 25, {
    quantity: '3000 plants',
  }),
  ad('kamla', 'dairy', 'गिर गाय, शांत स्वभाव', 68000, ['cow'], 27, {
    age: '5',
    milk: '9',
    count: '1',
  }),
  ad('mohit', 'irrigation', 'Knapsack sprayers, five pieces', 1100, ['sprayer'], 29, {
    brand: '16 l, manual',
    condition: 'new',
    year: '2024',
  }),
  ad('rafikul', 'goats', 'Black Bengal goats with kids', 5200, ['blackGoat'], 31, {
    age: '2',
    count: '7',
  }),
  ad('sanjukta', 'fruits', 'Mangoes, Amrapali, picked this week', 65, ['mangoes'], 33, {
    quantity: '600 kg',
    organic: 'organic',
  }),
  ad('shyamKishore', 'landForLease', 'केले के बाग़ के लिए ज़मीन', 38000, ['land'], 36, {
    area: '1.5 एकड़',
    water: 'borewell',
  }),
  ad('suresh', 'implements', 'Seed drill for soybean, 7 rows', 24000, ['seedDrill'], 38, {
    brand: '7 rows',
    condition: 'repair',
    year: '2016',
  }),
  ad('venkatramana', 'saplings', 'Guava saplings, Allahabad Safeda', 60, ['saplings'], 41, {
    quantity: '500 plants',
  }),
  ad(
    'haritaSeeds',
    'seed',
    'Vegetable seed kits for the kitchen garden',
    120,
    ['maizeSeed', 'saplings'],
    44,
    { quantity: 'Kits of 8 kinds' },
  ),
  ad('kavitha', 'fodder', 'ಹೈಬ್ರಿಡ್ ನೇಪಿಯರ್ ಹುಲ್ಲು, ಬಿತ್ತನೆ ಕಡ್ಡಿ', 2, ['straw'], 48, {
    quantity: '10000 ಕಡ್ಡಿ',
  }),
  ad('prakash', 'goodsVehicles', 'Three-wheeler for milk and vegetables', 125000, ['truck'], 52, {
    brand: 'Diesel, 500 kg',
    condition: 'repair',
    year: '2015',
  }),
  ad('murugan', 'grains', 'மக்காச்சோளம், நன்கு காய்ந்தது', 2200, ['maize'], 57, {
    quantity: '12 குவிண்டால்',
    organic: 'usual',
  }),
  ad(
    'ramesh',
    'fruits',
    'Table grapes, Thompson, 4 kg boxes',
    320,
    ['grapes'],
    63,
    { quantity: '250 boxes', organic: 'usual' },
    { isSold: true },
  ),
  ad('gurpreet', 'implements', 'Laser leveller on rent, with operator', '', ['tractor'], 70, {
    brand: 'For 50 HP and more',
    condition: 'good',
    year: '2020',
  }),
  ad(
    'rajitha',
    'dairy',
    'Cow and calf, moving to the city',
    39000,
    ['cow'],
    78,
    { age: '6', milk: '7', count: '1' },
    { isSold: true },
  ),
  ad('joseph', 'irrigation', 'Sprinkler set for one acre', 7800, ['dripPipes'], 85, {
    brand: '20 heads',
    condition: 'good',
    year: '2019',
  }),
];
