/*
 * Draws a tick as a single filled path on a 24 by 24 grid, so a width and height of other sizes
 * scale it; without props it is black and 24 wide.
 */
import Svg, { Path } from 'react-native-svg';

import { appColors } from '@/core/theme';

interface TickIconSvgProps {
  width?: number;
  height?: number;
  fillColor?: string;
}

export function TickIconSvg({
  width = 24,
  height = 24,
  fillColor = appColors.black,
}: TickIconSvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Path
        fill={fillColor}
        d="M9.2 18.6a1.5 1.5 0 0 1-1.06-.44l-4.7-4.7a1.5 1.5 0 0 1 2.12-2.12l3.6 3.6 9.24-9.9a1.5 1.5 0 1 1 2.2 2.04L10.3 18.12a1.5 1.5 0 0 1-1.07.48z"
      />
    </Svg>
  );
}
