/*
 * Lays out the components that report progress, emptiness and failure, each under its own title
 * and with fixed values. There is no state: the only thing that happens is that one child throws
 * while it is drawn, which makes the boundary around it show its fallback.
 */
import { StyleSheet, View } from 'react-native';

import {
  Error,
  ErrorBoundary,
  TickIconSvg,
  Whoops,
  ZUDActivityIndicator,
  ZUDLoader,
  ZUDOverlayIndicator,
  ZUDProgressBar,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions } from '@/core/theme';

import { Specimen } from '../Specimen';

/**
 * The return type never lets this stand as a component although it returns nothing to draw.
 * Throwing during render matters: React error boundaries don't catch what is thrown in event
 * handlers or in later asynchronous work.
 */
function Broken(): never {
  // Error is the imported component in this module, so the built-in class has to be reached
  // through globalThis.
  throw new globalThis.Error('Drawn to fail');
}

export function FeedbackSection() {
  return (
    <>
      <Specimen title="ZUDLoader, ZUDActivityIndicator, TickIconSvg" style={styles.row}>
        <ZUDLoader />
        <ZUDActivityIndicator />
        <ZUDActivityIndicator iconSize="large" />
        <TickIconSvg width={36} height={36} fillColor={appColors.sfPrimaryColor} />
      </Specimen>
      <Specimen title="ZUDProgressBar" style={styles.bars}>
        <ZUDProgressBar progressData={0} />
        <ZUDProgressBar progressData={0.35} />
        <ZUDProgressBar progressData={1} />
      </Specimen>
      <Specimen title="Whoops">
        <Whoops title={appStrings.nopostsfound} />
      </Specimen>
      <Specimen title="Error">
        <Error />
      </Specimen>
      <Specimen title="Error without another try">
        <Error errorMsg={appStrings.errorboundaryproducts} showTryAgain={false} />
      </Specimen>
      <Specimen title="ErrorBoundary" style={styles.boundary}>
        <ErrorBoundary errorTitle={appStrings.errorboundaryweather}>
          <Broken />
        </ErrorBoundary>
      </Specimen>
      <Specimen title="ZUDOverlayIndicator" style={styles.overlay}>
        <View style={styles.below} />
        <ZUDOverlayIndicator />
      </Specimen>
    </>
  );
}

/**
 * The overlay specimen gets the height of the device, and the coloured view in it fills that with
 * flex: 1, so the indicator has something visible to lie over. Without the fixed height the
 * flexible view would have nothing to fill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bars: { gap: 10 },
  boundary: { minHeight: 140 },
  overlay: { height: deviceDimensions.deviceHeight },
  below: { flex: 1, backgroundColor: appColors.lightGreen },
});
