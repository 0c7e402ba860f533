/*
 * Shows the title of the chosen item in a box and opens a dialog with all the items on a tap.
 * Whether the dialog is open is kept here, while the chosen `id` belongs to the owner. A choice
 * closes the dialog and goes to `onChangePicker`; the box shows it once the owner passes it back
 * as `selectedPicker`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { appColors, globalStyles } from '@/core/theme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { CutText } from '../text/CutText';
import { ChoiceDialog, type Choice } from './ChoiceDialog';

interface ZUDPickerProps<Id extends string | number> {
  /** The `id` of the chosen item. */
  selectedPicker?: Id | null;
  pickerItems: readonly Choice<Id>[];
  /**
   * Also called when the item already chosen is tapped again.
   */
  onChangePicker: (id: Id) => void;
  dropdownIconColor?: string;
  enablePicker?: boolean;
}

/** A drop-down list; its choices open in a dialog. */
export function ZUDPicker<Id extends string | number>({
  selectedPicker,
  pickerItems,
  onChangePicker,
  dropdownIconColor = appColors.sfPrimaryColor,
  enablePicker = true,
}: ZUDPickerProps<Id>) {
  const [isOpen, setIsOpen] = useState(false);
  // Without a match the box stays empty, and its spoken name is the `id` itself. An `id` of 0
  // counts as a value there and gives '0', while null gives empty text.
  const chosen = pickerItems.find(({ id }) => id === selectedPicker);
  return (
    <>
      <Touchable
        disabled={!enablePicker}
        onPress={() => {
          // A keyboard left open by a text field would otherwise take room from the dialog.
          Keyboard.dismiss();
          setIsOpen(true);
        }}
        testID={String(selectedPicker ?? '')}
        accessibilityRole="combobox"
        accessibilityLabel={chosen?.title ?? String(selectedPicker ?? '')}
        accessibilityState={{ disabled: !enablePicker, expanded: isOpen }}
        style={[styles.box, !enablePicker && styles.off]}
      >
        <CutText style={[globalStyles.defaultText, styles.title]}>{chosen?.title}</CutText>
        <Icon
          name="arrow-drop-down"
          color={enablePicker ? dropdownIconColor : appColors.disableText}
        />
      </Touchable>
      <ChoiceDialog
        visible={isOpen}
        choices={pickerItems}
        selected={selectedPicker}
        onClose={() => setIsOpen(false)}
        onChoose={(id) => {
          // The dialog doesn't close itself after a choice, so this has to be done here.
          setIsOpen(false);
          onChangePicker(id);
        }}
      />
    </>
  );
}

/**
 * The title takes the free width, which keeps the arrow at the right edge even when nothing is
 * chosen.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  off: { backgroundColor: appColors.whiteSmoke },
  title: { flex: 1 },
});
