/*
 * Provides the inputs for the size of a field, its unit and its three nutrient values. The values
 * belong to the caller: an accepted edit goes out through `onChange` and shows once it comes back
 * as a prop. Typed text is first checked by the functions from `../fertiliser`, and refused text
 * goes no further. Apart from the press animation, the state kept here is which nutrient has the
 * focus.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon, TextBox, useShrinking, ZUDRadio } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow } from '@/core/theme';

import {
  addHalf,
  areaUnits,
  isAreaText,
  isAreaUnit,
  isNutrientText,
  takeHalf,
  type AreaUnit,
  type NutrientTexts,
} from '../fertiliser';

/** The fields on a farmer's field that the calculator and the crop profile share. */

const getPlotNameByPlotType = (unit: string) => (isAreaUnit(unit) ? appStrings[unit] : '');

interface AreaFieldProps {
  /**
   * Text and not a number, because the field may be empty; then the placeholder shows a 0.
   */
  area: string;
  /** One of the three, or what the service has stored in their place. */
  unit: string;
  onChange: (area: string) => void;
}

export function AreaField({ area, unit, onChange }: AreaFieldProps) {
  // Runs as an effect so that an unknown unit is recorded on mounting and when the unit changes,
  // not at each render. The field stays usable meanwhile: `getPlotNameByPlotType` gives an empty
  // name, and the number can still be edited.
  useEffect(() => {
    if (!isAreaUnit(unit)) {
      recordErrorHandler(new Error(`Unknown unit ${unit}`), 'getPlotNameByPlotType');
    }
  }, [unit]);
  // The two step buttons don't pass through `isAreaText`. What `takeHalf` and `addHalf` return
  // goes to the caller as it is, so the limits for stepping rest with those functions.
  return (
    <View style={styles.areaRow}>
      <StepButton name="remove" label="minus" onPress={() => onChange(takeHalf(area))} />
      <View style={styles.area}>
        <TextBox
          value={area}
          onChangeText={(text) => {
            // Refused text never reaches the caller, so `area` keeps its last accepted value.
            if (isAreaText(text)) onChange(text);
          }}
          keyboardType="number-pad"
          inputMode="decimal"
          maxLength={5}
          placeholder="0"
          accessibilityLabel="areaSize"
          testID="areaSize"
          // The last digit can't be deleted, so typing replaces what is there. A browser selects only
          // after the focus: in an empty field it would catch the first digit typed.
          selectTextOnFocus={area !== ''}
          style={styles.areaText}
        />
        <Text style={globalStyles.defaultText}>{getPlotNameByPlotType(unit)}</Text>
      </View>
      <StepButton name="add" label="plus" onPress={() => onChange(addHalf(area))} />
    </View>
  );
}

interface StepButtonProps {
  name: 'add' | 'remove';
  /**
   * Both the accessibility label and the test id, so a new wording also changes what tests look
   * for.
   */
  label: string;
  onPress: () => void;
}

/** Its sign shrinks under the finger. */
function StepButton({ name, label, onPress }: StepButtonProps) {
  // The press handlers go to the `Pressable` and the style to the view inside it. That way the
  // icon alone is animated, while the round button and its touch area keep their 48 by 48.
  // `onPress` follows the spread, so nothing in `shrinking.press` can replace it.
  const shrinking = useShrinking();
  return (
    <Pressable
      {...shrinking.press}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={label}
      style={styles.step}
    >
      <Animated.View style={shrinking.style}>
        <Icon name={name} size={26} color={appColors.white} />
      </Animated.View>
    </Pressable>
  );
}

interface UnitFieldProps {
  /**
   * May be a stored text outside `areaUnits`; it then equals none of the values on offer.
   */
  unit: string;
  /**
   * The options are built from `areaUnits` alone, which is what makes the cast in `onSelect` hold.
   */
  onChange: (unit: AreaUnit) => void;
}

/** The number of the area stays as it is. */
export const UnitField = ({ unit, onChange }: UnitFieldProps) => (
  <View style={styles.units}>
    <ZUDRadio
      title={appStrings.plotsize}
      data={areaUnits.map((value) => ({ value: value as string, label: appStrings[value] }))}
      activeType={unit}
      onSelect={(value) => onChange(value as AreaUnit)}
    />
  </View>
);

interface NutrientFieldsProps {
  values: NutrientTexts;
  onChange: (values: NutrientTexts) => void;
}

/**
 * Position is the only link between a name and its value: `values[0]` is N, `values[1]` is P,
 * `values[2]` is K. The calculator unpacks them in the same order, so reordering this list would
 * file numbers under the wrong nutrient.
 */
const nutrients = ['N', 'P', 'K'] as const;

export function NutrientFields({ values, onChange }: NutrientFieldsProps) {
  // Name of the nutrient being edited, undefined when there is none. One value instead of three
  // flags, so two boxes can't be marked at once.
  const [focused, setFocused] = useState<string>();
  return (
    <View style={styles.nutrients}>
      {nutrients.map((name, index) => (
        <View key={name} style={styles.nutrient}>
          <Text style={[globalStyles.titleStyle, styles.nutrientName]}>{name}</Text>
          <TextBox
            value={values[index]}
            onChangeText={(text) => {
              if (!isNutrientText(text)) return;
              // Makes a new list with one place changed: '25' typed under P turns ['10', '20',
              // '30'] into ['10', '25', '30']. `map` keeps the length, so the cast back to
              // `NutrientTexts` holds.
              onChange(values.map((old, at) => (at === index ? text : old)) as NutrientTexts);
            }}
            onFocus={() => setFocused(name)}
            onBlur={() => setFocused(undefined)}
            keyboardType="numeric"
            inputMode="numeric"
            maxLength={3}
            placeholder="0"
            accessibilityLabel={`${name.toLowerCase()}Value`}
            testID={`${name.toLowerCase()}Value`}
            style={[styles.nutrientValue, focused === name && styles.focused]}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * `nutrientValue` has its border at all times, in the colour of the box around it. `focused` then
 * changes the colour only, and nothing shifts when a field is entered or left.
 */
const styles = StyleSheet.create({
  areaRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 40,
    backgroundColor: appColors.clearDay,
  },
  area: { flex: 1, alignItems: 'center' },
  areaText: {
    width: 110,
    minHeight: 40,
    padding: 0,
    fontFamily: appFonts.boldFont,
    fontSize: 24,
    textAlign: 'center',
  },
  step: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: appColors.sfPrimaryColor,
    ...shadow(4),
  },
  units: { padding: 12, borderRadius: 10, backgroundColor: appColors.sfPrimaryColor },
  nutrients: { flexDirection: 'row', gap: 10 },
  nutrient: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'stretch',
    borderRadius: 8,
    backgroundColor: appColors.clearDay,
  },
  nutrientName: { alignSelf: 'center', paddingHorizontal: 12, color: appColors.sfPrimaryColor },
  nutrientValue: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 0,
    paddingHorizontal: 4,
    textAlign: 'center',
    borderWidth: 1,
    borderColor: appColors.clearDay,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: appColors.white,
  },
  focused: { borderColor: appColors.sfPrimaryColor },
});
