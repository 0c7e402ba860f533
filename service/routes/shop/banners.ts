/*
 * Builds the banners for the store, the home screen, the map and the loans screen, each with its
 * picture and mostly with what a press opens. They all come from `banner`, directly or through
 * `promotion`, which adds the context fields. Store lists are chosen by the `type` in the query,
 * while promotions are one fixed list that other routes cut down or relabel. Product targets are
 * looked up in the catalogue whenever a list is built.
 */
import type { BannerData, StoreBanner } from '@/features/shop/types';

import { refusal, type Call, type Route } from '../../frame';
import { productsIn } from '../../state/catalogue';
import { idOf } from '../../state/ids';

import { categories } from './home';

/**
 * The id comes from the name alone, so renaming a banner changes its id, and the two called
 * `Machinery Loans` share one. `rest` is spread last and can replace any default, such as the
 * height of 150.
 */
const banner = (picture: string, bannerName: string, rest: Partial<BannerData>): BannerData => ({
  id: idOf(`banner ${bannerName}`),
  bannerName,
  bannerMedia: [`banners/${picture}`],
  bannerDimensions: { height: 150 },
  ...rest,
});

/**
 * The product must be in that collection under exactly this name: the `!` only quiets the type
 * checker, and callers read the result's fields at once.
 */
const productNamed = (name: string, handle: string) =>
  productsIn([handle]).find(({ productName }) => productName === name)!;

/** The store's own banners. A press follows `redirectLink`. */
function storeBanners({ query, origin }: Call): StoreBanner[] {
  // Both products are looked up before `type` is read, so even a request for `home` needs the
  // tiller in the catalogue.
  const drip = productNamed('Drip Kit for Vegetables', 'irrigation');
  const tiller = productNamed('Power Tiller 9 HP', 'farm-implements-1');
  const lists: Record<string, StoreBanner[]> = {
    home: [
      banner('seeds.png', 'Seeds for This Season', {
        redirectLink: 'collection::/handleName=seeds::/handleTitle=Seeds',
      }),
      banner('harvestOffers.png', 'Season Sale', { redirectLink: 'FestivalSeasonalSale' }),
      banner('cropProtection.png', 'Less Water, More Vegetables', {
        redirectLink: `product::/productId=${drip.productId}`,
      }),
      banner('fertilizers.png', 'Fertilizer Guide', {
        redirectLink: `extLink::/url=${origin}store/pages/fertilizers?from=banner`,
      }),
      banner('farmMachinery.png', 'Machinery Loans', {
        redirectLink: 'extLink::/url=https://farm-loans.example/machinery?from=store&step=1',
      }),
    ],
    'farm-machinery': [
      banner('farmMachinery.png', 'Ready for the Season', {
        redirectLink: 'collection::/handleName=farm-implements-1::/handleTitle=Farm Machines',
      }),
      banner('cropProtection.png', 'Spray Safely', {
        redirectLink: 'collection::/handleName=farmer-safety-kit::/handleTitle=Safety',
      }),
      banner('harvestOffers.png', 'Till an Acre in Three Hours', {
        redirectLink: `product::/productId=${tiller.productId}`,
      }),
    ],
  };
  // A type without a list gives an empty array. `displayOrder` follows the position and starts at
  // 1, so moving an entry above is enough to reorder the banners.
  return (lists[query.type!] ?? []).map((one, index) => ({ ...one, displayOrder: index + 1 }));
}

/** Banners outside of the store: a press follows `contextType`, or `redirectLink` in the web store. */
const promotion = (
  type: string,
  picture: string,
  bannerName: string,
  contextType: string,
  contextId: string,
  redirectLink: string,
  label = 'Buy Now',
): BannerData => banner(picture, bannerName, { type, contextType, contextId, redirectLink, label });

/**
 * `type` only labels the banners; the content is the same for each. The order matters to callers:
 * `mapBanners` keeps the first two and `singleBanner` takes the first. The form of `contextId`
 * depends on `contextType`: handle and title for a collection, the bare id for a product, the
 * address for an external link.
 */
