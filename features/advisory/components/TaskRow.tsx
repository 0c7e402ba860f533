/*
 * Puts task cards into a horizontal rail, keyed by task id and spaced by the card's own width.
 * Everything except the tasks is passed on to each card unchanged, so a left out showsCategory
 * falls back to the card's default.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';

import type { TaskData } from '../types';

import { TaskCard, taskCardWidth } from './TaskCard';
import { TileRail } from './TileRail';

interface TaskRowProps {
  tasks: readonly TaskData[];
  noPicture: ImageSourcePropType;
  showsCategory?: boolean;
  onPress: (task: TaskData) => void;
}

/** The tasks of a block, side by side. */
export const TaskRow = ({ tasks, ...card }: TaskRowProps) => (
  <TileRail
    items={tasks}
    getId={({ id }) => id}
    tileWidth={taskCardWidth}
    renderTile={(task) => <TaskCard task={task} {...card} />}
    style={styles.row}
  />
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 15, paddingVertical: 10 } });
