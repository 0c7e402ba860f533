/*
 * Shows the store's brands as a grid with a sheet for all of them, and opens the one that is
 * pressed. `Brands` hands its tiles to `EntryGrid`, which passes a `close` function to those in
 * the sheet. That function decides the path of a press: without it the press goes to the caller's
 * handler, with it `openBrand` is dispatched here. `openBrand` logs the press and leads to the
 * native list or the web store.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Error, ErrorBoundary, Touchable, ZUDImage } from '@/components';
import { navigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { openInStoreTab } from '@/core/utils';

import { PRODUCTS_FROM } from '../constants';
import { logShopEvent } from '../productEvents';
import { selectHasNativeStore } from '../selectors';
import { clearProducts } from '../storeReducer';
import type { StoreBrand } from '../types';
import { EntryGrid } from './EntryGrid';

/** A brand as its grid hands it over. */
export interface PressedBrand {
  brandId: string;
  brandTitle: string;
  brandHandle?: string;
  brandUrl?: string | null;
}

/** Opens a brand's products, or its page in the web store. `eventFrom` names the screen. */
export const openBrand =
  ({ brandId, brandTitle, brandHandle, brandUrl }: PressedBrand, eventFrom: string): AppThunk =>
  (dispatch, getState) => {
    logShopEvent('mobile_app_brands', brandTitle, 'click', { brandHandle, eventFrom }, brandId);
    // Done before either way out, so the clearing precedes the opening of the list.
    dispatch(clearProducts({ type: PRODUCTS_FROM.OTHER }));
    if (selectHasNativeStore(getState())) {
      // From the home screen the list stands alone in its tab, so that Back leads there.
      navigate('VivuDavedTab', {
        screen: 'VivuDavedProductsList',
        params: { brandHandle, brandTitle: brandTitle || '', from: PRODUCTS_FROM.BRAND },
      });
    } else {
      // The brand's address may be null, which is turned into undefined for this call.
      openInStoreTab(brandUrl ?? undefined);
    }
  };

export function BrandTile({
  item,
  onBrandPressHandler,
}: {
  item: StoreBrand;
  onBrandPressHandler: (item: StoreBrand) => void;
}) {
  return (
    <Touchable
      style={styles.tile}
      onPress={() => onBrandPressHandler(item)}
      accessibilityLabel={item.title}
      testID="brandTile"
    >
      <ZUDImage imageUrl={item.imageUrl} imageStyle={styles.logo} />
    </Touchable>
  );
}

interface BrandsProps {
  brands?: readonly StoreBrand[];
  brandsFetchHasError?: boolean;
  hideViewAll?: boolean;
  /** Names the screen in the events. */
  renderFrom?: string;
  /** A press in the grid; `openBrand` does what most screens want. */
  onBrandPressHandler?: (brand: PressedBrand) => void;
  /**
   * The number of tiles handed to the grid as its `count`, 9 unless the caller says otherwise.
   */
  noOfBrandsToDisplay?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The makers whose products the store sells. */
export function Brands({
  brands = [],
  brandsFetchHasError = false,
  hideViewAll = false,
  renderFrom = '',
  onBrandPressHandler,
  noOfBrandsToDisplay = 9,
  containerStyle,
}: BrandsProps) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Offline with no brands, a failed fetch shows no error here. Online, or with brands already
  // loaded, it does.
  const hasFailed = brandsFetchHasError && (isOnline || brands.length > 0);

  const press = ({ id, title, name, url }: StoreBrand, close?: () => void) => {
    const brand = { brandId: id, brandTitle: title };
    if (!close) {
      // Without a handler the press does nothing. An empty or missing name becomes 'frontpage' and
      // a missing address an empty text, so the handler gets both as texts.
      onBrandPressHandler?.({ ...brand, brandHandle: name || 'frontpage', brandUrl: url || '' });
      return;
    }
    // The sheet is closed first, because `openBrand` moves to another screen.
    close();
    // Name and address go on as they are, without the fallbacks of the grid's path; `openBrand`
    // deals with a null address itself.
    dispatch(openBrand({ ...brand, brandHandle: name, brandUrl: url }, renderFrom));
  };
  return (
    <ErrorBoundary errorTitle={`${renderFrom} ${appStrings.errorboundaryhomebrands}`}>
      <EntryGrid
        title={appStrings.brands}
        sheetTitle={appStrings.allbrands}
        items={brands}
        count={noOfBrandsToDisplay}
        hideViewAll={hideViewAll}
        failure={
          hasFailed && (
            <Error errorMsg={appStrings.errorboundarycommonmessage} showTryAgain={false} />
          )
        }
        onViewAll={() =>
          logShopEvent('mobile_app_viewall', PRODUCTS_FROM.BRAND, 'view', {
            clickSource: renderFrom,
            viewAllType: 'brands',
            eventFrom: PRODUCTS_FROM.BRAND,
          })
        }
        renderTile={(item, close) => (
          <BrandTile item={item} onBrandPressHandler={() => press(item, close)} />
        )}
        style={containerStyle}
      />
    </ErrorBoundary>
  );
}

/**
 * Three tiles fit a row: each takes 30 % and a margin of 1.66 % on both sides, 99.96 % together. A
 * wider tile or margin would push the third one out.
 */
const styles = StyleSheet.create({
  tile: {
    width: '30%',
    height: 100,
    marginHorizontal: '1.66%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.sfBorder,
  },
  logo: { width: 80, height: 80 },
});
