/*
 * Shows a failure text with an optional button to try again; the loading itself is left to
 * `tryAgainHandler`. Modules that import this component by its name lose sight of the global
 * `Error` there.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { ZUDButton } from '../buttons/ZUDButton';
import { useFailureText } from './useFailureText';

interface ErrorProps {
  errorMsg?: string;
  showTryAgain?: boolean;
  tryAgainHandler?: () => void;
}

/** Stands in place of a list or section that could not be loaded. */
export function Error({ errorMsg, showTryAgain = true, tryAgainHandler }: ErrorProps) {
  // Read even when `errorMsg` is given, since a hook must run on every render. Only a missing
  // `errorMsg` falls back to this text; an empty string is kept and shows nothing.
  const usualText = useFailureText();
  return (
    <View style={styles.column} accessibilityLiveRegion="polite">
      <Text style={[globalStyles.defaultText, styles.message]}>{errorMsg ?? usualText}</Text>
      {showTryAgain && (
        <ZUDButton
          id="tryagain"
          title={appStrings.tryagain}
          onSelect={tryAgainHandler}
          disableLeafCurve
          btnStyle={[globalStyles.buttonStyle, styles.button]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  message: { textAlign: 'center', color: appColors.nevada },
  button: { marginTop: 15, marginBottom: 0, backgroundColor: appColors.sfSecondaryColor },
});
