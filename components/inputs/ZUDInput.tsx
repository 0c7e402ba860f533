import { useEffect, useReducer, useRef } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { appColors, globalStyles } from '@/core/theme';
import { useLatest } from '@/platform/useLatest';

import { inputReducer, type InputState } from './inputReducer';
import { TextBox } from './TextBox';
import { isValidInput, type InputRule } from './validity';

type OwnTextInputProps =
  | 'id'
  | 'style'
  | 'value'
  | 'defaultValue'
  | 'placeholderTextColor'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur';

export interface ZUDInputProps<Id extends string = string>
  extends Omit<TextInputProps, OwnTextInputProps>, InputRule {
  /** Name of the field in the form state. */
  id?: Id;
  /** Told the text and its validity while the field has the focus. */
  onInputChange?: (id: Id, value: string, isValid: boolean) => void;
  /** Shown at first and whenever it changes. */
  initialValue?: string;
  initiallyValid?: boolean;
  /** Shows the country code in front of a mobile number. It is no part of the value. */
  hasIcon?: boolean;
  extraStyleAttributes?: StyleProp<TextStyle>;
}

function getBorderColor({ isValid, touched, highlighted }: InputState, required?: boolean) {
  if (!isValid && touched && required) return appColors.scarlet;
  return highlighted ? appColors.mediumGreen : appColors.borderColor;
}

/** The validated text field. Its border is its only sign of a mistake; forms word their own. */
export function ZUDInput<Id extends string = string>({
  id,
  onInputChange,
  initialValue = '',
  initiallyValid = false,
  required,
  inputType,
  regEx,
  hasIcon,
  extraStyleAttributes,
  ...textInput
}: ZUDInputProps<Id>) {
  const [state, dispatch] = useReducer(inputReducer, {
    value: initialValue,
    isValid: initiallyValid,
    touched: false,
    highlighted: false,
  });
  const { value, isValid, highlighted } = state;
  const report = useLatest(onInputChange);
  /** What the form gives back after a report is old news: by then more may have been typed. */
  const shown = useRef(initialValue);
  const hasFocus = useRef(false);
  /** The last letters and the way to the next field can come in one drawing. */
  const isUntold = useRef(false);

  useEffect(() => {
    if (initialValue === shown.current) return;
    shown.current = initialValue;
    dispatch({ type: 'INPUT_CHANGE', value: initialValue, isValid: initiallyValid });
    // The validity belongs to the text it came with; alone it changes nothing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [initialValue]);

  useEffect(() => {
    if (!highlighted && !isUntold.current) return;
    isUntold.current = false;
    shown.current = value;
    report.current?.((id ?? '') as Id, value, isValid);
  }, [id, value, isValid, highlighted, state, report]);

  const focusHandler = (isFocused: boolean) => {
    hasFocus.current = isFocused;
    dispatch({ type: isFocused ? 'INPUT_FOCUS' : 'INPUT_BLUR' });
  };

  const textChangeHandler = (text: string) => {
    try {
      if (text.length === 1) {
        void logEventsIntoExternalSource('mobile_app_textinput', null, id, 'click', undefined, {
          inputValue: text,
        });
      }
      isUntold.current = hasFocus.current;
      dispatch({
        type: 'INPUT_CHANGE',
        value: text,
        isValid: isValidInput(text, { id, required, inputType, regEx }),
      });
    } catch (error) {
      recordErrorHandler(error, 'textChangeHandler');
    }
  };

  return (
    <View style={[styles.row, { borderColor: getBorderColor(state, required) }]}>
      {hasIcon && (
        <View style={styles.countryCode}>
          <Text style={globalStyles.defaultText}>+91</Text>
        </View>
      )}
      <TextBox
        testID={id ?? 'input'}
        accessibilityLabel={textInput.placeholder || id || 'input'}
        {...textInput}
        style={[styles.text, extraStyleAttributes]}
        value={value}
        onChangeText={textChangeHandler}
        onFocus={() => focusHandler(true)}
        onBlur={() => focusHandler(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Large system fonts and several lines make the field grow.
  row: {
    flexDirection: 'row',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: appColors.white,
  },
  countryCode: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: appColors.whiteSmoke,
    backgroundColor: appColors.snow,
  },
  text: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 10,
    paddingHorizontal: 12,
  },
});
