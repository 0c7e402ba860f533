/*
 * Draws four icons as vector shapes. Each drawing has its own viewBox and is scaled to the given
 * size with its proportions kept, so the default 28 by 28 square isn't filled in height: a viewBox
 * of 24 by 22 is drawn 28 wide and about 25.7 high, centred. The framed shapes use the even-odd
 * rule, which turns the inner outline of a path into a hole.
 */
import type { ComponentProps } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { appColors } from '@/core/theme';

/**
 * For icons coloured through one value. BazaarSvg uses it as the fill of the figures and again as
 * the stroke of the lines between them, where the fill is switched off.
 */
interface FilledIconProps {
  width?: number;
  height?: number;
  fillColor?: string;
}

/** News: a message with two rows of text. Drawing attributes go over the defaults. */
export const TivoranSvg = (props: ComponentProps<typeof Svg>) => (
  <Svg width={28} height={28} viewBox="0 0 24 22" fill={appColors.sfPrimaryColor} {...props}>
    <Path
      fillRule="evenodd"
      d="M3 0h18a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3H9l-6 5v-5a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3Zm0 2a1 1 0 0 0-1 1v11a1 1 0 0 0 1 1h2v2.800L8.3 15H21a1 1 0 0 0 1-1V3a1 1 0 0 0-1-1Z"
    />
    <Circle cx={6} cy={6} r={1.4} />
    <Rect x={9} y={5} width={10} height={2} rx={1} />
    <Circle cx={6} cy={11} r={1.4} />
    <Rect x={9} y={10} width={10} height={2} rx={1} />
  </Svg>
);

/** Short videos: a screen that plays. */
export const BytesSvg = ({
  width = 28,
  height = 28,
  fillColor = appColors.sfSecondaryColor,
}: FilledIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 20" fill={fillColor}>
    <Path
      fillRule="evenodd"
      d="M3 0h18a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3Zm0 2a1 1 0 0 0-1 1v14a1 1 0 0 0 1 1h18a1 1 0 0 0 1-1V3a1 1 0 0 0-1-1Z"
    />
    <Path d="M9.5 5.800v8.400a.8.8 0 0 0 1.2.7l6.8-4.200a.8.8 0 0 0 0-1.400l-6.8-4.200a.8.8 0 0 0-1.2.7Z" />
  </Svg>
);

/** The farmer's own posts: what was written, on its way up. */
export const MypostsSvg = ({
  width = 28,
  height = 28,
  fill = 'none',
  stroke,
}: {
  /**
   * Scales the line too: at 28 wide, the 22 units of the viewBox make a stroke of 2 about 2.5
   * thick.
   */
  width?: number;
  height?: number;
  fill?: string;
  /**
   * Has no default. With the fill at 'none' as well, leaving it out draws nothing visible, so
   * callers need to pass a colour.
   */
  stroke?: string;
}) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 22 21"
    fill={fill}
    stroke={stroke}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M12 16H7l-4 3v-3a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v6M6 6h9M6 10.500h5M17.5 20v-7M14.5 15.500l3-3 3 3" />
  </Svg>
);

/** The classifieds: two people and what passes between them. */
export const BazaarSvg = ({
  width = 28,
  height = 28,
  fillColor = appColors.sfSecondaryColor,
}: FilledIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 26 24.98" fill={fillColor}>
    <Circle cx={4.5} cy={5.5} r={3} />
    <Path d="M0 16.500v-3A3.5 3.5 0 0 1 3.5 10h2A3.5 3.5 0 0 1 9 13.500v3Z" />
    <Circle cx={21.5} cy={5.5} r={3} />
    <Path d="M17 16.500v-3a3.5 3.5 0 0 1 3.5-3.500h2a3.5 3.5 0 0 1 3.5 3.500v3Z" />
    <Path
      fill="none"
      stroke={fillColor}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M10.5 1h5M10.5 3.800h5M10.5 1h1.200a2.4 2.4 0 0 1 0 5.400h-1.200l4 4M6 19.500c3.5 4.5 10.5 4.5 14 0M20.5 22.800v-3.600H17"
    />
  </Svg>
);
