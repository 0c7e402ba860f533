import { addChange, type Change } from './choice';
import { getChosenCrops, getCropId } from './cropChoice';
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
const wanted = (item: MandiCrop) => ({ item, isChosen: true });
const unwanted = (item: MandiCrop) => ({ item, isChosen: false });

test.each<[string, typeof categories, string[], Change<MandiCrop>[], MandiCrop[]]>([
  ['a crop of two types counts once', categories, ['CHILLI', 'COTTON'], [], [cotton, chilli]],
  [
    'new ones follow as they were tapped',
    categories,
    ['ONION'],
    [wanted(tomato), wanted(cotton)],
    [onion, tomato, cotton],
  ],
  ['a saved one is tapped away', categories, ['CHILLI', 'ONION'], [unwanted(chilli)], [onion]],
  ['a tap made before the catalogue came counts', [], ['ONION'], [wanted(tomato)], [tomato]],
  [
    'what was saved although no answer came stays as she wants it',
    categories,
    ['TOMATO'],
    [wanted(tomato), unwanted(chilli)],
    [tomato],
  ],
])('%s', (_name, offered, savedCodes, changes, chosen) => {
  expect(getChosenCrops(offered, savedCodes, changes)).toEqual(chosen);
});

test('the last tap on a crop counts', () => {
  const taps = [wanted(tomato), wanted(onion), unwanted(tomato)];
  const changes = taps.reduce<Change<MandiCrop>[]>(
    (held, tap) => addChange(held, tap, getCropId),
    [],
  );
  expect(getChosenCrops(categories, [], changes)).toEqual([onion]);
});
