/*
 * Shows one product with its pictures, variants, offers, description and related products, and a
 * bar for buying it. `ProductDetail` keys the content by the route's ids, `LoadedProduct` fetches
 * the product and picks between page, spinner, offline panel and error, and `ProductPage` draws
 * the result. The chosen variant is shared state of the page: pictures, title, chips and buy bar
 * all receive it, so they change together. The storefront settings decide which of the related
 * sections appear.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BottomSheet, Error, ZUDActivityIndicator, ZUDScreen } from '@/components';
import { logProductViewedEventIntoGA4 } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { AddressBar } from '@/features/cart';

import { BuyBar } from '../components/BuyBar';
import { OfflinePanel } from '../components/OfflinePanel';
import { MostYieldCropsArea, RecommendedProducts } from '../components/PersonalRails';
import { Description, Offers, ProductTitle, VariantChips } from '../components/ProductFacts';
import { ProductImages } from '../components/ProductImages';
import { SheetCloser, SimilarProducts } from '../components/SimilarProducts';
import { PRODUCTS_FROM } from '../constants';
import { seperatorView } from '../helpers';
import { openTextLink } from '../openTextLink';
import { getProductEventData, getViewedProductData, logShopEvent } from '../productEvents';
import { useGetNativeStorefrontAppSettings } from '../selectors';
import { getSettingsTitle } from '../storeSettings';
import type { ProductVariant, StoreId, StoreProduct } from '../types';
import { useProduct, useVariants } from '../useProduct';
import { useSimilarProducts } from '../useSimilarProducts';
import { useWishlistForHearts } from '../wishlist';

/**
 * Two routes share this screen. The route's name is later used to tell whether the page was opened
 * from the main stack.
 */
type DetailProps = ScreenProps<'ProductDetail'> | ScreenProps<'SingleProductDetail'>;

interface ProductPageProps {
  product: StoreProduct;
  from: string;
  /**
   * The variant to start with; it is passed on only when the page was opened through a deep link.
   */
  variantId?: StoreId;
  /**
   * Whether opening the page counts as a product view. It comes from `trackProductViewedEvent`,
   * which is false unless the caller sets it, as the promotional banner does.
   */
  tellsView: boolean;
  isFromMainStack: boolean;
}

