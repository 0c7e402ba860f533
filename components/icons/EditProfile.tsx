/*
 * Draws an edit symbol as one SVG path on a 24 by 24 grid, scaled to the width and height it is
 * given, 16 by default.
 */
import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

import { appColors } from '@/core/theme';

/** A pencil over a line. */
export function EditProfile({
  width = 16,
  height = 16,
  fill = appColors.sfPrimaryColor,
}: Pick<ComponentProps<typeof Svg>, 'width' | 'height' | 'fill'>) {
  // The evenodd rule cuts the inner outlines out of the pencil, so the background shows through
  // them.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        fill={fill}
        fillRule="evenodd"
        d="M15.7 3.3a2.4 2.4 0 0 1 3.4 0l1.6 1.6a2.4 2.4 0 0 1 0 3.4L9.9 19.1a1 1 0 0 1-.5.27l-5.2 1.1a.55.55 0 0 1-.66-.66l1.1-5.2a1 1 0 0 1 .27-.5zM14.5 7.3 6.5 15.3l-.7 2.9 2.9-.7 8-8zm2.6-2.6L15.9 5.9l2.2 2.2 1.2-1.2a.4.4 0 0 0 0-.56l-1.64-1.64a.4.4 0 0 0-.56 0zM12.5 19.5H20a1 1 0 1 1 0 2h-7.5a1 1 0 1 1 0-2z"
      />
    </Svg>
  );
}
