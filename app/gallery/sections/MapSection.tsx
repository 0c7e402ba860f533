/*
 * Draws one fixed plot on a map that fills the section, with the outline passed as GeoJSON text.
 */
import { StyleSheet } from 'react-native';

import { deployment } from '@/core/config/deployment';
import { PlotMap } from '@/platform/map';

const region = {
  latitude: 17.2473,
  longitude: 80.1514,
  latitudeDelta: 0.004,
  longitudeDelta: 0.004,
};
/**
 * GeoJSON puts longitude before latitude, unlike the region above. The ring must end on the point
 * it starts from, here 80.1506, 17.2481.
 */
const corners = [
  [80.1506, 17.2481],
  [80.1521, 17.2483],
  [80.1524, 17.247],
  [80.1512, 17.2464],
  [80.1504, 17.2468],
  [80.1506, 17.2481],
];
const outline = JSON.stringify({ type: 'Polygon', coordinates: [corners] });

export const MapSection = () => (
  <PlotMap
    region={region}
    outline={outline}
    tiles={deployment.satelliteTilesUrl}
    accessibilityLabel="plot"
    testID="plotMap"
    style={styles.map}
  />
);

const styles = StyleSheet.create({ map: { flex: 1 } });
