import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  ErrorBoundary,
  InTurn,
  Touchable,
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
  openBrand,
  seperatorView,
  useGetVivuDavedBrandsFromState,
} from '@/features/shop';

import { onBannerPressHandler } from '../bannerTargets';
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
import type { useHomeWeather } from '../useHomeWeather';
import { MandiAccordion } from './MandiAccordion';
import { MyCrops } from './MyCrops';
import { OrderTracker } from './OrderTracker';
import { ProductsAccordion } from './ProductsAccordion';
import { PromotionalBanner } from './PromotionalBanner';
import { TabTile } from './TabTile';
import { WeatherAccordion } from './WeatherAccordion';
import { WhatsNewTile } from './WhatsNewTile';

function CropDoctorBanner() {
  const banner = useAppSelector(({ products }) => products.cropDocBanner);
  if (!banner) return null;
  return (
    <Touchable
      style={styles.doctor}
      pressedOpacity={0.9}
      onPress={onCropDocBannerPressHandler}
      testID="cropDocBanner"
      accessibilityLabel={appStrings.beYourCropsDoctor}
    >
      <Text style={globalStyles.titleStyle}>{appStrings.beYourCropsDoctor}</Text>
      <ZUDImage imageUrl={banner.imageUrl} imageStyle={styles.doctorPicture} resizeMode="cover" />
    </Touchable>
  );
}

function FeatureTiles() {
  const hasShortVideos = useAppSelector(
    ({ auth }) => !!auth.appSettings.additionalSettings?.enableRavkoBytes,
  );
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
  if (!banner) return null;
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
  const [banner] = useAppSelector(({ products }) => products.promotionalBannersData);
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundarypromotionalbanner}>
      {banner && <PromotionalBanner bannerData={banner} />}
    </ErrorBoundary>
  );
}

const HomeBrands = memo(function HomeBrands({ haveBrandsFailed }: { haveBrandsFailed: boolean }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const brands = useGetVivuDavedBrandsFromState();
  return (
    <Brands
      brands={brands}
      renderFrom="appHome"
      onBrandPressHandler={(brand) => dispatch(openBrand(brand, 'appHome'))}
      brandsFetchHasError={haveBrandsFailed && !brands.length}
    />
  );
});

function Collections({ areLoading }: { areLoading: boolean }) {
  const recommended = useAppSelector(({ products }) => products.recommendedProducts);
  const collections = useAppSelector(({ products }) => products.productsCollectionData);
  const press = { onProductClick: onProductPressHandler, onViewAllClick: onViewAllPress };
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryproducts}>
      <ProductsAccordion
        productsTitle={appStrings.recommendedproducts}
        productType="frontpage"
        shopifyProducts={recommended}
        {...press}
      />
      {areLoading && !collections.length && <ZUDActivityIndicator iconSize="small" />}
      {collections.map(
        ({ id, title = '', name, isDeleted, productData }) =>
          !isDeleted && (
            <InTurn key={id}>
              <ProductsAccordion
                productsTitle={title}
                productType={name}
                shopifyProducts={productData ?? none}
                {...press}
              />
            </InTurn>
          ),
      )}
    </ErrorBoundary>
  );
}

const none: never[] = [];

interface HomeSectionsProps {
  weather: ReturnType<typeof useHomeWeather>;
  haveBrandsFailed: boolean;
  arePricesAsked: boolean;
  areCollectionsLoading: boolean;
}

function Weather({ weather }: Pick<HomeSectionsProps, 'weather'>) {
  const weatherData = useAppSelector((state) => state.weather.currentWeatherData);
  const weatherTime = useAppSelector((state) => state.weather.currentWeatherTime);
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryweather}>
      <WeatherAccordion
        {...weather}
        weatherData={weatherData}
        weatherTime={weatherTime}
        enableLocationHandler={weather.getLocationAccess}
        weatherDetailsClickHandler={weatherDetailsClickHandler}
      />
    </ErrorBoundary>
  );
}

function HomeCategories() {
  const categories = useAppSelector(({ products }) => products.homeProducts);
  return <Categories renderFrom="appHome" categoriesData={categories} />;
}

/** What the loads of the lower sections leave as it is. */
const UpperSections = memo(function UpperSections() {
  useLanguage();
  return (
    <>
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
    </>
  );
});

/** Everything of the home screen above its trending products. Their coming doesn't draw it again. */
export const HomeSections = memo(function HomeSections(props: HomeSectionsProps) {
  const { weather, haveBrandsFailed, arePricesAsked, areCollectionsLoading } = props;
  useLanguage();
  return (
    <View>
      <UpperSections />
      <InTurn>
        <HomeBrands haveBrandsFailed={haveBrandsFailed} />
      </InTurn>
      <InTurn>
        <Weather weather={weather} />
      </InTurn>
      <InTurn>
        <ErrorBoundary errorTitle={appStrings.errorboundarymandiprices}>
          <MandiAccordion isAsked={arePricesAsked} />
        </ErrorBoundary>
      </InTurn>
      <InTurn>
        <Collections areLoading={areCollectionsLoading} />
      </InTurn>
    </View>
  );
});

const styles = StyleSheet.create({
  doctor: { gap: 8, paddingHorizontal: 15, paddingVertical: 10 },
  doctorPicture: { width: '100%', height: 110, borderRadius: 10 },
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
