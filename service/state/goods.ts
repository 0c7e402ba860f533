/** What the store sells, as its shopkeeper would write it down. */

export const makers = {
  goldenEar: 'Golden Ear',
  greenShoot: 'Green Shoot',
  ironPlough: 'Iron Plough',
  redRoot: 'Red Root',
  sunField: 'Sun Field',
  waterWay: 'Water Way',
} as const;

/**
 * The keys of makers as a union, taken from the object itself. A new maker needs an entry only
 * there, and a misspelled key in a good fails to compile. Goods hold the key, such as 'goldenEar',
 * and the name to show, 'Golden Ear', is looked up with it, so a maker can be renamed without
 * touching the goods. Renaming a key means changing the goods and the builders' defaults too.
 */
export type MakerKey = keyof typeof makers;

/** Size, price, price before the discount and stock (usually plenty). */
type Size = [title: string, price: number, compareAtPrice?: number, stock?: number];

/**
 * One product with its sizes. Most are made by seed, feed, spray and tool below, which fill in
 * what their kind has in common and let the last argument replace it. A good that fits none of
 * them can be written out in full, as the sticky traps and the cattle feed are; then nothing is
 * added, and its general collections must be listed by hand.
 */
export interface Good {
  /** Its picture in the media store. */
  picture: string | null;
  /**
   * Differs from good to good in the list, which the picture does not: three insecticides share
   * 'insecticideBottle' and four fungicides share 'fungicideBottle'. So a picture can't serve to
   * tell goods apart. Where the strength matters it is part of the name, as in 'Mancozeb 75% WP'.
   */
  name: string;
  /**
   * Free text, so the compiler doesn't catch a misspelling here, except in the argument of spray,
   * which allows three values. It is separate from the collections: the work gloves have the type
   * 'Safety' and still lie in 'agri-implements', because tool adds that handle whatever the type.
   */
  type: string;
  /**
   * A key of makers and not the name to show. Each builder sets a default: goldenEar for seed,
   * redRoot for feed, greenShoot for spray and ironPlough for tool. The last argument can replace
   * it, as 'sunField' does for the neem oil.
   */
  maker: MakerKey;
  /**
   * What the good is and does, in a sentence or two. The builders pass it on unchanged, unlike the
   * use, which spray puts together from a dose. Days, weights and sizes in it are plain words that
   * nothing here compares with the sizes, so change both together.
   */
  about: string;
  /**
   * How to apply or look after the good. seed and tool give a fixed text for their whole kind,
   * feed asks for one with every good, and spray builds it around the dose. A text under "use" in
   * the last argument would replace any of these.
   */
  use: string;
  /**
   * The entries are read by position, so a stock can only be given after a price before the
   * discount: ['50 g', 1890, 2200, 3] means three left at 1890, down from 2200. A stock of 0 means
   * sold out and is not the same as leaving it off, which means plenty. Prices may have fractions,
   * as 266.5 for the urea. The list may be empty: the brinjal seeds have no size yet and so no
   * price.
   */
  sizes: Size[];
  /** Handles of the collections beside its maker's. */
  collections: string[];
  /**
   * Left off where there is none, as for the sickle, the spraying mask and the brinjal seeds. Code
   * that reads it must tell a missing rating from a low one, and must not take it for 0. The
   * ratings given here run from 3.9 to 4.7.
   */
  rating?: number;
  /** Where an earlier order names it. */
  id?: string;
  /** How its stock is kept, where that isn't "counted, and never oversold". */
  stockRule?: 'notCounted' | 'soldWhenOut';
}

/**
 * Makes a good of the type 'Seeds'. The order of the fields matters: rest comes after the
 * defaults, so that it can replace them, and collections come after rest, so that the caller's are
 * added to 'seeds' and don't push it out. The tomato seeds end up in 'seeds', 'vegetable-seeds',
 * 'frontpage' and 'hand-picked-deals'. Without any collections in rest, the fallback to an empty
 * list leaves 'seeds' alone.
 */
const seed = (
  name: string,
  picture: string | null,
  about: string,
  sizes: Size[],
  rest: Partial<Good> = {},
): Good => ({
  picture,
  name,
  type: 'Seeds',
  maker: 'goldenEar',
  about,
  use: 'Treat the seeds before sowing, sow them in moist soil and water lightly on the same day.',
  sizes,
  ...rest,
  collections: ['seeds', ...(rest.collections ?? [])],
});

