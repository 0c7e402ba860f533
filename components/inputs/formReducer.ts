export const FORM_INPUT_UPDATE = 'FORM_INPUT_UPDATE';

export interface FormState<Id extends string = string> {
  inputValues: Record<Id, string>;
  inputValidites: Record<Id, boolean>;
  formIsValid: boolean;
}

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
  const inputValidites = { ...state.inputValidites, [action.input]: !!action.isValid };
  return {
    inputValues: { ...state.inputValues, [action.input]: action.value },
    inputValidites,
    formIsValid: Object.values(inputValidites).every(Boolean),
  };
}
