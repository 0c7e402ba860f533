/*
 * Draws one stage of the crop guide: a header, then a block for each period with its name, dates
 * and tasks. Dates and the current week badge depend on the sowing date, so without one the guide
 * still shows but undated. Positions are reported upwards as they are laid out, and a pressed task
 * goes to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getCurrentWeekFlag } from '@/core/utils';
import { images } from '@/src/assets/images';

import { getWeekRangeBasedOnSowingDate, isDated } from '../season';
import type { CropGuideStage, TaskData } from '../types';

import { TaskRow } from './TaskRow';

interface StageGroupProps {
  /**
   * The header is taken from the first block, so all blocks are expected to belong to the same
   * stage. An empty list leaves the header without text.
   */
  blocks: readonly CropGuideStage[];
  /** Of the farmer's own crop, for the dates. */
  sowingDate: string | null | undefined;
  onTaskPress: (task: TaskData) => void;
  /** Distance from the top of the list, and of each block from the top of the group. */
  onLayout: (y: number) => void;
  /**
   * The blocks are direct children of the group's view, so this distance excludes the group's own.
   * A group at 800 with a block at 250 puts that block at 1050 in the list.
   */
  onBlockLayout: (index: number, y: number) => void;
}

/** One stage of the season with its weeks. */
export function StageGroup({
  blocks,
  sowingDate,
  onTaskPress,
  onLayout,
  onBlockLayout,
}: StageGroupProps) {
  return (
    <View onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.y)}>
      <View style={styles.header}>
        <Text style={[globalStyles.titleStyle, styles.headerText]} accessibilityRole="header">
          {blocks[0]?.stageTypesConcat}
        </Text>
      </View>
      {blocks.map((block, index) => {
        const { startWeek, endWeek } = block.weekPeriod;
        // Both are needed: a sowing date to count from and a block that has weeks to count. The
        // check also narrows the date to a string for the calls below.
        const hasDates = !!sowingDate && isDated(block);
        // An undated block can't be current, and the week isn't worked out for it.
        const isCurrent = hasDates && getCurrentWeekFlag(sowingDate, startWeek, endWeek);
        return (
          <View
            key={block.id}
            testID="weekBlock"
            onLayout={({ nativeEvent }) => onBlockLayout(index, nativeEvent.layout.y)}
            style={styles.block}
          >
            <View style={styles.titleRow}>
              <Text style={[globalStyles.titleStyle, styles.title]}>{block.stageName}</Text>
              {isCurrent && (
                <Text style={[globalStyles.defaultSmallText, styles.badge]}>
                  {appStrings.currentweek}
                </Text>
              )}
            </View>
            {hasDates && (
              <Text style={[globalStyles.defaultText, styles.dates]}>
                {getWeekRangeBasedOnSowingDate(sowingDate, startWeek, endWeek)}
              </Text>
            )}
            {block.stageTasks.length ? (
              <TaskRow tasks={block.stageTasks} noPicture={images.noImg} onPress={onTaskPress} />
            ) : (
              <Text style={[globalStyles.defaultText, styles.noTasks]}>
                {appStrings.notasksforthisweek}
              </Text>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The header and texts carry their own side padding of 15 instead of the block, so the row of
 * tasks can scroll to the edges of the screen.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 8, paddingHorizontal: 15, backgroundColor: appColors.lightGreen },
  headerText: { color: appColors.greenPea },
  block: { paddingTop: 12, paddingBottom: 6 },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
  },
  title: { flexShrink: 1 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: appFonts.mediumFont,
    backgroundColor: appColors.sfSecondaryColor,
  },
  dates: { marginTop: 2, paddingHorizontal: 15, color: appColors.nevada },
  noTasks: { paddingHorizontal: 15, paddingVertical: 12, color: appColors.nevada },
});
