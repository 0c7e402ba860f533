import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import {
  Touchable,
  ZUDCheckBox,
  ZUDDatepicker,
  ZUDPicker,
  ZUDRadio,
  ZUDRadioButton,
  ZUDSwitch,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { Specimen } from '../Specimen';

const states = Array.from({ length: 30 }, (_, index) => ({
  id: `state-${index + 1}`,
  title:
    index % 7 === 3 ? `A state with a rather long name, number ${index + 1}` : `State ${index + 1}`,
}));

export function ChoiceSection() {
  const [isOn, setIsOn] = useState(true);
  const [order, setOrder] = useState('newest');
  const [state, setState] = useState('state-12');
  const [date, setDate] = useState(new Date(2024, 2, 5));
  const [isPickingDate, setIsPickingDate] = useState(false);
  return (
    <>
      <Specimen title="ZUDSwitch, ZUDCheckBox, ZUDRadioButton" style={styles.row}>
        <ZUDSwitch switchFlag={isOn} switchHandler={setIsOn} accessibilityLabel="switch" />
        <ZUDSwitch switchFlag={!isOn} switchHandler={(on) => setIsOn(!on)} />
        <ZUDCheckBox isChecked={isOn} checkHandler={setIsOn} tintColor={appColors.sfPrimaryColor} />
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
            setIsPickingDate(false);
            if (event.type === 'set' && chosen) setDate(chosen);
          }}
        />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  radioRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  panel: { padding: 15, backgroundColor: appColors.sfPrimaryColor },
  column: { gap: 10 },
  start: { alignItems: 'flex-start' },
});
