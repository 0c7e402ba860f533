import type { CommodityMandiPrices, MandiPrice } from '@/features/mandi/types';

import { categorizedCrops, cropKeyOf, cropKeys, cropRecord, type CropKey } from './crops';
import type { ServiceUser } from './identity';
import { daysAgo, idOf } from './ids';
import { markets, trades, type Trade } from './markets';

/** A crop whose prices somebody follows; without chosen markets the service takes near ones. */
export interface FollowedCrop {
  key: CropKey;
  marketIds: string[];
}

export interface MandiState {
  /** By user id. Who has chosen nothing follows the crops of the profile. */
  followed: Map<string, FollowedCrop[]>;
}

export const createMandiState = (): MandiState => ({ followed: new Map() });

/** The same number between 0 and 1 for the same thing. */
const chance = (thing: string) => Number.parseInt(idOf(thing).slice(0, 6), 16) / 0xffffff;

const roundTo10 = (price: number) => Math.round(price / 10) * 10;

/** Prices differ from market to market, and from day to day a little. */
function priceAt(key: CropKey, { price, varieties }: Trade, place: string[], language: string) {
  const [state = '', district = '', market = ''] = place;
  const id = idOf(`${key} at ${place}`);
  // Not every market has sent in today's prices yet.
  const createdAt = daysAgo(chance(id) < 0.7 ? 0 : 1);
  const modal =
    price *
    (0.9 + 0.2 * chance(`${id} level`)) *
    (0.97 + 0.06 * chance(id + createdAt.slice(0, 10)));
  const { id: cropId, cropName, cropCode, extraAttributes } = cropRecord(key, language);
  return {
    id,
    cropId,
    cropName,
    commodity: cropCode,
    imageUrl: extraAttributes.imageUrl,
    market,
    variety: varieties[Math.floor(chance(`${id} variety`) * 0.999 * varieties.length)]!,
    district,
    state,
    min_Price: roundTo10(modal * (0.84 + 0.1 * chance(`${id} low`))),
    max_Price: roundTo10(modal * (1.03 + 0.1 * chance(`${id} high`))),
    modal_Price: roundTo10(modal),
    createdAt,
  } satisfies MandiPrice;
}

/** Every market that sells the crop. */
export function pricesOf(key: CropKey, language: string): MandiPrice[] {
  const trade = trades[key];
  if (!trade) return [];
  return trade.states.flatMap((state) =>
    Object.entries(markets[state]!).flatMap(([district, names]) =>
      names.map((market) => priceAt(key, trade, [state, district, market], language)),
    ),
  );
}

export const followedCrops = ({ followed }: MandiState, user: ServiceUser): FollowedCrop[] =>
  followed.get(user.id) ??
  user.crops.filter(({ key }) => trades[key]).map(({ key }) => ({ key, marketIds: [] }));

const marketsWithoutChoice = 5;

/** The prices of one crop for one user: at the markets chosen, or at the nearest ones. */
export function groupFor(
  mandi: MandiState,
  user: ServiceUser,
  key: CropKey,
  language: string,
): CommodityMandiPrices {
  const prices = pricesOf(key, language);
  const chosen = followedCrops(mandi, user).find((crop) => crop.key === key)?.marketIds ?? [];
  const distance = ({ state, district }: MandiPrice) =>
    state !== user.address?.state ? 2 : district !== user.address.district ? 1 : 0;
  return {
    commodity: cropRecord(key, language).cropCode,
    mandi: chosen.length
      ? chosen.flatMap((id) => prices.filter((price) => price.id === id))
      : prices.sort((a, b) => distance(a) - distance(b)).slice(0, marketsWithoutChoice),
  };
}

export const keyOfCommodity = (code: string): CropKey | undefined =>
  cropKeys.find((key) => trades[key] && cropRecord(key, 'en').cropCode === code);

const alsoVegetables: CropKey[] = ['chilli', 'ginger'];

/** The crops that have prices, by type. Some stand under two types. */
export const mandiCrops = (language: string) => {
  const vegetables = cropRecord('tomato', language).cropType;
  return categorizedCrops(language).map(({ cropType, plants }) => ({
    cropType,
    plants: [
      ...plants.filter(({ id }) => trades[cropKeyOf(id)!]),
      ...(cropType === vegetables ? alsoVegetables.map((key) => cropRecord(key, language)) : []),
    ],
  }));
};
