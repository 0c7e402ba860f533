/*
 * Holds fixed data from which market prices are worked out: where markets stand, and which crops
 * are sold in which states at what usual price. The two tables meet through the state's name:
 * pricesOf takes the states of a trade, looks each up among the markets and makes one price for
 * every market found. State, district and market names also go into the hashed id of a price, so a
 * new spelling gives a new id, and a followed crop that holds the old one no longer finds its
 * market. Nothing here is changed at run time.
 */
import type { CropKey } from './crops';

/** Regulated markets by state and district. */
export const markets: Record<string, Record<string, string[]>> = {
  'Andhra Pradesh': {
    Anantapur: ['Anantapur', 'Hindupur', 'Tadipatri'],
    Annamayya: ['Madanapalle', 'Mulakalacheruvu'],
    Guntur: ['Guntur', 'Tenali', 'Duggirala'],
    Kurnool: ['Kurnool', 'Adoni', 'Yemmiganur'],
    Nandyal: ['Nandyal', 'Allagadda'],
    NTR: ['Vijayawada', 'Nandigama', 'Jaggaiahpet'],
  },
  Gujarat: {
    Bhavnagar: ['Mahuva', 'Talaja'],
    Junagadh: ['Junagadh', 'Visavadar'],
    Mehsana: ['Unjha', 'Visnagar'],
    Rajkot: ['Gondal', 'Jasdan', 'Rajkot'],
  },
  Haryana: {
    Karnal: ['Karnal', 'Gharaunda'],
    Sirsa: ['Sirsa', 'Ellenabad'],
    Sonipat: ['Gohana', 'Sonipat'],
  },
  'Jammu & Kashmir': {
    Jammu: ['Narwal Jammu (F&V)', 'Akhnoor'],
    Kathua: ['Kathua'],
  },
  Karnataka: {
    Gadag: ['Gadag', 'Laxmeshwar', 'Mundargi'],
    Haveri: ['Byadgi', 'Ranebennur', 'Savanur'],
    Kolar: ['Kolar', 'Bangarpet', 'Srinivaspur'],
    Mandya: ['Mandya', 'Maddur'],
    Raichur: ['Raichur', 'Sindhanur', 'Manvi'],
  },
  Kerala: {
    Kottayam: ['Ettumanoor', 'Pala'],
    Palakkad: ['Palakkad', 'Vadakkencherry'],
  },
  'Madhya Pradesh': {
    Indore: ['Indore', 'Mhow', 'Sanwer'],
    Mandsaur: ['Mandsaur', 'Daloda'],
    Sehore: ['Sehore', 'Ashta', 'Ichhawar'],
  },
  Maharashtra: {
    Nashik: ['Lasalgaon', 'Pimpalgaon Baswant', 'Yeola', 'Nashik'],
    Pune: ['Pune', 'Baramati', 'Manchar'],
    Solapur: ['Solapur', 'Barshi', 'Pandharpur'],
    Yavatmal: ['Yavatmal', 'Wani', 'Pusad'],
  },
  Punjab: {
    Ludhiana: ['Khanna', 'Jagraon', 'Ludhiana'],
    Patiala: ['Rajpura', 'Nabha'],
  },
  Rajasthan: {
    Baran: ['Baran', 'Atru'],
    Kota: ['Kota', 'Ramganj Mandi'],
  },
  'Tamil Nadu': {
    Coimbatore: ['Pollachi', 'Coimbatore'],
    Dindigul: ['Oddanchatram', 'Dindigul'],
    Erode: ['Erode', 'Perundurai'],
    Thanjavur: ['Papanasam', 'Kumbakonam'],
  },
  Telangana: {
    Adilabad: ['Adilabad', 'Ichoda'],
    Karimnagar: ['Jammikunta', 'Karimnagar', 'Choppadandi'],
    Khammam: ['Khammam', 'Wyra', 'Madhira'],
    Mahabubnagar: ['Badepally', 'Mahabubnagar'],
    Nizamabad: ['Nizamabad', 'Armoor', 'Bodhan'],
    Siddipet: ['Siddipet', 'Gajwel'],
    Suryapet: ['Suryapet', 'Kodad', 'Tirumalagiri'],
    Warangal: ['Enumamula', 'Narsampet', 'Nekkonda', 'Parkal'],
  },
  'Uttar Pradesh': {
    Agra: ['Agra', 'Fatehpur Sikri', 'Achhnera'],
    Baghpat: ['Baraut', 'Khekada'],
    Barabanki: ['Barabanki', 'Safdarganj'],
  },
  'West Bengal': {
    Hooghly: ['Arambagh', 'Sheoraphuli', 'Champadanga'],
  },
};

/**
 * What one crop needs to get its prices. A market's modal price lies between 0.9 × 0.97 and 1.1 ×
 * 1.03 times the usual one before rounding to tens: cotton at 7560 can come out between 6600 and
 * 8570.
 */
