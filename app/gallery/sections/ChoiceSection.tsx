/*
 * Shows the kit's controls for choosing: switches, radios, a slider, steps, a picker and a date.
 * Each value lives in a state of this component and goes back into the control, so a choice shows
 * at once. Some controls share a state, which puts opposite or disabled forms side by side.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import {
  Touchable,
  ZUDCheckBox,
  ZUDDatepicker,
  ZUDPicker,
  ZUDRadio,
  ZUDRadioButton,
  ZUDSlider,
  ZUDStepIndicator,
  ZUDSwitch,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { addressOf } from '../samples';
import { Specimen } from '../Specimen';

/**
 * Thirty entries make the list long enough to scroll. Indexes 3, 10, 17 and 24 leave a remainder
 * of 3, so states 4, 11, 18 and 25 get the long name.
 */
const states = Array.from({ length: 30 }, (_, index) => ({
  id: `state-${index + 1}`,
  title:
    index % 7 === 3 ? `A state with a rather long name, number ${index + 1}` : `State ${index + 1}`,
}));

const stepPictures = [images.plantingImg, images.sprayingImg, images.harvestingImg];

export function ChoiceSection() {
  // The slider may report fractions, so the number below it is rounded for display.
  const [seconds, setSeconds] = useState(20);
  // Ids start at 0 while titles start at 1, so the 5 stands for "Step 6".
  const [step, setStep] = useState(5);
  // The three pictures take turns: id 7 leaves a remainder of 1 and gets the spraying one. The
  // remainder stays between 0 and 2, which is why the exclamation mark holds.
  const steps = Array.from({ length: 9 }, (_, id) => ({
    id,
    title: `Step ${id + 1}`,
    imageUrl: addressOf(stepPictures[id % 3]!),
  }));
  // One flag for all the controls of the first specimen. The inverted ones show !isOn and store
  // !on, so each pair stays opposite whichever is pressed.
  const [isOn, setIsOn] = useState(true);
  const [order, setOrder] = useState('newest');
  // The first picker follows this state. The second stays at state-4, one of the long names, and
  // is disabled.
  const [state, setState] = useState('state-12');
  // Months count from 0, so the 2 means March.
  const [date, setDate] = useState(new Date(2024, 2, 5));
  const [isPickingDate, setIsPickingDate] = useState(false);
  return (
    <>
      <Specimen title="ZUDSwitch, ZUDCheckBox, ZUDRadioButton" style={styles.row}>
        <ZUDSwitch switchFlag={isOn} switchHandler={setIsOn} accessibilityLabel="switch" />
        <ZUDSwitch switchFlag={!isOn} switchHandler={(on) => setIsOn(!on)} />
        <ZUDCheckBox isChecked={isOn} checkHandler={setIsOn} />
        <ZUDCheckBox isChecked={!isOn} checkHandler={(on) => setIsOn(!on)} />
        <Touchable
          style={styles.radioRow}
          onPress={() => setIsOn(!isOn)}
          accessibilityRole="radio"
          accessibilityState={{ checked: isOn }}
        >
          <ZUDRadioButton isSelected={isOn} />
          <Text style={globalStyles.defaultText}>{appStrings.yes}</Text>
          <ZUDRadioButton isSelected={!isOn} />
          <Text style={globalStyles.defaultText}>{appStrings.no}</Text>
        </Touchable>
      </Specimen>
      <Specimen title="ZUDRadio" style={styles.panel}>
        <ZUDRadio
          title={appStrings.selecttype}
          data={[
            { label: appStrings.selectcrop, value: 'newest' },
            { label: appStrings.selectlanguages, value: 'oldest' },
            { label: appStrings.selectyourcrop, value: 'nearest' },
          ]}
          activeType={order}
          onSelect={setOrder}
        />
      </Specimen>
      <Specimen title="ZUDSlider">
        <ZUDSlider
          value={seconds}
          maximumValue={83}
          onSlidingComplete={setSeconds}
          accessibilityLabel="slider"
          testID="slider"
        />
        <Text style={globalStyles.defaultText}>{Math.round(seconds)}</Text>
      </Specimen>
      <Specimen title="ZUDStepIndicator: four steps, and more than fit" style={styles.wide}>
        <ZUDStepIndicator
          steps={steps.slice(0, 4)}
          current={1}
          marked={2}
          color={appColors.mediumGreen}
        />
        <ZUDStepIndicator steps={steps} current={6} marked={step} onStepPress={setStep} />
      </Specimen>
      <Specimen title="ZUDPicker" style={styles.column}>
        <ZUDPicker selectedPicker={state} pickerItems={states} onChangePicker={setState} />
        <ZUDPicker
          selectedPicker="state-4"
          pickerItems={states}
          onChangePicker={setState}
          enablePicker={false}
        />
      </Specimen>
      <Specimen title="ZUDDatepicker" style={styles.start}>
        <ZUDDatepicker
          date={date}
          show={isPickingDate}
          showDatepicker={() => setIsPickingDate(true)}
          onChange={(event, chosen) => {
            // Closes the picker on any event, also when she dismisses it; otherwise show would
            // stay true.
            setIsPickingDate(false);
            // A dismissal isn't of the type 'set', so the earlier date stays.
            if (event.type === 'set' && chosen) setDate(chosen);
          }}
        />
      </Specimen>
    </>
  );
}

/**
 * The margin of -15 in wide cancels the gallery's padding of 15, so the step indicators reach both
 * edges of the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  radioRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  panel: { padding: 15, backgroundColor: appColors.sfPrimaryColor },
  column: { gap: 10 },
  wide: { marginHorizontal: -15 },
  start: { alignItems: 'flex-start' },
});
