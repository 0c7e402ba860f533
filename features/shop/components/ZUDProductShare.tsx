/*
 * Turns a tap on the share icon into a link and hands that to the phone's share sheet. The thunk
 * `getLink` finds or requests the link; the component runs it and keeps `isBusy` set meanwhile,
 * which shows a spinner and blocks further taps.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon, Touchable } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, hitSlopFor, shadow } from '@/core/theme';
import { shareSheet } from '@/platform/share';

import { productsApiSlice } from '../api';
import { logShopEvent } from '../productEvents';
import type { StoreProduct } from '../types';

/** The product's own link, or one made now; undefined when none could be made. */
const getLink =
  (product: StoreProduct): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    // A link that came with the product saves the request.
    if (product.deepLinkUrl) return product.deepLinkUrl;
    // Without pictures `imageUrl` is undefined, and JSON leaves the key out.
    const body = {
      productId: product.productId,
      handleName: product.handle,
      utmSource: 'APP',
      utmMedium: 'DEEPLINK',
      utmCampaign: 'PRODUCT SHARE',
      title: product.productName,
      imageUrl: product.productImages[0],
    };
    // The result comes back as `data` or `error` and a failed request doesn't throw, hence the
    // check below in place of a catch. `track: false` keeps the result out of the store, as only
    // this call needs it.
    const { data, error } = await dispatch(
      productsApiSlice.endpoints.generateProductDeeplink.initiate(body, { track: false }),
    );
    if (error) {
      // For reading in the error record only: {"a":1} becomes {'a':1}, which is no longer JSON.
      const payload = JSON.stringify(body).replaceAll('"', "'");
      recordErrorHandler(
        error,
        `generateProductDeepLink | API: ${apiEndpoints.productShareDeepLinkUrl} | Payload: ${payload}`,
      );
    }
    return data?.shortlink;
  };

/** Shares a link to a product through the phone's share sheet. */
export function ZUDProductShare({ productDetails }: { productDetails: StoreProduct }) {
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  const onProductShare = async () => {
    setIsBusy(true);
    try {
      const { productId, productName } = productDetails;
      logShopEvent('mobile_app_share', 'productShare', 'share', { productId, productName });
      const link = await dispatch(getLink(productDetails));
      // Cleared before the share sheet opens, so the spinner covers only the making of the link
      // and not the time she takes to pick an app.
      setIsBusy(false);
      // No link means no sheet; `getLink` has recorded a request's error by then.
      if (link) await shareSheet.share(link);
    } catch (error) {
      recordErrorHandler(error, 'onProductShare');
      // Needed for a throw before the reset above; the button would otherwise stay disabled.
      setIsBusy(false);
    }
  };
  return (
    <Touchable
      style={[globalStyles.heartIconStyle, styles.disc]}
      disabled={isBusy}
      onPress={() => void onProductShare()}
      hitSlop={hitSlopFor(32)}
      testID="shareProduct"
      accessibilityLabel={appStrings.share}
      accessibilityState={{ busy: isBusy }}
    >
      {isBusy ? (
        <ActivityIndicator size={12} color={appColors.sfPrimaryColor} />
      ) : (
        <Icon set="community" name="share-variant-outline" size={18} color={appColors.grey} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ disc: { position: 'relative', ...shadow(4) } });
