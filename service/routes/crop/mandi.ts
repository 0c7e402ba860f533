/*
 * Serves market prices and keeps which crops and markets a user follows. Lists of followed crops
 * are read for the user named in the query, but a selection is saved for the calling user in
 * state.mandi.followed. The routes for states, districts and markets narrow down the same prices
 * step by step, each taking the values that the step before returned.
 */
import type { UserMandiSelection } from '@/features/mandi/types';

import { refusal, userNamed, type Call, type Route } from '../../frame';
import { cropKeyOf, cropRecord, type CropKey } from '../../state/crops';
import {
  followedCrops,
  groupFor,
  keyOfCommodity,
  mandiCrops,
  pricesOf,
  type FollowedCrop,
} from '../../state/mandi';

/** A shared link shows the markets of somebody else. */
const readUser = ({ state, query }: Call) => userNamed(state, query.userId);

function readCrop({ query }: Call): CropKey {
  const key = cropKeyOf(query.cropId);
  if (!key) throw refusal(404, `There is no crop ${query.cropId}`);
  return key;
}

/**
 * The Set drops repeats, and spreading it makes a new array, so sorting in place leaves the given
 * list alone.
 */
const namesOnce = (names: string[]) => [...new Set(names)].sort();

function readPrices(call: Call) {
  const { state, query, language } = call;
  const user = readUser(call);
  // A missing, zero or unreadable count becomes undefined, and slice(0, undefined) keeps all the
  // crops.
  const cropsCount = Number(query.cropsCount) || undefined;
  // Crops are cut before groupFor runs, so markets are gathered just for those that go out. The
  // marketCount has no such fallback: with 0 or NaN, slice returns no markets.
  return followedCrops(state.mandi, user)
    .slice(0, cropsCount)
    .map(({ key }) => groupFor(state.mandi, user, key, language))
    .map(({ commodity, mandi }) => ({
      commodity,
      mandi: mandi.slice(0, Number(query.marketCount)),
    }));
}

/**
 * Gives undefined when the crop is absent, which the `??` in saveSelection relies on.
 */
const findCrop = (crops: FollowedCrop[], key: CropKey) => crops.find((crop) => crop.key === key);

/** The crop screen sends all crops without markets, the market screen one crop with its markets. */
function saveSelection({ state, query, body, user }: Call) {
  const { selectedMandis } = body as unknown as UserMandiSelection;
  // Unknown crops drop out silently; the reply is an error only when none is left.
  const sent = selectedMandis.flatMap(({ cropId, mandis }) => {
    const key = cropKeyOf(cropId);
    return key ? [{ key, marketIds: mandis.map(({ id }) => id) }] : [];
  });
  if (!sent.length) return { result: 'Error', message: 'There is no such crop' };

  const held = followedCrops(state.mandi, user);
  // Say rice and wheat are held. If the crop screen sends rice and maize, rice keeps its held
  // markets, maize comes in as sent and wheat is gone. If the market screen sends wheat, rice
  // stays, wheat is replaced in its old place, and a crop not held before would go to the end.
  const followed =
    query.IsCropScreen === 'true'
      ? sent.map((crop) => findCrop(held, crop.key) ?? crop)
      : [
          ...held.map((crop) => findCrop(sent, crop.key) ?? crop),
          ...sent.filter(({ key }) => !findCrop(held, key)),
        ];
  // The new list replaces the old one as a whole, so a crop left out of it is no longer followed.
  state.mandi.followed.set(user.id, followed);
  return { result: 'Success', message: '' };
}

const read = (path: string, query: string[], reply: Route['reply']): Route => ({
  method: 'GET',
  path: `crop/api/${path}`,
  requires: { query },
  reply,
});

export const mandiRoutes: Route[] = [
  read(
    'mandi/get-markets-by-crops',
    ['cropsData', 'userId', 'marketCount', 'cropsCount'],
    readPrices,
  ),
  read('mandi/get-states-by-crop', ['cropId'], (call) => ({
    states: namesOnce(pricesOf(readCrop(call), call.language).map(({ state }) => state)),
  })),
  read('mandi/get-districts-by-state', ['cropId', 'state'], (call) => ({
    districts: namesOnce(
      pricesOf(readCrop(call), call.language)
        .filter(({ state }) => state === call.query.state)
        .map(({ district }) => district),
    ),
  })),
  read('mandi/get-markets-by-district', ['cropId', 'state', 'district'], (call) => {
    const key = readCrop(call);
    const { state, district } = call.query;
    // The single group is wrapped in a list, and its mandi is empty when no market matches both
    // state and district.
    return [
      {
        commodity: cropRecord(key, call.language).cropCode,
        mandi: pricesOf(key, call.language).filter(
          (price) => price.state === state && price.district === district,
        ),
      },
    ];
  }),
  read('mandi/get-mandis-by-crop', ['userId', 'cropName'], (call) => {
    // Here the crop is named by its commodity, not its id, and an unknown one gives an empty list
    // instead of the 404 of readCrop.
    const key = keyOfCommodity(call.query.cropName!);
    return key ? [groupFor(call.state.mandi, readUser(call), key, call.language)] : [];
  }),
  read('plant/get-mandi-crops', [], ({ language }) => mandiCrops(language)),
  read('plant/get-mandi-user-crops', ['userId'], (call) => ({
    selectedCrops: followedCrops(call.state.mandi, readUser(call)).map(
      ({ key }) => cropRecord(key, call.language).cropCode,
    ),
  })),
  {
    method: 'POST',
    path: 'crop/api/mandi/create-user-mandis',
    requires: { query: ['IsCropScreen'], body: ['userId', 'tags', 'selectedMandis'] },
    reply: saveSelection,
  },
];
