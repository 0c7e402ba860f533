/*
 * Two media symbols that share one frame: a stroked outline and a small solid part, both in the
 * primary colour on an 18 by 18 grid. Each symbol hands its two path strings to the frame and
 * passes its own props through.
 */
import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

import { appColors } from '@/core/theme';

const line = {
  stroke: appColors.sfPrimaryColor,
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

type SvgProps = ComponentProps<typeof Svg>;

/** An outline with one filled part. */
function OutlineSvg({ outline, filled, ...svg }: SvgProps & { outline: string; filled: string }) {
  // The caller's props come after the defaults, so a width or height given there wins over 18. The
  // outline sets no fill of its own and stays hollow through the fill="none" it inherits.
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" {...svg}>
      <Path {...line} d={outline} />
      <Path fill={appColors.sfPrimaryColor} d={filled} />
    </Svg>
  );
}

/** A clapper board with a play mark. */
export const VideoSvg = (props: SvgProps) => (
  <OutlineSvg
    outline="M2 6.5h14v7.75A1.75 1.75 0 0 1 14.25 16H3.75A1.75 1.75 0 0 1 2 14.25V3.75C2 2.78 2.78 2 3.75 2h10.5C15.22 2 16 2.78 16 3.75V6.5M5.5 6.5 7.75 2M10.25 6.5 12.5 2"
    filled="M7.5 9.1v4.3c0 .3.33.48.58.32l3.3-2.15a.38.38 0 0 0 0-.64L8.08 8.78a.38.38 0 0 0-.58.32z"
    {...props}
  />
);

/** A picture with a plus mark. */
export const GallarySvg = (props: SvgProps) => (
  <OutlineSvg
    outline="M10 2.5H3.75C2.78 2.5 2 3.28 2 4.25v10c0 .97.78 1.75 1.75 1.75h10c.97 0 1.75-.78 1.75-1.75V8M2.5 14.5l3.7-4.2a1 1 0 0 1 1.5 0l1.9 2.1 1.3-1.3a1 1 0 0 1 1.45.04l2.9 3.2M14 1.5v5M11.5 4h5"
    filled="M6 5.5a1.25 1.25 0 1 1 0 2.5 1.25 1.25 0 0 1 0-2.5z"
    {...props}
  />
);
