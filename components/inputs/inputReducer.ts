/**
 * Steps the state of one field through typing, focus and blur, with a new object each time.
 * Whether the text is valid comes with the change and isn't judged here.
 */
export interface InputState {
  value: string;
  isValid: boolean;
  /** The field was left since its last change. */
  touched: boolean;
  /** The field has the focus. */
  highlighted: boolean;
}

export type InputAction =
  | { type: 'INPUT_CHANGE'; value: string; isValid: boolean }
  | { type: 'INPUT_FOCUS' }
  | { type: 'INPUT_BLUR' };

export function inputReducer(state: InputState, action: InputAction): InputState {
  switch (action.type) {
    case 'INPUT_CHANGE':
      // One more letter after a blur makes `touched` false again until the next blur.
      return { ...state, value: action.value, isValid: action.isValid, touched: false };
    case 'INPUT_FOCUS':
      return { ...state, highlighted: true };
    case 'INPUT_BLUR':
      return { ...state, highlighted: false, touched: true };
  }
}
