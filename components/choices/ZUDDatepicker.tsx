/*
 * Shows a date in a tile that asks the owner to open the picker, and draws the picker while the
 * owner says so. Both the date and the open state live outside: a tap calls `showDatepicker`, the
 * owner sets `show`, and the picker's answer goes straight to `onChange`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { getDateMonthYearFromDateTimeWithSlash } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, touchTarget } from '@/core/theme';
import { DatePicker, type DatePickerEvent } from '@/platform/datePicker';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';

interface ZUDDatepickerProps {
  /**
   * Goes through `new Date` for the picker, so text must be in a form that it can read.
   */
  date: Date | string | number;
  /** Open while set: the screen clears it when `onChange` is called. */
  show: boolean;
  showDatepicker: () => void;
  /**
   * `chosenDate` can be missing, so check it before storing it.
   */
  onChange: (event: DatePickerEvent, chosenDate?: Date) => void;
}

export function ZUDDatepicker({ date, show, showDatepicker, onChange }: ZUDDatepickerProps) {
  // If this comes out empty, the tile is announced as 'datepicker' instead.
  const shownDate = getDateMonthYearFromDateTimeWithSlash(date);
  return (
    <>
      <Touchable
        onPress={() => showDatepicker()}
        testID="datepicker"
        accessibilityLabel={shownDate || 'datepicker'}
        style={styles.tile}
      >
        <Text style={[globalStyles.titleStyle, styles.date]}>{shownDate}</Text>
        <View style={styles.iconBlock}>
          <Icon
            set="awesome5"
            name="calendar-alt"
            size={isNarrowPhone ? 20 : 24}
            color={appColors.white}
          />
        </View>
      </Touchable>
      {show && (
        <DatePicker
          value={new Date(date)}
          mode="date"
          is24Hour
          okText={appStrings.ok}
          cancelText={appStrings.cancel}
          onChange={onChange}
          testID="dateTimePicker"
        />
      )}
    </>
  );
}

/**
 * Stretching makes the coloured icon block as high as the tile, and the hidden overflow cuts it to
 * the rounded corners. The date centres itself, as it would otherwise be stretched too.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'stretch',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: appColors.sfPrimaryColor,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  date: {
    flexGrow: 1,
    alignSelf: 'center',
    paddingHorizontal: 12,
    fontFamily: appFonts.mediumFont,
    color: appColors.dimGray,
  },
  iconBlock: {
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: appColors.sfPrimaryColor,
  },
});
