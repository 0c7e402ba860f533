/*
 * Checks which references `getMediaAddress` returns untouched and which it wraps in the storage's
 * address and query.
 */
import { getMediaAddress } from './mediaAddress';

// The scheme is matched in lower case, so `HTTPS:` counts as a path.
test.each([
  ['https://pictures.example/a.png?b=1', 'https://pictures.example/a.png?b=1'],
  ['file:///photo.jpg', 'file:///photo.jpg'],
  ['badges/expert.png', 'https://media.example/badges/expert.png?sig=1'],
  ['HTTPS://a.png', 'https://media.example/HTTPS://a.png?sig=1'],
  [undefined, 'https://media.example/?sig=1'],
])('%s is read from %s', (reference, address) => {
  const settings = { mediaBaseUrl: 'https://media.example/', sasToken: '?sig=1' };
  expect(getMediaAddress(reference, settings)).toBe(address);
});
