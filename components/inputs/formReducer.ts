/**
 * Keeps the text and the validity of a form's fields under the same names, and works out with each
 * update whether the whole form is valid.
 */
export const FORM_INPUT_UPDATE = 'FORM_INPUT_UPDATE';

export interface FormInputs<Id extends string = string> {
  inputValues: Record<Id, string>;
  inputValidites: Record<Id, boolean>;
}

export interface FormState<Id extends string = string> extends FormInputs<Id> {
  formIsValid: boolean;
}

/** The form with another text in one of its fields. */
export const changeInput = <Form extends FormInputs>(
  form: Form,
  input: keyof Form['inputValues'] & string,
  value: string,
  isValid: boolean,
): Form => ({
  ...form,
  inputValues: { ...form.inputValues, [input]: value },
  inputValidites: { ...form.inputValidites, [input]: isValid },
});

/**
 * True when there are no entries, and a field without an entry isn't counted: the starting state
 * has to name each field that can hold the form back.
 */
export const areInputsValid = ({ inputValidites }: FormInputs): boolean =>
  Object.values(inputValidites).every(Boolean);

export interface FormInputUpdate<Id extends string = string> {
  type: typeof FORM_INPUT_UPDATE;
  input: Id;
  value: string;
  isValid?: boolean;
}

/** Gathers the fields of a form and tells whether it may be sent. */
export function formReducer<Id extends string>(
  state: FormState<Id>,
  action: FormInputUpdate<Id> | { type: 'OTHER' },
): FormState<Id> {
  if (action.type !== FORM_INPUT_UPDATE) return state;
  // An update without `isValid` counts as invalid.
  const changed = changeInput(state, action.input, action.value, !!action.isValid);
  // Reads `changed`, as `state` still has the validity from before this update.
  return { ...changed, formIsValid: areInputsValid(changed) };
}
