/*
 * Holds the season calendars of the crops and the translated words that go with them. `seasons`
 * gives a crop its blocks in order, and a block names its steps, its title and its kinds of work
 * by key; the texts and pictures behind those keys stand once in the tables above it. The tables
 * are filled by small helper functions while the module loads, so a helper must stand before the
 * first table that calls it. At a request `stagesOf` in advisory.ts walks the blocks, and
 * `blockTitle` and `workTexts` turn keys into words of one language.
 */
import { inLanguage, type Texts } from '../languages';

import type { CropKey } from './crops';
import type { DiseaseKey } from './diseases';

/**
 * The order of the arguments is the only thing that says which language a text is in: the third of
 * `stageTypes.sowing` is its Telugu word. A forgotten language fails the type check, but two
 * swapped ones pass, since all five are strings. Each call makes its own object, so the same word
 * may stand in several places. The five words for harvest are in `stageTypes.harvest`, in
 * `titles.picking` and in the category of `works.harvest`, and a correction to one doesn't reach
 * the others.
 */
const name = (en: string, hi: string, te: string, ta: string, kn: string): Texts => ({
  en,
  hi,
  te,
  ta,
  kn,
});

/** The steps of a season. */
export const stageTypes = {
  sowing: name('Sowing', 'बुवाई', 'విత్తడం', 'விதைப்பு', 'ಬಿತ್ತನೆ'),
  growth: name('Growth', 'बढ़वार', 'ఎదుగుదల', 'வளர்ச்சி', 'ಬೆಳವಣಿಗೆ'),
  flowering: name('Flowering', 'फूल आना', 'పూత', 'பூப்பு', 'ಹೂ ಬಿಡುವುದು'),
  ripening: name('Ripening', 'पकना', 'పక్వానికి రావడం', 'முதிர்ச்சி', 'ಮಾಗುವಿಕೆ'),
  harvest: name('Harvest', 'कटाई', 'కోత', 'அறுவடை', 'ಕೊಯ್ಲು'),
};

/**
 * Derived from the table, so a new step is added there and nowhere else, and `stageIcons` then
 * fails the type check until it has a picture for it. The key also goes into the id that
 * advisory.ts gives the step, so renaming it changes that id. The order of the table doesn't
 * decide what a farmer sees: `stageTypesOf` takes steps as they first appear in a crop's blocks.
 * Cotton gives all five, mango starts with flowering, and green gram has just sowing and harvest.
 */
export type StageType = keyof typeof stageTypes;

/** Media path of a step's icon. */
export const stageIcons: Record<StageType, string> = {
  sowing: 'tasks/sowing.png',
  growth: 'tasks/weeding.png',
  flowering: 'tasks/spraying.png',
  ripening: 'tasks/irrigation.png',
  harvest: 'tasks/harvest.png',
};

/**
 * Titles are finer than steps: the first two blocks of cotton are both sowing, one titled `seed`
 * and the other `sprout`. They are also free of the steps, so `leaves` stands under growth for
 * cotton but under sowing for green gram. The order of the keys has no effect. The key `store`
 * exists here and in `works` with different words, "Drying and Storing" for the block and "Dry and
 * store" for the task, so a change to one is not a change to the other.
 */
const titles = {
  seed: name('Seed and Bed', 'बीज और क्यारी', 'విత్తనం, మడి', 'விதையும் பாத்தியும்', 'ಬೀಜ ಮತ್ತು ಮಡಿ'),
  sprout: name('Sprouting', 'अंकुरण', 'మొలకెత్తడం', 'முளைப்பு', 'ಮೊಳಕೆ'),
  planting: name('Transplanting', 'रोपाई', 'నాట్లు', 'நடவு', 'ನಾಟಿ'),
  leaves: name('First Leaves', 'पहली पत्तियाँ', 'తొలి ఆకులు', 'முதல் இலைகள்', 'ಮೊದಲ ಎಲೆಗಳು'),
  branches: name('Branching', 'शाखाएँ', 'కొమ్మలు వేయడం', 'கிளைத்தல்', 'ಕವಲೊಡೆಯುವಿಕೆ'),
  tillers: name('Tillering', 'कल्ले फूटना', 'పిలకలు వేయడం', 'தூர் கட்டுதல்', 'ತೆಂಡೆ ಒಡೆಯುವಿಕೆ'),
  buds: name('First Flowers', 'पहले फूल', 'తొలి పూత', 'முதல் பூக்கள்', 'ಮೊದಲ ಹೂಗಳು'),
  bloom: name('Full Bloom', 'पूरे फूल', 'నిండు పూత', 'முழு பூப்பு', 'ಪೂರ್ಣ ಹೂವು'),
  fruits: name('Fruits Form', 'फल बनना', 'కాయలు ఏర్పడటం', 'காய் பிடித்தல்', 'ಕಾಯಿ ಕಟ್ಟುವಿಕೆ'),
  grain: name('Grain Fills', 'दाना भरना', 'గింజ పాలుపోసుకోవడం', 'மணி நிரம்புதல்', 'ಕಾಳು ತುಂಬುವಿಕೆ'),
  tubers: name('Bulbs and Tubers Grow', 'कंद का बढ़ना', 'దుంపలు ఊరడం', 'கிழங்கு பருத்தல்', 'ಗೆಡ್ಡೆ ಬೆಳೆಯುವಿಕೆ'),
  rest: name('Rest', 'विश्राम', 'విరామం', 'ஓய்வு', 'ವಿಶ್ರಾಂತಿ'),
  ripe: name('Ripening', 'पकना', 'పక్వం', 'முதிர்ச்சி', 'ಮಾಗುವಿಕೆ'),
  picking: name('Harvest', 'कटाई', 'కోత', 'அறுவடை', 'ಕೊಯ್ಲು'),
  store: name(
    'Drying and Storing',
    'सुखाना और भंडारण',
    'ఆరబెట్టి నిల్వ చేయడం',
    'உலர்த்தி சேமித்தல்',
    'ಒಣಗಿಸಿ ಸಂಗ್ರಹ',
  ),
};