/**
 * Makes fertilisers and growth promoters. The type argument chooses the first collection by an
 * exact comparison: 'Growth Promoters' gives 'growth-promoters', and any other text gives
 * 'fertilizers'. A type set in rest would change the type shown but not this choice. Humic acid
 * comes out in 'growth-promoters', 'frontpage' and 'organic-farming', while DAP, which names no
 * collections, is in 'fertilizers' only. As in seed, collections stand after rest so that both
 * lists are kept.
 */
const feed = (
  name: string,
  picture: string,
  type: string,
  about: string,
  use: string,
  sizes: Size[],
  rest: Partial<Good> = {},
): Good => ({
  picture,
  name,
  type,
  maker: 'redRoot',
  about,
  use,
  sizes,
  ...rest,
  collections: [
    type === 'Growth Promoters' ? 'growth-promoters' : 'fertilizers',
    ...(rest.collections ?? []),
  ],
});

/**
 * Makes a good for crop protection. The dose opens the sentence on use, so it must read on into
 * "per litre of water" and have no full stop. A remark inside it needs a comma at its end: '5 to 7
 * ml, within three days after sowing,' becomes "5 to 7 ml, within three days after sowing, per
 * litre of water." The type is limited to three values because its lower-case form is also the
 * handle of a collection: the neem oil gets 'crop-protection' and 'insecticides' before its own
 * three.
 */
const spray = (
  name: string,
  picture: string,
  type: 'Insecticides' | 'Fungicides' | 'Herbicides',
  about: string,
  dose: string,
  sizes: Size[],
  rest: Partial<Good> = {},
): Good => ({
  picture,
  name,
  type,
  maker: 'greenShoot',
  about,
  use: `${dose} per litre of water. Spray in the cool hours, wear gloves and a mask, and keep to the waiting time before harvest.`,
  sizes,
  ...rest,
  collections: ['crop-protection', type.toLowerCase(), ...(rest.collections ?? [])],
});

/**
 * Makes implements and other gear. Here the collections are an argument of their own and are
 * joined to 'agri-implements' before rest is applied. Since rest comes last, collections passed in
 * it would replace the whole list, so give them in the argument, as the calls below do. The
 * picture argument takes no null; the spraying mask gets rid of its picture through rest, where
 * picture: null wins over 'gloves'. The type can be replaced in the same way, as the water pump
 * does with 'Irrigation'.
 */
const tool = (
  name: string,
  picture: string,
  about: string,
  sizes: Size[],
  collections: string[],
  rest: Partial<Good> = {},
): Good => ({
  picture,
  name,
  type: 'Implements',
  maker: 'ironPlough',
  about,
  use: 'Clean and dry it after work and oil what moves. Spare parts are sent on request.',
  sizes,
  collections: ['agri-implements', ...collections],
  ...rest,
});

/**
 * The whole range, built once when the module loads. The readonly type keeps other code from
 * adding or removing goods, but it doesn't freeze the goods themselves, which would be shared by
 * all who import them. Four goods have a fixed id, 7400000000911 to 7400000000914; earlier orders
 * name them by it, so an id must stay with its good. Two depart from the usual stock rule: the
 * vermicompost can be sold when it is out, and the mini tractor isn't counted. The secateurs have
 * a stock of 0 in their only size.
 */
