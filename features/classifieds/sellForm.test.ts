/*
 * Checks how a draft, the field definitions, an edited ad and a place are worked into the sell
 * form, without rendering anything. Drafts are built with `startDraft` and `changeField` and go
 * through `getSellForm`; the refusal cases then hand its result to `getSellRefusal`. Most cases
 * share one set of definitions, which mixes drawn fields with ones that are sent but never shown.
 */
import { changeField, getRemovedMedia, getSellForm, getSellRefusal, startDraft } from './sellForm';
import { placeAt } from './shapes';
import type { AdData, AdDraft, AdFieldMetadata, AdMedia } from './types';

const photo: AdMedia = { mediaUrl: 'ads/1.jpg', mediaType: 'image' };
const definition = (fieldKey: string, more: Partial<AdFieldMetadata> = {}): AdFieldMetadata => ({
  fieldKey,
  fieldLabel: fieldKey,
  fieldType: 'textinput',
  defaultValue: '',
  options: [],
  ...more,
});
/**
 * Of the required fields only `cost` can hold up an ad. `source` is hidden and `colour` is a
 * dropdown without options, so neither is drawn, and `getSellRefusal` looks at drawn fields alone.
 */
const definitions = [
  definition('cost', { required: true }),
  definition('addressDetails'),
  definition('Condition', {
    fieldType: 'dropdown',
    options: [
      { id: 'good', title: 'Good' },
      { id: 'old', title: 'Old' },
    ],
  }),
  definition('source', { hide: true, defaultValue: 'app', required: true }),
  definition('map', { fieldType: 'map' }),
  definition('colour', { fieldType: 'dropdown', required: true }),
];
const emptyDraft = startDraft(null);
const place = placeAt(17.8, 79.8, { displayName: 'Nekkonda, Warangal' });
const valuesOf = ({ additionalInfo }: ReturnType<typeof getSellForm>) =>
  Object.fromEntries(additionalInfo.map(({ key, selectedValue }) => [key, selectedValue]));

test('a new ad sends every field: typed, looked up, shown or by default', () => {
  const typed = changeField(emptyDraft, 'cost', '450000');
  const form = getSellForm(typed, { adData: null, definitions, place });
  expect(form.shownFields.map((field) => field.definition.fieldKey)).toEqual([
    'cost',
    'addressDetails',
    'Condition',
  ]);
  // `Condition` has the default '', which matches no option id, so the first option is shown and
  // its title 'Good' is sent. `map` is of a type that isn't drawn, yet it still goes along with
  // its default.
  expect(valuesOf(form)).toEqual({
    cost: '450000',
    addressDetails: 'Nekkonda, Warangal',
    Condition: 'Good',
    source: 'app',
    map: '',
    colour: '',
  });
  expect(form).toMatchObject({ price: '450000', address: 'Nekkonda, Warangal' });
});

test('nothing that arrives late replaces what the seller did', () => {
  // Both keys are spelt unlike their definitions on purpose: `changeField` stores them in lower
  // case, and lookups lower the definition's key too.
  const draft: AdDraft = {
    ...changeField(changeField(emptyDraft, 'addressdetails', 'Behind the temple'), 'COST', '9'),
    title: 'Tractor',
    media: [photo],
  };
  const adData = {
    title: 'Old title',
    price: '5',
    media: [],
    contactDetails: { address: 'Wyra' },
    additionalInfo: [
      { key: 'Cost', label: 'Price', value: '5', selectedValue: '5' },
      { key: 'addressDetails', label: 'Address', value: 'Wyra', selectedValue: 'Wyra' },
    ],
  } as unknown as AdData;
  const hers = { title: 'Tractor', media: [photo], price: '9', address: 'Behind the temple' };
  const early = { adData: null, definitions: [], place: null };
  // With no definitions there are no entries at all, so price and address have to come straight
  // from the draft's fields.
  expect(getSellForm(draft, early)).toMatchObject(hers);
  expect(getSellForm(draft, { adData: null, definitions, place })).toMatchObject(hers);
  // The typed '9' differs from the ad's own '5', so it counts as typed and wins over
  // `adData.price`.
  const edit = getSellForm(draft, { adData, definitions, place });
  expect(edit).toMatchObject(hers);
  // An edited ad sends its own entries in its own spelling; definitions that it lacks, such as
  // `Condition`, are not added.
  expect(valuesOf(edit)).toEqual({ Cost: '9', addressDetails: 'Behind the temple' });
  // The place of a new ad is none of an edited one's.
  expect(getSellForm(startDraft(adData), { adData, definitions, place }).address).toBe('Wyra');
});

test.each<[string, AdDraft, number, string | undefined]>([
  ['media come first', emptyDraft, 0, 'warningonemediafile'],
  [
    'blanks are no description',
    { ...emptyDraft, title: '  ', media: [photo] },
    0,
    'warningwhatselling',
  ],
  ['an untouched price is missing', { ...emptyDraft, title: 'Ox' }, 1, 'warningallfieldmandatory'],
  ['all there', { ...changeField(emptyDraft, 'cost', '1'), title: 'Ox' }, 1, undefined],
])('refuses in order: %s', (_name, draft, waiting, refusal) => {
  // A waiting file counts as media, so a count of 1 gets past the first check although `media` is
  // empty.
  const form = getSellForm(draft, { adData: null, definitions, place });
  expect(getSellRefusal(form, waiting)).toBe(refusal);
});

test('only media that the sent ad no longer shows are deleted', () => {
  const other: AdMedia = { mediaUrl: 'ads/2.jpg', mediaType: 'image' };
  // `photo` is on the ad but not among the sent media, so its path is returned; `other` is in both
  // and stays.
  expect(getRemovedMedia({ media: [photo, other] } as AdData, [other])).toEqual(['ads/1.jpg']);
});
