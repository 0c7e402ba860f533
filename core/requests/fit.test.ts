/*
 * Checks `fit` against one shape that mixes texts, numbers, lists and a nested record.
 */
import { fit } from './fit';

interface Ad {
  id: string;
  price: number;
  tags: string[];
  users: { id: string; firstName: string }[];
  place: { city: string };
  note?: string;
}
/**
 * `note` may be missing, so it isn't named here and passes through as it came.
 */
const shape = {
  id: '',
  price: 0,
  tags: [''],
  users: [{ id: '', firstName: '' }],
  place: { city: '' },
};

// The text ' 70.50' becomes the number 70.5, while 'soon' is no number and falls back to the
// shape's 0.
test('a record is made whole: what is missing, empty or of another kind has a value to draw', () => {
  const empty = { id: '', price: 0, tags: [], users: [], place: { city: '' } };
  expect(fit<Ad>(shape, null)).toEqual(empty);
  expect(
    fit<Ad>(shape, { id: 7, price: ' 70.50', tags: null, users: {}, place: [], note: 'kept' }),
  ).toEqual({ ...empty, id: '7', price: 70.5, note: 'kept' });
  // Texts count by their position, a gap among people is nobody.
  expect(
    fit<Ad>(shape, { price: 'soon', tags: ['a', null, 'c'], users: [null, { id: 'u' }, 'x'] }),
  ).toEqual({ ...empty, tags: ['a', '', 'c'], users: [{ id: 'u', firstName: '' }] });
});
