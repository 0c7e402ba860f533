/*
 * Draws the hub's tabs and handles what is pressed in them. A pressed article or video is logged,
 * its screen is opened, and the view is then reported without waiting; a product of a tip goes to
 * the native or the web store, as a setting says. The route's params choose the tab and the tip,
 * and new params mount the tabs anew. The id of the playing video is held in the store and cleared
 * from here when the sound must stop.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRead, ZUDStatusBar, ZUDTopTabs } from '@/components';
import { logProductViewedEventIntoGA4, logUserEvent } from '@/core/analytics';
import { deployment } from '@/core/config/deployment';
import { navigate, type ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import {
  fetchRPPromotionalBannerApi,
  getViewedProductData,
  PRODUCTS_FROM,
  type StoreProduct,
} from '@/features/shop';

import {
  fetchBlogsApi,
  fetchLatestNewsApi,
  fetchLatestVideosApi,
  fetchTipsApi,
  fetchTivoranLanguagesApi,
  updateBlogsViewsApi,
  updateCurrentPlayVideoIdToStore,
  updateTivoranViewsApi,
} from '../actions';
import { Blogs } from '../components/Blogs';
import { News } from '../components/News';
import { Tips } from '../components/Tips';
import { Videos } from '../components/Videos';
import type { BlogArticle, NewsData, VideoData } from '../types';

/** A product of a tip, in the native store or in the web store. */
function onSingleProductPress(product: StoreProduct) {
  // One record feeds both logs, so they tell the same about the product.
  const record = getViewedProductData(product, 'ravkoTivoranTips');
  logProductViewedEventIntoGA4(record);
  logUserEvent('store_product_viewed', null, product.productName, 'view', record);

  // This function stands outside the component and can't use hooks, so it reads the store at the
  // moment of the press and sees the settings as they are then.
  const { appSettings, vivuDavedBaseUrl } = getStoreState()!.auth;
  if (appSettings.additionalSettings?.enableNativeStore) {
    // With initial set to false the tab's first screen is put beneath the product, so going back
    // leads there.
    const params = { productId: product.productId ?? '', from: PRODUCTS_FROM.OTHER };
    navigate('VivuDavedTab', { screen: 'ProductDetail', initial: false, params });
    return;
  }
  // The handle is encoded because it stands both in the path and in the query: 'a b' gives
  // '/a%20b' and utm_term=a%20b. Without a handle nothing is appended, and the address ends in
  // 'products'.
  const handle = encodeURIComponent(product.handle ?? '');
  const page = handle
    ? `/${handle}?utm_source=APP&utm_medium=RT_TIP_PRODUCT&utm_term=${handle}`
    : '';
  // An empty base in the store falls back to that of the deployment too, which ?? would not do.
  // Either base must end in a slash, as 'products' is joined straight to it.
  const redirectUrl = `${vivuDavedBaseUrl || deployment.storeBaseUrl}products${page}`;
  navigate('VivuDavedTab', { screen: 'Store', params: { hasHeader: true, redirectUrl } });
}

