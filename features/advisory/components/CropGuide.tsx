/*
 * Draws a crop's season as groups of stage blocks and moves the list to the current week.
 * CropGuide reads the blocks and, for a dated crop of the farmer, the stage types that feed the
 * step indicator; Season groups the blocks and handles scrolling and the choice of a date. The
 * groups report their positions into refs as they are laid out, and the scroll handlers add those
 * up, so a jump needs the layout to have run. A chosen date is saved to the profile, and Season
 * keeps no copy: it goes by the cropData it is given.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  ReadState,
  useOneAtATime,
  useRead,
  Whoops,
  ZUDActivityIndicator,
  ZUDFloatingButton,
  ZUDStepIndicator,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors } from '@/core/theme';
import { getStageTaskIndexBasedOnStageType } from '@/core/utils';
import { saveCropProfile } from '@/features/account';
import { DatePicker, type DatePickerEvent } from '@/platform/datePicker';

import { fetchStagesByCropIdApi, fetchStageTypesByCropIdApi } from '../actions';
import { hasSowingDate, isOtherCrop } from '../cropFacts';
import {
  getCurrentPositionFromStagesData,
  getStageIndexFromStagesData,
  getStageTypeBasedOnSowingDate,
  groupStages,
  isDated,
  NO_WEEK,
} from '../season';
import type { CropData, CropGuideStage, StageType, TaskData } from '../types';

import { StageGroup } from './StageGroup';

interface CropGuideProps {
  cropData: CropData;
  isUserCrop: boolean;
  cropGuideDetailHandler: (task: TaskData) => void;
}

/** A crop's season week by week, with the dates where the farmer has told when she sowed. */
export function CropGuide(props: CropGuideProps) {
  const { cropData, isUserCrop } = props;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const hasGuide = !isOtherCrop(cropData);
  // Stage types are wanted only when all three hold. In every other case the key below is false
  // and Season gets the empty list, which hides the step indicator.
  const isDatedCrop = hasGuide && isUserCrop && hasSowingDate(cropData);

  const blocks = useRead(hasGuide && [cropData.id, language], (signal) =>
    dispatch(fetchStagesByCropIdApi(cropData.id, signal)),
  );
  const stageTypes = useRead(isDatedCrop && [cropData.id, language], (signal) =>
    dispatch(fetchStageTypesByCropIdApi(cropData.id, signal)),
  );

  // This return has to stay below the two reads, because hooks must run in the same order on each
  // render. That is why they are given false as a key instead of being skipped.
  if (!hasGuide) return <Whoops title={appStrings.othercropadvisorycontent} />;
  // ReadState is shown only the read of the blocks, so its retry also has to revive the stage
  // types if they failed. Types that haven't failed are left alone.
  const reload = () => {
    blocks.reload();
    if (stageTypes.hasFailed) stageTypes.reload();
  };
  return (
    <ReadState read={{ ...blocks, reload }}>
      {(found) =>
        found.length ? (
          <Season
            {...props}
            blocks={found}
            stageTypes={isDatedCrop ? (stageTypes.data ?? noTypes) : noTypes}
          />
        ) : (
          <Whoops title={appStrings.guidecomingsoon} />
        )
      }
    </ReadState>
  );
}

/**
 * One shared array, so that a crop without types passes the same reference on each render. It also
 * stands in while the types are loading or have failed, so the guide appears without waiting for
 * them.
 */
const noTypes: readonly StageType[] = [];

/** Time for the farmer to see the guide from its start before it moves to the current week. */
const SCROLL_DELAY = 4000;

interface SeasonProps extends CropGuideProps {
  blocks: CropGuideStage[];
  stageTypes: readonly StageType[];
}

