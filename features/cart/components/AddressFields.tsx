/*
 * Draws the inputs of the address form from a table of looks and passes each change up through
 * `onInputChange`. It keeps no state of its own: values and validity come in with `form`, as
 * `useAddressForm` returns them. The state is picked from a list when `provinces` is given and
 * typed otherwise. Whether the address is complete is judged elsewhere, by `findAddressWarning`.
 */
import { StyleSheet, Text, View, type TextInputProps } from 'react-native';

import { FormField, Icon, ZUDInput, ZUDPicker } from '@/components';
import { appStrings, type StringKey } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { NO_STATE, type AddressField } from '../addressForm';
import type { useAddressForm } from '../useAddressForm';

/**
 * These two have no input: `firstName` starts empty and valid, as the whole name goes into
 * `lastName`, and the country is fixed.
 */
type TextField = Exclude<AddressField, 'firstName' | 'country'>;

/**
 * Holds keys instead of texts, so that `appStrings` is read at render and not once when the module
 * loads. Without the flags a field is required and takes text.
 */
interface Look {
  label: StringKey;
  placeholder: StringKey;
  isOptional?: boolean;
  isNumber?: boolean;
  input?: Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCorrect'>;
}

/**
 * The `Record` type makes a field added to `AddressField` fail to compile until it has a look
 * here.
 */
const looks: Record<TextField, Look> = {
  lastName: { label: 'fullname', placeholder: 'enterfullname' },
  mobileNo: {
    label: 'mobilenumber',
    placeholder: 'entermobilenumber',
    isNumber: true,
    // Also as people copy it, with a 0 or the country code.
    input: { keyboardType: 'number-pad', maxLength: 20, autoCorrect: false },
  },
  pinCode: {
    label: 'pincode',
    placeholder: 'enterpincode',
    isNumber: true,
    input: { keyboardType: 'numeric', maxLength: 6 },
  },
  address1: {
    label: 'housestreetarea',
    placeholder: 'enterhousestreetarea',
    input: { maxLength: 240 },
  },
  city: { label: 'villagetowncity', placeholder: 'entervillagetowncity' },
  state: { label: 'province', placeholder: 'enterprovince' },
  address2: {
    label: 'landmarkoptional',
    placeholder: 'enterlandmark',
    isOptional: true,
    input: { maxLength: 240 },
  },
};

const notBlank = /\S/;
/**
 * Tells only that there are digits, not how many: '5070' passes here, but `findAddressWarning`
 * wants six for a pincode.
 */
const digits = /^\d+$/;

/** The fields in the order in which an address is told. */
export function AddressFields({
  form,
  onInputChange,
  provinces,
  canPickState,
}: ReturnType<typeof useAddressForm>) {
  // Called as a function and not used as `<Field />`: a component defined inside the render would
  // be a new type each time, and React would mount its input afresh.
  const field = (id: TextField) => {
    const { label, placeholder, isOptional = false, isNumber = false, input } = looks[id];
    return (
      <FormField label={appStrings[label]} isRequired={!isOptional}>
        <ZUDInput
          id={id}
          placeholder={appStrings[placeholder]}
          required={!isOptional}
          inputType={isNumber ? 'number' : 'text'}
          regEx={isNumber ? digits : notBlank}
          hasIcon={id === 'mobileNo'}
          autoComplete="off"
          contextMenuHidden
          {...input}
          initialValue={form.inputValues[id]}
          initiallyValid={form.inputValidites[id]}
          onInputChange={onInputChange}
        />
      </FormField>
    );
  };

  // An empty `provinces` array still gives the picker, with nothing but the `NO_STATE` entry,
  // whose id `findAddressWarning` refuses as a state. `canPickState` has no effect on the typed
  // field.
  return (
    <View style={styles.fields}>
      {field('lastName')}
      {field('mobileNo')}
      {field('pinCode')}
      {field('address1')}
      {field('city')}
      {provinces ? (
        <FormField label={appStrings.province} isRequired>
          <ZUDPicker
            selectedPicker={form.inputValues.state}
            pickerItems={[{ id: NO_STATE, title: appStrings.pleaseselect }, ...provinces]}
            onChangePicker={(state) => onInputChange('state', state, true)}
            enablePicker={canPickState}
          />
        </FormField>
      ) : (
        field('state')
      )}
      {field('address2')}
      <FormField label={appStrings.country} isRequired>
        <View style={styles.country}>
          <Text style={globalStyles.defaultText}>{appStrings.india}</Text>
          <Icon name="arrow-drop-down" color={appColors.disableText} />
        </View>
      </FormField>
    </View>
  );
}

/**
 * `country` gives a plain View the frame of a field; nothing in it reacts to a touch, and
 * `toUserAddress` writes India in any case.
 */
const styles = StyleSheet.create({
  fields: { gap: 16 },
  country: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.whiteSmoke,
  },
});
