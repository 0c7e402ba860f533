/*
 * Takes the answer to an in-app campaign, logs and reports it, and on 'ACT' opens what the
 * campaign points to. The campaign's type picks the target: a teaser inside the app, a web page,
 * or else a product, which opens in the native store when there is one and in the web store
 * otherwise.
 */
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { dispatchToStore } from '@/core/state';
import { openWebPage } from '@/core/utils';
import { createInAppNotificationApi, type InAppNotification } from '@/features/people';
import { PRODUCTS_FROM, type StoreProduct } from '@/features/shop';

import { logHomeEvent } from './logHomeEvent';
import { hasNativeStore, openWebStore } from './storePages';

/** The campaign was followed, or closed. */
export type CampaignAnswer = 'ACT' | 'CNL';

/** Where a teaser leads, by the feature that it names. */
const teaserTargets: Readonly<Record<string, (id: string) => void>> = {
  ravkoPranel: (postId) =>
    navigate('CommunityReply', {
      postId,
      showEditButton: false,
      navFrom: 'Home',
      focusCommentField: false,
      commentId: null,
    }),
  ravkoBazaar: (paramAdId) =>
    navigate('SingleAd', {
      paramAdId,
      navFrom: 'HOME',
      showComments: false,
      commentId: null,
      showRelatedAds: true,
    }),
  ravkoTivoranNews: (newsId) => navigate('NewsInner', { newsId }),
  ravkoTivoranTips: (tipId) => navigate('Tivoran', { defaultTabCode: 'tipsTab', tipId }),
  pestCareWithDisease: (diseaseId) => navigate('PostDiseaseInfo', { diseaseId }),
};

function openTarget(
  { type, redirectLink, handleName = '' }: InAppNotification,
  product: StoreProduct | undefined,
) {
  if (type === 'type_1') {
    // handleName carries the id of the post, ad, news, tip or disease. A feature that the table
    // doesn't know opens nothing and raises no error.
    teaserTargets[redirectLink ?? '']?.(handleName);
  } else if (type === 'type_2') {
    openWebPage(redirectLink);
  } else if (hasNativeStore()) {
    navigate('ProductDetail', {
      productId: product?.productId ?? '',
      from: PRODUCTS_FROM.OTHER,
      trackProductViewedEvent: true,
    });
  } else {
    // Encoding keeps the handle one segment of the path: 'a/b' becomes 'a%2Fb'.
    openWebStore(`products/${encodeURIComponent(product?.handle ?? '')}`);
  }
}

/** Reports the farmer's answer to a campaign and follows it. */
export function onModalActionHandler(
  campaign: InAppNotification,
  action: CampaignAnswer,
  product?: StoreProduct,
): void {
  try {
    const { id, notificationCriteriaId = '', title } = campaign;
    logHomeEvent('home_inapp_popup', title, { contextId: id });
    // Both answers are reported, and the target below opens without waiting for the reply.
    startAndForget(
      dispatchToStore(createInAppNotificationApi(id ?? '', notificationCriteriaId, action)),
    );
    if (action === 'ACT') openTarget(campaign, product);
  } catch (error) {
    recordErrorHandler(error, 'onModalActionHandler');
  }
}
