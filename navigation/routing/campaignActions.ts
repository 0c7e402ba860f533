import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { PRODUCTS_FROM } from '@/features/shop';
import type { MoEngageInAppAction } from '@/platform/moengage';

import { toProduct } from './commonTypes';
import { open } from './open';
import { findRow, readFields, to, toUpdate, type RoutingTable } from './opening';
import { toWebStore } from './storePages';

const actionFields = ['storeUrl', 'collectionId', 'collectionTitle', 'productId'] as const;

type CampaignAction = Record<(typeof actionFields)[number], string>;

/** What the button of a MoEngage campaign opens, by `inAppType` in exactly this spelling. */
const moEngageInAppActionTypes: RoutingTable<CampaignAction> = {
  VivuDaved: ({ storeUrl }) => toWebStore(storeUrl),
  VivuDavedCollection: ({ collectionId, collectionTitle }) =>
    to('VivuDavedProductsList', {
      categoryHandle: collectionId,
      categoryTitle: collectionTitle,
      from: PRODUCTS_FROM.OTHER,
    }),
  VivuDavedProduct: ({ productId }) => toProduct(productId),
};

/** Opens what a tapped campaign names; a type that this version doesn't know asks for an update. */
export function inAppNavigationHandler({ action }: Partial<MoEngageInAppAction['data']>) {
  try {
    const values = action?.keyValuePair;
    if (!values) return;
    const type = values.inAppType ?? '';
    void logEventsIntoExternalSource('inapp_notification', null, type, 'click', null, values);
    const row = findRow(moEngageInAppActionTypes, type);
    open(row ? row(readFields(actionFields, values)) : toUpdate());
  } catch (error) {
    recordErrorHandler(error, 'inAppNavigationHandler');
  }
}