export const goods: readonly Good[] = [
  seed(
    'Hybrid Tomato Seeds GE-12',
    'tomatoSeeds',
    'Firm red fruits of 90 g that travel well. First picking 65 days after planting; tolerates leaf curl.',
    [
      ['10 g', 420, 480],
      ['25 g', 990, 1150],
      ['50 g', 1890, 2200, 3],
    ],
    { rating: 4.5, collections: ['vegetable-seeds', 'frontpage', 'hand-picked-deals'] },
  ),
  seed(
    'Hybrid Cotton Seeds GE-77',
    'cottonSeeds',
    'Big bolls that open evenly, for black soil with or without irrigation. 155 to 165 days.',
    [['475 g', 853]],
    { rating: 4.3, collections: ['field-crop-seeds', 'frontpage'] },
  ),
  spray(
    'Neem Oil 10000 ppm',
    'neemOilBottle',
    'Insecticides',
    'Keeps sucking pests and young caterpillars from feeding. Safe for bees when sprayed in the evening.',
    '2 to 3 ml',
    [
      ['100 ml', 185, 220],
      ['250 ml', 390, 475],
      ['500 ml', 690, 850],
      ['1 L', 1240, 1600],
    ],
    {
      rating: 4.6,
      maker: 'sunField',
      collections: ['organic-farming', 'frontpage', 'hand-picked-deals'],
    },
  ),
  feed(
    'NPK 19-19-19 Water Soluble',
    'vegetableFertilizerBag',
    'Fertilizers',
    'Balanced food for leaf, root and flower that dissolves without a rest.',
    '5 g per litre as a spray, or 2 kg an acre through drip every week.',
    [
      ['1 kg', 165, 210],
      ['5 kg', 740, 980],
      ['25 kg', 3350, 4500],
    ],
    { rating: 4.4, collections: ['frontpage'] },
  ),
  tool(
    'Battery Sprayer',
    'batterySprayer',
    'Sixteen litres, a 12 V battery for 20 tanks, with four nozzles and a padded harness.',
    [
      ['16 L', 2450, 3200],
      ['20 L', 2890, 3600],
    ],
    ['best-quality-sprayers', 'frontpage', 'hand-picked-deals'],
    { id: '7400000000911', rating: 4.2 },
  ),
  seed(
    'Chilli Seeds',
    'chilliSeeds',
    'Dark green, very hot fruits of 9 cm that dry to a deep red. Up to 12 pickings.',
    [
      ['10 g', 480, 560],
      ['50 g', 2250, 2600],
    ],
    { id: '7400000000912', rating: 4.1, collections: ['vegetable-seeds', 'frontpage'] },
  ),
  feed(
    'Humic Acid',
    'humicAcidJar',
    'Growth Promoters',
    'Opens heavy soil, holds water and makes the fertiliser in the soil available to the roots.',
    '1 kg an acre with the first irrigation.',
    [
      ['500 g', 215, 260],
      ['1 kg', 390, 480],
    ],
    { id: '7400000000913', rating: 4.4, collections: ['frontpage', 'organic-farming'] },
  ),
  tool(
    'Work Gloves',
    'gloves',
    'Nitrile palm and an airy back. They keep out sprays, thorns and blisters.',
    [['Free size', 120, 160]],
    ['farmer-safety-kit'],
    { id: '7400000000914', type: 'Safety', maker: 'sunField', rating: 4.0 },
  ),
  spray(
    'Emamectin Benzoate 5% SG',
    'insecticideBottle',
    'Insecticides',
    'Stops bollworm, fruit borer and fall armyworm within hours; they die in two to four days.',
    '0.4 g',
    [
      ['100 g', 310, 420],
      ['250 g', 720, 980],
      ['500 g', 1340, 1850],
    ],
    { rating: 4.5, collections: ['frontpage', 'hand-picked-deals'] },
  ),
  spray(
    'Mancozeb 75% WP',
    'fungicideBottle',
    'Fungicides',
    'Protects potato, tomato and grapes against blight and leaf spot. Spray before the rain comes.',
    '2.5 g',
    [
      ['250 g', 145, 170],
      ['500 g', 270, 320],
      ['1 kg', 510, 620],
    ],
    { rating: 4.3, collections: ['frontpage'] },
  ),
  spray(
    'Pendimethalin 30% EC',
    'herbicideCan',
    'Herbicides',
    'Keeps grasses and small-seeded weeds from coming up for 40 days.',
    '5 to 7 ml, within three days after sowing,',
    [
      ['500 ml', 330, 390],
      ['1 L', 610, 740],
      ['5 L', 2850, 3500],
    ],
    { rating: 4.0 },
  ),
  tool(
    'Knapsack Sprayer',
    'knapsackSprayer',
    'Hand pump with a brass lance and a strainer in the lid. Needs no battery and no fuel.',
    [['16 L', 1190, 1500]],
    ['best-quality-sprayers', 'hand-picked-deals'],
    { rating: 4.1 },
  ),
  seed(
    'Maize Seeds GE-540',
    'maizeSeeds',
    'Full orange cobs in 105 days. Stands firm in wind, for kharif and rabi.',
    [['4 kg', 1480, 1650]],
    { rating: 4.2, collections: ['field-crop-seeds'] },
  ),
  seed(
    'Paddy Seeds Sona Fine',
    'paddySeeds',
    'Fine grain with a good price at the mill. 130 days, tolerates blast.',
    [
      ['10 kg', 890],
      ['25 kg', 2100, 2225],
    ],
    { rating: 4.4, collections: ['field-crop-seeds', 'frontpage'] },
  ),
  seed(
    'Okra Seeds Green Long',
    'okraSeeds',
    'Tender dark green pods, free of yellow vein. Picking starts after 45 days.',
    [
      ['100 g', 260, 320],
      ['250 g', 610, 760],
    ],
    { rating: 4.3, collections: ['vegetable-seeds'] },
  ),
  feed(
    'DAP 18-46-0',
    'dapBag',
    'Fertilizers',
    'Phosphorus for strong roots at sowing time.',
    '50 kg an acre below the seed, before sowing.',
    [['50 kg', 1350]],
    { rating: 4.6, maker: 'sunField' },
  ),
  feed(
    'Neem Coated Urea 46% N',
    'ureaBag',
    'Fertilizers',
    'Nitrogen for growth. The neem coat lets it go slowly, so that less is lost.',
    'A third at sowing, the rest in two parts, on moist soil.',
    [['45 kg', 266.5]],
    { rating: 4.5, maker: 'sunField' },
  ),
  feed(
    'Muriate of Potash',
    'potashBag',
    'Fertilizers',
    'Potassium for heavy grain, sweet fruit and strong stems.',
    '25 kg an acre before sowing.',
    [['50 kg', 1700, 1750]],
    { rating: 4.2, maker: 'sunField' },
  ),
  feed(
    'Chelated Micronutrient Mix',
    'micronutrientJar',
    'Fertilizers',
    'Zinc, iron, boron, copper and manganese against pale leaves and falling flowers.',
    '1 g per litre, twice before flowering.',
    [
      ['250 g', 190, 240],
      ['500 g', 350, 450],
    ],
    { rating: 4.3, collections: ['hand-picked-deals'] },
  ),
  feed(
    'Vermicompost',
    'compostBag',
    'Fertilizers',
    'Sieved and ripe, made from cow dung by earthworms.',
    '500 kg an acre, or two handfuls for each plant.',
    [
      ['5 kg', 95, 120],
      ['40 kg', 480, 600],
    ],
    {
      rating: 4.5,
      maker: 'greenShoot',
      collections: ['organic-farming'],
      stockRule: 'soldWhenOut',
    },
  ),
  feed(
    'Neem Cake',
    'neemCakeBag',
    'Fertilizers',
    'Feeds the soil and keeps nematodes and white grubs from the roots.',
    '100 kg an acre with the last ploughing.',
    [
      ['5 kg', 210, 250],
      ['25 kg', 890, 1100],
    ],
    { rating: 4.2, maker: 'greenShoot', collections: ['organic-farming'] },
  ),
  feed(
    'Seaweed Extract',
    'seaweedCan',
    'Growth Promoters',
    'Helps plants over heat, drought and replanting, and brings more side shoots.',
    '2 ml per litre, every 15 days.',
    [
      ['250 ml', 240, 310],
      ['1 L', 820, 1050],
    ],
    { rating: 4.4, maker: 'waterWay', collections: ['organic-farming', 'frontpage'] },
  ),
  feed(
    'Flower Booster',
    'growthPromoterBottle',
    'Growth Promoters',
    'More flowers that stay on the plant, for chilli, cotton, tomato and pulses.',
    '1.5 ml per litre, when the first buds show.',
    [
      ['100 ml', 260, 340],
      ['250 ml', 590, 780],
    ],
    { rating: 4.1, collections: ['hand-picked-deals'] },
  ),
  spray(
    'Imidacloprid 17.8% SL',
    'insecticideBottle',
    'Insecticides',
    'Works from inside the plant against aphids, jassids, thrips and whitefly.',
    '0.5 ml',
    [
      ['100 ml', 165, 210],
      ['250 ml', 380, 480],
    ],
    { rating: 4.2 },
  ),
  spray(
    'Chlorantraniliprole 18.5% SC',
    'insecticideBottle',
    'Insecticides',
    'Long protection against stem borer and leaf folder in paddy and sugarcane.',
    '0.3 ml',
    [
      ['30 ml', 520, 610],
      ['60 ml', 980, 1180],
      ['150 ml', 2290, 2800, 0],
    ],
    { rating: 4.7, maker: 'redRoot' },
  ),
  spray(
    'Hexaconazole 5% SC',
    'fungicideBottle',
    'Fungicides',
    'Cures powdery mildew, rust and sheath blight and protects for two weeks.',
    '2 ml',
    [
      ['250 ml', 195, 240],
      ['1 L', 690, 860],
    ],
    { rating: 4.2 },
  ),
  spray(
    'Copper Oxychloride 50% WP',
    'fungicideBottle',
    'Fungicides',
    'Against bacterial spots and canker in citrus, chilli and paddy.',
    '3 g',
    [['500 g', 385, 440]],
    { rating: 4.0, maker: 'redRoot' },
  ),
  spray(
    'Trichoderma Viride',
    'fungicideBottle',
    'Fungicides',
    'A living helper against wilt and root rot. Leaves nothing behind in the harvest.',
    '5 g',
    [['1 kg', 240, 300]],
    { rating: 4.5, maker: 'sunField', collections: ['organic-farming'] },
  ),
  spray(
    'Glyphosate 41% SL',
    'herbicideCan',
    'Herbicides',
    'For bunds and fallow land: kills all that is green, down to the root.',
    '10 ml, with a shield and never over the crop,',
    [
      ['1 L', 520, 600],
      ['5 L', 2400, 2850],
    ],
    { rating: 3.9 },
  ),
  {
    picture: 'yellowTrap',
    name: 'Yellow Sticky Traps',
    type: 'Insecticides',
    maker: 'sunField',
    about: 'Catch whitefly, aphids and leaf miners and show when spraying is needed.',
    use: 'Eight traps an acre, a hand above the plants.',
    sizes: [
      ['Pack of 10', 150, 200],
      ['Pack of 25', 340, 460],
    ],
    collections: ['crop-protection', 'insecticides', 'organic-farming', 'frontpage'],
    rating: 4.6,
  },
  tool(
    'Brush Cutter 52 cc',
    'brushCutter',
    'Cuts grass, fodder and small brush; with a weeder for the rows in between.',
    [['With 3 blades', 8990, 11500]],
    ['farm-implements-1'],
    { rating: 4.3 },
  ),
  tool(
    'Power Tiller 9 HP',
    'powerTiller',
    'Diesel, with 16 blades and a seat. Tills an acre in three hours.',
    [['9 HP', 82500, 94000, 3]],
    ['farm-implements-1'],
    { rating: 4.5 },
  ),
  tool(
    'Rotavator 5 ft',
    'rotavator',
    'Makes a fine seedbed in one pass. For tractors from 35 HP.',
    [
      ['5 ft, 36 blades', 98000, 112000],
      ['6 ft, 42 blades', 108500, 124000],
    ],
    ['farm-implements-1'],
    { rating: 4.4 },
  ),
  tool(
    'Seed Drill 9 Rows',
    'seedDrill',
    'Sows and fertilises at once, at an even depth. For wheat, gram and soybean.',
    [['9 rows', 54000, 61000]],
    ['farm-implements-1'],
    { rating: 4.1 },
  ),
  tool(
    'Mini Tractor 24 HP',
    'miniTractor',
    'Narrow enough for orchards, strong enough for a rotavator. Sold on order.',
    [['24 HP', 465000]],
    ['farm-implements-1'],
    { rating: 4.6, stockRule: 'notCounted' },
  ),
  tool(
    'Chaff Cutter 2 HP',
    'chaffCutter',
    'Cuts green and dry fodder for ten animals in half an hour.',
    [['2 HP motor', 14900, 18500]],
    ['farm-implements-1', 'animal-care'],
    { rating: 4.3 },
  ),
  tool(
    'Water Pump 5 HP',
    'waterPump',
    'Petrol pump with 3 inch pipes; lifts 900 litres a minute.',
    [
      ['2 inch', 9800, 11900],
      ['3 inch', 13900, 16500],
    ],
    ['irrigation', 'farm-implements-1'],
    { type: 'Irrigation', maker: 'waterWay', rating: 4.4 },
  ),
  tool(
    'Drip Kit for Vegetables',
    'dripKit',
    'Lines, drippers, filter and valves with a plan for laying them. Saves half of the water.',
    [
      ['Quarter acre', 6900, 8200],
      ['One acre', 23500, 28000],
    ],
    ['irrigation', 'frontpage'],
    { type: 'Irrigation', maker: 'waterWay', rating: 4.5 },
  ),
  tool(
    'Mulch Film 25 Micron',
    'mulchFilm',
    'Silver above, black below: keeps weeds down and water in the soil.',
    [['4 ft × 400 m', 1890, 2300]],
    ['irrigation'],
    { type: 'Irrigation', maker: 'waterWay', rating: 4.3 },
  ),
  tool(
    'Shade Net 50%',
    'shadeNet',
    'For nurseries and vegetables in summer; lasts five seasons.',
    [
      ['3 × 10 m', 780, 950],
      ['3 × 50 m', 3600, 4500],
    ],
    ['irrigation'],
    { type: 'Irrigation', maker: 'waterWay', rating: 4.2 },
  ),
  tool(
    'Tarpaulin 200 GSM',
    'tarpaulin',
    'Waterproof, with brass eyes. Covers the harvest when the rain is early.',
    [
      ['12 × 15 ft', 990, 1250],
      ['24 × 30 ft', 3690, 4700],
    ],
    ['hand-picked-deals'],
    { maker: 'sunField', rating: 4.4 },
  ),
  tool(
    'Hand Hoe',
    'handHoe',
    'Forged blade on an ash handle for weeding between the rows.',
    [['1 piece', 240, 300]],
    ['hand-tools'],
    { rating: 4.1 },
  ),
  tool(
    'Sickle',
    'sickle',
    'Fine teeth that stay sharp for a season.',
    [['1 piece', 95, 120]],
    ['hand-tools'],
  ),
  tool(
    'Spade with Handle',
    'spade',
    'For channels, bunds and planting pits.',
    [['1 piece', 420, 520]],
    ['hand-tools'],
    { rating: 4.0 },
  ),
  tool(
    'Pruning Secateurs',
    'secateurs',
    'Clean cuts up to 20 mm in grapes, pomegranate and guava.',
    [['8 inch', 380, 480, 0]],
    ['hand-tools'],
    { rating: 4.2 },
  ),
  tool(
    'Spraying Mask',
    'gloves',
    'Two filters against the mist of sprays, with an elastic band.',
    [['1 piece', 260, 340]],
    ['farmer-safety-kit'],
    { type: 'Safety', maker: 'sunField', picture: null },
  ),
  tool(
    'Long Gloves for Spraying',
    'gloves',
    'They reach the elbow and keep chemicals from the skin.',
    [['Pair', 190, 240]],
    ['farmer-safety-kit'],
    { type: 'Safety', maker: 'sunField', rating: 4.1 },
  ),
  tool(
    'Milk Can',
    'milkCan',
    'Food-grade steel with a lid that shuts tight.',
    [
      ['10 L', 1450, 1700],
      ['20 L', 2350, 2800],
    ],
    ['animal-care'],
    { type: 'Animal Care', maker: 'sunField', rating: 4.5 },
  ),
  {
    picture: 'feedBag',
    name: 'Dairy Cattle Feed',
    type: 'Animal Care',
    maker: 'sunField',
    about: '20% protein with minerals for more milk and a healthy coat.',
    use: '1 kg for every 2.5 litres of milk, in two meals.',
    sizes: [['50 kg', 1390, 1500]],
    collections: ['animal-care', 'frontpage'],
    rating: 4.4,
  },
  seed(
    'Hybrid Brinjal Seeds',
    null,
    'Shining purple fruits. New in the store; the next packets come with the monsoon.',
    [],
    { collections: ['vegetable-seeds'] },
  ),
];
