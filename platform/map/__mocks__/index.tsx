/*
 * Draws an empty view with the label and test ID, without MapLibre.
 */
import { View } from 'react-native';
import type { PlotMapProps } from '../types';

export const PlotMap = ({ accessibilityLabel, testID }: PlotMapProps) => (
  <View accessibilityLabel={accessibilityLabel} testID={testID} />
);
