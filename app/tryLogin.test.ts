import { remainingLifetime } from './tryLogin';

const now = Date.parse('2030-05-01T12:00:00.000Z');
const good = {
  accessToken: 't',
  userId: 'u',
  languageCode: 'te',
  isUserDataSelected: true,
  hideCropDoctorSliderFlag: false,
  expiryDate: '2030-05-01T15:00:00.000Z',
};

test.each([
  ['good for three hours', {}, 3 * 3600_000],
  ['ends this moment', { expiryDate: new Date(now).toISOString() }, 0],
  ['an unreadable date', { expiryDate: 'soon' }, 0],
  ['no date', { expiryDate: undefined }, 0],
  ['no language yet', { languageCode: undefined }, 0],
  ['signed in, but not through with the data selection', { isUserDataSelected: false }, 0],
  ['no token', { accessToken: '' }, 0],
  ['no user', { userId: '' }, 0],
])('a stored session: %s', (_case, change, lifetime) => {
  expect(remainingLifetime({ ...good, ...change } as typeof good, now)).toBe(lifetime);
});