/** Kinds of work, each with its picture. */
const works = {
  plough: {
    category: name('Land Preparation', 'खेत की तैयारी', 'నేల తయారీ', 'நிலம் தயாரித்தல்', 'ಭೂಮಿ ಸಿದ್ಧತೆ'),
    name: name(
      'Prepare the field',
      'खेत तैयार करें',
      'పొలం సిద్ధం చేయండి',
      'வயலைத் தயார் செய்யுங்கள்',
      'ಹೊಲ ಸಿದ್ಧಪಡಿಸಿ',
    ),
    imageUrl: 'tasks/landPreparation.png',
  },
  treatSeed: {
    category: name('Sowing', 'बुवाई', 'విత్తడం', 'விதைப்பு', 'ಬಿತ್ತನೆ'),
    name: name(
      'Treat the seed',
      'बीज उपचार करें',
      'విత్తనశుద్ధి చేయండి',
      'விதை நேர்த்தி செய்யுங்கள்',
      'ಬೀಜೋಪಚಾರ ಮಾಡಿ',
    ),
    imageUrl: 'tasks/sowing.png',
  },
  sow: {
    category: name('Sowing', 'बुवाई', 'విత్తడం', 'விதைப்பு', 'ಬಿತ್ತನೆ'),
    name: name(
      'Sow at the right distance',
      'सही दूरी पर बोएँ',
      'సరైన దూరంలో విత్తండి',
      'சரியான இடைவெளியில் விதையுங்கள்',
      'ಸರಿಯಾದ ಅಂತರದಲ್ಲಿ ಬಿತ್ತಿ',
    ),
    imageUrl: 'tasks/sowing.png',
  },
  transplant: {
    category: name('Sowing', 'बुवाई', 'విత్తడం', 'விதைப்பு', 'ಬಿತ್ತನೆ'),
    name: name('Transplant the seedlings', 'पौध रोपें', 'నారు నాటండి', 'நாற்றுகளை நடுங்கள்', 'ಸಸಿ ನಾಟಿ ಮಾಡಿ'),
    imageUrl: 'tasks/sowing.png',
  },
  thin: {
    category: name('Sowing', 'बुवाई', 'విత్తడం', 'விதைப்பு', 'ಬಿತ್ತನೆ'),
    name: name(
      'Fill gaps and thin out',
      'खाली जगह भरें, घने पौधे निकालें',
      'ఖాళీలు నింపి, ఒత్తు తీయండి',
      'இடைவெளி நிரப்பி, களையுங்கள்',
      'ಖಾಲಿ ಜಾಗ ತುಂಬಿ, ಹೆಚ್ಚಿನ ಸಸಿ ತೆಗೆಯಿರಿ',
    ),
    // The service has no picture of it yet.
    imageUrl: '',
  },
  weed: {
    category: name('Weeding', 'निराई', 'కలుపు తీయడం', 'களையெடுத்தல்', 'ಕಳೆ ತೆಗೆಯುವುದು'),
    name: name('Weed the field', 'निराई करें', 'కలుపు తీయండి', 'களை எடுங்கள்', 'ಕಳೆ ತೆಗೆಯಿರಿ'),
    imageUrl: 'tasks/weeding.png',
  },
  water: {
    category: name('Irrigation', 'सिंचाई', 'నీటి తడి', 'நீர்ப்பாசனம்', 'ನೀರಾವರಿ'),
    name: name('Water the crop', 'सिंचाई करें', 'నీరు పెట్టండి', 'நீர் பாய்ச்சுங்கள்', 'ನೀರು ಹಾಯಿಸಿ'),
    imageUrl: 'tasks/irrigation.png',
  },
  feed: {
    category: name('Fertilizer', 'उर्वरक', 'ఎరువులు', 'உரம்', 'ಗೊಬ್ಬರ'),
    name: name('Give fertilizer', 'उर्वरक दें', 'ఎరువు వేయండి', 'உரமிடுங்கள்', 'ಗೊಬ್ಬರ ಕೊಡಿ'),
    imageUrl: 'tasks/fertilizing.png',
  },
  protect: {
    category: name('Crop Protection', 'फ़सल सुरक्षा', 'సస్యరక్షణ', 'பயிர் பாதுகாப்பு', 'ಬೆಳೆ ರಕ್ಷಣೆ'),
    name: name(
      'Look for pests and diseases',
      'कीट और रोग देखें',
      'పురుగులు, తెగుళ్ళు గమనించండి',
      'பூச்சி, நோய்களைக் கவனியுங்கள்',
      'ಕೀಟ, ರೋಗ ಗಮನಿಸಿ',
    ),
    imageUrl: 'tasks/spraying.png',
  },
  harvest: {
    category: name('Harvest', 'कटाई', 'కోత', 'அறுவடை', 'ಕೊಯ್ಲು'),
    name: name(
      'Harvest in time',
      'समय पर कटाई करें',
      'సమయానికి కోయండి',
      'சரியான நேரத்தில் அறுவடை',
      'ಸಮಯಕ್ಕೆ ಕೊಯ್ಲು ಮಾಡಿ',
    ),
    imageUrl: 'tasks/harvest.png',
  },
  store: {
    category: name('Storage', 'भंडारण', 'నిల్వ', 'சேமிப்பு', 'ಸಂಗ್ರಹಣೆ'),
    name: name('Dry and store', 'सुखाकर रखें', 'ఆరబెట్టి నిల్వ చేయండి', 'உலர்த்தி சேமியுங்கள்', 'ಒಣಗಿಸಿ ಸಂಗ್ರಹಿಸಿ'),
    imageUrl: 'tasks/storage.png',
  },
};

