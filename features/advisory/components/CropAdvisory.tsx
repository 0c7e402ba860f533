/*
 * Shows what a crop needs today, or a notice in its place. CropAdvisory turns away other crops and
 * those that aren't the farmer's own before OwnCropAdvisory is mounted, so no stages are read for
 * them. OwnCropAdvisory reads the stage blocks, adviseOn picks a block and a status from the
 * sowing date, and Today draws them or a prompt. Presses leave through the two callbacks in the
 * props; no navigation happens here.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ReadState, useRead, Whoops, ZUDFloatingButton } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';
import { images } from '@/src/assets/images';

import { fetchStagesByCropIdApi } from '../actions';
import { hasSowingDate, isOtherCrop } from '../cropFacts';
import { getTodaysAdvice, type TodaysAdvice } from '../season';
import type { CropData, CropGuideStage, TaskData } from '../types';

import { ReadMore } from './ReadMore';
import { TaskPicture } from './TaskCard';
import { TaskRow } from './TaskRow';

interface CropAdvisoryProps {
  cropData: CropData;
  isUserCrop: boolean;
  onCropDetailsPress: () => void;
  cropGuideDetailHandler: (task: TaskData) => void;
}

/** What a crop of the farmer needs today. */
export function CropAdvisory(props: CropAdvisoryProps) {
  const { cropData, isUserCrop } = props;
  // This check comes first: a crop that is both an other crop and not the farmer's own gets the
  // text for other crops.
  if (isOtherCrop(cropData)) return <Whoops title={appStrings.othercropadvisorycontent} />;
  if (!isUserCrop) return <Whoops title={appStrings.othercropadvisorydescription} />;
  return <OwnCropAdvisory {...props} />;
}

function OwnCropAdvisory({
  cropData,
  onCropDetailsPress,
  cropGuideDetailHandler,
}: CropAdvisoryProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The language stands in the key although the callback doesn't use it, because the thunk asks
  // for texts in a language and the answer depends on it as much as on the crop.
  const blocks = useRead([cropData.id, language], (signal) =>
    dispatch(fetchStagesByCropIdApi(cropData.id, signal)),
  );
  return (
    <View style={styles.page}>
      <ReadState read={blocks}>
        {(found) =>
          found.length ? (
            <Today advice={adviseOn(cropData, found)} onTaskPress={cropGuideDetailHandler} />
          ) : (
            <Whoops title={appStrings.advisorycomingsoon} />
          )
        }
      </ReadState>
      <CropDetailsButton cropData={cropData} onPress={onCropDetailsPress} />
    </View>
  );
}

/**
 * Runs while the page is being drawn, so a throw from the season arithmetic would take the page
 * down with it. It is caught and recorded instead, and the result is the same empty advice as for
 * a crop without a sowing date.
 */
function adviseOn(cropData: CropData, blocks: readonly CropGuideStage[]): TodaysAdvice {
  if (!hasSowingDate(cropData)) return {};
  try {
    return getTodaysAdvice(cropData.sowingDate, blocks, cropData.durationWeeks);
  } catch (error) {
    recordErrorHandler(error, 'setStagesDataBasedOnSowingDate');
    return {};
  }
}

interface TodayProps {
  advice: TodaysAdvice;
  onTaskPress: (task: TaskData) => void;
}

/**
 * Three cases arise: a block is drawn; a status without a block means the season is known but has
 * nothing for this week; neither leads to the request for a sowing date.
 */
function Today({ advice: { status, block }, onTaskPress }: TodayProps) {
  if (!block) {
    // Who has told the date isn't asked for it because the season has a week without work.
    const text = status ? appStrings.notasksforthisweek : appStrings.addsowingdate;
    return (
      <View style={styles.prompt}>
        <Image source={images.chooseDateIcon} resizeMode="contain" style={styles.promptIcon} />
        <Text style={[globalStyles.titleStyle, styles.promptText]}>{text}</Text>
      </View>
    );
  }
  // The list can be empty. The heading, picture and status are then left out, while the block's
  // name and description stay. The length check also guards tasks[0]. ReadMore is keyed by the
  // block's id, so another block starts with fresh state.
  const { stageTasks: tasks } = block;
  return (
    <ScrollView contentContainerStyle={styles.content} testID="cropAdvisory">
      {tasks.length > 0 && (
        <Text style={[globalStyles.titleStyle, styles.group]}>{block.stageTypesConcat}</Text>
      )}
      <View style={styles.card}>
        {tasks.length > 0 && (
          <View>
            <TaskPicture task={tasks[0]} noPicture={images.noImgFound} style={styles.picture} />
            {status && (
              <Text style={[globalStyles.defaultText, styles.status]}>{appStrings[status]}</Text>
            )}
          </View>
        )}
        <View style={styles.texts}>
          <Text style={globalStyles.titleStyle}>{block.stageName}</Text>
          <ReadMore key={block.id} text={block.description} />
        </View>
      </View>
      <TaskRow tasks={tasks} noPicture={images.noImgFound} showsCategory onPress={onTaskPress} />
    </ScrollView>
  );
}

interface CropDetailsButtonProps {
  cropData: CropData;
  onPress: () => void;
}

/** Leads to the crop's profile, above the bottom right corner. */
export function CropDetailsButton({ cropData, onPress }: CropDetailsButtonProps) {
  // The sowing date decides only the title, edit or add; the press is the same in both cases. The
  // wrapper is positioned absolutely, so the parent has to fill the page.
  return (
    <View style={styles.button}>
      <ZUDFloatingButton
        id="addCropDetails"
        hasIcon
        imagePath={images.addCropDetailIcon}
        title={hasSowingDate(cropData) ? appStrings.editCropDetails : appStrings.addCropDetails}
        onSelect={onPress}
      />
    </View>
  );
}

/**
 * The 80 of bottom padding in content lets the last tasks scroll clear of the button that floats
 * over the list.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  prompt: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  promptIcon: { width: 90, height: 90 },
  promptText: { marginTop: 15, textAlign: 'center' },
  content: { paddingTop: 15, paddingBottom: 80 },
  group: { marginBottom: 10, paddingHorizontal: 15, color: appColors.greenPea },
  card: {
    marginHorizontal: 15,
    marginBottom: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(6),
  },
  picture: { width: '100%', height: 170 },
  status: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: appFonts.mediumFont,
    backgroundColor: appColors.sfSecondaryColor,
  },
  texts: { padding: 12 },
  button: { position: 'absolute', right: 15, bottom: 8 },
});
