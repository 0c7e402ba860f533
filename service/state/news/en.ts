/*
 * Supplies the English wording for news stories, general advice and farming subjects as one
 * constant, with no logic of its own. Texts are found by key, not by position, so the wording can
 * be edited freely while a renamed key breaks whatever looks it up. The figures are plain prose
 * and follow nothing else in the service: the cotton headline stays at ₹7,400 when the usual price
 * in the trades table is changed. The same goes for time, since words such as "this week" or
 * "until the 30th" are not worked out from the clock.
 */
import type { NewsTexts } from './types';

/**
 * The annotation has the compiler compare keys and shapes with NewsTexts, but it can't judge the
 * wording. Stories and subjects are pairs with the headline first and the body second; both halves
 * are strings, so their order alone tells them apart. Advice has no headline and names no crop or
 * place, which lets one text suit many stories. The guide is a lower-case fragment without a full
 * stop, unlike the full sentences of the advice. Apostrophes inside the texts are the curly ’,
 * because a straight one would end the single-quoted string unless it were escaped.
 */
export const en: NewsTexts = {
  stories: {
    monsoon: [
      'Monsoon reaches the Deccan four days early',
      'Steady rain is expected in Telangana, Marathwada and north Karnataka this week. Fields with black soil will hold water for days.',
    ],
    cottonPrice: [
      'Cotton crosses ₹7,400 a quintal in Warangal',
      'Arrivals are low and mills are buying. Lots with less than 8 % moisture got up to ₹300 more than the average.',
    ],
    soilCard: [
      'Free soil testing camps in 140 mandals',
      'Farmers can bring half a kilo of soil to the camp nearest to them and get the report on their phone in ten days.',
    ],
    bollworm: [
      'Pink bollworm seen early in three districts',
      'Traps in Adilabad, Yavatmal and Raichur caught more than eight moths a night. Experts ask farmers to check flowers twice a week.',
    ],
    dripSubsidy: [
      'Drip systems: applications open until the 30th',
      'Small farmers get up to 90 % of the cost back. The land record, a bank book and a quotation are needed.',
    ],
    chilliExport: [
      'Good demand for Guntur chilli abroad',
      'Dry, evenly coloured pods without stalks are sought. Traders warn of lots dried on the road, which are refused.',
    ],
    heatWave: [
      'Three hot days ahead for the Krishna delta',
      'Temperatures above 41 °C are expected. Young plants and animals need water in the early morning and the evening.',
    ],
    insurance: [
      'Crop insurance: the last date is near',
      'The premium for paddy is 2 % of the insured sum. Damage must be reported within 72 hours, also by phone.',
    ],
    onionStore: [
      'Low-cost onion stores save a third of the crop',
      'Farmers near Nashik keep onions for five months on raised bamboo floors with air from below.',
    ],
    drone: [
      'Women’s groups spray 2,000 acres by drone',
      'One acre takes seven minutes and a tenth of the water. The groups charge ₹400 for it.',
    ],
    seedCheck: [
      'Fake seed packets found in two towns',
      'The label must carry a lot number and a date. Keep the bill and a handful of the seed until the harvest.',
    ],
    milletDay: [
      'Millets bring more in the new procurement season',
      'The support price for finger millet rises by ₹444. Buying centres open on the 10th.',
    ],
  },
  advice: {
    weather:
      'Clear the drains around your field, put off spraying until two dry days follow, and keep seed and fertiliser off the floor.',
    market:
      'Look at the prices of three markets before you load, sort the lot by size, and ask for the weighing slip.',
    scheme:
      'Your village office and the farmers’ service centre help with the form at no charge. Never pay anybody for it.',
    crop: 'Walk through the field in a Z, look at twenty plants, and act when more than two of them are affected.',
  },
  subjects: {
    whitefly: [
      'Yellow sticky traps against whitefly',
      'Put ten traps on an acre, a hand above the plants. Renew them when they are full. They show you early how many insects there are, and spraying can often wait.',
    ],
    drip: [
      'Clean the drip filter every week',
      'Close the valve, take out the disc filter and rinse it in clean water. Open the ends of the laterals for two minutes once a month. A clogged line dries out its row without a sign.',
    ],
    seedTreatment: [
      'Treat the seed before sowing',
      'Mix 10 g of Trichoderma into one kilo of moist seed and dry it in the shade for half an hour. It protects the young roots from rot during the first weeks.',
    ],
    neemOil: [
      'How to mix neem oil properly',
      'Shake 5 ml of neem oil with a little soap first, then add it to one litre of water. Spray in the evening on the underside of the leaves, and use the mixture on the same day.',
    ],
    mulch: [
      'Mulch film saves every second watering',
      'Spread it tightly over a moist bed with the silver side up and cover its edges with soil. Weeds stay away and the ground keeps its moisture for days.',
    ],
    soilSample: [
      'Take the soil sample in the right way',
      'Dig a V as deep as your hand is long at ten places, take a thin slice from each, and mix them on a clean cloth. Half a kilo is enough. Stay away from bunds and heaps of manure.',
    ],
    sprayTime: [
      'Spray early or late, never at noon',
      'In the heat the drops dry before they work, and bees are out. Choose a still morning or evening, wear gloves and a mask, and walk with the wind at your back.',
    ],
    storage: [
      'Keep grain free of weevils',
      'Dry it until a grain breaks with a crack between your teeth. Close the bags well, put them on wooden planks a hand away from the wall, and look at them every two weeks.',
    ],
    compost: [
      'Compost from crop residue in 60 days',
      'Layer chopped stalks, dung and a little soil, keep the heap as moist as a wrung cloth and turn it every two weeks. Burning the stalks would cost your soil its food.',
    ],
    tomatoStakes: [
      'Stake tomatoes in the third week',
      'Set a stake at every second plant and tie two lines of string along the row. Fruits off the ground rot less, and picking goes twice as quickly.',
    ],
    urea: [
      'Urea in three small portions',
      'Give a third at sowing, a third after 30 days and the rest when flowering begins, always on moist soil. One large portion makes soft leaves that insects love.',
    ],
  },
  guide: 'step by step',
};