/**
 * Derived from `works`, so a misspelt kind of work in `seasons` fails the type check. The link to
 * the store is looser: `goodsFor` in advisory.ts is keyed by plain strings. If `feed` were renamed
 * here and not there, the types would still pass, but tasks of that kind would lose their link to
 * the fertilizers without an error. Rename both together.
 */
type Work = keyof typeof works;

/**
 * A task has no id of its own, and its kind of work can't serve as one, since a crop repeats it:
 * cotton is fed in its third, fourth and sixth block. Advisory.ts therefore tells tasks apart by
 * crop, block position and task position, here `task cotton 2 0`, `task cotton 3 0` and `task
 * cotton 5 0`. Adding a task at the end of a block leaves the other ids alone, while adding one in
 * front moves them.
 */
interface Task {
  /**
   * Decides the name, category and picture of the task through `workTexts`, and whether its
   * instructions end with a link to the store. All tasks of one kind share these words, so what is
   * special about this one, such as the day, the distance or the pest, has to be in `nutshell` and
   * `steps`.
   */
  work: Work;
  /**
   * Advice in English, not a `Texts` object like the titles. `stagesOf` passes it through
   * `adviceIn` with the reader's language and sends the result as the task's description. The same
   * sentence may serve two crops: "Basal dose." stands under paddy and under maize, and `adviceIn`
   * gets the identical text for both. Changing the wording in one place makes them two different
   * texts.
   */
  nutshell: string;
  /**
   * The order is the order of work. Each step goes through `adviceIn` by itself and becomes one
   * item of a numbered HTML list, so the text must not carry a number of its own: the three steps
   * for ploughing cotton land come out as 1, 2 and 3. A single step still has to be in an array
   * and shows as item 1. A step may lean on the nutshell, as in paddy, where "Then let the field
   * dry and wet by turns." follows the advice to keep 5 cm of water.
   */
  steps: string[];
  /**
   * Keys of what to look out for in this task, whatever its kind. `taskDiseasesOf` sorts them into
   * insects, diseases, nematodes, disorders and deficiencies by the kind that the disease table
   * gives, so nothing about the kind is written here. Within a kind they keep the order given
   * here. A key may return in other tasks, as `bollworm` does in three of cotton, but twice in one
   * task would show twice, since no step removes duplicates.
   */
  diseases: DiseaseKey[];
}

/**
 * The place of a block in its crop's array is both its turn in the season and part of its id,
 * `block cotton 0` for the first. A block put in the middle therefore changes the ids of all later
 * blocks and of their tasks, and an id that a reader still holds may then lead to a different
 * task. The objects are shared by all requests, so code that reads them should build new records,
 * as `stagesOf` does, and leave these unchanged.
 */
interface Block {
  /**
   * A list, because one stretch of weeks can belong to two steps: cotton in weeks 14 to 18 is
   * flowering and ripening. `stagesOf` then joins both names with a comma and gives both ids in
   * the same order, so the first one named is also shown first. Neighbouring blocks may share a
   * step, and `stageTypesOf` counts it once.
   */
  types: StageType[];
  /** None where the crop has no season. */
  weeks: [start: number, end: number] | null;
  /**
   * A key, not a text, so a misspelling fails the type check and the language can wait until the
   * request. The same title serves many crops: `seed` opens each season here except that of mango.
   * Within one crop no title comes twice, which lets a farmer tell the blocks apart by name, but
   * the types don't enforce it, so keep to it when adding a block.
   */
  title: keyof typeof titles;
  /**
   * English advice that goes through `adviceIn`, like the nutshell of a task. Where `weeks` is
   * null this text is the only place that tells the time of year: the first block of mango says
   * "December to February" here, because its record has no usable week numbers. A new crop without
   * a season needs its months written here too.
   */
  description: string;
  /**
   * May be empty: in the fourth week of green gram there is nothing to do, and `stagesOf` sends
   * that block with an empty list of tasks. Code that wants the first task of a block has to
   * expect none. The order is the order on the screen and the last part of a task's id, so sorting
   * the list would give the tasks each other's ids.
   */
  tasks: Task[];
}

/**
 * The diseases come last as loose arguments, so a task without any simply ends after its steps and
 * still gets an empty array, not undefined. `taskDiseasesOf` depends on this: it takes undefined
 * to mean that there is no such task. Watering chilli gives `diseases: []`, while the second
 * feeding of cotton gives `['magnesiumDeficiency']`. The steps must be an array even when there is
 * one, since a loose string would be taken for a disease key and fail the type check.
 */
const task = (work: Work, nutshell: string, steps: string[], ...diseases: DiseaseKey[]): Task => ({
  work,
  nutshell,
  steps,
  diseases,
});

/**
 * `[types].flat()` accepts one step or several: `'sowing'` becomes `['sowing']`, and
 * `['flowering', 'ripening']` is wrapped and then flattened back to the same two. Both ends of
 * `weeks` belong to the block, so `[1, 1]` is one week and `[2, 3]` two. In each crop with a
 * season the weeks run from 1 without gap or overlap: cotton goes 1, 2 to 3, 4 to 6 and on to 24.
 * Nothing checks this, so when one block grows, move the ones after it. Without further arguments
 * `tasks` is an empty array.
 */
const block = (
  types: StageType | StageType[],
  weeks: Block['weeks'],
  title: Block['title'],
  description: string,
  ...tasks: Task[]
): Block => ({ types: [types].flat(), weeks, title, description, tasks });