function Season({ cropData, isUserCrop, cropGuideDetailHandler, blocks, stageTypes }: SeasonProps) {
  const { sowingDate, durationWeeks } = cropData;
  const groups = groupStages(blocks);
  const [selectedStep, setSelectedStep] = useState(0);
  const [isPickerShown, setIsPickerShown] = useState(false);
  const [isSaving, saveOnce] = useOneAtATime();
  const dispatch = useAppDispatch();

  const list = useRef<ScrollView>(null);
  /** Where the groups lie in the list, and the blocks in their groups. */
  const groupOffsets = useRef<Record<number, number>>({});
  // Keyed by group and block, such as "2 1". These offsets count from the top of the group, so
  // they are added to the group's own: a group at 900 with its block at 240 gives 1140. Being
  // refs, they can be written during layout without another render.
  const blockOffsets = useRef<Record<string, number>>({});
  const scrollTo = (y: number) => list.current?.scrollTo({ x: 0, y, animated: true });

  // Finds the group by its joined stage types, then the block by its stage name. Without a match
  // findIndex gives -1, for which no offset is stored, so both parts count as 0 and the target is
  // the top of the list.
  const currentWeekHandler = () => {
    try {
      const current = getStageTypeBasedOnSowingDate(sowingDate, blocks, durationWeeks);
      const group = groups.findIndex(
        ([first]) => first?.stageTypesConcat === current?.stageTypesConcat,
      );
      const block = getStageTaskIndexBasedOnStageType(groups, group, current?.stageName ?? '');
      scrollTo(
        (groupOffsets.current[group] ?? 0) + (blockOffsets.current[`${group} ${block}`] ?? 0),
      );
    } catch (error) {
      recordErrorHandler(error, 'currentWeekHandler');
    }
  };

  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The timer fires seconds after it was set. Going through this ref, it runs the handler of the
  // latest render, with its current blocks and date, and not the one from when it was started. The
  // effect without a dependency list renews it after each render.
  const latestScroll = useRef(currentWeekHandler);
  useEffect(() => {
    latestScroll.current = currentWeekHandler;
  });
  // Starts the wait anew when the blocks, the ownership or the sowing date change. The cleanup
  // stops the old timer, so two can't run side by side and none fires after unmounting.
  useEffect(() => {
    if (!isUserCrop || !sowingDate) return;
    scrollTimer.current = setTimeout(() => latestScroll.current(), SCROLL_DELAY);
    return () => clearTimeout(scrollTimer.current);
  }, [blocks, isUserCrop, sowingDate]);

  // The position is an index into stageTypes, whose id leads to the group. If no group is found, 0
  // takes its place and the list goes to the first one. Clearing the timer keeps the automatic
  // move from undoing the farmer's choice.
  const onStepPressHandler = (position: number) => {
    const group = getStageIndexFromStagesData(stageTypes[position]?.id ?? '', groups) ?? 0;
    clearTimeout(scrollTimer.current);
    scrollTo(groupOffsets.current[group] ?? 0);
    setSelectedStep(position);
  };

  const goToCurrentWeekHandler = () => {
    if (sowingDate) currentWeekHandler();
    else setIsPickerShown(true);
  };

  const onUpdateSowingDateHandler = ({ type }: DatePickerEvent, date?: Date) => {
    // The picker closes whatever was pressed; only a confirmed date goes on to be saved.
    setIsPickerShown(false);
    if (type === 'dismissed' || !date) return;
    const chosen = date.toISOString();
    void saveOnce(async () => {
      logUserEvent('crop_sowing_date_save', cropData.id, cropData.cropName, 'click', {
        sowingDate: chosen,
      });
      try {
        await dispatch(saveCropProfile(cropData.id, { sowingDate: chosen }));
      } catch (error) {
        recordErrorHandler(error, 'onUpdateSowingDateHandler');
        // Thrown again after it is recorded, so that saveOnce learns of the failure and doesn't
        // take the save for a success.
        throw error;
      }
    });
  };

  // A stage type is titled by the first block that includes its id, so a step reads like the
  // heading of that block's group. It is empty when no block has the id.
  const titleOf = ({ id }: StageType) =>
    blocks.find(({ stageType }) => stageType.includes(id))?.stageTypesConcat ?? '';
  return (
    <View style={styles.page}>
      {stageTypes.length > 0 && isDated(blocks[0]) && (
        <View style={styles.steps}>
          <ZUDStepIndicator
            steps={stageTypes.map((type) => ({ ...type, title: titleOf(type) }))}
            current={getCurrentPositionFromStagesData(stageTypes, blocks, sowingDate)}
            marked={selectedStep}
            onStepPress={onStepPressHandler}
          />
        </View>
      )}
      <ScrollView
        ref={list}
        testID="cropGuide"
        // Who has begun to read is not moved away from it.
        onScrollBeginDrag={() => clearTimeout(scrollTimer.current)}
        contentContainerStyle={styles.groups}
      >
        {groups.map((group, index) => (
          <StageGroup
            key={group[0]!.stageTypesConcat}
            blocks={group}
            sowingDate={isUserCrop ? sowingDate : undefined}
            onTaskPress={cropGuideDetailHandler}
            onLayout={(y) => {
              // Written on each layout, so the offset follows when content above the group changes
              // its height.
              groupOffsets.current[index] = y;
            }}
            onBlockLayout={(block, y) => {
              blockOffsets.current[`${index} ${block}`] = y;
            }}
          />
        ))}
      </ScrollView>
      {isUserCrop && durationWeeks !== NO_WEEK && (
        <View style={styles.button}>
          <ZUDFloatingButton
            id="gotocurrentweek"
            title={appStrings.gotocurrentweek}
            onSelect={goToCurrentWeekHandler}
          />
        </View>
      )}
      {isPickerShown && (
        <DatePicker
          value={new Date()}
          mode="date"
          is24Hour
          okText={appStrings.ok}
          cancelText={appStrings.cancel}
          onChange={onUpdateSowingDateHandler}
          testID="dateTimePicker"
        />
      )}
      {isSaving && (
        <View style={styles.saving}>
          <ZUDActivityIndicator iconSize="large" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  steps: { borderBottomWidth: 1, borderBottomColor: appColors.borderColor },
  groups: { paddingBottom: 80 },
  button: { position: 'absolute', right: 15, bottom: 8 },
  saving: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
});