function promotions({ origin }: Call, type: string): BannerData[] {
  const oil = productNamed('Neem Oil 10000 ppm', 'organic-farming');
  return [
    promotion(
      type,
      'seeds.png',
      'Good Seeds, Good Harvest',
      'collection',
      'h=seeds::/t=Seeds',
      `${origin}store/collections/seeds`,
    ),
    promotion(
      type,
      'cropProtection.png',
      'Neem Oil against Sucking Pests',
      'product',
      oil.productId,
      `${origin}store/products/${oil.handle}`,
    ),
    promotion(
      type,
      'farmMachinery.png',
      'Machinery Loans',
      'extLink',
      'https://farm-loans.example/machinery?from=app&step=1',
      'https://farm-loans.example/machinery?from=app&step=1',
      'Know More',
    ),
  ];
}

/**
 * Leaves out the third promotion, the one for machinery loans.
 */
const mapBanners = (call: Call) => promotions(call, 'map-banners').slice(0, 2);

/**
 * The two targets differ here: `contextId` leads to the application form, `redirectLink` to the
 * store's own loans page.
 */
const loanBanner = ({ origin }: Call) =>
  promotion(
    'hdfc-banners',
    'hdfcAgriLoanBanner.jpg',
    'Loan for Your Farm',
    'extLink',
    'https://farm-loans.example/apply',
    `${origin}store/pages/loans`,
    'Apply Now',
  );

/** The home screen's single banners. */
function singleBanner(call: Call): BannerData {
  const { bannerType } = call.query;
  if (bannerType === 'vivuDaved') {
    // The first promotion, with `imageUrl` added for a screen that shows one picture;
    // `bannerMedia` keeps its own.
    return { ...promotions(call, 'vivuDaved')[0]!, imageUrl: 'banners/harvestOffers.png' };
  }
  if (bannerType === 'cropDoctor') {
    // Has neither a context nor a link, so the banner itself doesn't say what a press opens.
    return banner('cropDoctor.png', 'Crop Doctor', {
      type: 'cropDoctor',
      imageUrl: 'banners/cropDoctor.png',
    });
  }
  // The reply is a single banner, so an unknown type can't be answered with an empty list as in
  // `storeBanners`.
  throw refusal(400, `There is no banner of the type ${bannerType}`);
}

const get = (path: string, reply: Route['reply'], query: string[] = []): Route => ({
  method: 'GET',
  path: `crop/api/products/${path}`,
  requires: { query },
  reply,
});

/**
 * In `get-banners-by-type`, every type but `hdfc-banners` gets the map's banners.
 * `get-collections-details` drops the season sale before it cuts to four, so the sale can't take
 * up a place; that leaves seeds, fertilizers, insecticides and fungicides.
 */
export const bannerRoutes: Route[] = [
  {
    method: 'GET',
    path: 'native-service/api/home/get-banners',
    requires: { query: ['type'] },
    reply: storeBanners,
  },
  get('get-shopify-banners', (call) => promotions(call, 'home')),
  get('get-promotional-banners', () => [
    banner('forum.png', 'Bring Your Friends', {
      type: 'ReferFriend',
      imageUrl: 'banners/forum.png',
    }),
  ]),
  { ...get('get-vivudaved-banner', singleBanner, ['bannerType']), version: '2.0' },
  get('get-rp-banners', (call) => promotions(call, 'ravkoPranel'), ['userId']),
  get(
    'get-banners-by-type',
    (call) => (call.query.type === 'hdfc-banners' ? [loanBanner(call)] : mapBanners(call)),
    ['userId', 'type'],
  ),
  get('get-productAds', categories, ['showIn']),
  get('get-collections-details', (call) =>
    categories(call)
      .filter(({ name }) => name !== 'festival-seasonal-sale')
      .slice(0, 4)
      .map(({ id, title, name }) => ({ id, title, name, isDeleted: false })),
  ),
  {
    method: 'POST',
    path: 'crop/api/products/create-user-banner-click',
    requires: { body: ['userId', 'bannerId', 'type'] },
    // The click isn't recorded here; the reply is the same list that `get-rp-banners` gives.
    reply: (call) => promotions(call, 'ravkoPranel'),
  },
];
