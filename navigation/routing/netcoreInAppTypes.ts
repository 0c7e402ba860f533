/*
 * Lists what a tapped in-app message can open, and reduces its payload to the few fields that the
 * rows read, as texts.
 */
import { PRODUCTS_FROM } from '@/features/shop';

import { toProduct, typesOfAll } from './commonTypes';
import { readFields, to, toPage, type RoutingTable } from './opening';

/**
 * The source of both the InAppMessage type and the fields that are copied, so a row can use a new
 * field only once it is named here.
 */
const payloadFields = [
  'collectionId',
  'collectionTitle',
  'imageUrl',
  'productId',
  'screenTitle',
  'mediaUrl',
  'urlTitle',
  'internalUrl',
] as const;

export type InAppMessage = Record<(typeof payloadFields)[number], string>;

export const readInAppMessage = (payload: Record<string, unknown>): InAppMessage =>
  readFields(payloadFields, payload);

/** What a tap on an in-app message opens, by `inAppType`. */
export const netcoreInAppTypes: RoutingTable<InAppMessage> = {
  ...typesOfAll,
  // A missing imageUrl arrives as '', which is turned into null here.
  vivudavedcollection: (message) =>
    to('VivuDavedProductsList', {
      categoryHandle: message.collectionId,
      categoryTitle: message.collectionTitle,
      notificationImage: message.imageUrl || null,
      from: PRODUCTS_FROM.OTHER,
    }),
  vivudavedproduct: (message) => toProduct(message.productId),
  festivalseasonalsale: (message) =>
    to('SeasonalSale', {
      screenTitle: message.screenTitle,
      bannerMediaUrl: message.mediaUrl || undefined,
    }),
  userprofileedit: () => to('UserProfileEdit'),
  inhouseurl: (message) => toPage(message.internalUrl, message.urlTitle),
};
