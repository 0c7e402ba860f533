/*
 * Tests the validity rules alone, then ZUDInput inside a small form on the real formReducer, then
 * the digits that TextBox translates. The form feeds its state back into the fields as initial
 * values, so a report from one field can change what another shows. The fields are driven by
 * events, and the results are read from the form state or the text box.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useReducer } from 'react';

import { recordErrorHandler } from '@/core/errors';

import { FORM_INPUT_UPDATE, formReducer, type FormState } from './formReducer';
import { TextBox } from './TextBox';
import { isValidInput, type InputRule } from './validity';
import { ZUDInput } from './ZUDInput';

jest.mock('@/core/errors', () => ({ recordErrorHandler: jest.fn() }));
jest.mock('@/core/analytics', () => ({ logEventsIntoExternalSource: jest.fn() }));

/**
 * With the global flag, test() remembers where it stopped: after ten digits matched, the next call
 * on the same pattern would start at index 10 and fail.
 */
const digits = /^\d+$/g;
/**
 * The pattern takes any number of digits, so the row with nine fails through the length that goes
 * with the id.
 */
const mobile: InputRule = { id: 'mobileNo', inputType: 'number', required: true, regEx: digits };

test.each<[string, InputRule, boolean]>([
  ['9876543210', mobile, true],
  ['9876543210', mobile, true], // again: the pattern's global flag must not alternate
  ['987654321', mobile, false],
  ['98765 4321', mobile, false],
  [' 9876543210', mobile, false],
  ['500001', { ...mobile, id: 'pinCode' }, true],
  ['5000011', { ...mobile, id: 'pinCode' }, false],
  ['', { ...mobile, required: false }, true],
  ['  ', { inputType: 'text', required: true, regEx: /.*/ }, false],
  ['  ', { inputType: 'text' }, true],
  ['1.2.3', { inputType: 'text', regEx: /^\d*\.?\d*$/ }, false],
  ['anything', { required: true }, true],
])('"%s" under %j: %s', (text, rule, isValid) => {
  expect(isValidInput(text, rule)).toBe(isValid);
});

/**
 * Holds the state of the form as last drawn, for the tests to read from outside.
 */
let form: FormState<'pinCode' | 'city'>;

/** The handler is a new function at every drawing, as careless forms have it. */
function Form() {
  const [state, dispatch] = useReducer(formReducer<'pinCode' | 'city'>, {
    inputValues: { pinCode: '', city: '' },
    inputValidites: { pinCode: false, city: false },
    formIsValid: false,
  });
  useEffect(() => {
    form = state;
  });
  const fields = { pinCode: /^\d+$/, city: undefined };
  return (['pinCode', 'city'] as const).map((id) => (
    <ZUDInput
      key={id}
      id={id}
      required
      inputType={id === 'pinCode' ? 'number' : 'text'}
      regEx={fields[id]}
      initialValue={state.inputValues[id]}
      initiallyValid={state.inputValidites[id]}
      onInputChange={(input, value, isValid) => {
        // Every report redraws the form and makes a new handler, so a field that reported again
        // for each new handler could loop here.
        dispatch({ type: FORM_INPUT_UPDATE, input, value, isValid });
        if (value === '500001') {
          dispatch({ type: FORM_INPUT_UPDATE, input: 'city', value: 'Hyderabad', isValid: true });
        }
      }}
    />
  ));
}

test('a form hears its focused field and fills the others', () => {
  render(<Form />);
  const pinCode = screen.getByTestId('pinCode');
  // Without the focus the field keeps the 5 to itself; gaining the focus is what reports it.
  fireEvent.changeText(pinCode, '5');
  expect(form.inputValues.pinCode).toBe('');
  fireEvent(pinCode, 'focus');
  expect(form.inputValues.pinCode).toBe('5');

  // The full pin code makes the handler fill in the city too, which is why the whole form turns
  // valid and the other field shows a text nobody typed there.
  fireEvent.changeText(pinCode, '500001');
  expect(form.formIsValid).toBe(true);
  expect(screen.getByTestId('city').props.value).toBe('Hyderabad');

  // No pattern to test it with: reported, and the text stays as it was.
  fireEvent.changeText(screen.getByTestId('city'), 'Guntur');
  // The validity is worked out before the dispatch, so an error there leaves the field's state
  // untouched.
  expect(recordErrorHandler).toHaveBeenCalledWith(expect.any(Error), 'textChangeHandler');
  expect(screen.getByTestId('city').props.value).toBe('Hyderabad');
});

test.each(['०१२३४५६७८९', '౦౧౨౩౪౫౬౭౮౯', '௦௧௨௩௪௫௬௭௮௯', '೦೧೨೩೪೫೬೭೮೯'])(
  '%s are numbers where a number is asked for, and stay as they are in a text',
  (digits) => {
    const onChangeText = jest.fn();
    const { rerender } = render(
      <TextBox keyboardType="number-pad" testID="box" onChangeText={onChangeText} />,
    );
    // The same box is drawn again without the number keyboard, so one mock collects both calls:
    // first the translated digits, then the untouched ones.
    fireEvent.changeText(screen.getByTestId('box'), digits);
    rerender(<TextBox testID="box" onChangeText={onChangeText} />);
    fireEvent.changeText(screen.getByTestId('box'), digits);
    expect(onChangeText.mock.calls).toEqual([['0123456789'], [digits]]);
  },
);

test('letters typed just before the field is left reach the form', () => {
  render(<Form />);
  const pinCode = screen.getByTestId('pinCode');
  // The outer act holds back the drawing until all three events are through. By then the field has
  // lost its highlight, so the text gets out only because the field noted, while focused, that it
  // was still untold.
  act(() => {
    fireEvent(pinCode, 'focus');
    fireEvent.changeText(pinCode, '50');
    fireEvent(pinCode, 'blur');
  });
  expect(form.inputValues.pinCode).toBe('50');
});
