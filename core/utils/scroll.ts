import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';

/** How far down a page the reader is, when that is worth an event. */
export function getScrollDepth({
  layoutMeasurement,
  contentOffset,
  contentSize,
}: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>):
  'half' | 'end' | undefined {
  const bottom = layoutMeasurement.height + contentOffset.y;
  const distanceToMiddle = Math.abs(Math.round(bottom) - Math.round(contentSize.height / 2));
  if (distanceToMiddle <= 10) return 'half';
  return bottom >= contentSize.height - 20 ? 'end' : undefined;
}

/** For the scroll views of long pages: logs that the reader reached the middle or the end. */
export function onScrollViewHandler(event: NativeSyntheticEvent<NativeScrollEvent>): void {
  try {
    const depth = getScrollDepth(event.nativeEvent);
    if (depth) void logEventsIntoExternalSource('mobile_app_scrollview', null, depth, 'scroll');
  } catch (error) {
    recordErrorHandler(error, 'onScrollHandler');
  }
}
