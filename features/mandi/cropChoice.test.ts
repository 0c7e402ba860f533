import { getChosenCrops } from './cropChoice';
import type { MandiCrop } from './types';

const crop = (name: string): MandiCrop => ({ id: `id-${name}`, cropCode: name.toUpperCase() });
const cotton = crop('cotton');
const chilli = crop('chilli');
const onion = crop('onion');
const tomato = crop('tomato');
const categories = [
  { cropType: 'Cash crops', plants: [cotton] },
  { cropType: 'Spices', plants: [chilli] },
  { cropType: 'Vegetables', plants: [chilli, onion, tomato] },
];

test.each<[string, typeof categories, string[], MandiCrop[], MandiCrop[]]>([
  ['a crop of two types counts once', categories, ['CHILLI', 'COTTON'], [], [cotton, chilli]],
  [
    'new ones follow as they were tapped',
    categories,
    ['ONION'],
    [tomato, cotton],
    [onion, tomato, cotton],
  ],
  ['a saved one is tapped away', categories, ['CHILLI', 'ONION'], [chilli], [onion]],
  ['a tap made before the catalogue came counts', [], ['ONION'], [tomato], [tomato]],
])('%s', (_name, offered, savedCodes, toggled, chosen) => {
  expect(getChosenCrops(offered, savedCodes, toggled)).toEqual(chosen);
});
