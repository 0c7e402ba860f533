import { ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';

import type { TaskData } from '../types';

import { TaskCard } from './TaskCard';

interface TaskRowProps {
  tasks: readonly TaskData[];
  noPicture: ImageSourcePropType;
  showsCategory?: boolean;
  onPress: (task: TaskData) => void;
}

/** The tasks of a block, side by side. */
export function TaskRow({ tasks, ...card }: TaskRowProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {tasks.map((task) => (
        <TaskCard key={task.id} task={task} {...card} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 15, paddingVertical: 10 },
});
