import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReadState, type Read } from '@/components';
import { appStrings } from '@/core/strings';
import { PhotoTitle } from '@/features/advisory';

interface DiseaseReadProps<Data> {
  read: Read<Data>;
  onBack: () => void;
  children: (data: Data) => ReactNode;
}

/** A page that brings its own back arrow once it is there; until then there is this one. */
export function DiseaseRead<Data>({ read, onBack, children }: DiseaseReadProps<Data>) {
  if (read.data !== undefined) return children(read.data);
  return (
    <View style={styles.page}>
      <ReadState read={read}>{children}</ReadState>
      <PhotoTitle title={appStrings.diseasedata} onBack={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
