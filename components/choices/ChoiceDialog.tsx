import { FlatList, Modal, PixelRatio, Pressable, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';

export interface Choice<Id extends string | number = string | number> {
  id: Id;
  title: string;
}

interface ChoiceDialogProps<Id extends string | number> {
  visible: boolean;
  choices: readonly Choice<Id>[];
  selected?: Id | null;
  onChoose: (id: Id) => void;
  onClose: () => void;
}

/** All rows are as high as two lines of text, so a long list opens at its chosen entry. */
const rowHeight = Math.round(52 * Math.max(1, PixelRatio.getFontScale()));

/** The list that a drop-down opens. */
export function ChoiceDialog<Id extends string | number>({
  visible,
  choices,
  selected,
  onChoose,
  onClose,
}: ChoiceDialogProps<Id>) {
  const selectedIndex = choices.findIndex(({ id }) => id === selected);
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View style={styles.layer}>
        <Pressable
          style={styles.backdrop}
          onPress={onClose}
          focusable={false}
          accessibilityLabel={appStrings.cancel}
        />
        <View style={styles.card}>
          <FlatList
            data={choices}
            keyExtractor={({ id }) => String(id)}
            initialScrollIndex={selectedIndex > 3 ? selectedIndex - 3 : 0}
            getItemLayout={(_data, index) => ({
              length: rowHeight,
              offset: rowHeight * index,
              index,
            })}
            renderItem={({ item }) => {
              const isSelected = item.id === selected;
              return (
                <Touchable
                  style={styles.choice}
                  onPress={() => onChoose(item.id)}
                  accessibilityRole="radio"
                  accessibilityLabel={item.title}
                  accessibilityState={{ checked: isSelected }}
                >
                  <Text
                    numberOfLines={2}
                    style={[globalStyles.defaultText, styles.title, isSelected && styles.chosen]}
                  >
                    {item.title}
                  </Text>
                  {isSelected && <Icon name="check" size={20} color={appColors.sfPrimaryColor} />}
                </Touchable>
              );
            }}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: appColors.overlayColor },
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '80%',
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(20),
  },
  choice: { height: rowHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { flex: 1, lineHeight: undefined },
  chosen: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
