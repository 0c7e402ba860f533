/*
 * Lists products page by page for whichever source the route names. The source decides which value
 * must be there before anything is asked: a search text, a product, a user or at least one handle.
 * The same values then form the question and the page request, and the grid draws the answer below
 * an optional campaign image.
 */
import { StyleSheet, View } from 'react-native';

import { useOnceOnline, usePages, ZUDImage, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, isNarrowPhone } from '@/core/theme';

import { OfflinePanel } from '../components/OfflinePanel';
import { ProductGrid } from '../components/ProductGrid';
import { PRODUCTS_FROM } from '../constants';
import { fetchProductsPage, isPersonalSource } from '../productPages';

import { getProductKey } from '../productLists';

/** All products of a collection, a brand, a search or one of the lists made for the farmer. */
export default function VivuDavedProductsList({ route }: ScreenProps<'VivuDavedProductsList'>) {
  // The empty defaults are falsy, so a search without text or a similar list without a product
  // asks nothing.
  const {
    from = PRODUCTS_FROM.OTHER,
    categoryHandle,
    brandHandle,
    dyCollectionHandle,
    searchKey = '',
    productId = '',
    notificationImage,
  } = route.params ?? {};
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.userId);
  const canAsk = useOnceOnline();

  // Drops missing handles and repeated ones: "seeds" as both category and brand leaves ["seeds"],
  // and that one handle is sent once.
  const handles = [...new Set([categoryHandle, brandHandle, dyCollectionHandle])].filter(
    (handle): handle is string => !!handle,
  );
  // A search needs its text and similar products their product id; personal lists need the user,
  // and the rest a handle. The ?? matters: an empty search text stays empty and stops the request,
  // where || would go on to the user or the handles.
  const has =
    {
      [PRODUCTS_FROM.SEARCH as string]: searchKey,
      [PRODUCTS_FROM.SIMILAR as string]: productId,
    }[from] ?? (isPersonalSource(from) ? userId : handles.length);
  // The question carries what tells one list from another, so a new value in the source, text,
  // product or handles makes a different question. Keep it in step with what loadPage sends.
  const pages = usePages({
    question: canAsk && !!has && [from, searchKey, productId, ...handles],
    loadPage: (page, signal) =>
      dispatch(fetchProductsPage({ from, handles, searchKey, productId }, page, signal)),
    getKey: getProductKey,
    quiet: true,
  });

  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      {canAsk ? (
        <ProductGrid
          pages={pages}
          from={from}
          label="listingProductCardView"
          header={
            notificationImage ? (
              <View style={styles.band}>
                <ZUDImage
                  imageUrl={notificationImage}
                  imageStyle={styles.campaign}
                  resizeMode="stretch"
                />
              </View>
            ) : undefined
          }
        />
      ) : (
        <OfflinePanel />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  band: { padding: 10, backgroundColor: appColors.sfPrimaryColor },
  campaign: { width: '100%', height: isNarrowPhone ? 150 : 160, borderRadius: 10 },
});
