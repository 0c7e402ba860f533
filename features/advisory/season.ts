import dayjs from 'dayjs';

import { getDateMonthFromDateTime } from '@/core/dates';
import { recordErrorHandler } from '@/core/errors';
import { getCurrentWeekFlag } from '@/core/utils';

import type { CropGuideStage, StageType } from './types';

/** In place of a number of weeks: the crop has no season, or the block no period. */
export const NO_WEEK = 2_147_483_647;

type SowingDate = string | Date | null | undefined;

const DAY_MS = 86_400_000;

/** Records what goes wrong under the operation's name and gives nothing. */
function recorded<Result>(name: string, compute: () => Result): Result | undefined {
  try {
    return compute();
  } catch (error) {
    recordErrorHandler(error, name);
    return undefined;
  }
}

/**
 * Days until the sowing, to the nearest whole one; below 0 once the season runs. A date that can't
 * be read gives NaN, with which every comparison fails: no block is then the current one.
 */
export const getDayOffset = (sowingDate: SowingDate): number =>
  Math.round((dayjs(sowingDate).valueOf() - Date.now()) / DAY_MS);

/** Without a length the season has no end: only the blocks' own weeks tell what is due. */
export const getSeasonDays = (durationWeeks: number | null | undefined): number =>
  Number(durationWeeks) > 0 ? Number(durationWeeks) * 7 : Infinity;

/** Where windows meet, the later block holds the day. */
export const findBlockOfDay = (
  blocks: readonly CropGuideStage[],
  daysSown: number,
): CropGuideStage | undefined =>
  blocks
    .filter(
      ({ weekPeriod: { startWeek, endWeek } }) =>
        startWeek * 7 - 7 <= daysSown && daysSown <= endWeek * 7,
    )
    .at(-1);

/** Part of the season that has passed, from 0 to 1. */
export const calculateProgressBarData = (
  sowingDate: SowingDate,
  durationWeeks: number | null | undefined,
): number | undefined =>
  recorded('calculateProgressBarData', () => {
    const offset = getDayOffset(sowingDate);
    const seasonDays = getSeasonDays(durationWeeks);
    const daysSown = Math.abs(offset);
    if (offset > 0) return 0;
    // The day of sowing counts as one.
    if (daysSown < seasonDays) return (daysSown || 1) / seasonDays;
    return daysSown >= seasonDays ? 1 : 0;
  });

/** The block of today, for the guide. */
export const getStageTypeBasedOnSowingDate = (
  sowingDate: SowingDate,
  blocks: readonly CropGuideStage[],
  durationWeeks: number | null | undefined,
): CropGuideStage | undefined =>
  recorded('getStageTypeBasedOnSowingDate', () => {
    const offset = getDayOffset(sowingDate);
    if (offset >= 0) return blocks[0];
    const daysSown = Math.abs(offset);
    if (daysSown >= getSeasonDays(durationWeeks)) return blocks.at(-1);
    return findBlockOfDay(blocks, daysSown);
  });

/** "1 Jan - 15 Jan" */
export function getWeekRangeBasedOnSowingDate(
  sowingDate: SowingDate,
  startWeek: number,
  endWeek: number,
): string {
  const dayAfterWeeks = (weeks: number) =>
    getDateMonthFromDateTime(
      dayjs(sowingDate)
        .add(7 * weeks, 'day')
        .toDate(),
    );
  return `${dayAfterWeeks(startWeek - 1)} - ${dayAfterWeeks(endWeek)}`;
}

/** Place of today's stage type among those of the crop; −1 when it is none of them. */
export const getCurrentPositionFromStagesData = (
  stageTypes: readonly StageType[],
  blocks: readonly CropGuideStage[],
  sowingDate: SowingDate,
): number | undefined =>
  recorded('getCurrentPositionFromStagesData', () => {
    const current = blocks.filter(({ weekPeriod: { startWeek, endWeek } }) =>
      getCurrentWeekFlag(sowingDate, startWeek, endWeek),
    );
    const last = current.at(-1)?.stageTypes.at(-1);
    return last ? stageTypes.findIndex(({ id }) => id === last.id) : 0;
  });

/** The first group that begins with this stage type; the first of all when none does. */
export const getStageIndexFromStagesData = (
  stageTypeId: string,
  groups: readonly (readonly CropGuideStage[])[],
): number | undefined =>
  recorded('getStageIndexFromStagesData', () =>
    Math.max(
      0,
      groups.findIndex((group) => group[0]!.stageType.includes(stageTypeId)),
    ),
  );

/** The blocks under their labels, in the order in which the labels first appear. */
export function groupStages(blocks: readonly CropGuideStage[]): CropGuideStage[][] {
  const groups = new Map<string, CropGuideStage[]>();
  for (const block of blocks) {
    const group = groups.get(block.stageTypesConcat);
    if (group) group.push(block);
    else groups.set(block.stageTypesConcat, [block]);
  }
  return [...groups.values()];
}

export type SeasonStatus = 'upcoming' | 'ongoing' | 'exceeded';

export interface TodaysAdvice {
  /** A key of the texts; none for a date that can't be read. */
  status?: SeasonStatus;
  block?: CropGuideStage;
}

/**
 * The block of today with its standing, for the advice. Other than the guide it counts a first
 * block without weeks as today's.
 */
export function getTodaysAdvice(
  sowingDate: SowingDate,
  blocks: readonly CropGuideStage[],
  durationWeeks: number | null | undefined,
): TodaysAdvice {
  const offset = getDayOffset(sowingDate);
  const daysSown = Math.abs(offset);
  const seasonDays = getSeasonDays(durationWeeks);

  let status: SeasonStatus | undefined;
  if (offset > 0) status = 'upcoming';
  else if (daysSown < seasonDays) status = 'ongoing';
  else if (daysSown >= seasonDays) status = 'exceeded';

  const first = blocks[0];
  if (offset >= 0) return { status, block: first };
  if (daysSown >= seasonDays) return { status, block: blocks.at(-1) };
  return { status, block: hasWeeks(first) ? findBlockOfDay(blocks, daysSown) : first };
}

/** One of the two fields is enough. */
const hasWeeks = (block: CropGuideStage | undefined): boolean =>
  !!block && (block.weekPeriod.startWeek !== NO_WEEK || block.weekPeriod.endWeek !== NO_WEEK);

/** The guide dates a block only when both are there. */
export const isDated = (block: CropGuideStage | undefined): boolean =>
  !!block && block.weekPeriod.startWeek !== NO_WEEK && block.weekPeriod.endWeek !== NO_WEEK;
