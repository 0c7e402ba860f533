/*
 * Shows a parcel's scans in a sheet that slides in, with a cross above the panel. The parent owns
 * visibility, loading and data; the panel shows one of three things, tested in this order: the
 * loader, a text when there is nothing to tell, or the list. It fetches and sorts nothing, so
 * scans appear in the order they are given.
 */
import { StyleSheet, Text, View, ScrollView } from 'react-native';

import { BottomSheet, IconButton, ZUDLoader } from '@/components';
import { getMonthDateYear, getTimeOfDay } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';

import type { OrderScan } from '../types';

interface TrackingSheetProps {
  visible: boolean;
  onClose: () => void;
  isLoading: boolean;
  /** Undefined: there is nothing to tell. */
  scans: OrderScan[] | undefined;
}

/** Where a parcel has been. */
export function TrackingSheet({ visible, onClose, isLoading, scans }: TrackingSheetProps) {
  const renderContent = () => {
    // Tested first, so that scans left over from an earlier parcel are not shown while new ones
    // load.
    if (isLoading) return <ZUDLoader iconSize="large" />;
    // An empty array passes this test and gives an empty list, so a caller who wants the text must
    // hand over undefined.
    if (!scans) {
      return (
        <Text style={[globalStyles.defaultText, styles.nothing]}>{appStrings.notrackinginfo}</Text>
      );
    }
    // The scan's id is the React key and must be unique within the list.
    return (
      <ScrollView contentContainerStyle={styles.scans}>
        {scans.map((scan) => (
          <View key={scan.id} style={styles.scan} testID="scan">
            <View style={styles.when}>
              <Text style={[globalStyles.defaultText, styles.date]}>
                {getMonthDateYear(scan.statusDateTime)}
              </Text>
              <Text style={globalStyles.defaultSmallText}>{getTimeOfDay(scan.statusDateTime)}</Text>
            </View>
            <View style={styles.what}>
              <Text style={globalStyles.defaultText}>{scan.scanStatus}</Text>
              <Text style={[globalStyles.defaultSmallText, styles.place]}>
                {scan.statusLocation}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
    );
  };

  return (
    <BottomSheet visible={visible} onClose={onClose} animation="slide" style={styles.sheet}>
      <IconButton
        icon={{ name: 'close' }}
        label="close"
        onPress={onClose}
        color={appColors.white}
        style={styles.close}
      />
      <View style={styles.panel}>{renderContent()}</View>
    </BottomSheet>
  );
}

/**
 * The panel takes 60% of deviceHeight whatever it contains, so a height of 800 gives 480; a longer
 * list scrolls inside.
 */
const styles = StyleSheet.create({
  // The cross stands above the white panel.
  sheet: { backgroundColor: 'transparent' },
  close: { alignSelf: 'flex-end' },
  panel: {
    height: deviceDimensions.deviceHeight * 0.6,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: appColors.white,
  },
  nothing: { margin: 'auto', padding: 20, textAlign: 'center' },
  scans: { padding: 20, gap: 30 },
  scan: { flexDirection: 'row', gap: 15 },
  when: {
    width: '33%',
    borderRightWidth: 1,
    borderRightColor: appColors.borderColor,
  },
  what: { flex: 1, gap: 2 },
  date: { color: appColors.mediumGreen },
  place: { color: appColors.nevada },
});
