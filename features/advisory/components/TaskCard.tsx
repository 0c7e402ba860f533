/*
 * Draws a task as a pressable card with picture, optional category, name and a "read more" line.
 * The picture is a component of its own, which can also be used at other sizes and before a task
 * is known. The card's width is exported because a rail needs it to place the cards.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { CutText, Touchable, ZUDImage } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, shadow } from '@/core/theme';

import type { TaskData } from '../types';

interface TaskCardProps {
  task: TaskData;
  /** In place of a missing picture. */
  noPicture: ImageSourcePropType;
  showsCategory?: boolean;
  onPress: (task: TaskData) => void;
}

/** Something to do in a week. */
export function TaskCard({ task, noPicture, showsCategory = false, onPress }: TaskCardProps) {
  // The whole card is the button; the "read more" line is plain text and has no handler.
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onPress(task)}
      testID="taskCard"
      accessibilityLabel={task.taskName}
      style={styles.card}
    >
      <TaskPicture task={task} noPicture={noPicture} style={styles.picture} />
      <View style={styles.texts}>
        {showsCategory && (
          <CutText numberOfLines={2} style={[globalStyles.defaultSmallText, styles.category]}>
            {task.taskCategory}
          </CutText>
        )}
        <CutText numberOfLines={3} style={[globalStyles.defaultText, styles.name]}>
          {task.taskName}
        </CutText>
        <Text style={[globalStyles.defaultSmallText, styles.more]}>{appStrings.readmore}</Text>
      </View>
    </Touchable>
  );
}

interface TaskPictureProps {
  task: TaskData | undefined;
  noPicture: ImageSourcePropType;
  /**
   * Limited to a size because the same style goes to both kinds of image.
   */
  style: { width: number | '100%'; height: number };
}

export function TaskPicture({ task, noPicture, style }: TaskPictureProps) {
  // A task that is undefined and one without an address both end in the substitute picture, which
  // is hidden from screen readers.
  return task?.imageUrl ? (
    <ZUDImage imageUrl={task.imageUrl} resizeMode="cover" imageStyle={style} />
  ) : (
    <Image source={noPicture} resizeMode="cover" style={style} accessible={false} />
  );
}

/**
 * TaskRow passes this width to its rail, so card and rail change together.
 */
export const taskCardWidth = isNarrowPhone ? 140 : 160;

/**
 * The texts and the name grow to fill a stretched card, which keeps "read more" at the bottom when
 * a neighbour has a longer name.
 */
const styles = StyleSheet.create({
  card: {
    width: taskCardWidth,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: appColors.white,
    ...shadow(5),
  },
  picture: { width: taskCardWidth, height: 90 },
  texts: { flexGrow: 1, padding: 8 },
  category: { color: appColors.sfPrimaryColor },
  name: { flexGrow: 1, fontFamily: appFonts.mediumFont },
  more: { marginTop: 6, color: appColors.sfPrimaryColor },
});
