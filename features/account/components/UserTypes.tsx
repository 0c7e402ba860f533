/*
 * Shows a heading and a row of chips that scrolls sideways, with the farmer types taken from the
 * store. The choice belongs to the parent: a press only reports an id, and a chip is marked when
 * the parent passes that id back as selected.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ZUDChipsButton } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';

import { useFarmerTypes } from '../hooks/useFarmerTypes';

interface UserTypesProps {
  selected: string;
  onSelect: (id: string) => void;
}

/** What the farmer is, as chips of which one is chosen. */
export function UserTypes({ selected, onSelect }: UserTypesProps) {
  const farmerTypes = useFarmerTypes();
  // The hook has to run before this return: it asks for missing types, and the section appears
  // once they reach the store.
  if (farmerTypes.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text style={globalStyles.defaultBoldText}>{appStrings.usertype}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {farmerTypes.map(({ id, title }) => (
          <ZUDChipsButton
            key={id}
            title={title}
            isSelected={id === selected}
            onPressHandler={() => onSelect(id)}
            chipContainerStyle={styles.chip}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8 }, chip: { marginBottom: 0 } });
