/*
 * Checks that getSavedCrops returns chilli once though it stands under two types, and in catalogue
 * order: the codes name CHILLI first, yet cotton leads.
 */
import { getSavedCrops } from './cropChoice';
import type { MandiCrop } from './types';

const crop = (name: string): MandiCrop => ({ id: `id-${name}`, cropCode: name.toUpperCase() });
const cotton = crop('cotton');
const chilli = crop('chilli');

test('a saved crop of two types counts once', () => {
  const categories = [
    { cropType: 'Cash crops', plants: [cotton] },
    { cropType: 'Spices', plants: [chilli, crop('garlic')] },
    { cropType: 'Vegetables', plants: [chilli, crop('onion')] },
  ];
  expect(getSavedCrops(categories, ['CHILLI', 'COTTON'])).toEqual([cotton, chilli]);
});
