/*
 * Draws the entry page for machinery: a grid of subtypes, with three banners, three product
 * collections and a row of brands below it. The subtypes come from `useMachinery`, which also
 * decides between the offline panel, the loader and the page. Banners and brands are requested by
 * `usePageData` but read back through selectors, and the storefront settings choose the
 * collections. Pressing a subtype logs the event and opens the subcategory screen with that name.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Error, Touchable, useOnceOnline, ZUDImage, ZUDLoader, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { productsApiSlice } from '../api';
import { onBannerPressHandler } from '../bannerPress';
import { Brands, openBrand } from '../components/Brands';
import { HorizantalCollection } from '../components/HorizantalCollection';
import { OfflinePanel } from '../components/OfflinePanel';
import { useMachinery } from '../machinery';
import { logShopEvent } from '../productEvents';
import { getCollectionListName } from '../productLists';
import {
  useGetFarmMachineryBrandsFromStore,
  useGetNativeStorefrontAppSettings,
  useGetVivuDavedBannersFromState,
} from '../selectors';
import { getSettingsTitle } from '../storeSettings';
import type { StoreBanner, StoreSettings } from '../types';
import { useReportedFailure } from '../useReportedFailure';

const brandsPlace = 'brands.farm-machinery';

/** Banners, brands and the choice of collections; what the phone holds shows until they come. */
function usePageData() {
  // The three requests wait until `useOnceOnline` returns true; until then the selectors below
  // serve whatever the state already has.
  const skip = !useOnceOnline();
  const banners = productsApiSlice.useGetBannersBasedOnTypeQuery(
    { type: 'farm-machinery' },
    { skip },
  );
  const brands = productsApiSlice.useGetBrandsBasedOnShowInQuery({ showIn: brandsPlace }, { skip });
  const settings = productsApiSlice.useGetNativeStorefrontAppSettingsQuery({}, { skip });
  useReportedFailure(
    banners,
    `bannersFetchAPI | Farm Machinery | API: ${apiEndpoints.getBannersBasedOnTypeUrl}?type=farm-machinery`,
  );
  useReportedFailure(
    brands,
    `brandsBasedOnShowInFetchAPI | API: ${apiEndpoints.getBrandsBasedOnTypeUrl}`,
  );
  useReportedFailure(
    settings,
    `nativeStorefrontAppSettingsFetchAPI | API: ${apiEndpoints.getNativeStoreFrontConfigUrl}`,
  );
  // The query results are used here just for their failures, while the data comes from the state.
  // A failed request therefore doesn't empty a list that is already there.
  return {
    banners: useGetVivuDavedBannersFromState({ type: 'farm-machinery' }),
    brands: useGetFarmMachineryBrandsFromStore({ type: 'farm-machinery' }),
    hasBrandsFailed: brands.isError,
  };
}

/**
 * `index` is the position in the fetched list and `height` the fallback for a banner without its
 * own. The order of the list thus decides the place: with two banners, Top and Middle are filled
 * and Bottom finds nothing at index 2. A bannerDimensions height of 0 also falls back, since the
 * check is for a truthy value.
 */
const bannerPlaces = {
  Top: { index: 0, height: 110 },
  Middle: { index: 1, height: 190 },
  Bottom: { index: 2, height: 190 },
} as const;

function Banner({
  banners,
  place,
}: {
  banners: readonly StoreBanner[];
  place: keyof typeof bannerPlaces;
}) {
  const dispatch = useAppDispatch();
  const { index, height } = bannerPlaces[place];
  const bannerData = banners[index];
  // A place without a banner takes no room, as the padding belongs to the touchable below.
  if (!bannerData) return null;
  const { id, bannerName, bannerMedia, redirectLink, bannerDimensions } = bannerData;
  const press = () => {
    // The place becomes part of the event's source, for example `farmMachineryTopBanner`, so the
    // three banners can be told apart in the log.
    const extra = { navigationId: redirectLink, eventFrom: `farmMachinery${place}Banner` };
    logShopEvent('mobile_app_banners', bannerName, 'click', extra, id);
    onBannerPressHandler({ bannerData, dispatch });
  };
  return (
    <Touchable
      style={styles.banner}
      pressedOpacity={0.9}
      onPress={press}
      accessibilityLabel={bannerName}
    >
      <ZUDImage
        imageUrl={bannerMedia?.[0]}
        imageStyle={[styles.bannerPicture, { height: bannerDimensions?.height || height }]}
      />
    </Touchable>
  );
}

