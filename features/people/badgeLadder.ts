import { appStrings } from '@/core/strings';
import { appColors, type AppColorName } from '@/core/theme';
import type { Badge } from '@/features/account';

/** Where on the ladder the farmer stands: −1 below its first step. */
export const getCurrentBadgePosition = (ladder: readonly Badge[], own?: Badge): number =>
  own?.id === undefined ? -1 : ladder.findIndex(({ id }) => id === own.id);

export const getNextBadgePosition = (ladder: readonly Badge[], own?: Badge): number =>
  getCurrentBadgePosition(ladder, own) + 1;

/** None on the last step. */
export const getNextBadgeName = (ladder: readonly Badge[], own?: Badge): string | undefined =>
  ladder[getNextBadgePosition(ladder, own)]?.type;

/** The badge's name stands in the middle; without one the rest still reads well. */
export const getStepsTitle = (nextBadge = ''): string =>
  `${appStrings.stepstoearn}${nextBadge}${appStrings.nextbadge}`.replace(/\s+/g, ' ').trim();

/** Some badges are named like a colour of the palette. */
export const getBadgeColor = (type: string): string =>
  Object.hasOwn(appColors, type) ? appColors[type as AppColorName] : appColors.mediumGreen;
