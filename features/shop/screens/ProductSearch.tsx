/*
 * Draws the product search page: a search bar, and below it suggestion rails, the results or an
 * offline panel. The hook useProductSearch owns the typed or spoken text, the query and its
 * results, while this screen decides what is shown and where a tap leads. Both ways out of the
 * results, one product or the whole list, log an event, remember the query and then navigate.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, useOnceOnline, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { OfflinePanel } from '../components/OfflinePanel';
import {
  MostYieldCropsArea,
  RecommendedProducts,
  TopSearchedProducts,
} from '../components/PersonalRails';
import { RecentSearches } from '../components/RecentSearches';
import { ProductSearchBar, SearchBand } from '../components/SearchBand';
import { SearchResults } from '../components/SearchResults';
import { PRODUCTS_FROM } from '../constants';
import { seperatorView } from '../helpers';
import { logShopEvent } from '../productEvents';
import { useGetNativeStorefrontAppSettings } from '../selectors';
import { addRecentSearch, clearProducts } from '../storeReducer';
import type { StoreProduct } from '../types';
import { useProductSearch } from '../useProductSearch';

/**
 * Travels with both navigations; the list screen sees this value and then takes searchKey, not
 * handles, as the thing to ask for.
 */
const from = PRODUCTS_FROM.SEARCH;

/**
 * One instance serves one routed phrase: ProductSearch keys it by searchPhrase, so another phrase
 * mounts a fresh Search and the state of its hooks starts over.
 */
function Search({ navigation, route }: ScreenProps<'ProductSearch'>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const canAsk = useOnceOnline();
  // The settings must hold productSearchScreenConfig, since taking a flag off undefined would
  // throw while drawing.
  const { enableTopSearchProductsSection } =
    useGetNativeStorefrontAppSettings().productSearchScreenConfig;
  const search = useProductSearch(route.params?.searchPhrase);
  const { query, isVoiceBased } = search;

  // Shared by openProduct and showAll, so that a query enters the recent searches when it led
  // somewhere, not at every keystroke. The voice mark is dropped afterwards; the event already
  // logged has the value read at drawing.
  const keepSearch = () => {
    dispatch(addRecentSearch({ searchKey: query }));
    search.forgetVoice();
  };
  const openProduct = ({ productId, productName, position }: StoreProduct) => {
    logShopEvent('store_product_search', query, 'single product', {
      position: position ? position + 1 : -1,
      productId,
      productName,
      isVoiceBased,
    });
    keepSearch();
    navigation.navigate('ProductDetail', {
      productId,
      isFetch: false,
      from,
      trackProductViewedEvent: true,
    });
  };
  // Hands the query to the list screen as searchKey. The list kept under OTHER is emptied before
  // that screen opens.
  const showAll = () => {
    logShopEvent('store_product_search', query, 'all product', { isVoiceBased });
    dispatch(clearProducts({ type: PRODUCTS_FROM.OTHER }));
    keepSearch();
    navigation.navigate('VivuDavedProductsList', { from, searchKey: query, initialFetch: false });
  };

  // The rails and the offline panel depend on canAsk, the results on showsResults alone. With
  // canAsk false and showsResults true, for example, neither rails nor panel are drawn, just the
  // results.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      <SearchBand top={top}>
        <View style={styles.band}>
          <IconButton
            icon={{ name: 'arrow-back' }}
            label={appStrings.back}
            color={appColors.white}
            onPress={navigation.goBack}
          />
          <View style={styles.box}>
            <ProductSearchBar searchPhrase={search.text} onSearchHandler={search.onSearchHandler} />
          </View>
        </View>
      </SearchBand>
      <View style={styles.page}>
        {canAsk ? (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <RecentSearches onPress={search.searchAgain} />
            {enableTopSearchProductsSection && (
              <>
                {seperatorView({ height: 8 })}
                <TopSearchedProducts />
              </>
            )}
            {seperatorView({ height: 8 })}
            <MostYieldCropsArea />
            {seperatorView({ height: 8 })}
            <RecommendedProducts />
          </ScrollView>
        ) : (
          !search.showsResults && <OfflinePanel />
        )}
        {search.showsResults && (
          <SearchResults
            query={query}
            results={search.results}
            onProduct={openProduct}
            onShowAll={showAll}
          />
        )}
      </View>
    </ZUDScreen>
  );
}

/** Finds products by a typed or spoken text. */
export default function ProductSearch(props: ScreenProps<'ProductSearch'>) {
  // Another spoken phrase begins anew.
  return <Search key={props.route.params?.searchPhrase} {...props} />;
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', paddingLeft: 5 },
  box: { flex: 1 },
  page: { flex: 1 },
  content: { paddingBottom: 70, backgroundColor: appColors.white },
});