/** What is to be done week by week. Amounts are for one acre. */
export const seasons: Partial<Record<CropKey, Block[]>> = {
  cotton: [
    block(
      'sowing',
      [1, 1],
      'seed',
      'Sow after 75 mm of rain, when the soil is wet a hand deep. A late crop meets the pink bollworm.',
      task('plough', 'A deep, loose and weed-free bed lets the tap root go down.', [
        'Plough once deep and harrow twice.',
        'Spread 4 tonnes of rotted manure.',
        'Give 50 kg of DAP and 20 kg of potash before the last harrowing.',
      ]),
      task('sow', 'Two seeds in a hole, 90 cm between the rows and 60 cm in the row.', [
        'Sow 4 cm deep, 900 g of hybrid seed in all.',
        'Plant the packet of non-Bt seed around the field.',
        'Keep the seed bill until the harvest.',
      ]),
    ),
    block(
      'sowing',
      [2, 3],
      'sprout',
      'The seedlings come up after 5 to 7 days. Every gap now is a gap in the harvest.',
      task(
        'thin',
        'One strong plant in each place.',
        [
          'Sow again where nothing has come up within 10 days.',
          'Pull out the weaker plant of two after 15 days.',
        ],
        'wilt',
      ),
      task('weed', 'Weeds take half of the food in the first 60 days.', [
        'Run the blade harrow between the rows after 20 days.',
        'Weed by hand in the row.',
      ]),
    ),
    block(
      'growth',
      [4, 6],
      'leaves',
      'The plant builds its leaves. Sucking insects come now: look under the leaves each week.',
      task('feed', 'First top dressing, 30 days after sowing.', [
        'Give 25 kg of urea and 10 kg of potash.',
        'Place it a hand away from the stem, in moist soil.',
        'Cover it with soil.',
      ]),
      task(
        'protect',
        'Count insects before you spray.',
        [
          'Look at 3 leaves on each of 20 plants.',
          'Put up 10 yellow sticky traps.',
          'Spray neem oil first; it spares the useful insects.',
        ],
        'leafhopper',
        'whitefly',
        'aphid',
        'thrips',
      ),
    ),
    block(
      'growth',
      [7, 9],
      'branches',
      'Fruiting branches appear. From here to the bolls the crop must not dry out.',
      task(
        'feed',
        'Second top dressing, 60 days after sowing.',
        [
          'Give 25 kg of urea and 10 kg of potash in moist soil.',
          'Spray magnesium sulphate at 10 g a litre where old leaves turn red.',
        ],
        'magnesiumDeficiency',
      ),
      task('weed', 'The last weeding before the rows close.', [
        'Harrow between the rows in dry weather.',
        'Draw soil to the stems so that they stand firm.',
      ]),
    ),
    block(
      'flowering',
      [10, 13],
      'bloom',
      'Flowers open every morning. A flower that stays closed like a rosette holds a pink bollworm.',
      task(
        'protect',
        'Stop the pink bollworm in the flowers.',
        [
          'Hang 4 pheromone traps and count the moths each morning.',
          'Pick rosette flowers each week and burn them.',
          'Spray only when the traps hold 8 moths for 3 nights.',
        ],
        'bollworm',
        'whitefly',
        'mealybug',
      ),
      task('water', 'Dry soil now makes buds and flowers drop.', [
        'Water every second furrow when leaves droop at noon.',
        'Let no water stand for longer than a day.',
      ]),
    ),
    block(
      ['flowering', 'ripening'],
      [14, 18],
      'fruits',
      'Bolls fill. The plant feeds them from its leaves, so keep the leaves healthy.',
      task('feed', 'Feed through the leaves.', [
        'Spray potassium nitrate (13-0-45) at 10 g a litre, twice a fortnight apart.',
      ]),
      task(
        'protect',
        'Cut 20 green bolls open every week.',
        ['Spray when 2 of 20 hold larvae.', 'Change the product with every spray.'],
        'bollworm',
        'leafSpot',
        'mealybug',
      ),
    ),
    block(
      'harvest',
      [19, 24],
      'picking',
      'Pick when bolls are fully open and dry, three or four times.',
      task(
        'harvest',
        'Clean, dry cotton earns more.',
        [
          'Pick after the dew has dried.',
          'Keep the first picking apart from stained cotton.',
          'Carry it in cotton bags, never in plastic.',
        ],
        'bollworm',
      ),
      task('store', 'End the crop by December.', [
        'Keep the cotton in a dry room.',
        'Shred the stalks and plough them in; do not burn them.',
      ]),
    ),
  ],
  chilli: [
    block(
      'sowing',
      [1, 5],
      'seed',
      'Seedlings grow on raised beds for 35 to 40 days.',
      task(
        'treatSeed',
        'Healthy seed against fruit rot and wilt.',
        [
          'Mix 250 g of seed with Trichoderma viride at 10 g a kilogram.',
          'Sow in lines on raised beds and cover them with a 40-mesh net.',
        ],
        'fruitRot',
        'wilt',
      ),
      task(
        'protect',
        'No thrips may leave the nursery.',
        ['Put blue sticky traps over the beds.', 'Spray neem oil a week before planting.'],
        'thrips',
        'rootKnot',
      ),
    ),
    block(
      'sowing',
      [6, 7],
      'planting',
      'Plant strong seedlings with 6 to 8 leaves in the evening.',
      task('transplant', '75 cm between the rows, 45 cm in the row.', [
        'Dip the roots in Pseudomonas at 10 g a litre.',
        'Water at once and again on the third day.',
        'Replace dead plants within 10 days.',
      ]),
    ),
    block(
      'growth',
      [8, 11],
      'branches',
      'Plants branch. Curled leaves are the first sign of thrips, mites or whiteflies.',
      task('feed', 'First top dressing, 30 days after planting.', [
        'Give 35 kg of urea and 20 kg of potash.',
        'Draw soil to the stems.',
      ]),
      task(
        'protect',
        'Look at the youngest leaves every week.',
        [
          'Curled up means thrips, curled down means mites.',
          'Pull out plants that look like a bush.',
        ],
        'thrips',
        'whitefly',
        'leafCurl',
      ),
    ),
    block(
      'flowering',
      [12, 16],
      'bloom',
      'Flowers drop when the soil is dry or the nights are hot.',
      task('water', 'Little and often.', [
        'With drip, 40 minutes every second day.',
        'Never water in the heat of noon.',
      ]),
      task('feed', 'Second top dressing, 60 days after planting.', [
        'Give 35 kg of urea and 20 kg of potash.',
        'Spray boron at 1 g a litre when flowers drop.',
      ]),
    ),
    block(
      'ripening',
      [17, 20],
      'fruits',
      'Green fruits can be picked; for dry chilli they stay until deep red.',
      task(
        'protect',
        'Rot spreads from fruit to fruit after rain.',
        ['Take rotten fruits out of the field.', 'Keep the waiting time before each picking.'],
        'fruitRot',
        'powderyMildew',
        'podBorer',
      ),
    ),
    block(
      'harvest',
      [21, 26],
      'picking',
      'Pick red fruits every 12 to 15 days.',
      task('harvest', 'Pick with the stalk, in dry weather.', [
        'Heap the fruits in the shade for one night so that the colour evens out.',
      ]),
      task('store', 'Dry to 10 of 100 parts water: the fruit then breaks with a crack.', [
        'Dry on a clean tarpaulin, turn twice a day, cover at night.',
        'Pack in jute bags and keep them off the floor.',
      ]),
    ),
  ],
  paddy: [
    block(
      'sowing',
      [1, 3],
      'seed',
      'The nursery takes 21 to 25 days. An acre needs 20 kg of seed and 5 cents of nursery.',
      task(
        'treatSeed',
        'Heavy, treated seed gives even seedlings.',
        [
          'Stir the seed in salt water and throw away what floats.',
          'Wash it and soak it in Pseudomonas at 10 g a kilogram for a night.',
        ],
        'blast',
      ),
      task('plough', 'A level field saves a third of the water.', [
        'Puddle twice, 10 days apart.',
        'Level it with a board and mend the bunds.',
      ]),
    ),
    block(
      'sowing',
      [4, 4],
      'planting',
      'Plant seedlings of 4 to 5 leaves, 2 or 3 together.',
      task(
        'transplant',
        '20 cm by 15 cm, not deeper than 3 cm.',
        [
          'Clip the tips of the leaves: they carry stem borer eggs.',
          'Leave an alley of 30 cm after every 2 metres.',
        ],
        'stemBorer',
      ),
      task(
        'feed',
        'Basal dose.',
        [
          'Give 50 kg of DAP and 15 kg of potash in the last puddling.',
          'Give 20 kg of zinc sulphate two days apart from it.',
        ],
        'zincDeficiency',
      ),
    ),
    block(
      'growth',
      [5, 8],
      'tillers',
      'Tillers form in the first 40 days after planting. Each strong one bears an ear.',
      task('weed', 'Weed 20 and 40 days after planting.', [
        'Push the cono weeder between the rows, both ways.',
        'Keep 3 cm of water in the field.',
      ]),
      task('feed', 'First top dressing, 20 days after planting.', [
        'Drain the field, spread 30 kg of urea, let water in after 2 days.',
      ]),
      task(
        'protect',
        'Look at 20 hills every week.',
        [
          'Pull at dry middle shoots: a borer cuts them off.',
          'Look at the base of the stems for planthoppers.',
        ],
        'stemBorer',
        'planthopper',
        'blast',
      ),
    ),
    block(
      'flowering',
      [9, 12],
      'bloom',
      'The ear forms in the stem and comes out. This is when the field must never dry.',
      task(
        'feed',
        'Second top dressing, when the ear is 1 mm long in the stem.',
        ['Give 30 kg of urea and 15 kg of potash.', 'Leave the urea out when leaves have blast.'],
        'blast',
        'bacterialBlight',
      ),
      task('water', 'Keep 5 cm of water until 10 days after flowering.', [
        'Then let the field dry and wet by turns.',
      ]),
    ),
    block(
      'ripening',
      [13, 16],
      'grain',
      'The grain fills with milk and hardens in 30 days.',
      task(
        'protect',
        'Planthoppers come in thick crops.',
        [
          'Part the plants and look at the stems above the water.',
          'Drain the field before you spray.',
        ],
        'planthopper',
        'blast',
      ),
    ),
    block(
      'harvest',
      [17, 18],
      'picking',
      'Harvest when four fifths of the ear are golden.',
      task('harvest', 'A week too late costs a tenth of the grain.', [
        'Drain the field 10 days before.',
        'Thresh on the day of cutting.',
      ]),
      task('store', 'Dry to 14 of 100 parts water for sale, 12 for storing.', [
        'Dry in a thin layer and turn it often.',
        'Keep seed in new bags off the floor.',
      ]),
    ),
  ],
  redGram: [
    block(
      'sowing',
      [1, 2],
      'seed',
      'Sow with the first good rains on soil that drains well.',
      task(
        'treatSeed',
        'Wilt lives in the soil; treated seed gets past it.',
        [
          'Mix the seed with Trichoderma at 10 g a kilogram, then with Rhizobium.',
          'Dry it in the shade and sow the same day.',
        ],
        'wilt',
      ),
      task('sow', '120 cm between the rows, 20 cm in the row, 2 kg of seed.', [
        'Grow 2 rows of green gram or soybean in between.',
      ]),
    ),
    block(
      'growth',
      [3, 9],
      'leaves',
      'Red gram grows slowly at first and needs a clean field.',
      task('weed', 'Keep it clean for 60 days.', ['Harrow after 25 and 45 days.']),
      task(
        'thin',
        'One plant in each place.',
        ['Pull out bushy plants with pale leaves: they never flower.'],
        'yellowMosaic',
      ),
    ),
    block(
      'growth',
      [10, 14],
      'branches',
      'Nip the tops at 50 days for more branches.',
      task(
        'water',
        'It lives on rain; one watering before the buds adds a quarter to the harvest.',
        ['Water when it has not rained for 3 weeks.'],
      ),
    ),
    block(
      'flowering',
      [15, 19],
      'bloom',
      'Pod borers lay their eggs on the flowers.',
      task(
        'protect',
        'This month decides the harvest.',
        [
          'Shake 10 plants over a cloth twice a week.',
          'Put up 20 perches for birds and 5 pheromone traps.',
          'Spray neem oil at half bloom.',
        ],
        'podBorer',
        'powderyMildew',
      ),
    ),
    block(
      'ripening',
      [20, 22],
      'grain',
      'Green pods can be sold as vegetable.',
      task(
        'protect',
        'Young pods are still in danger.',
        ['Spray only when you find a larva on every second plant.'],
        'podBorer',
      ),
    ),
    block(
      'harvest',
      [23, 24],
      'picking',
      'Cut when four fifths of the pods are brown.',
      task('harvest', 'Cut the plants in the morning: pods open in the heat.', [
        'Dry the bundles upright for a week and thresh them.',
      ]),
      task('store', 'Beetles come with the grain from the field.', [
        'Dry for 3 days in the sun.',
        'Mix the seed with neem leaf powder or keep it in an airtight bag.',
      ]),
    ),
  ],
  tomato: [
    block(
      'sowing',
      [1, 4],
      'seed',
      'Raise the seedlings in trays under a net for 25 days.',
      task(
        'treatSeed',
        'An acre needs 60 g of hybrid seed.',
        [
          'Fill the trays with coco peat and sow one seed in each cell.',
          'Keep the net closed: one whitefly brings the leaf curl virus.',
        ],
        'leafCurl',
        'whitefly',
      ),
    ),
    block(
      'sowing',
      [5, 5],
      'planting',
      'Plant on raised beds in the evening.',
      task(
        'transplant',
        '120 cm between the beds, 45 cm between the plants.',
        ['Lay drip pipes and mulch film first.', 'Water for an hour after planting.'],
        'wilt',
      ),
    ),
    block(
      'growth',
      [6, 8],
      'branches',
      'Plants need a stake from the third week.',
      task('feed', 'First top dressing, 20 days after planting.', [
        'Give 25 kg of urea and 15 kg of potash, or 3 kg of 19-19-19 a week by drip.',
      ]),
      task(
        'protect',
        'Spots on the lowest leaves come first.',
        ['Take off leaves that touch the soil.', 'Spray mancozeb before long rain.'],
        'leafSpot',
        'lateBlight',
      ),
    ),
    block(
      'flowering',
      [9, 11],
      'bloom',
      'Nights above 25 degrees make flowers drop.',
      task(
        'water',
        'The same amount every day keeps fruits whole.',
        ['With drip, 45 minutes a day.', 'Never let the soil dry and then flood it.'],
        'blossomEndRot',
      ),
      task(
        'protect',
        'Borers enter young fruits.',
        ['Hang 5 pheromone traps.', 'Pick fruits with holes and bury them.'],
        'podBorer',
      ),
    ),
    block(
      ['ripening', 'harvest'],
      [12, 18],
      'picking',
      'Pick every third day, for far markets when the tip is pink.',
      task(
        'harvest',
        'Pick in the cool morning.',
        ['Twist the fruit off, do not pull.', 'Sort out cracked fruits and pack in crates.'],
        'fruitRot',
      ),
      task('feed', 'Each picking takes food away.', ['Give 3 kg of 13-0-45 a week by drip.']),
    ),
  ],
  maize: [
    block(
      'sowing',
      [1, 1],
      'seed',
      'Sow on the side of ridges, so that no water stands around the seed.',
      task(
        'sow',
        '60 cm by 20 cm, 8 kg of hybrid seed.',
        ['Buy treated seed: it guards against the armyworm for 2 weeks.', 'Sow 4 cm deep.'],
        'armyworm',
      ),
      task(
        'feed',
        'Basal dose.',
        ['Give 50 kg of DAP, 20 kg of potash and 10 kg of zinc sulphate.'],
        'zincDeficiency',
      ),
    ),
    block(
      'growth',
      [2, 4],
      'leaves',
      'The armyworm lives in the whorl. Look there twice a week.',
      task(
        'protect',
        'Find windows in the leaves before there are holes.',
        [
          'Look at 20 plants in 5 places.',
          'Drop sand with lime into attacked whorls.',
          'Spray into the whorl, in the evening.',
        ],
        'armyworm',
        'stemBorer',
      ),
      task('weed', 'The first 30 days count.', ['Weed after 20 days and draw soil to the stems.']),
    ),
    block(
      'growth',
      [5, 7],
      'branches',
      'Plants grow a hand a day and eat most now.',
      task('feed', 'Urea in two parts, at knee height and before the tassel.', [
        'Give 35 kg each time in moist soil.',
      ]),
    ),
    block(
      'flowering',
      [8, 10],
      'bloom',
      'Tassel and silk. Three dry days now cost a fifth of the harvest.',
      task('water', 'Water every week if it does not rain.', [
        'Do not let water stand for more than a few hours.',
      ]),
      task(
        'protect',
        'Long grey patches on the leaves are leaf blight.',
        ['Spray mancozeb when they reach the leaf below the cob.'],
        'leafSpot',
        'rust',
      ),
    ),
    block(
      'ripening',
      [11, 13],
      'grain',
      'The grain is ready when a black layer shows at its base.',
      task('water', 'One last watering at the milk stage.', ['Then let the field dry.']),
    ),
    block(
      'harvest',
      [14, 15],
      'picking',
      'Husks are dry and white.',
      task('harvest', 'Pick the cobs and dry them for a week before shelling.', [
        'Keep mouldy cobs apart: they are poison for cattle too.',
      ]),
      task('store', 'Dry to 12 of 100 parts water.', ['A grain then breaks between the teeth.']),
    ),
  ],
  groundnut: [
    block(
      'sowing',
      [1, 2],
      'seed',
      'Loose red soil, wet to a hand’s depth.',
      task(
        'treatSeed',
        'Shell the pods only a week before sowing.',
        ['Treat 60 kg of kernels against white grub and rot, then add Rhizobium.'],
        'whiteGrub',
        'wilt',
      ),
      task('sow', '30 cm by 10 cm, 5 cm deep.', [
        'Give 40 kg of DAP and 30 kg of potash in the row.',
      ]),
    ),
    block(
      'growth',
      [3, 5],
      'leaves',
      'Keep the field clean for 45 days.',
      task(
        'weed',
        'Weed twice before the pegs go down.',
        ['Harrow after 20 and 35 days, never later.'],
        'aphid',
      ),
    ),
    block(
      'flowering',
      [6, 8],
      'buds',
      'Flowers send pegs into the soil. Do not disturb it now.',
      task('feed', 'Gypsum fills the pods.', [
        'Spread 200 kg of gypsum beside the plants 45 days after sowing.',
        'Draw soil to the plants at the same time.',
      ]),
      task('water', 'Water when flowers open and when pegs go down.', [
        'Every 10 days on light soil.',
      ]),
    ),
    block(
      'ripening',
      [9, 13],
      'fruits',
      'Pods fill. Healthy leaves until the end make heavy kernels.',
      task(
        'protect',
        'Leaf spot and rust take the leaves too early.',
        ['Spray tebuconazole at the first spots.'],
        'leafSpot',
        'rust',
        'whiteGrub',
      ),
    ),
    block(
      'harvest',
      [14, 16],
      'picking',
      'Ripe pods are dark inside the shell.',
      task('harvest', 'Pull up some plants in different places first.', [
        'Harvest when three quarters of the pods are dark inside.',
      ]),
      task('store', 'Damp pods grow a poisonous mould.', ['Dry them until the kernels rattle.']),
    ),
  ],
  onion: [
    block(
      'sowing',
      [1, 6],
      'seed',
      'Seedlings stay in the nursery for 45 days.',
      task(
        'treatSeed',
        '3 kg of seed on 5 cents of raised beds.',
        [
          'Use seed of this year: old seed does not come up.',
          'Mix it with Trichoderma at 10 g a kilogram.',
        ],
        'wilt',
      ),
    ),
    block(
      'sowing',
      [7, 7],
      'planting',
      'Cut a third of the leaves before planting.',
      task('transplant', '15 cm by 10 cm on flat beds.', [
        'Dip the roots in carbendazim at 1 g a litre.',
        'Water at once.',
      ]),
    ),
    block(
      'growth',
      [8, 10],
      'leaves',
      'Each leaf becomes one ring of the bulb.',
      task('feed', 'Urea 30 and 45 days after planting, none later.', [
        'Give 25 kg each time.',
        'Give 10 kg of sulphur for keeping quality.',
      ]),
      task(
        'protect',
        'Silvery streaks are thrips.',
        ['Add a sticker to every spray: water runs off the leaves.'],
        'thrips',
        'leafSpot',
      ),
    ),
    block(
      'ripening',
      [11, 14],
      'tubers',
      'The bulb swells.',
      task('water', 'Water every week, and stop 15 days before the harvest.', [
        'Late water makes bulbs rot in the store.',
      ]),
    ),
    block(
      'harvest',
      [15, 17],
      'picking',
      'Half of the necks have fallen over.',
      task('harvest', 'Pull the bulbs in dry weather.', [
        'Leave them in rows for 3 days, leaves over bulbs.',
      ]),
      task('store', 'Only dry, small-necked bulbs keep.', [
        'Cut the neck 2 cm above the bulb.',
        'Store in an airy shed, not higher than 1.5 m.',
      ]),
    ),
  ],
  potato: [
    block(
      'sowing',
      [1, 2],
      'seed',
      'Plant when nights are below 20 degrees.',
      task(
        'treatSeed',
        'Whole tubers of 40 g, with sprouts.',
        ['Take them out of the cold store 10 days before.', 'Throw soft or spotted tubers away.'],
        'lateBlight',
      ),
      task(
        'sow',
        '60 cm by 20 cm, 1 tonne of seed tubers.',
        ['Give 75 kg of DAP and 50 kg of potash in the furrow.'],
        'whiteGrub',
      ),
    ),
    block(
      'growth',
      [3, 5],
      'leaves',
      'Earth up before the tubers see the light.',
      task('feed', 'Urea with the earthing up.', [
        'Give 50 kg 30 days after planting and draw high ridges.',
      ]),
      task('water', 'Fill half of the furrow, every 8 days.', ['Never over the ridge.']),
    ),
    block(
      'ripening',
      [6, 10],
      'tubers',
      'Tubers grow. Fog and drizzle bring late blight.',
      task(
        'protect',
        'Spray before the blight, not after it.',
        [
          'Spray mancozeb when two cloudy days follow each other.',
          'Look for dark, wet patches each morning.',
        ],
        'lateBlight',
        'leafSpot',
        'aphid',
      ),
    ),
    block(
      'harvest',
      [11, 14],
      'picking',
      'Cut the stems 10 days before digging, so that the skin sets.',
      task('harvest', 'Dig in dry soil.', [
        'Keep the tubers out of the sun: green ones are poisonous.',
      ]),
      task('store', 'Rest them in the shade for 2 weeks.', [
        'Sort and take them to the cold store by March.',
      ]),
    ),
  ],
  // The short one: a week to a block, and a week in which there is nothing to do.
  greenGram: [
    block(
      'sowing',
      [1, 1],
      'seed',
      'Sow right after the harvest of the first crop.',
      task('treatSeed', 'Rhizobium saves a bag of urea.', [
        'Mix 8 kg of seed with Rhizobium and dry it in the shade.',
      ]),
      task('sow', '30 cm by 10 cm.', ['Give 40 kg of DAP in the row.']),
    ),
    block(
      'sowing',
      [2, 2],
      'sprout',
      'The rows show.',
      task(
        'thin',
        'A plant every 10 cm.',
        ['Pull out yellow-spotted plants at once.'],
        'yellowMosaic',
      ),
    ),
    block(
      'sowing',
      [3, 3],
      'leaves',
      'Weeds are as fast as the crop.',
      task('weed', 'One good weeding is enough.', ['Weed 20 days after sowing.']),
    ),
    block('sowing', [4, 4], 'rest', 'The rows close. Let the crop grow.'),
    block(
      'sowing',
      [5, 5],
      'buds',
      'The first buds.',
      task('water', 'One watering before the flowers.', ['Only if it has not rained for 10 days.']),
    ),
    block(
      'harvest',
      [6, 6],
      'bloom',
      'Yellow flowers everywhere.',
      task(
        'protect',
        'Whiteflies and pod borers.',
        ['Put up 10 yellow sticky traps.', 'Spray neem oil in the evening.'],
        'whitefly',
        'podBorer',
        'yellowMosaic',
      ),
    ),
    block(
      'harvest',
      [7, 7],
      'fruits',
      'Pods form.',
      task(
        'protect',
        'Holes in young pods.',
        ['Look at 20 plants and spray when half of them have larvae.'],
        'podBorer',
        'powderyMildew',
      ),
    ),
    block(
      'harvest',
      [8, 8],
      'grain',
      'Pods turn black one by one.',
      task('harvest', 'First picking.', ['Pick black pods in the morning.']),
    ),
    block(
      'harvest',
      [9, 9],
      'picking',
      'The rest of the pods.',
      task('harvest', 'Second picking.', ['Cut the plants and plough them in as manure.']),
    ),
    block(
      'harvest',
      [10, 10],
      'store',
      'Dry and sell.',
      task('store', 'Dry for 3 days in the sun.', [
        'Keep the grain in airtight bags: beetles love it.',
      ]),
    ),
  ],
  // A tree: its year has no sowing date to count from.
  mango: [
    block(
      'flowering',
      null,
      'bloom',
      'December to February: no water while the tree flowers.',
      task(
        'protect',
        'Protect the flowers, spare the bees.',
        ['Spray before the buds open, never on open flowers.'],
        'mangoHopper',
        'powderyMildew',
      ),
    ),
    block(
      'ripening',
      null,
      'fruits',
      'February to April: fruits of a marble’s size need water.',
      task(
        'water',
        'Every 10 days until a month before the harvest.',
        ['Water in a ring below the edge of the crown.'],
        'fruitRot',
      ),
    ),
    block(
      'harvest',
      null,
      'picking',
      'April to June: pick with a hand’s width of stalk.',
      task('harvest', 'Sap burns the skin of the fruit.', [
        'Turn the fruits upside down for an hour.',
      ]),
      task(
        'plough',
        'Prune right after the harvest.',
        [
          'Cut out dead and crowded branches.',
          'Give 50 kg of manure and 1 kg of urea to each grown tree.',
        ],
        'mealybug',
      ),
    ),
  ],
};

