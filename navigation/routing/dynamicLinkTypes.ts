/*
 * Turns the type and id of a dynamic link into an Opening. The caller finds the row by type and
 * hands it the id as one text; a row that needs two values splits that text itself, and rows
 * without a use for the id ignore it. No row checks that the id exists.
 */
import { PRODUCTS_FROM } from '@/features/shop';

import type { AppRouteParams } from '../params';
import { toCropCare, toPestCare, toProduct, typesOfPushAndLink } from './commonTypes';
import { to, type RoutingTable } from './opening';
import { toBlog, toCheckout, toWebStore } from './storePages';

const toTivoran = (defaultTabCode: AppRouteParams['Tivoran']['defaultTabCode']) =>
  to('Tivoran', { defaultTabCode, tipId: null });

/** What a dynamic link opens, by the type before the first "-" of its parameter; the rest is its id. */
export const dynamicLinkTypes: RoutingTable<string> = {
  ...typesOfPushAndLink,
  ravkopranelreply: (postId) =>
    to('CommunityReply', {
      postId,
      showEditButton: false,
      navFrom: 'Home',
      focusCommentField: false,
      commentId: null,
    }),
  news: (newsId) => to('NewsInner', { newsId }),
  blogs: (blogUrl) => toBlog(blogUrl),
  tips: (tipId) => to('Tivoran', { defaultTabCode: 'tipsTab', tipId }),
  // Without a crop in the link, the user picks one first and tabCode carries the wanted section
  // along; cropcarewithcrop goes straight to the crop.
  cropcare: () => to('CropSelection', { tabCode: 'cropCare' }),
  pestcare: () => to('CropSelection', { tabCode: 'pestCare' }),
  pestcaredisease: (diseaseId) => to('PostDiseaseInfo', { diseaseId }),
  cropcarewithcrop: (cropId) => toCropCare(cropId),
  pestcarewithcrop: (cropId) => toPestCare(cropId),
  ravkotivorantabnews: () => toTivoran('newsTab'),
  ravkotivorantabvideos: () => toTivoran('videosTab'),
  ravkotivorantabblogs: () => toTivoran('blogsTab'),
  ravkotivorantabtips: () => toTivoran('tipsTab'),
  // The id holds two values of its own: '12-onion' gives userId '12' and commodity 'onion', which
  // also serves as the title. A missing part becomes an empty text.
  mandi: (id) => {
    const [userId = '', commodity = ''] = id.split('-');
    return to('CropMandis', { userId, commodity, cropName: commodity });
  },
  buysellad: (paramAdId) =>
    to('SingleAd', {
      paramAdId,
      navFrom: 'HOME',
      showComments: false,
      commentId: null,
      showRelatedAds: true,
    }),
  cropdoctorresult: (cropDoctorId) => to('SharedCropDocResult', { cropDoctorId }),
  cropdocdiagnosedresult: (cropDocId) => to('CropDocDiagnosedResult', { cropDocId }),
  vivudavedtab: (address) => toWebStore(address),
  vivudavedcollection: (categoryHandle) =>
    to('VivuDavedProductsList', { categoryHandle, from: PRODUCTS_FROM.OTHER }),
  vivudavedproduct: (productId) => toProduct(productId),
  vivudavedcheckout: (address) => toCheckout(address),
  // Here '$' separates the values: '7$42' gives id '7' and videoId '42', while '7' alone leaves
  // videoId empty.
  ravkoreels: (ids) => {
    const [id = '', videoId = ''] = ids.split('$');
    return to('RavkoBytes', { rpVideoData: { id, videoId }, navigatedFrom: 'deeplink' });
  },
  farmmachinerysubcategory: (selectedCategoryType) =>
    to('FarmMachinerySubCategory', { selectedCategoryType }),
  festivalseasonalsale: (screenTitle) => to('SeasonalSale', { screenTitle }),
  userprofileshare: (postUserId) => to('PersonPosts', { postUserId }),
  /** The referrer was stored when the link arrived. */
  referfriend: () => undefined,
};
