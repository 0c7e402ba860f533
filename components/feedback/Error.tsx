import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

import { RippleSurface } from '../buttons/RippleSurface';

interface ErrorProps {
  errorMsg?: string;
  showTryAgain?: boolean;
  tryAgainHandler?: () => void;
}

/** Stands in place of a list or section that could not be loaded. */
export function Error({ errorMsg, showTryAgain = true, tryAgainHandler }: ErrorProps) {
  return (
    <View style={styles.column} accessibilityLiveRegion="polite">
      <Text style={[globalStyles.defaultText, styles.message]}>
        {errorMsg ?? appStrings.somethingwentwrong}
      </Text>
      {showTryAgain && (
        <RippleSurface
          rippleColor={appColors.creamCan}
          style={[globalStyles.buttonStyle, styles.button]}
          onPress={() => tryAgainHandler?.()}
          testID="tryagain"
          accessibilityLabel={appStrings.tryagain}
        >
          <Text style={[globalStyles.defaultText, styles.label]}>{appStrings.tryagain}</Text>
        </RippleSurface>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  message: { textAlign: 'center', color: appColors.nevada },
  button: {
    minHeight: touchTarget,
    marginTop: 15,
    justifyContent: 'center',
    backgroundColor: appColors.sfSecondaryColor,
  },
  label: { fontFamily: appFonts.mediumFont, textAlign: 'center' },
});
