/*
 * Shows the task that the route hands over, under a photo that stays put while the texts scroll.
 * If the language changes while the page is open, the task is looked up again by its id in the
 * season held in the store, and the handed one serves until it is found. The related pests and
 * diseases are read apart from the task, so its texts don't wait for them. A press on one of their
 * tiles opens its own page, and links in the instructions go through the store's link handler.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ErrorBoundary, useRead, ZUDStatusBar } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';
import { openTextLink } from '@/features/shop';
import { Html } from '@/platform/html';
import { images } from '@/src/assets/images';

import { fetchTaskDiseasesByTaskIdApi } from '../actions';
import { PhotoTitle } from '../components/DiseaseView';
import { DiseaseTile, diseaseTileWidth } from '../components/DiseaseTile';
import { TaskPicture } from '../components/TaskCard';
import { TileRail } from '../components/TileRail';
import { useHasOtherLanguage } from '../hooks/useHasOtherLanguage';

/**
 * Each pair holds the key of a list in the reply and the key of its title in the app's strings;
 * their order is the order on the page. `as const` keeps the keys as literal types, without which
 * neither lookup below would be typed.
 */
const rows = [
  ['taskInsects', 'insects'],
  ['taskDiseases', 'diseases'],
  ['taskNematodes', 'nematodes'],
  ['taskDisorders', 'disorders'],
  ['taskDeficiencies', 'deficiencies'],
] as const;

/** One task of a crop's season, and the pests and diseases that it is about. */
export default function CropGuideDetails({ navigation, route }: ScreenProps<'CropGuideDetails'>) {
  const { taskData: handed } = route.params;
  const hasOtherLanguage = useHasOtherLanguage(handed);
  // The crop beneath reads its season in the new one.
  const translated = useAppSelector(({ cropAdvisory }) =>
    hasOtherLanguage
      ? cropAdvisory.cropGuidestages
          .flatMap(({ stageTasks }) => stageTasks)
          .find(({ id }) => id === handed.id)
      : undefined,
  );
  // The id is the same in both, so this swap alone doesn't start another read below.
  const taskData = translated ?? handed;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The language is part of the key because the names in the reply depend on it: a change reads
  // the lists anew. Until `related` is there, the rows below draw nothing.
  const { data: related } = useRead(
    [taskData.id, language],
    (signal) => dispatch(fetchTaskDiseasesByTaskIdApi(taskData.id, signal)),
    { quiet: true },
  );

  const onDiseasePress = (diseaseId: string) => {
    navigation.navigate('PostDiseaseInfo', { diseaseId });
    logUserEvent('crop_guide_disease', diseaseId, taskData.taskName);
  };
  // An error boundary doesn't catch what an event handler throws, so a link that fails while it is
  // dispatched is caught here and logged, and the page stays as it is.
  const onHyperLinkPress = (link: string) => {
    try {
      dispatch(openTextLink(link, { navigationSource: 'cropGuideDetails' }));
    } catch (error) {
      recordErrorHandler(error, 'onHyperLinkPress');
    }
  };

  // The status bar stands outside the boundary and remains if the content fails to draw. The
  // conditions end in a boolean or null on purpose: a bare empty string or a length of 0 would be
  // drawn as text outside a `Text`, which React Native refuses with an error.
  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <ErrorBoundary errorTitle={appStrings.errorboundarycropcaredetails}>
        <View style={styles.photo}>
          <TaskPicture task={taskData} noPicture={images.noImgFound} style={styles.picture} />
          <PhotoTitle title={appStrings.taskdata} onBack={navigation.goBack} />
          {!!taskData.taskCategory && (
            <Text style={[globalStyles.defaultText, styles.category]}>{taskData.taskCategory}</Text>
          )}
        </View>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text style={globalStyles.titleStyle} accessibilityRole="header">
            {taskData.taskName}
          </Text>
          <View style={styles.card}>
            <Text style={globalStyles.defaultBoldText}>{appStrings.inanutshell}</Text>
            <Text style={[globalStyles.defaultText, styles.nutshell]}>
              {taskData.taskDescription}
            </Text>
          </View>
          <View style={styles.card}>
            <Text style={globalStyles.defaultBoldText}>{appStrings.taskinstructions}</Text>
            <Html
              html={taskData.taskInstructions}
              textStyle={styles.instructions}
              onLinkPress={onHyperLinkPress}
            />
          </View>
          {rows.map(([list, title]) =>
            related?.[list]?.length ? (
              <View key={list}>
                <Text style={globalStyles.titleStyle}>{appStrings[title]}</Text>
                <TileRail
                  items={related[list]}
                  getId={({ diseaseId }) => diseaseId}
                  tileWidth={diseaseTileWidth}
                  renderTile={(disease) => (
                    <DiseaseTile diseaseData={disease} onClick={onDiseasePress} />
                  )}
                  style={styles.tiles}
                />
              </View>
            ) : null,
          )}
        </ScrollView>
      </ErrorBoundary>
    </View>
  );
}

/**
 * Shared by the photo's box and the picture in it, so that the two can't drift apart: 200 on a
 * narrow phone, otherwise 240.
 */
const height = isNarrowPhone ? 200 : 240;

/**
 * `category` is placed against the photo's box, 12 above its lower edge, and is drawn after the
 * picture so that it lies on top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  photo: { height, backgroundColor: appColors.bodyColor },
  picture: { width: '100%', height },
  category: {
    position: 'absolute',
    left: 15,
    bottom: 12,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: appFonts.mediumFont,
    color: appColors.sfPrimaryColor,
    backgroundColor: appColors.white,
  },
  content: { gap: 15, padding: 15, paddingBottom: 30 },
  card: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: appColors.whiteSmoke },
  nutshell: { color: appColors.dimGray },
  instructions: { ...globalStyles.defaultText, color: appColors.dimGray },
  tiles: { paddingVertical: 10 },
});
