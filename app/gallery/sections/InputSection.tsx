/*
 * Shows four kinds of text input that together make up one form. The reducer's state holds a value
 * and a validity for each field; an input reports a change through one shared callback, which
 * dispatches it, and the next render hands the new state back to the inputs. The button at the end
 * takes its readiness from formIsValid.
 */
import { useCallback, useReducer } from 'react';
import { StyleSheet } from 'react-native';

import { FORM_INPUT_UPDATE, formReducer, ZUDButton, ZUDInput } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { Specimen } from '../Specimen';

type Field = 'mobileNo' | 'pinCode' | 'userName' | 'notes';

export function InputSection() {
  // The start has to agree with the fields' own rules: the two required numbers are empty and so
  // not valid, the name is filled in, and the notes may stay empty. With two fields not valid, the
  // form isn't either.
  const [form, dispatch] = useReducer(formReducer<Field>, {
    inputValues: { mobileNo: '', pinCode: '', userName: 'Lakshmi', notes: '' },
    inputValidites: { mobileNo: false, pinCode: false, userName: true, notes: true },
    formIsValid: false,
  });
  // Depends on nothing, since dispatch stays the same for the component's life. The callback
  // therefore keeps one identity, and an input that names it in an effect's dependencies doesn't
  // run that effect again on each render.
  const onInputChange = useCallback((input: Field, value: string, isValid: boolean) => {
    dispatch({ type: FORM_INPUT_UPDATE, input, value, isValid });
  }, []);
  // Gathers the props that tie an input to its entry in the form. Both initial props are read from
  // the current state on each render: field('userName') first gives 'Lakshmi' and true.
  const field = (id: Field) => ({
    id,
    onInputChange,
    initialValue: form.inputValues[id],
    initiallyValid: form.inputValidites[id],
  });
  return (
    <>
      <Specimen title="ZUDInput: required, with country code">
        <ZUDInput
          {...field('mobileNo')}
          required
          hasIcon
          inputType="number"
          regEx={/^\d+$/}
          keyboardType="number-pad"
          maxLength={10}
          placeholder={appStrings.mobilenumberplaceholder}
        />
      </Specimen>
      <Specimen title="ZUDInput: required">
        <ZUDInput
          {...field('pinCode')}
          required
          inputType="number"
          regEx={/^\d+$/}
          keyboardType="number-pad"
          maxLength={6}
          placeholder={appStrings.pincode}
        />
      </Specimen>
      <Specimen title="ZUDInput: filled">
        <ZUDInput {...field('userName')} required inputType="text" regEx={/.+/} />
      </Specimen>
      <Specimen title="ZUDInput: several lines">
        <ZUDInput
          {...field('notes')}
          inputType="text"
          regEx={/[^]*/}
          multiline
          numberOfLines={3}
          extraStyleAttributes={styles.lines}
        />
      </Specimen>
      <ZUDButton
        id="submit"
        title={appStrings.apply}
        buttonColor={appColors.sfSecondaryColor}
        isReady={form.formIsValid}
      />
    </>
  );
}

/**
 * On Android a tall input centres its text vertically unless told otherwise; this starts the notes
 * at the top.
 */
const styles = StyleSheet.create({ lines: { minHeight: 80, textAlignVertical: 'top' } });
