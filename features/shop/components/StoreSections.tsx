/*
 * Builds the store home from top to bottom: banners, categories, brands, personal rails,
 * configured collections and the heading for the grid that follows. Banners and categories start
 * their own queries but draw what the selectors return, so stored content can show before or
 * without an answer. The sections after the brands wait for the network and give way to an offline
 * panel until then. Most of the lower sections are wrapped in InTurn, while settings from the
 * store decide on titles and on the top-search rail.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Error, ErrorBoundary, InTurn, useOnceOnline, ZUDCarousel } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { productsApiSlice } from '../api';
import { onBannerPressHandler } from '../bannerPress';
import { seperatorView } from '../helpers';
import { logShopEvent } from '../productEvents';
import {
  useGetNativeStorefrontAppSettings,
  useGetVivuDavedBannersFromState,
  useGetVivuDavedBrandsFromState,
  useGetVivuDavedCategoriesFromState,
  useGetVivudavedDynamicCollections,
} from '../selectors';
import { getSettingsTitle } from '../storeSettings';
import type { StoreBanner } from '../types';
import { useReportedFailure } from '../useReportedFailure';
import { Brands, openBrand } from './Brands';
import { Categories } from './Categories';
import { HorizantalCollection } from './HorizantalCollection';
import { OfflinePanel } from './OfflinePanel';
import { MostYieldCropsArea, RecommendedProducts, TopSearchedProducts } from './PersonalRails';

function HomeBanners() {
  const dispatch = useAppDispatch();
  // Holds the query back through its skip option until the network has been there.
  const canAsk = useOnceOnline();
  const banners = useGetVivuDavedBannersFromState({ type: 'home' });
  // The answer is not read from here; the query serves for its request and its flags, while the
  // banners come from the selector above.
  const query = productsApiSlice.useGetBannersBasedOnTypeQuery({ type: 'home' }, { skip: !canAsk });
  useReportedFailure(
    query,
    `bannersFetchAPI | VivuDavedHome | API: ${apiEndpoints.getBannersBasedOnTypeUrl}?type=home`,
  );
  // Sorts a copy, as the selector's array belongs to the store. A missing order counts as 0:
  // orders 2, none and 1 come out as none, 1, 2, and equal ones keep their sequence.
  const sorted = useMemo(
    () => [...banners].sort((one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0)),
    [banners],
  );
  // The click is logged before the handler runs, since the handler may lead away from this screen.
  const press = (bannerData: StoreBanner) => {
    const { id, bannerName, redirectLink } = bannerData;
    const extra = { navigationId: redirectLink, eventFrom: 'vivuDavedHomeBanners' };
    logShopEvent('mobile_app_banners', bannerName, 'click', extra, id);
    onBannerPressHandler({ bannerData, dispatch });
  };
  // A failed request is shown only when there is nothing to draw; stored banners outlive the
  // failure.
  if (query.isError && !sorted.length) {
    return <Error errorMsg={appStrings.errorwentwrong} showTryAgain={false} />;
  }
  // Takes up no room when there are no banners and none are on their way, which includes the time
  // when the query is skipped. While a first request runs, the code goes on and the empty box
  // holds the place.
  if (!sorted.length && !query.isFetching) return null;
  return (
    <View style={styles.banners}>
      <ZUDCarousel
        carouselData={sorted}
        isAutoScroll
        imageResizeMode="stretch"
        onBannerPress={press}
      />
    </View>
  );
}

/**
 * Follows the same pattern as the banners: the query asks, the selector delivers, and an error is
 * passed down only if no category is stored.
 */
function HomeCategories() {
  const canAsk = useOnceOnline();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const categories = useGetVivuDavedCategoriesFromState();
  // The language is part of the query's argument, so a change of language makes a separate request
  // with its own cached answer.
  const query = productsApiSlice.useGetVivuDavedHomeCategoriesQuery(
    { language },
    { skip: !canAsk },
  );
  useReportedFailure(
    query,
    `categoriesFetchAPI | API: ${apiEndpoints.getVivuDavedHomeCategoriesUrl}`,
  );
  return (
    <Categories
      categoriesData={categories}
      renderFrom="vivuDavedHome"
      categoriesFetchHasError={query.isError && !categories.length}
    />
  );
}

/** Everything of the store home above its endless grid. */
export const StoreSections = memo(function StoreSections() {
  // Without props, memo keeps this component from rendering along with its parent. Changes reach
  // it through its own hooks, of which this one is called for its effect alone.
  useLanguage();
  const dispatch = useAppDispatch();
  const canAsk = useOnceOnline();
  // Picks the titles out of the settings, with English where no language has been chosen.
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const brands = useGetVivuDavedBrandsFromState();
  const collections = useGetVivudavedDynamicCollections();
  const settings = useGetNativeStorefrontAppSettings();
  const { enableTopSearchProductsSection, topSearchCollectionTitle } =
    settings.nativeHomeScreenConfig;

  // Banners, categories and brands stand outside the network check and can show stored content
  // offline. Collections are keyed by productTypeName, which therefore has to be unique among
  // them. The heading for the best sellers comes last because the grid it names starts right below
  // this component.
  return (
    <View>
      <ErrorBoundary errorTitle={appStrings.errorboundaryhomebanners}>
        <HomeBanners />
      </ErrorBoundary>
      {seperatorView({ height: 10 })}
      <HomeCategories />
      {seperatorView({ height: 10 })}
      <InTurn>
        <Brands
          brands={brands}
          renderFrom="vivuDavedHome"
          onBrandPressHandler={(brand) => dispatch(openBrand(brand, 'vivuDavedHome'))}
        />
      </InTurn>
      {canAsk ? (
        <>
          {seperatorView({ height: 10 })}
          <InTurn>
            <View style={styles.card}>
              <MostYieldCropsArea />
            </View>
          </InTurn>
          {seperatorView({ height: 10 })}
          <InTurn>
            <View style={styles.card}>
              <RecommendedProducts />
            </View>
          </InTurn>
          {seperatorView({ height: 10 })}
          {enableTopSearchProductsSection && (
            <>
              <InTurn>
                <View style={styles.card}>
                  <TopSearchedProducts
                    title={
                      getSettingsTitle(topSearchCollectionTitle, language) ??
                      appStrings.topSearchProducts
                    }
                  />
                </View>
              </InTurn>
              {seperatorView({ height: 10 })}
            </>
          )}
          {collections.map((collection) => (
            <InTurn key={collection.productTypeName}>
              <View style={styles.card}>
                <HorizantalCollection
                  from={collection.productTypeName}
                  collectionName={collection.handleName}
                  title={getSettingsTitle(collection, language)}
                />
                {seperatorView({ height: 10 })}
              </View>
            </InTurn>
          ))}
          <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
            {getSettingsTitle(settings.bestSellingCollectionTitle, language) ??
              appStrings.bestselling}
          </Text>
        </>
      ) : (
        <View style={styles.card}>
          {seperatorView({ height: 10 })}
          <OfflinePanel errorMsg={appStrings.nointernet} />
        </View>
      )}
    </View>
  );
});

/**
 * The banners' minimum height of 150 keeps the sections below from jumping when the pictures
 * arrive.
 */
const styles = StyleSheet.create({
  // The pictures have their place before they come.
  banners: { minHeight: 150, paddingTop: 10, backgroundColor: appColors.white },
  card: { backgroundColor: appColors.white },
  title: { padding: 15, backgroundColor: appColors.white },
});
