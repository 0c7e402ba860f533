/*
 * Checks `readBannerLink` with an empty value, several values, an address that has "=" of its own,
 * a bare target and a piece without "=", which is dropped.
 */
import { readBannerLink } from './bannerPress';

test.each([
  ['product::/productId=', 'product', { productId: '' }],
  [
    'collection::/handleName=seeds::/handleTitle=Good Seeds',
    'collection',
    { handleName: 'seeds', handleTitle: 'Good Seeds' },
  ],
  ['extLink::/url=https://a.example/p?x=1&y=2', 'extLink', { url: 'https://a.example/p?x=1&y=2' }],
  ['FestivalSeasonalSale', 'FestivalSeasonalSale', {}],
  ['product::/7', 'product', {}],
])('a banner leads to %s', (link, target, values) => {
  expect(readBannerLink(link)).toEqual({ target, values });
});
