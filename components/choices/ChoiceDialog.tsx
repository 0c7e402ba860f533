/*
 * Shows a list of choices in an overlay, marks the selected one with a tick and reports a tap by
 * its `id`. It holds no state: `visible` and `selected` come from the owner, which must close it
 * after a choice as well as on `onClose`. Each row has one fixed height, from which the list works
 * out where to open.
 */
import { FlatList, PixelRatio, StyleSheet, View } from 'react-native';

import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Overlay } from '../dialogs/Overlay';
import { Icon } from '../icons/Icon';
import { CutText } from '../text/CutText';

export interface Choice<Id extends string | number = string | number> {
  /**
   * Must be unique within a list, also as text, since it becomes the row's key: 1 and '1' would
   * clash.
   */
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
  // Leaves three rows above the chosen one: index 10 opens at row 7, which at a row height of 52
  // is an offset of 364. No match gives -1, and the list opens at its top, as it does up to index
  // 3.
  const selectedIndex = choices.findIndex(({ id }) => id === selected);
  return (
    <Overlay visible={visible} onBackButton={onClose} onPressBeside={onClose}>
      <View style={styles.layer}>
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
              // Compared strictly, so a selected '2' doesn't mark a choice whose `id` is 2.
              const isSelected = item.id === selected;
              return (
                <Touchable
                  style={styles.choice}
                  onPress={() => onChoose(item.id)}
                  accessibilityRole="radio"
                  accessibilityLabel={item.title}
                  accessibilityState={{ checked: isSelected }}
                >
                  <CutText
                    numberOfLines={2}
                    style={[globalStyles.defaultText, styles.title, isSelected && styles.chosen]}
                  >
                    {item.title}
                  </CutText>
                  {isSelected && <Icon name="check" size={20} color={appColors.sfPrimaryColor} />}
                </Touchable>
              );
            }}
          />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * `box-none` keeps the layer from taking taps beside the card. The row's height must stay the
 * `rowHeight` that `getItemLayout` counts with, or the list opens at the wrong place; margins
 * between rows would break that too.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    pointerEvents: 'box-none',
  },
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
  title: { flex: 1 },
  chosen: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
});