export interface Trade {
  /** Usual price of a quintal in rupees. */
  price: number;
  /**
   * Needs at least one entry, though the type also accepts an empty list, from which priceAt would
   * read undefined. A hash of the market's id picks the entry, so a market keeps its variety from
   * day to day until this list changes in length or order.
   */
  varieties: string[];
  /**
   * Must be spelled exactly like the keys of markets: the type takes any string, and pricesOf
   * throws on an unknown one. A state named twice would yield its markets twice under the same
   * ids. The order counts too, as equally distant markets keep it: a user without an address gets
   * paddy prices from the first five in Telangana, Adilabad to Choppadandi.
   */
  states: string[];
}

/**
 * Kerala is not in here; coconut, banana and ginger name it themselves.
 */
const south = ['Telangana', 'Andhra Pradesh', 'Karnataka', 'Tamil Nadu'];
/**
 * Shares three states with south, so spreading both into one trade would repeat them.
 */
const deccan = ['Telangana', 'Andhra Pradesh', 'Karnataka', 'Maharashtra'];
/**
 * Gujarat is left out, and wheat, mustard and garlic add it on their own.
 */
const north = ['Haryana', 'Punjab', 'Uttar Pradesh', 'Madhya Pradesh', 'Rajasthan'];
/**
 * Read from the table above, so it must stand below it, and a state added there gets tomatoes,
 * onions and the other crops of this list without further change.
 */
const everywhere = Object.keys(markets);

/**
 * Varieties come last as a rest parameter, so a call that names none still compiles. The states
 * array is kept without a copy: sunflower, watermelon and chilli hold the same deccan array, and a
 * change to it would reach all three.
 */
const trade = (price: number, states: string[], ...varieties: string[]): Trade => ({
  price,
  states,
  varieties,
});

/** What is sold at these markets. Sugarcane goes to the mill, coffee to the curing works. */
export const trades: { [Key in CropKey]?: Trade } = {
  paddy: trade(2390, [...south, ...north, 'West Bengal'], 'BPT 5204', 'Common', 'RNR 15048'),
  wheat: trade(2560, [...north, 'Gujarat', 'Maharashtra'], 'Lokwan', 'Sharbati', 'Mill Quality'),
  maize: trade(2140, [...deccan, 'Tamil Nadu', 'Madhya Pradesh'], 'Hybrid', 'Yellow'),
  redGram: trade(7150, [...deccan, 'Madhya Pradesh'], 'Maruti', 'Local', 'White'),
  greenGram: trade(7480, [...deccan, 'Rajasthan'], 'Green (Whole)', 'Local'),
  blackGram: trade(7020, [...south, 'Madhya Pradesh'], 'Black Gram (Whole)', 'Local'),
  chickpea: trade(5610, [...deccan, 'Madhya Pradesh', 'Rajasthan'], 'Desi', 'Kabul Small', 'JG 11'),
  groundnut: trade(6040, [...south, 'Gujarat'], 'K 6', 'Bold', 'TJ 37'),
  soybean: trade(4620, ['Maharashtra', 'Madhya Pradesh', 'Telangana', 'Rajasthan'], 'Yellow'),
  sunflower: trade(6830, deccan, 'Hybrid', 'Local'),
  mustard: trade(6270, [...north, 'Gujarat'], 'Sarson (Black)', 'Lahi'),
  cotton: trade(7560, [...deccan, 'Gujarat', 'Madhya Pradesh'], 'Bunny', 'MCU 5', 'Unginned'),
  coconut: trade(3420, ['Tamil Nadu', 'Kerala', 'Karnataka', 'Andhra Pradesh'], 'Grade I'),
  tomato: trade(1780, everywhere, 'Hybrid', 'Local'),
  onion: trade(1640, everywhere, 'Nashik Red', 'Bellary', 'Local'),
  potato: trade(1260, everywhere, 'Jyoti', 'Desi', 'Badshah'),
  brinjal: trade(1930, everywhere, 'Round', 'Long'),
  okra: trade(2880, everywhere, 'Bhindi'),
  cabbage: trade(980, everywhere, 'Local'),
  cauliflower: trade(1520, everywhere, 'Local', 'Ranchi'),
  cucumber: trade(1710, everywhere, 'Cucumber'),
  carrot: trade(2340, everywhere, 'Ooty', 'Local'),
  banana: trade(1860, [...south, 'Maharashtra', 'Kerala'], 'Robusta', 'Grand Naine', 'Elakki'),
  papaya: trade(1430, south, 'Taiwan'),
  guava: trade(2620, [...deccan, 'Uttar Pradesh'], 'Allahabad'),
  pomegranate: trade(9450, ['Maharashtra', 'Karnataka', 'Andhra Pradesh'], 'Bhagwa'),
  watermelon: trade(1120, deccan, 'Kiran'),
  lemon: trade(4380, [...south, 'Maharashtra'], 'Balaji'),
  chilli: trade(14250, deccan, 'Teja', 'Byadgi', '334', 'Wonder Hot'),
  turmeric: trade(13180, [...south, 'Maharashtra'], 'Finger', 'Bulb'),
  ginger: trade(4760, ['Karnataka', 'Kerala', 'Telangana'], 'Green Ginger'),
  garlic: trade(8340, [...north, 'Gujarat'], 'Average', 'Desi'),
};
