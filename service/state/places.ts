/** The parts of an address, as the services send them. */
export interface Address {
  village: string;
  county: string;
  /**
   * The same as `county` for places of the table, and emptied along with it when a pincode matches
   * only in part.
   */
  city: string;
  /**
   * Empty when no more than the first two digits of a pincode were matched.
   */
  district: string;
  state: string;
  country: string;
  countryCode: string;
  /**
   * A string, because pincodes are compared by their leading digits.
   */
  postcode: string;
}

/**
 * Latitude and longitude are in degrees. `nearestPlace` and a full pincode match hand out the
 * table's own object, so a caller that changes it changes the table.
 */
export interface Place {
  latitude: number;
  longitude: number;
  address: Address;
}

/**
 * The arguments are told apart by position only: swapping latitude and longitude, or two of the
 * names, still compiles.
 */
const place = (
  latitude: number,
  longitude: number,
  postcode: string,
  village: string,
  county: string,
  district: string,
  state: string,
): Place => ({
  latitude,
  longitude,
  address: {
    village,
    county,
    city: county,
    district,
    state,
    country: 'India',
    countryCode: 'in',
    postcode,
  },
});

/** Where the sample farmers live, and what a position or a pincode is matched with. */
export const places = {
  hyderabad: place(17.385, 78.487, '500001', 'Abids', 'Hyderabad', 'Hyderabad', 'Telangana'),
  bengaluru: place(
    12.972,
    77.594,
    '560001',
    'Shivajinagar',
    'Bengaluru',
    'Bengaluru Urban',
    'Karnataka',
  ),
  chennai: place(13.083, 80.271, '600001', 'George Town', 'Chennai', 'Chennai', 'Tamil Nadu'),
  delhi: place(28.614, 77.209, '110001', 'Connaught Place', 'New Delhi', 'New Delhi', 'Delhi'),
  nekkonda: place(17.786, 79.792, '506122', 'Appalraopet', 'Nekkonda', 'Warangal', 'Telangana'),
  wyra: place(17.192, 80.357, '507165', 'Gollapudi', 'Wyra', 'Khammam', 'Telangana'),
  siddipet: place(18.102, 78.852, '502103', 'Ponnala', 'Siddipet', 'Siddipet', 'Telangana'),
  armoor: place(18.79, 78.289, '503224', 'Ankapur', 'Armoor', 'Nizamabad', 'Telangana'),
  tenali: place(16.243, 80.64, '522201', 'Kolakaluru', 'Tenali', 'Guntur', 'Andhra Pradesh'),
  nandyal: place(15.478, 78.484, '518501', 'Ayyalur', 'Nandyal', 'Nandyal', 'Andhra Pradesh'),
  niphad: place(20.08, 74.109, '422303', 'Kundewadi', 'Niphad', 'Nashik', 'Maharashtra'),
  baramati: place(18.152, 74.577, '413102', 'Malegaon Budruk', 'Baramati', 'Pune', 'Maharashtra'),
  yavatmal: place(20.389, 78.12, '445001', 'Lohara', 'Yavatmal', 'Yavatmal', 'Maharashtra'),
  maddur: place(12.584, 77.043, '571428', 'Shivapura', 'Maddur', 'Mandya', 'Karnataka'),
  ranebennur: place(14.616, 75.629, '581115', 'Medleri', 'Ranebennur', 'Haveri', 'Karnataka'),
  gadag: place(15.432, 75.635, '582101', 'Binkadakatti', 'Gadag', 'Gadag', 'Karnataka'),
  pollachi: place(
    10.658,
    77.008,
    '642001',
    'Unjavelampatti',
    'Pollachi',
    'Coimbatore',
    'Tamil Nadu',
  ),
  papanasam: place(10.926, 79.27, '614205', 'Rajagiri', 'Papanasam', 'Thanjavur', 'Tamil Nadu'),
  baraut: place(29.101, 77.263, '250611', 'Bijrol', 'Baraut', 'Baghpat', 'Uttar Pradesh'),
  barabanki: place(26.93, 81.194, '225001', 'Barel', 'Nawabganj', 'Barabanki', 'Uttar Pradesh'),
  jagraon: place(30.788, 75.473, '142026', 'Kaonke Kalan', 'Jagraon', 'Ludhiana', 'Punjab'),
  gohana: place(29.138, 76.7, '131301', 'Barota', 'Gohana', 'Sonipat', 'Haryana'),
  sehore: place(23.203, 77.085, '466001', 'Chandbarh', 'Sehore', 'Sehore', 'Madhya Pradesh'),
  ramganj: place(24.647, 75.945, '326519', 'Kumbhkot', 'Ramganj Mandi', 'Kota', 'Rajasthan'),
  gondal: place(21.961, 70.797, '360311', 'Gomta', 'Gondal', 'Rajkot', 'Gujarat'),
  hajipur: place(25.686, 85.209, '844101', 'Chak Sikandar', 'Hajipur', 'Vaishali', 'Bihar'),
  arambagh: place(22.884, 87.782, '712601', 'Batanal', 'Arambagh', 'Hooghly', 'West Bengal'),
  bargarh: place(21.334, 83.619, '768028', 'Barahaguda', 'Bargarh', 'Bargarh', 'Odisha'),
  pala: place(9.713, 76.683, '686575', 'Lalam', 'Meenachil', 'Kottayam', 'Kerala'),
} satisfies Record<string, Place>;

