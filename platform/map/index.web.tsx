/// <reference types="expo/types" />
import { useEffect, useRef, useState } from 'react';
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
  const place = useRef<HTMLDivElement>(null);
  const bounds = getBounds(region).join();
  const [, setFailure] = useState();

  useEffect(() => {
    let map: import('maplibre-gl').Map | undefined;
    let isGone = false;
    const draw = async () => {
      const { Map } = await import('maplibre-gl');
      await import('maplibre-gl/dist/maplibre-gl.css');
      if (isGone || !place.current) return;
      map = new Map({
        container: place.current,
        style: makeMapStyle({ tiles, attribution, outline }),
        bounds: bounds.split(',').map(Number) as [number, number, number, number],
        attributionControl: attribution ? { compact: true } : false,
      });
    };
    // Thrown while drawing, a failure reaches the section's own boundary.
    draw().catch((error) =>
      setFailure(() => {
        throw error;
      }),
    );
    return () => {
      isGone = true;
      map?.remove();
    };
  }, [tiles, attribution, outline, bounds]);

  return (
    <View style={style} accessibilityLabel={accessibilityLabel} testID={testID}>
      <div ref={place} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}
