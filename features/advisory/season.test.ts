/*
 * Checks the season arithmetic: progress, the block of today for guide and advice, date ranges,
 * grouping and the place of the current stage type. Sowing dates are mostly set relative to the
 * present, so the cases hold on whatever day they run. The block lists built at the top are shared
 * by the tables and must not be changed by a test.
 */
import {
  calculateProgressBarData,
  getCurrentPositionFromStagesData,
  getStageIndexFromStagesData,
  getStageTypeBasedOnSowingDate,
  getTodaysAdvice,
  getWeekRangeBasedOnSowingDate,
  groupStages,
  NO_WEEK,
} from './season';
import type { CropGuideStage } from './types';

const day = 86_400_000;
/**
 * Negative days give a sowing that lies ahead. The few milliseconds until the tested function
 * reads the clock vanish in its rounding to whole days.
 */
const sownAgo = (days: number) => new Date(Date.now() - days * day).toISOString();

/**
 * A block lasts one week unless an end is given. Its type serves as label, as type id and as stage
 * type, so grouping and lookup can be tested with one word.
 */
const block = (stageName: string, startWeek: number, endWeek = startWeek, type = 'grow') =>
  ({
    id: stageName,
    stageName,
    description: '',
    stageTypesConcat: type,
    stageType: [type],
    stageTypes: [{ id: type }],
    weekPeriod: { startWeek, endWeek },
    stageTasks: [],
  }) satisfies CropGuideStage;

/**
 * Week n covers the days 7n − 7 to 7n, both included. Day 7 thus lies in weeks 1 and 2, and day 69
 * in week 10 alone.
 */
const tenWeeks = Array.from({ length: 10 }, (_, index) => block(`week ${index + 1}`, index + 1));
/**
 * Covers days 0 to 7 and 28 to 35, so day 20 falls in neither.
 */
const withGap = [block('week 1', 1), block('week 5', 5)];
/**
 * Day 16 lies in week 3 (14 to 21). The guide finds that block, whereas the advice stops at the
 * first one because it has no weeks.
 */
const withoutWeeks = [block('always', NO_WEEK), block('week 3', 3)];

// Ten weeks make 70 days. A missing date gives NaN, which fails the comparisons and ends at 0; a
// missing length gives Infinity, and 20 divided by it is 0.
test.each([
  ['35 of 70 days', sownAgo(35), 10, 0.5],
  ['the day of sowing counts', sownAgo(0), 10, 1 / 70],
  ['sowing lies ahead', sownAgo(-3), 10, 0],
  ['the season has just ended', sownAgo(70), 10, 1],
  ['the day before', sownAgo(69), 10, 69 / 70],
  ['no date', null, 10, 0],
  ['no season length', sownAgo(20), undefined, 0],
])('progress: %s', (_, sowingDate, weeks, progress) => {
  expect(calculateProgressBarData(sowingDate, weeks)).toBe(progress);
});

/** The guide and the advice choose the same block but for the two cases in which they differ. */
test.each([
  ['sowing ahead', tenWeeks, -3, 'week 1', 'week 1', 'upcoming'],
  ['sown today', tenWeeks, 0, 'week 1', 'week 1', 'ongoing'],
  ['where two weeks meet the later one holds the day', tenWeeks, 7, 'week 2', 'week 2', 'ongoing'],
  ['the last day but one', tenWeeks, 69, 'week 10', 'week 10', 'ongoing'],
  ['after the season', tenWeeks, 200, 'week 10', 'week 10', 'exceeded'],
  ['between two blocks', withGap, 20, undefined, undefined, 'ongoing'],
  ['a first block without weeks', withoutWeeks, 16, 'week 3', 'always', 'ongoing'],
])('today: %s', (_, blocks, days, inGuide, inAdvice, status) => {
  const sowingDate = sownAgo(days);
  expect(getStageTypeBasedOnSowingDate(sowingDate, blocks, 10)?.stageName).toBe(inGuide);
  const advice = getTodaysAdvice(sowingDate, blocks, 10);
  expect([advice.block?.stageName, advice.status]).toEqual([inAdvice, status]);
});

test.each([0, undefined, null, NO_WEEK])(
  'without a season length (%s) nothing is over, and the weeks of the blocks decide',
  (durationWeeks) => {
    // Day 20 lies in week 3 (14 to 21), whatever stands for the missing length.
    const sowingDate = sownAgo(20);
    const advice = getTodaysAdvice(sowingDate, tenWeeks, durationWeeks);
    expect([advice.block?.stageName, advice.status]).toEqual(['week 3', 'ongoing']);
    const current = getStageTypeBasedOnSowingDate(sowingDate, tenWeeks, durationWeeks);
    expect(current?.stageName).toBe('week 3');
    // NO_WEEK is a positive number and so counts as a huge length: the progress is then about
    // 0.0000000013, not exactly 0, which toBe would reject.
    expect(calculateProgressBarData(sowingDate, durationWeeks)).toBeCloseTo(0);
  },
);

test('the dates of a block are counted from the sowing', () => {
  // The range starts 0 days and ends 14 days after the sowing. The date has no zone and is read as
  // local time, so the result is the same everywhere.
  expect(getWeekRangeBasedOnSowingDate('2024-01-01T09:00:00', 1, 2)).toBe('1 Jan - 15 Jan');
});

test('blocks with one label form one group, and the step of today is found among the types', () => {
  const blocks = [
    block('seed', 1, 1, 'sow'),
    block('leaf', 2, 4),
    block('gap filling', 5, 5, 'sow'),
    block('flower', 6, 9, 'flower'),
  ];
  // "gap filling" joins "seed" although another label stands between them; the groups keep the
  // order of first appearance.
  const groups = groupStages(blocks);
  expect(groups.map((group) => group.map(({ stageName }) => stageName))).toEqual([
    ['seed', 'gap filling'],
    ['leaf'],
    ['flower'],
  ]);
  expect(getStageIndexFromStagesData('flower', groups)).toBe(2);
  // No group begins with this type, and the −1 of the search is raised to 0.
  expect(getStageIndexFromStagesData('harvest', groups)).toBe(0);

  const types = [{ id: 'sow' }, { id: 'grow' }];
  const stepOn = (date: string | null) => getCurrentPositionFromStagesData(types, blocks, date);
  // Day 10 falls in "leaf", whose type is second in the list. Day 40 falls in "flower", whose type
  // is missing there, hence −1. Day 100 has no block at all and gives 0.
  expect([10, 40, 100].map((days) => stepOn(sownAgo(days)))).toEqual([1, -1, 0]);
  expect(stepOn(null)).toBe(0);
});
