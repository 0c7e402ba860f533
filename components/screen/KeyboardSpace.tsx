import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

import { useKeyboardShown } from './useKeyboardShown';

/**
 * Ends above the keyboard while there is one. When that is gone, React Native would go on to leave the
 * height of the phone's own bars free, which the app reaches beneath.
 */
export function KeyboardSpace({ enabled = true, ...view }: KeyboardAvoidingViewProps) {
  const isShown = useKeyboardShown();
  return <KeyboardAvoidingView behavior="padding" enabled={enabled && isShown} {...view} />;
}
