/*
 * Pins down the calculator's arithmetic, the editing of its text fields and the values it starts
 * with. Amounts are compared as texts with two decimals, which keeps floating point noise out of
 * the expectations.
 */
import {
  addHalf,
  calculateFertilisers,
  getDefaults,
  isAreaText,
  takeHalf,
  writeOwnNutrients,
  writeRecommendedNutrients,
  type AreaUnit,
} from './fertiliser';

/** Urea, the phosphate product and potash, as a card writes them. */
const amounts = (npk: [number, number, number], area: number, unit: AreaUnit) =>
  calculateFertilisers(npk, area, unit).map(({ urea, phosphate, mop }) =>
    [urea, phosphate, mop].map((amount) => amount.toFixed(2)).join(' '),
  );

/**
 * N, P and K in kilograms an acre. For dap: 23 * 100 / 46 = 50 of phosphate, which brings 9 of N,
 * so urea is 41 * 100 / 46 = 89.13 and potash 30 * 100 / 60 = 50.
 */
const example: [number, number, number] = [50, 23, 30];

// Each row lists four combinations in the order of the product table, so reordering that table
// breaks the test. 10 gunta are a quarter of an acre, and 2.5 hectares count as 6.175 acres. With
// too much phosphorus the product brings more N or K than needed, and the negative remainder
// becomes 0.
test.each<[string, [number, number, number], number, AreaUnit, string[]]>([
  [
    'an acre',
    example,
    1,
    'acre',
    ['89.13 50.00 50.00', '89.46 88.46 11.67', '58.70 115.00 50.00', '89.95 71.88 30.83'],
  ],
  [
    '10 gunta',
    example,
    10,
    'gunta',
    ['22.28 12.50 12.50', '22.37 22.12 2.92', '14.67 28.75 12.50', '22.49 17.97 7.71'],
  ],
  [
    '2.5 hectares',
    example,
    2.5,
    'hectare',
    ['550.38 308.75 308.75', '552.45 546.25 72.04', '362.45 710.13 308.75', '555.41 443.83 190.40'],
  ],
  [
    'more phosphorus than the rest needs',
    [10, 100, 5],
    1,
    'acre',
    ['0.00 217.39 8.33', '0.00 384.62 0.00', '0.00 500.00 8.33', '0.00 312.50 0.00'],
  ],
  ['nothing', [0, 0, 0], 1, 'acre', Array(4).fill('0.00 0.00 0.00')],
])('fertilisers for %s', (_, npk, area, unit, expected) => {
  expect(amounts(npk, area, unit)).toEqual(expected);
});

// A digit must come first and only a point separates decimals. Steps are written with one decimal,
// so 1.25 goes up to 1.8 and down to 0.8. Stepping down from 0.3 stops at 0.0, and an empty field
// stays empty.
test('the area is typed and stepped', () => {
  const taken = ['12', '12.', '12.5', '', '.5', '1.2.3', '1,5', '-1'].filter(isAreaText);
  expect(taken).toEqual(['12', '12.', '12.5']);
  expect(['', '2', '1.25'].map(addHalf)).toEqual(['0.5', '2.5', '1.8']);
  expect(['', '0.5', '0.0', '0.3', '1.25'].map(takeHalf)).toEqual(['', '0.0', '0.0', '0.0', '0.8']);
});

test('a 0 is an amount where it is recommended, and not given in what the farmer saved', () => {
  expect(writeRecommendedNutrients([8, 20, 0])).toEqual(['8', '20', '0']);
  expect(writeOwnNutrients([8, 0, 20])).toEqual(['8', '', '20']);
  expect(writeRecommendedNutrients([])).toEqual(['', '', '']);
});

// Area and nutrients fall back separately: an unknown unit drops the area but keeps the saved
// nutrients, and nutrients that are all 0 give way to the recommended ones while the area stays.
// Without a sowing date, or for another's crop, both fall back.
test.each([
  ['her own field', { farmAreaType: 'hectare' }, true, ['hectare', '2.0', '50 - 20']],
  ['a quarter of an acre', { farmArea: 0.25 }, true, ['acre', '0.25', '50 - 20']],
  ['a field of which only the sowing date is told', { farmArea: 0 }, true, ['acre', '', '50 - 20']],
  ['a unit that nobody knows', { farmAreaType: 'bigha' }, true, ['acre', '', '50 - 20']],
  ['no nutrients of hers', { npk: [0, 0, 0] }, true, ['acre', '2.0', '120 60 40']],
  ['not sown yet', { sowingDate: null }, true, ['acre', '', '120 60 40']],
  ['not her crop', {}, false, ['acre', '', '120 60 40']],
])('the calculator begins with: %s', (_, facts, isUserCrop, expected) => {
  // The facts of a row are spread last, so they override this sown field of 2 acres.
  const crop = {
    id: 'c',
    npkValues: [120, 60, 40],
    sowingDate: '2024-06-01',
    farmArea: 2,
    npk: [50, 0, 20],
    ...facts,
  };
  // A dash marks an empty field, so the saved 50, 0, 20 reads "50 - 20".
  const { unit, area, nutrients } = getDefaults(crop, isUserCrop);
  expect([unit, area, nutrients.map((text) => text || '-').join(' ')]).toEqual(expected);
});
