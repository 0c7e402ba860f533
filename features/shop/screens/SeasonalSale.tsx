/*
 * Draws a sale page: an optional banner, the sale's categories and, when the settings switch it
 * on, one collection of products. The query fetches the categories, but they are read from the
 * store, so ones already kept can be drawn while a request runs or after it has failed. Without a
 * connection so far, the offline panel takes the place of the page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useOnceOnline, ZUDActivityIndicator, ZUDImage, ZUDScreen } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, isNarrowPhone } from '@/core/theme';

import { productsApiSlice } from '../api';
import { Categories } from '../components/Categories';
import { HorizantalCollection } from '../components/HorizantalCollection';
import { OfflinePanel } from '../components/OfflinePanel';
import { seperatorView } from '../helpers';
import { getCollectionListName } from '../productLists';
import {
  useGetNativeStorefrontAppSettings,
  useGetSeasonalSaleCategoriesFromState,
} from '../selectors';
import { getSettingsTitle } from '../storeSettings';

import { useReportedFailure } from '../useReportedFailure';

/**
 * Used as the query's argument and in the failure report, so that the report names the request
 * really made.
 */
const categoriesType = 'festival-seasonal-sale';

/** The page of a festival's or a season's sale. */
export default function SeasonalSale({ route }: ScreenProps<'SeasonalSale'>) {
  const { bannerMediaUrl } = route.params ?? {};
  const canAsk = useOnceOnline();
  // An empty language falls back to English as a missing one does, because of ||.
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  // Must be a list even before the first answer, as its length decides below between spinner,
  // error and content.
  const categories = useGetSeasonalSaleCategoriesFromState();
  const sale = useGetNativeStorefrontAppSettings().festivalSaleCollectionScreenConfig;
  const query = productsApiSlice.useGetSeasonalSaleCategoriesQuery(
    { categoriesType },
    { skip: !canAsk },
  );
  useReportedFailure(
    query,
    `seasonalsalescategoriesFetchAPI | API: ${apiEndpoints.getBrandsBasedOnTypeUrl}?showIn=${categoriesType}`,
  );

  // Spinner and error are for an empty store list only. With four categories kept, a failed
  // request gives isError true but !4 is false, so the four are drawn without an error. The
  // collection card needs both its switch and a handle, and the handle also yields the list name
  // under which the products are kept.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryproducts}>
      {canAsk ? (
        <ScrollView>
          {!!bannerMediaUrl && (
            <>
              <ZUDImage imageUrl={bannerMediaUrl} imageStyle={styles.banner} resizeMode="stretch" />
              {seperatorView({ height: 10 })}
            </>
          )}
          {query.isLoading && !categories.length ? (
            <ZUDActivityIndicator iconSize="large" />
          ) : (
            <Categories
              categoriesData={categories}
              renderFrom="seasonalSales"
              categoriesFetchHasError={query.isError && !categories.length}
            />
          )}
          {sale.enableFestivalSaleCollection && sale.handle && (
            <View style={styles.card}>
              <HorizantalCollection
                from={getCollectionListName(sale.handle)}
                collectionName={sale.handle}
                title={getSettingsTitle(sale.festivalSaleCollectionTitle, language)}
              />
            </View>
          )}
        </ScrollView>
      ) : (
        <OfflinePanel />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: isNarrowPhone ? 160 : 170 },
  card: { marginTop: 10, backgroundColor: appColors.white },
});
