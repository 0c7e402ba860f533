/*
 * Turns the data of a tapped push into the screen to open. `readPush` picks the named fields out
 * of the untyped payload and lays the title, text and image over them; the row found by type then
 * builds an opening from the result. The rows shared with links are spread in first, so a row
 * below with the same key would replace one of them. A row may also yield undefined, as for an
 * address that is no web page, and then nothing opens.
 */
import { PRODUCTS_FROM } from '@/features/shop';

import { toCropCare, toPestCare, toProduct, typesOfPushAndLink } from './commonTypes';
import { readFields, to, toPage, toPhone, type RoutingTable } from './opening';
import { toBlog, toCheckout } from './storePages';

/**
 * `as const` keeps the names literal, so `Push` has one string for each and a row that reads an
 * unlisted field fails to compile. The spelling must stay the same here and in the rows.
 */
const payloadFields = [
  'campaignName',
  'postId',
  'commentId',
  'cropDoctorResutId',
  'cropId',
  'collectionTitle',
  'collectionId',
  'newsId',
  'tipId',
  'blogUrl',
  'productId',
  'searchTerm',
  'checkoutUrl',
  'urlTitle',
  'internalUrl',
  'externalUrl',
  'subCategoryTitle',
  'screenTitle',
] as const;

/** What the farmer saw of a push. Each service keeps it in a place of its own. */
export interface PushMessage {
  title: string;
  text: string;
  image: string;
}

export type Push = Record<(typeof payloadFields)[number], string> & PushMessage;

/**
 * The message is spread last: a payload field of the same name, if one were ever listed, could not
 * displace what the farmer saw.
 */
export const readPush = (payload: Record<string, unknown>, message: PushMessage): Push => ({
  ...readFields(payloadFields, payload),
  ...message,
});

/** What the tap on a push opens, by `notificationType`. */
export const pushNotificationTypes: RoutingTable<Push> = {
  ...typesOfPushAndLink,
  'ravko-pranel': (push) =>
    to('CommunityReply', {
      postId: push.postId,
      showEditButton: false,
      navFrom: 'Home',
      focusCommentField: false,
      commentId: push.commentId,
    }),
  'crop-doctor': (push) => to('CropDocDiagnosedResult', { cropDocId: push.cropDoctorResutId }),
  'user-follow': () => to('Follow', { defaultTabCode: 'followerTab' }),
  // This type carries its address in the visible text, so the title of the push becomes the title
  // of the page.
  url: (push) => toPage(push.text, push.title),
  text: (push) =>
    to('Home', { alertPayload: { popupTitle: push.title, popupDescription: push.text } }),
  'ravko-bazaar': (push) =>
    to('SingleAd', {
      paramAdId: push.postId,
      navFrom: 'HOME',
      showComments: true,
      commentId: push.commentId,
      showRelatedAds: true,
    }),
  cropcarewithcrop: (push) => toCropCare(push.cropId),
  pestcarewithcrop: (push) => toPestCare(push.cropId),
  // `||` and not `??`, because a field may be an empty string: a `collectionId` of '' gives a
  // `productType` of undefined, and an `image` of '' gives null.
  productscollection: (push) =>
    to('ProductsCollection', {
      productsTitle: push.collectionTitle,
      productType: push.collectionId || undefined,
      campaignName: push.campaignName || undefined,
      notificationImage: push.image || null,
    }),
  ravkotivorannews: (push) => to('NewsInner', { newsId: push.newsId }),
  ravkotivorantips: (push) => to('Tivoran', { defaultTabCode: 'tipsTab', tipId: push.tipId }),
  ravkotivoranblogs: (push) => toBlog(push.blogUrl),
  supportcall: () => to('Home', { notificationContext: 'supportCall' }),
  vivudavedcollection: (push) =>
    to('VivuDavedProductsList', {
      categoryHandle: push.collectionId,
      categoryTitle: push.collectionTitle,
      from: PRODUCTS_FROM.OTHER,
      notificationImage: push.image || null,
    }),
  vivudavedproduct: (push) => toProduct(push.productId),
  vivudavedproductsearch: (push) =>
    to('VivuDavedProductsList', {
      from: PRODUCTS_FROM.SEARCH,
      searchKey: push.searchTerm,
      initialFetch: false,
    }),
  vivudavedcheckout: (push) => toCheckout(push.checkoutUrl),
  userprofileedit: () => to('UserProfileEdit'),
  inhouseurl: (push) => toPage(push.internalUrl, push.urlTitle),
  externalurl: (push) => toPhone(push.externalUrl),
  farmmachinerysubcategory: (push) =>
    to('FarmMachinerySubCategory', { selectedCategoryType: push.subCategoryTitle }),
  festivalseasonalsale: (push) =>
    to('SeasonalSale', { screenTitle: push.screenTitle, bannerMediaUrl: push.image || undefined }),
};