/**
 * Asks whether the crop has an entry, not what is in it: a crop with an empty list of blocks would
 * count as having care. A crop that isn't ready should therefore be left out of `seasons`
 * altogether, which its `Partial` type allows. `otherCrops` uses the answer to offer only crops
 * with a guide. Calling `stagesOf` without asking first does no harm, as a crop without an entry
 * gives an empty list there.
 */
export const hasCropCare = (key: CropKey): boolean => key in seasons;

/**
 * Takes the whole block but reads only its key, so callers needn't know the `titles` table, which
 * isn't exported. `picking` reads "Harvest" in English and "कटाई" in Hindi. The words are looked
 * up at each call and not kept in the block, so one shared set of blocks serves readers of all
 * languages.
 */
export const blockTitle = ({ title }: Block, language: string): string =>
  inLanguage(titles[title], language);

/**
 * The field names are those of `TaskData`, because `stagesOf` spreads this object straight into a
 * task record; a renamed field would be missing there. The spread stands before the description
 * and the instructions, so a field of either name added here would be overwritten. The picture is
 * a path and the same in each language. It can be empty, as it is for `thin`, so whoever shows the
 * task must cope without one.
 */
export const workTexts = (work: Work, language: string) => ({
  imageUrl: works[work].imageUrl,
  taskCategory: inLanguage(works[work].category, language),
  taskName: inLanguage(works[work].name, language),
});
