/*
 * Builds the part of the home screen above the trending products. HomeSections fixes only the
 * order; the sections defined here read their own slice of the store, so new data redraws the
 * section it belongs to and not the whole page. Some only show what the store holds, while others
 * also start a request: the crop doctor banner at once, promotion and collections when their turn
 * comes with the scrolling. Error boundaries around several sections keep a failure while drawing
 * one of them from taking down the rest.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  Error as Failure,
  ErrorBoundary,
  InTurn,
  Touchable,
  useRead,
  ZUDActivityIndicator,
  ZUDCarousel,
  ZUDImage,
} from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import {
  Brands,
  Categories,
  fetchBannerWithTypeApi,
  fetchPromotionalBannerApi,
  fetchShopifyProductsCollectionApi,
  openBrand,
  productsApiSlice,
  seperatorView,
  useGetVivuDavedBrandsFromState,
} from '@/features/shop';

import { onBannerPressHandler } from '../bannerTargets';
import { useLowerTurn } from '../lowerSections';
import {
  onCropDocBannerPressHandler,
  onProductPressHandler,
  onTilePressHandler,
  onViewAllPress,
  onVivuDavedBannerPress,
  onWhatsnewTilePressHandler,
  userProfilePress,
  weatherDetailsClickHandler,
} from '../taps';
import { getFeatureTiles } from '../tiles';
import { useHomeWeather } from '../useHomeWeather';
import { MandiAccordion } from './MandiAccordion';
import { MyCrops } from './MyCrops';
import { OrderTracker } from './OrderTracker';
import { ProductsAccordion } from './ProductsAccordion';
import { PromotionalBanner } from './PromotionalBanner';
import { TabTile } from './TabTile';
import { WeatherAccordion } from './WeatherAccordion';
import { WhatsNewTile } from './WhatsNewTile';

function CropDoctorBanner() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  // The language is the question, so another language fetches the banner anew. It waits for no
  // lower turn, unlike Promotion and Collections, because it stands near the top of the page.
  const { data: banner, isLoading } = useRead(
    language,
    () => dispatch(fetchBannerWithTypeApi('cropDoctor')),
    { select: ({ products }) => products.cropDocBanner, held: 'show' },
  );
  // Its place is there from the start: no tile below moves away from under her finger.
  if (!isLoading && !banner?.imageUrl) return null;
  // Also reached while the banner still loads without a picture: the fixed height and the
  // background of doctorPicture then fill its place.
  return (
    <Touchable
      style={styles.doctor}
      pressedOpacity={0.9}
      onPress={onCropDocBannerPressHandler}
      testID="cropDocBanner"
      accessibilityLabel={appStrings.beYourCropsDoctor}
    >
      <Text style={globalStyles.titleStyle}>{appStrings.beYourCropsDoctor}</Text>
      <ZUDImage imageUrl={banner?.imageUrl} imageStyle={styles.doctorPicture} resizeMode="cover" />
    </Touchable>
  );
}

function FeatureTiles() {
  const hasShortVideos = useAppSelector(
    ({ auth }) => !!auth.appSettings.additionalSettings?.enableRavkoBytes,
  );
  // The id serves only as the key and onPressKey is passed under another name; the other facts of
  // a tile go through to TabTile as they are.
  return (
    <View style={styles.tiles}>
      {getFeatureTiles(hasShortVideos).map(({ id, onPressKey, ...tile }) => (
        <TabTile key={id} pressKey={onPressKey} onTilePress={onTilePressHandler} {...tile} />
      ))}
    </View>
  );
}

function Banners() {
  const banners = useAppSelector(({ products }) => products.shopifyBanners);
  // Nothing here asks for banners. With an empty list the section leaves neither a carousel nor
  // its margins.
  if (!banners.length) return null;
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryhomebanners}>
      <ZUDCarousel
        carouselData={banners}
        isAutoScroll
        onBannerPress={onBannerPressHandler}
        style={{ mainContainer: styles.carousel, imageStyle: styles.banner }}
      />
    </ErrorBoundary>
  );
}

function StoreBanner() {
  const banner = useAppSelector(({ products }) => products.vivuDavedBanner);
  // A banner without a picture counts as no banner, since the picture is all that would be drawn.
  if (!banner?.imageUrl) return null;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={onVivuDavedBannerPress}
      testID="storeBanner"
      accessibilityLabel={banner.bannerName || appStrings.store}
    >
      <ZUDImage imageUrl={banner.imageUrl} imageStyle={styles.store} resizeMode="stretch" />
    </Touchable>
  );
}

function Promotion() {
  const dispatch = useAppDispatch();
  // useLowerTurn stands first in the condition so that it runs at each draw, as a hook must. Until
  // the turn comes the question is false; then it becomes 'promotion' and the request starts.
  useRead(useLowerTurn(700) && 'promotion', (signal) =>
    dispatch(fetchPromotionalBannerApi(signal)),
  );
  // Only the first banner is shown. From an empty list this is undefined, and the boundary below
  // stays empty.
  const [banner] = useAppSelector(({ products }) => products.promotionalBannersData);
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundarypromotionalbanner}>
      {banner && <PromotionalBanner bannerData={banner} />}
    </ErrorBoundary>
  );
}

/**
 * Narrowed to one flag, so that HomeBrands draws again when isError changes but not when other
 * parts of the query's state do, such as its loading.
 */
