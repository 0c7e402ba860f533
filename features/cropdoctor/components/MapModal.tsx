/*
 * Lays a card over the screen with the map of a plot, a close button and, if there are any, one
 * banner. The state of the read decides what fills the middle: the map once there is data, an
 * error with a retry after a failure, a spinner until then. The parent owns the read and the
 * visibility; the overlay is visible for as long as this is mounted, so closing means that the
 * parent stops rendering it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Error, IconButton, Overlay, ZUDActivityIndicator, type Read } from '@/components';
import { deployment } from '@/core/config/deployment';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import type { BannerData } from '@/features/shop';
import { PlotMap } from '@/platform/map';

import type { MapDetails } from '../types';

import { MapBanner } from './MapBanner';

interface MapModalProps {
  onClose: () => void;
  /**
   * Data is looked at before the failure, so a plot that is there stays on the map even if
   * hasFailed is set.
   */
  plot: Read<MapDetails>;
  /**
   * May be empty: then no banner is drawn and the map takes the room.
   */
  bannersData: readonly BannerData[];
  onBannerPress: (banner: BannerData) => void;
}

/** The plot from above, with its outline. */
export function MapModal({ onClose, plot, bannersData, onBannerPress }: MapModalProps) {
  // Added to a margin of 10 so that the card keeps clear of the notch and the system bars: an
  // inset of 44 gives 54.
  const { top, bottom } = useSafeAreaInsets();
  // Drawn by lot once: a banner that changes under the finger opens the wrong page.
  const [lot] = useState(Math.random);
  // The lot is at least 0 and below 1, so the index stays inside the list: 0.7 among three banners
  // gives 2. In an empty list it points at nothing and banner is undefined. The lot is fixed but
  // the list isn't, so a list of another length can still move the choice.
  const banner = bannersData[Math.floor(lot * bannersData.length)];

  return (
    <Overlay visible onBackButton={onClose}>
      <View style={[styles.card, { marginTop: 10 + top, marginBottom: 10 + bottom }]}>
        <View style={styles.heading}>
          <IconButton
            icon={{ name: 'close' }}
            size={isNarrowPhone ? 24 : 26}
            label={appStrings.close}
            testID="closeMap"
            onPress={onClose}
          />
          <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
            {appStrings.locationdetails}
          </Text>
        </View>
        <View style={styles.map}>
          {plot.data ? (
            <PlotMap
              region={{
                latitude: plot.data.input_Latitude,
                longitude: plot.data.input_Langitude,
                latitudeDelta: plot.data.latitudeDelta,
                longitudeDelta: plot.data.longitudeDelta,
              }}
              outline={plot.data.plotBoundaryJson}
              tiles={deployment.satelliteTilesUrl}
              accessibilityLabel={appStrings.locationdetails}
              testID="plotMap"
              style={styles.fill}
            />
          ) : plot.hasFailed ? (
            <Error errorMsg={appStrings.errorfetchusermap} tryAgainHandler={plot.reload} />
          ) : (
            <ZUDActivityIndicator iconSize="large" />
          )}
        </View>
        {banner && <MapBanner bannerData={banner} onBannerClick={onBannerPress} />}
      </View>
    </Overlay>
  );
}

/**
 * The map has to stretch through flex, as it is given no height of its own, and the hidden
 * overflow cuts the contents to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: 10,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { color: appColors.sfPrimaryColor },
  map: { flex: 1, justifyContent: 'center', marginHorizontal: 10, marginBottom: 10 },
  fill: { flex: 1 },
});