/**
 * Taken from the first collection, so the settings of the other two must fit the same shape to be
 * passed to `CollectionBlock`.
 */
type CollectionSettings = StoreSettings['farmMachineryScreenConfig']['horizantalCollection1'];

function CollectionBlock({
  number,
  settings,
}: {
  number: 1 | 2 | 3;
  settings: CollectionSettings;
}) {
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  // A collection that is absent or configured as an empty object leaves out the whole card, not
  // just its products.
  if (!settings || !Object.keys(settings).length) return null;
  // `from` names the product list after the handle, or after the position, such as
  // `fmCollection2`, when there is no handle. The third block alone asks for 2 rows and 21
  // products; the others keep the defaults of `HorizantalCollection`.
  return (
    <View style={styles.card}>
      <HorizantalCollection
        from={settings.handle ? getCollectionListName(settings.handle) : `fmCollection${number}`}
        collectionName={settings.handle}
        title={getSettingsTitle(settings.CollectionTitleConfig, language)}
        {...(number === 3 && { noOfRows: 2, noOfProductsToFetch: 21 })}
      />
    </View>
  );
}

/** The way into the store's machinery. */
export default function FarmMachinery({ navigation }: ScreenProps<'FarmMachinery'>) {
  const dispatch = useAppDispatch();
  const { filter, canShow, isLoading, hasFailed, reload } = useMachinery();
  const { banners, brands, hasBrandsFailed } = usePageData();
  const { horizantalCollection1, horizantalCollection2, horizantalCollection3 } =
    useGetNativeStorefrontAppSettings().farmMachineryScreenConfig;

  // `name` is more than a label: the subcategory screen looks up its category by comparing this
  // text, so it has to match the labels found there.
  const openSubType = (name: string) => {
    logShopEvent('mobile_app_subcategories', name, 'click', { eventFrom: 'farmMachinery' });
    navigation.navigate('FarmMachinerySubCategory', { selectedCategoryType: name });
  };
  // The order of the checks matters: being unable to show anything comes before loading. A failure
  // doesn't replace the page but puts an error with a retry above it, so banners, collections and
  // brands stay usable. Brands report their own failure only when there are none to show; a failed
  // refresh over existing brands goes unnoticed on the page.
  const renderBody = () => {
    if (!canShow) return <OfflinePanel />;
    if (isLoading) return <ZUDLoader iconSize="large" />;
    return (
      <ScrollView>
        {hasFailed && (
          <Error errorMsg={appStrings.errorboundaryproducts} tryAgainHandler={reload} />
        )}
        <View style={styles.grid}>
          {filter.subTypes.map(({ subTypeName, subTypeImage }) => (
            <Touchable
              key={subTypeName}
              style={styles.tile}
              onPress={() => openSubType(subTypeName)}
              testID="machineryType"
              accessibilityLabel={subTypeName}
            >
              <ZUDImage imageUrl={subTypeImage} imageStyle={styles.picture} resizeMode="cover" />
              <Text style={[globalStyles.defaultText, styles.name]} numberOfLines={1}>
                {subTypeName}
              </Text>
            </Touchable>
          ))}
        </View>
        <Banner banners={banners} place="Top" />
        <CollectionBlock number={1} settings={horizantalCollection1} />
        <Banner banners={banners} place="Middle" />
        <CollectionBlock number={2} settings={horizantalCollection2} />
        <Brands
          brands={brands}
          brandsFetchHasError={hasBrandsFailed && !brands.length}
          noOfBrandsToDisplay={6}
          renderFrom="farmMachinery"
          onBrandPressHandler={(brand) => dispatch(openBrand(brand, 'farmMachinery'))}
        />
        <Banner banners={banners} place="Bottom" />
        <CollectionBlock number={3} settings={horizantalCollection3} />
      </ScrollView>
    );
  };
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryproducts} header="white">
      {renderBody()}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 10 },
  tile: { width: '50%', padding: 5 },
  picture: { width: '100%', height: 170, borderRadius: 10 },
  name: { marginTop: 6, textAlign: 'center' },
  banner: { paddingHorizontal: 15, paddingVertical: 10 },
  bannerPicture: { width: '100%', borderRadius: 10 },
  card: { backgroundColor: appColors.white },
});
