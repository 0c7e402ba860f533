import { Camera, Map } from '@maplibre/maplibre-react-native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { getBounds, makeMapStyle } from './mapStyle';
import type { PlotMapProps } from './types';

export type * from './types';

export function PlotMap({
  region,
  outline,
  tiles,
  attribution,
  accessibilityLabel,
  style,
  testID,
}: PlotMapProps) {
  const mapStyle = useMemo(
    () => makeMapStyle({ tiles, attribution, outline }),
    [tiles, attribution, outline],
  );
  return (
    <View style={style} accessibilityLabel={accessibilityLabel} testID={testID}>
      {/* A texture moves with the dialog that holds it; a surface of its own would lie over it. */}
      <Map mapStyle={mapStyle} androidView="texture" logo={false} attribution={!!attribution}>
        <Camera initialViewState={{ bounds: getBounds(region) }} />
      </Map>
    </View>
  );
}