/** All that the store says of a product, and the way to buy it. */
function ProductPage({ product, from, variantId, tellsView, isFromMainStack }: ProductPageProps) {
  const dispatch = useAppDispatch();
  useWishlistForHearts();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage) || 'en';
  const hasAddresses = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.enableAddressScreen,
  );
  const config = useGetNativeStorefrontAppSettings().productDetailsScreenConfig;
  const { variants, variant, isSoldOut, choose } = useVariants(product, variantId);
  // A hook has to run on every render, so the setting changes the argument instead of guarding the
  // call. The result feeds both the section in the page and the sheet.
  const similar = useSimilarProducts(config.displaySimilarProductsSec ? product.productId : '');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // The sheet would lie over the page that one of its cards, or a push, opens.
  useFocusEffect(useCallback(() => () => setIsSheetOpen(false), []));

  // Depends on the product's id alone, so choosing another variant or receiving a fresh copy of
  // the same product doesn't count as a second view. `isSoldOut` is therefore the value from the
  // render in which the product first appeared.
  useEffect(() => {
    if (!tellsView) return;
    const event = { ...getViewedProductData(product, from), productSoldOut: isSoldOut };
    logProductViewedEventIntoGA4(event);
    logShopEvent('store_product_viewed', product.productName, 'view', event);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each product
  }, [product.productId]);

  const chooseVariant = (pressed: ProductVariant) => {
    // Price, title and availability come from the pressed variant, not from `variant`, which still
    // holds the earlier choice at this point.
    logShopEvent('store_product_variants_list', product.productName, 'click', {
      productId: product.productId,
      productName: product.productName,
      productPrice: pressed.price,
      productVariantId: pressed.id,
      productVariantTitle: pressed.title,
      productSoldOut: !pressed.isVariantAvailForSale,
      eventFrom: from,
    });
    choose(pressed.id);
  };
  const viewSimilarProductsHandler = () => {
    logShopEvent('store_product_view_similar', product.productName, 'click', {
      ...getProductEventData(product),
      eventFrom: from,
    });
    setIsSheetOpen(true);
  };
  // A link that makes `openTextLink` throw is recorded, and the page stays as it was.
  const onLinkPress = (link: string) => {
    try {
      dispatch(openTextLink(link, { navigationSource: 'productDetail', browserTitle: '' }));
    } catch (error) {
      recordErrorHandler(error, 'productDetailHrefHandler');
    }
  };
  // One element is placed twice, in the page and in the sheet. React mounts a separate instance
  // for each, but both receive the same `similar`, so opening the sheet needs no request of its
  // own.
  const similarProducts = <SimilarProducts {...{ product, similar, from, isFromMainStack }} />;
  // Props common to the two rails below, spread into each so that they treat the open product and
  // the stack alike.
  const rail = { hideVariantPopUp: true, productId: product.productId, isFromMainStack };

  // `BuyBar` stands outside the `ScrollView` and so stays in view while the page scrolls. The
  // similar products setting governs both the section and the button on the pictures: without it
  // `onViewSimilar` is undefined. Rail titles fall back to the app's strings only when the
  // settings give null or undefined, because `??` lets an empty title through.
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>
        {hasAddresses && <AddressBar />}
        <ProductImages
          {...{ product, variant, isSoldOut, from }}
          onViewSimilar={config.displaySimilarProductsSec ? viewSimilarProductsHandler : undefined}
        />
        {seperatorView({ height: 8 })}
        <ProductTitle product={product} variant={variant} />
        {seperatorView({ height: 8 })}
        <VariantChips variants={variants} chosen={variant} onChoose={chooseVariant} />
        {!!product.offers?.length && (
          <>
            {seperatorView({ height: 8 })}
            <Offers offers={product.offers} />
          </>
        )}
        {seperatorView({ height: 8 })}
        <Description html={product.productDescription} onLinkPress={onLinkPress} />
        {config.displaySimilarProductsSec && (
          <>
            {seperatorView({ height: 8 })}
            {similarProducts}
          </>
        )}
        {config.displayPopularInUrAreaSec && (
          <>
            {seperatorView({ height: 10 })}
            <View style={styles.card}>
              <MostYieldCropsArea
                {...rail}
                title={
                  getSettingsTitle(config.popularCollectionTitle, language) ??
                  appStrings.popularCollectionTitle
                }
              />
            </View>
          </>
        )}
        {config.displayRecomm4uSec && (
          <>
            {seperatorView({ height: 10 })}
            <View style={styles.card}>
              <RecommendedProducts
                {...rail}
                title={
                  getSettingsTitle(config.recommendedCollectionTitle, language) ??
                  appStrings.recommendedforyou
                }
              />
            </View>
          </>
        )}
        {seperatorView({ height: 8 })}
      </ScrollView>
      <BuyBar product={product} variant={variant} from={from} />
      {isSheetOpen && (
        <BottomSheet visible onClose={() => setIsSheetOpen(false)} animation="slide">
          <SheetCloser onPress={() => setIsSheetOpen(false)} />
          {similarProducts}
        </BottomSheet>
      )}
    </View>
  );
}

function LoadedProduct({ navigation, route }: DetailProps) {
  // The params may be missing altogether, and the empty object lets the defaults below apply.
  const params = route.params ?? {};
  const { from = PRODUCTS_FROM.OTHER, trackProductViewedEvent = false } = params;
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const { product, isLoading, reload } = useProduct(params);

  // The product is checked first, so one that is already available shows even while loading goes
  // on or the network is gone. The spinner comes next, and the offline panel is reached only when
  // nothing is loading.
  if (product) {
    return (
      <ProductPage
        product={product}
        from={from}
        variantId={params.fromDeepLink ? params.variantId : undefined}
        tellsView={trackProductViewedEvent}
        isFromMainStack={route.name === 'SingleProductDetail'}
      />
    );
  }
  if (isLoading) return <ZUDActivityIndicator iconSize="large" />;
  if (!isOnline) return <OfflinePanel />;
  // Where `useProduct` offers no `reload`, the retry button leads back to the previous screen.
  return (
    <View style={styles.failure}>
      <Error
        errorMsg={appStrings.errorboundaryproducts}
        tryAgainHandler={reload ?? navigation.goBack}
      />
    </View>
  );
}

/** The page of one product, in the store tab and above the other tabs. */
export default function ProductDetail(props: DetailProps) {
  // All three go into the key, and missing ones appear as text: product 12 alone gives
  // `12/undefined/undefined`. When one changes, `LoadedProduct` is mounted anew, so the chosen
  // variant and the open sheet of the earlier product don't carry over.
  const { productId, productHandle, variantId } = props.route.params ?? {};
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryinappnotification}>
      {/* A link can bring another product to the open page. */}
      <LoadedProduct key={`${productId}/${productHandle}/${variantId}`} {...props} />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { backgroundColor: appColors.white },
  failure: { flex: 1, justifyContent: 'center' },
});