const selectIsError = ({ isError }: { isError: boolean }) => ({ isError });

function HomeBrands() {
  const dispatch = useAppDispatch();
  const brands = useGetVivuDavedBrandsFromState();
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  // useQueryState reads the cached state and starts no request itself. The entry is found by its
  // argument, so this object has to match the one with which the brands are fetched.
  const { isError } = productsApiSlice.endpoints.getVivuDavedHomeBrands.useQueryState(
    { userId },
    { selectFromResult: selectIsError },
  );
  // The error is passed on only while there are no brands: those already held stay on show after a
  // failed refresh.
  return (
    <Brands
      brands={brands}
      renderFrom="appHome"
      onBrandPressHandler={(brand) => dispatch(openBrand(brand, 'appHome'))}
      brandsFetchHasError={isError && !brands.length}
    />
  );
}

function Collections() {
  const dispatch = useAppDispatch();
  // useRead gives only the state of the request here; the products are read from the store below.
  // The products of an earlier request can therefore show before this one has begun.
  const { isLoading, hasFailed, reload } = useRead(useLowerTurn(200) && 'collections', (signal) =>
    dispatch(fetchShopifyProductsCollectionApi(signal)),
  );
  const recommended = useAppSelector(({ products }) => products.recommendedProducts);
  const collections = useAppSelector(({ products }) => products.productsCollectionData);
  const press = { onProductClick: onProductPressHandler, onViewAllClick: onViewAllPress };
  // The spinner and the failure show only while no collection is held, so a reload doesn't push
  // aside products already there. A deleted collection draws nothing, and each of the others waits
  // for its own turn.
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryproducts}>
      <ProductsAccordion
        productsTitle={appStrings.recommendedproducts}
        productType="frontpage"
        shopifyProducts={recommended}
        {...press}
      />
      {isLoading && !collections.length && <ZUDActivityIndicator iconSize="small" />}
      {hasFailed && !collections.length && <Failure tryAgainHandler={reload} />}
      {collections.map(
        ({ id, title = '', name, isDeleted, productData }) =>
          !isDeleted && (
            <InTurn key={id}>
              <ProductsAccordion
                productsTitle={title}
                productType={name}
                shopifyProducts={productData}
                {...press}
              />
            </InTurn>
          ),
      )}
    </ErrorBoundary>
  );
}

function Weather() {
  const weather = useHomeWeather();
  const weatherData = useAppSelector((state) => state.weather.currentWeatherData);
  const weatherTime = useAppSelector((state) => state.weather.currentWeatherTime);
  // What the hook returns is spread first, so the three props named after it win over equal names
  // in it.
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryweather}>
      <WeatherAccordion
        {...weather}
        weatherData={weatherData}
        weatherTime={weatherTime}
        weatherDetailsClickHandler={weatherDetailsClickHandler}
      />
    </ErrorBoundary>
  );
}

function HomeCategories() {
  const categories = useAppSelector(({ products }) => products.homeProducts);
  return <Categories renderFrom="appHome" categoriesData={categories} />;
}

/** Everything of the home screen above its trending products. Their coming doesn't draw it again. */
export const HomeSections = memo(function HomeSections() {
  // Without props and with memo, nothing from the parent draws this again; the hook does so when
  // the language changes.
  useLanguage();
  // The first five sections stand outside InTurn because they are the top of the page and
  // shouldn't wait. Categories, store banner and promotion share one turn and so come together.
  return (
    <View>
      <MyCrops />
      <WhatsNewTile onProfilePicPress={userProfilePress} onTilePress={onWhatsnewTilePressHandler} />
      <OrderTracker />
      <CropDoctorBanner />
      <FeatureTiles />
      <InTurn>
        <Banners />
      </InTurn>
      <InTurn>
        <HomeCategories />
        <StoreBanner />
        <Promotion />
        {seperatorView({ height: 5 })}
      </InTurn>
      <InTurn>
        <HomeBrands />
      </InTurn>
      <InTurn>
        <Weather />
      </InTurn>
      <InTurn>
        <ErrorBoundary errorTitle={appStrings.errorboundarymandiprices}>
          <MandiAccordion />
        </ErrorBoundary>
      </InTurn>
      <InTurn>
        <Collections />
      </InTurn>
    </View>
  );
});

const styles = StyleSheet.create({
  doctor: { gap: 8, paddingHorizontal: 15, paddingVertical: 10 },
  doctorPicture: {
    width: '100%',
    height: 110,
    borderRadius: 10,
    backgroundColor: appColors.sfBorder,
  },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: 8,
    backgroundColor: appColors.white,
  },
  carousel: { alignItems: 'center', marginVertical: 8 },
  banner: { height: 140, borderRadius: 10 },
  store: { width: '100%', height: isNarrowPhone ? 100 : 110 },
});
