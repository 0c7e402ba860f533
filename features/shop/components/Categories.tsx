/*
 * Draws the store's categories as a grid of tiles and decides where a press on one leads. A press
 * first closes the sheet if the tile stood in it, then dispatches a thunk that logs the click and
 * picks between the store tab, a screen of its own and the product list. The thunk reads the state
 * at the moment of the press, so the tiles needn't subscribe to it. Whether a tile stood in the
 * sheet is known only from the close callback that the grid hands over.
 */
import { StyleSheet, View } from 'react-native';

import { Error, ErrorBoundary, TileName, Touchable, ZUDImage } from '@/components';
import { navigate } from '@/core/navigation';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions } from '@/core/theme';
import { openInStoreTab } from '@/core/utils';

import { PRODUCTS_FROM } from '../constants';
import { logShopEvent } from '../productEvents';
import { selectHasNativeStore } from '../selectors';
import { clearProducts } from '../storeReducer';
import type { StoreCategory } from '../types';
import { EntryGrid } from './EntryGrid';

/**
 * The backdrop takes the category's own colour, or the theme's where that is missing or empty.
 */
export function CategoryTile({
  productData: { imageUrl, color, title },
  onTilePress,
}: {
  productData: StoreCategory;
  onTilePress: () => void;
}) {
  return (
    <Touchable
      style={styles.tile}
      onPress={onTilePress}
      accessibilityLabel={title}
      testID="categoryTile"
    >
      <View style={[styles.place, { backgroundColor: color || appColors.solitude1 }]}>
        <ZUDImage imageUrl={imageUrl} imageStyle={styles.picture} resizeMode="cover" />
      </View>
      <TileName name={title} width={tileWidth} style={styles.title} />
    </Touchable>
  );
}

/** Two collections have screens of their own. */
function openCategory({ title = '' }: StoreCategory, categoryHandle: string | undefined) {
  // Handles are matched exactly, so any other one, undefined included, ends in the product list.
  if (categoryHandle === 'agri-implements') {
    navigate('FarmMachinery', { hasHeader: true, title });
  } else if (categoryHandle === 'festival-seasonal-sale') {
    navigate('SeasonalSale', { screenTitle: title });
  } else {
    openProducts(title, categoryHandle);
  }
}

const openProducts = (categoryTitle: string, categoryHandle: string | undefined) =>
  navigate('VivuDavedProductsList', {
    categoryTitle,
    categoryHandle,
    from: PRODUCTS_FROM.CATEGORY,
  });

const pressCategory =
  (category: StoreCategory, renderFrom: string, isInSheet: boolean): AppThunk =>
  (dispatch, getState) => {
    const { id, title, name, contextId, url } = category;
    // On "appHome" the handle is contextId, elsewhere it is name. It is logged and also drives the
    // choice of the screen.
    const categoryHandle = renderFrom === 'appHome' ? contextId : name;
    const eventFrom = isInSheet ? 'vivuDavedHomeViewAll' : renderFrom;
    logShopEvent('mobile_app_categories', title, 'click', { categoryHandle, eventFrom }, id);

    // Without a native store a press in the grid ends in the store tab and the product list stays
    // untouched. Presses in the sheet skip this check.
    if (!isInSheet && !selectHasNativeStore(getState())) {
      // The operator || also passes over empty strings, so an empty url falls back to the base
      // url, and an empty base url to undefined.
      const redirectUrl = url || getState().auth.vivuDavedBaseUrl || undefined;
      openInStoreTab(redirectUrl);
      return;
    }
    dispatch(clearProducts({ type: PRODUCTS_FROM.OTHER }));
    // From the sheet even the two special handles lead to the plain product list.
    if (isInSheet) openProducts(title, categoryHandle);
    else openCategory(category, categoryHandle);
  };

interface CategoriesProps {
  categoriesData?: readonly StoreCategory[];
  hideViewAll?: boolean;
  /** "appHome", "vivuDavedHome" or "seasonalSales". */
  renderFrom?: string;
  categoriesFetchHasError?: boolean;
}

/** The ways into the catalogue. */
export function Categories({
  categoriesData = [],
  hideViewAll = false,
  renderFrom = '',
  categoriesFetchHasError = false,
}: CategoriesProps) {
  const dispatch = useAppDispatch();
  const press = (category: StoreCategory, close?: () => void) => {
    // Closing comes first, or the sheet would still be open behind the new screen.
    close?.();
    dispatch(pressCategory(category, renderFrom, !!close));
  };
  return (
    <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
      <EntryGrid
        title={appStrings.categories}
        sheetTitle={appStrings.categories}
        items={categoriesData}
        count={9}
        hideViewAll={hideViewAll}
        failure={categoriesFetchHasError && <Error showTryAgain={false} />}
        onViewAll={() =>
          logShopEvent('mobile_app_viewall', PRODUCTS_FROM.CATEGORY, 'view', {
            clickSource: renderFrom,
            viewAllType: 'categories',
            eventFrom: PRODUCTS_FROM.CATEGORY,
          })
        }
        renderTile={(item, close) => (
          <CategoryTile productData={item} onTilePress={() => press(item, close)} />
        )}
      />
    </ErrorBoundary>
  );
}

/** The grid has margins of 10. */
const tileWidth = (deviceDimensions.deviceWidth - 20) * 0.28;

/**
 * A tile takes 28% and 2.66% on either side, 33.32% in all, so three fit in a row. tileWidth
 * repeats that share in points for the name: a device 380 wide gives 360 * 0.28 = 100.8.
 */
const styles = StyleSheet.create({
  tile: { width: '28%', marginHorizontal: '2.66%', alignItems: 'center' },
  place: { width: '100%', maxWidth: 105, aspectRatio: 1, borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  title: { marginTop: 6 },
});
