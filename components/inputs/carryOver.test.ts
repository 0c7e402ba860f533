/*
 * Checks `carryOver` with two tables of cases, first with one base and then with two, where the
 * second base is a save that got no answer. Each row gives its values in the order of the
 * arguments, with the expected result last.
 */
import { carryOver } from './carryOver';

/**
 * `null` rather than undefined, because JSON drops a key that is undefined in the round trip
 * below.
 */
const crop = (id: string, sowingDate: string | null = null) => ({ id, sowingDate });
const photo = (mediaUrl: string) => ({ mediaUrl });

// In the case of the crops, rice is wanted and stays as `now` has it, with June; cotton is in no
// base and stays; maize is added at the end.
test.each([
  ['what she has changed', { a: 1, b: 1 }, { a: 2, b: 1 }, { a: 1, b: 3 }, { a: 2, b: 3 }],
  ['not over what is newer', { a: 1 }, { a: 2 }, { a: 3 }, { a: 3 }],
  ['a field that came with this version', { a: 1 }, { a: 2 }, { a: 1, b: 5 }, { a: 2, b: 5 }],
  ['a field that the record never had', {}, { cost: '9' }, {}, { cost: '9' }],
  ['numbers in their places', ['1', '2'], ['1', '5'], ['1', '2'], ['1', '5']],
  [
    'a crop, and not the old date of another one',
    [crop('rice')],
    [crop('rice'), crop('maize')],
    [crop('rice', 'June'), crop('cotton')],
    [crop('rice', 'June'), crop('cotton'), crop('maize')],
  ],
  [
    'a photo taken out, not one added since',
    [photo('1'), photo('2')],
    [photo('2')],
    [photo('1'), photo('2'), photo('3')],
    [photo('2'), photo('3')],
  ],
  [
    'a market by its name, under a new price',
    [
      { market: 'Wyra', id: 'monday' },
      { market: 'Kodad', id: 'monday' },
    ],
    [{ market: 'Kodad', id: 'monday' }],
    [
      { market: 'Wyra', id: 'today' },
      { market: 'Kodad', id: 'today' },
    ],
    [{ market: 'Kodad', id: 'today' }],
  ],
  [
    'what was saved although no answer came, once',
    [crop('rice')],
    [crop('rice'), crop('maize')],
    [crop('rice'), crop('maize')],
    [crop('rice'), crop('maize')],
  ],
])('carries over %s', (_what, from, to, now, expected) => {
  const kept = JSON.parse(JSON.stringify({ from, to }));
  expect(carryOver([kept.from], kept.to, now)).toEqual(expected);
});

// With bases 1 and 2, a `now` of 2 equals the second, so `to` wins with 3; a `now` of 4 equals
// neither and stays. Maize is in the second base but not in `to`, so it goes.
test.each([
  ['a price corrected after it arrived', { a: 1 }, { a: 2 }, { a: 3 }, { a: 2 }, { a: 3 }],
  [
    'a name sent without its blank',
    { a: '' },
    { a: 'Sita ' },
    { a: 'Gita' },
    { a: 'Sita' },
    { a: 'Gita' },
  ],
  ['none that others have changed since', { a: 1 }, { a: 2 }, { a: 3 }, { a: 4 }, { a: 4 }],
  [
    'a crop taken out after it arrived',
    [crop('rice')],
    [crop('rice'), crop('maize')],
    [crop('rice')],
    [crop('rice'), crop('maize'), crop('okra')],
    [crop('rice'), crop('okra')],
  ],
])('after a save without an answer it carries over %s', (_what, from, sent, to, now, expected) => {
  expect(carryOver<unknown>([from, sent], to, now)).toEqual(expected);
});
