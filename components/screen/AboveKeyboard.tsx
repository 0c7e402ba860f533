import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';

import { globalStyles } from '@/core/theme';

import { AboveBar } from './footRoom';
import { KeyboardSpace } from './KeyboardSpace';
import { useKeyboardShown } from './useKeyboardShown';

/** Around a whole screen with a form: the keyboard covers neither its fields nor its button. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardSpace
    // The view measures itself from below the header, the keyboard from the top of the phone.
    keyboardVerticalOffset={useHeaderHeight()}
    style={globalStyles.mainContainer}
  >
    {/* The keyboard stands on the phone's own bar. */}
    <AboveBar isBarShown={useKeyboardShown()}>{children}</AboveBar>
  </KeyboardSpace>
);
