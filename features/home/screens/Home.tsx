import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  AlertModal,
  CardPart,
  Error as Failure,
  floatingButtonRoom,
  ToTopButton,
  Touchable,
  usePages,
  useStepAside,
  ZUDList,
  ZUDOverlayIndicator,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { openWebPage } from '@/core/utils';
import {
  byPosition,
  fetchTrendingProductsForHomePageApi,
  getProductKey,
  SearchBand,
  SearchDoor,
  ShopifyProductTile,
  SupportButton,
  type StoreProduct,
} from '@/features/shop';
import { hardwareBack } from '@/platform/hardwareBack';

import { getUpdateTexts } from '../appUpdate';
import { onModalActionHandler } from '../campaign';
import { HomeSections } from '../components/HomeSections';
import { getTileFacts, logViewedProduct } from '../components/ProductsAccordion';
import { InAppModal } from '../popups/InAppModal';
import { LocationAccessModal } from '../popups/LocationAccessModal';
import { NotificationModal, type PromotionalPayload } from '../popups/NotificationModal';
import { UpdateAppModal } from '../popups/UpdateAppModal';
import { followStoreLinks } from '../storeLinks';
import { onAppExit, openSearch, openTrendingProduct } from '../taps';
import { useHomeLoading } from '../useHomeLoading';
import { useHomePopups } from '../useHomePopups';
import { useHomeWeather } from '../useHomeWeather';

const pageSize = 10;
/** How far down the way back to the top is offered. */
const farDown = 3500;
const tileHeight = 249;

/** Products that many farmers buy, page by page as far as the settings allow. */
function useTrending(isAsked: boolean) {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ auth }) => auth.appSettings.additionalSettings);
  const isOn = !!settings?.enableInfinityScroll;
  const max = settings?.maxInfinityHomeProducts ?? 100;
  const pages = usePages({
    question: isOn && isAsked && 'trending',
    loadPage: (page, signal) =>
      dispatch(fetchTrendingProductsForHomePageApi(page, pageSize, signal)),
    select: ({ products }) => products.homeTrendingProductsData,
    held: 'keep',
    pageSize,
    getKey: getProductKey,
  });
  const products = useMemo(() => [...(pages.data ?? [])].sort(byPosition), [pages.data]);
  const isFull = products.length >= max;
  return { pages, products, isFull, next: isFull ? undefined : pages.next };
}

function openTrending(product: StoreProduct) {
  logViewedProduct(product, 'homeTrendingProducts');
  openTrendingProduct(product);
}

/** What every farmer sees first. */
export default function Home({ route }: ScreenProps<'Home'>) {
  const params = route.params ?? {};
  const list = useRef<FlashListRef<StoreProduct>>(null);
  const [isFarDown, setIsFarDown] = useState(false);
  const corner = useStepAside();
  const [isLinkPending, setIsLinkPending] = useState(false);
  const weather = useHomeWeather();
  const loading = useHomeLoading({ loadWeather: weather.locationAccessCheck });
  const trending = useTrending(loading.isLowerAsked);
  const popups = useHomePopups(params);

  useEffect(() => followStoreLinks(setIsLinkPending), []);
  useFocusEffect(useCallback(() => hardwareBack.subscribe(onAppExit), []));

  const moveToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  const renderProduct = useCallback(
    ({ item }: { item: StoreProduct }) => (
      <View style={styles.cell}>
        <CardPart height={tileHeight}>
          <ShopifyProductTile
            {...getTileFacts(item)}
            marginRequired={false}
            style={styles.tile}
            onProductPress={() => openTrending(item)}
          />
        </CardPart>
      </View>
    ),
    [],
  );
  const [isPromotionShown, showPromotion] = popups.promotion;
  const [isAlertShown, showAlert] = popups.alert;
  const [isCampaignShown, showCampaign] = popups.inApp;
  const [isUpdateShown, showUpdate] = popups.update;
  const [isLocationShown, showLocation] = popups.location;

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <SearchBand>
        <SearchDoor onOpen={openSearch} />
      </SearchBand>
      <View style={styles.page}>
        <ZUDList
          ref={list}
          data={trending.products}
          next={trending.next}
          numColumns={2}
          keyExtractor={getProductKey}
          renderItem={renderProduct}
          isLoading={trending.pages.isLoading}
          emptyView={
            trending.pages.hasFailed ? <Failure tryAgainHandler={trending.pages.reload} /> : null
          }
          ListHeaderComponent={
            <>
              <HomeSections
                weather={weather}
                haveBrandsFailed={loading.haveBrandsFailed}
                arePricesAsked={loading.arePricesAsked}
                areCollectionsLoading={loading.areCollectionsLoading}
              />
              {trending.products.length > 0 && (
                <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
                  {appStrings.trendingProducts}
                </Text>
              )}
            </>
          }
          footer={
            trending.isFull ? (
              <Touchable
                style={styles.end}
                onPress={moveToTop}
                accessibilityLabel={appStrings.endreached}
              >
                <Text style={globalStyles.defaultText}>{appStrings.endreached}</Text>
              </Touchable>
            ) : undefined
          }
          scrollEventThrottle={16}
          contentContainerStyle={styles.list}
          onScroll={(event) => {
            const { nativeEvent } = event;
            corner.follow(event);
            loading.onScrollScreenHandler(nativeEvent);
            setIsFarDown(nativeEvent.contentOffset.y > farDown);
          }}
        />
        {isLinkPending && (
          <ZUDOverlayIndicator iconSize="large" iconColor={appColors.sfPrimaryColor} />
        )}
        <SupportButton style={corner.style} />
        {isFarDown && trending.products.length > 1 && (
          <ToTopButton style={corner.style} onPress={moveToTop} />
        )}
      </View>
      {params.promotionalPayload && (
        <NotificationModal
          notificationData={params.promotionalPayload as PromotionalPayload}
          showModalFlag={isPromotionShown}
          setShowModalHandler={showPromotion}
          onPromotionBannerPress={(address) => {
            showPromotion(false);
            openWebPage(address);
          }}
        />
      )}
      {params.alertPayload && (
        <AlertModal
          alertData={{
            title: params.alertPayload.popupTitle,
            description: params.alertPayload.popupDescription,
          }}
          modalVisible={isAlertShown}
          setModalVisible={showAlert}
        />
      )}
      {isCampaignShown && popups.campaign && (
        <InAppModal
          key={popups.campaign.id}
          notificationData={popups.campaign}
          visibleFlag
          onPressHandler={(campaign, action, product) => {
            showCampaign(false);
            onModalActionHandler(campaign, action, product);
          }}
        />
      )}
      {isUpdateShown && (
        <UpdateAppModal
          updateMessage={getUpdateTexts().updateAlertMessage}
          modalVisible
          setModalVisible={showUpdate}
        />
      )}
      {isLocationShown && !isCampaignShown && (
        <LocationAccessModal modalVisible setModalVisible={showLocation} />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: floatingButtonRoom },
  title: { padding: 15, paddingBottom: 5, textTransform: 'capitalize' },
  cell: { flex: 1, paddingVertical: 8 },
  tile: { width: '92%', alignSelf: 'center' },
  end: { alignItems: 'center', paddingVertical: 20 },
});