/** The hub of news, videos, blogs and tips. */
export default function Tivoran({ navigation, route }: ScreenProps<'Tivoran'>) {
  const { defaultTabCode, tipId = null } = route.params;
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const settings = useAppSelector(({ auth }) => auth.appSettings);
  useRead('languages', (signal) => dispatch(fetchTivoranLanguagesApi(signal)));
  useRead(language ?? '', (signal) => dispatch(fetchRPPromotionalBannerApi(signal)));

  // The same link pressed again leads to its tab and its tip again.
  const [opening, setOpening] = useState({ params: route.params, count: 0 });
  // React allows a component to set its own state while rendering, and renders it again before its
  // children. The test then finds the same object, which ends the loop. Params are compared by
  // identity, so a link with equal contents but a new object still raises the count, say from 0 to
  // 1, and as the key of the tabs that mounts them at the link's tab.
  if (opening.params !== route.params) {
    setOpening({ params: route.params, count: opening.count + 1 });
  }

  // The id goes to the route as a string but to the service as it came. The report isn't awaited,
  // so a slow service doesn't hold up the article.
  const onNewsPressHandler = useCallback(
    ({ id, title }: NewsData) => {
      logUserEvent('tivoran_news', id, title, 'view');
      navigation.navigate('NewsInner', { newsId: String(id) });
      startAndForget(dispatch(updateTivoranViewsApi(id, 'news')));
    },
    [dispatch, navigation],
  );
  // The blog's image may be missing; the report then goes out with imageUrl undefined.
  const onBlogPressHandler = useCallback(
    (blogUrl: string, { cursor: cursorId, node }: BlogArticle) => {
      logUserEvent('tivoran_blogs', null, blogUrl, 'view');
      navigation.navigate('BlogsInner', { blogUrl });
      const { title, handle, image } = node;
      startAndForget(
        dispatch(updateBlogsViewsApi({ cursorId, title, handle, imageUrl: image?.src })),
      );
    },
    [dispatch, navigation],
  );
  const onVideoFullScreenHandler = useCallback(
    (videoData: VideoData) => {
      const { id, title } = videoData;
      logUserEvent('tivoran_videos', id, title, 'view');
      // Cleared before the other screen opens, so the video in the list isn't heard along with the
      // one across the screen.
      dispatch(updateCurrentPlayVideoIdToStore(null));
      navigation.navigate('VideoInner', { videoData });
      startAndForget(dispatch(updateTivoranViewsApi(id, 'videos')));
    },
    [dispatch, navigation],
  );

  // Each readAhead asks for the first page, with the page size that the settings give for its tab
  // and no filter where one can be given. The signal is handed on so that the read can be
  // cancelled.
  const tabs = [
    {
      name: 'newsTab',
      title: appStrings.news,
      content: <News onNewsPress={onNewsPressHandler} />,
      readAhead: (signal: AbortSignal) =>
        dispatch(fetchLatestNewsApi(1, settings.newsPageSize, signal)),
      errorTitle: appStrings.errorboundarynewstab,
    },
    {
      name: 'videosTab',
      title: appStrings.videos,
      content: <Videos onVideoFullScreen={onVideoFullScreenHandler} />,
      readAhead: (signal: AbortSignal) =>
        dispatch(fetchLatestVideosApi(1, settings.videosPageSize, [], signal)),
      errorTitle: appStrings.errorboundaryvideostab,
    },
    {
      name: 'blogsTab',
      title: appStrings.blogs,
      content: <Blogs onBlogPress={onBlogPressHandler} />,
      readAhead: (signal: AbortSignal) =>
        dispatch(fetchBlogsApi(1, settings.blogsPageSize, '', signal)),
      errorTitle: appStrings.errorboundaryblogstab,
    },
    {
      name: 'tipsTab',
      title: appStrings.tips,
      content: <Tips tipId={tipId} onProductPress={onSingleProductPress} />,
      readAhead: (signal: AbortSignal) =>
        dispatch(fetchTipsApi(1, settings.tipsPageSize, [], signal)),
      errorTitle: appStrings.errorboundarytipstab,
    },
  ] as const;

  // The tabs get this as both onShow and onHide, so what is added here runs for both. A name that
  // no tab bears is logged with an empty title.
  const onRavkoTivoranTabChangeHandler = (name: string) => {
    // Elsewhere than among the videos none of them may be heard.
    if (name !== 'videosTab') dispatch(updateCurrentPlayVideoIdToStore(null));
    const title = tabs.find((tab) => tab.name === name)?.title ?? '';
    logUserEvent('tivoran_tabs', null, title, 'click');
  };

  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={appColors.clearDay} />
      <ZUDTopTabs
        key={opening.count}
        tabs={tabs}
        firstTab={defaultTabCode}
        onShow={onRavkoTivoranTabChangeHandler}
        onHide={onRavkoTivoranTabChangeHandler}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: appColors.solitude1 } });
