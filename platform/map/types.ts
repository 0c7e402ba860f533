import type { StyleProp, ViewStyle } from 'react-native';

/** The middle of the first view and how far it reaches, in degrees. */
export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

/**
 * Pictures from above with an outline drawn over them. It can be moved and zoomed. What it needs is
 * loaded when one is first drawn.
 */
export interface PlotMapProps {
  region: MapRegion;
  /** GeoJSON text as the service sends it. One that can't be read leaves the map without it. */
  outline?: string | null;
  /** Address of the pictures' tiles, with {z}, {x} and {y}. */
  tiles: string;
  /** Who is to be named for the pictures. */
  attribution?: string;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