/**
 * The table is checked with `satisfies` rather than annotated, which keeps its literal keys; with
 * a `Record<string, Place>` annotation this would be just `string`.
 */
export type PlaceKey = keyof typeof places;

/**
 * Keeps the order of the table, which decides between several places that share the leading digits
 * of a pincode.
 */
const all: Place[] = Object.values(places);

/** Good enough to compare places of one country. */
export const distanceKm = (
  from: { latitude: number; longitude: number },
  to: { latitude: number; longitude: number },
): number =>
  111 *
  Math.hypot(
    from.latitude - to.latitude,
    (from.longitude - to.longitude) * Math.cos((from.latitude * Math.PI) / 180),
  );

/**
 * There is no limit to the distance, so a position far abroad still gets a place. On a tie the
 * earlier one stays. For 17.9, 78.8 Siddipet, about 23 km away, wins over Hyderabad at about 66
 * km.
 */
export const nearestPlace = (latitude: number, longitude: number): Place =>
  all.reduce((best, next) =>
    distanceKm(next, { latitude, longitude }) < distanceKm(best, { latitude, longitude })
      ? next
      : best,
  );

/**
 * The place of a pincode. Its first two digits name the postal circle, so for one that is not in
 * the table the state at least is right.
 */
export function placeOfPincode(pincode: string): Place | undefined {
  // Exactly six digits, the first not zero; an empty string or one with blanks ends here.
  if (!/^[1-9]\d{5}$/.test(pincode)) return undefined;
  // Tries the longest start first, so the closest match wins. 502110 finds nothing with six or
  // five digits, then "5021" finds Siddipet's 502103.
  for (let digits = 6; digits >= 2; digits--) {
    const start = pincode.slice(0, digits);
    const found = all.find(({ address }) => address.postcode.startsWith(start));
    if (!found) continue;
    // Only a full match may keep village, county and city.
    if (digits === 6) return found;
    const { address } = found;
    // Three shared digits are taken as enough for the district: 502110 gets Siddipet. 509001
    // shares just "50" with Hyderabad, the first in the table, and keeps only the state,
    // Telangana. Latitude and longitude remain those of the matched place in either case.
    const known = digits >= 3 ? address.district : '';
    return {
      ...found,
      address: {
        ...address,
        village: '',
        county: '',
        city: '',
        district: known,
        postcode: pincode,
      },
    };
  }
  // Reached when no place shares even two digits, as with 400001.
  return undefined;
}
