import { StyleSheet, Text } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

interface ConsentSentenceProps {
  onTermsPress: () => void;
  onPrivacyPress: () => void;
}

export function ConsentSentence({ onTermsPress, onPrivacyPress }: ConsentSentenceProps) {
  return (
    <Text style={[globalStyles.defaultText, styles.sentence]}>
      {appStrings.imyself}
      <Text style={styles.link} onPress={onTermsPress} accessibilityRole="link" testID="terms">
        {appStrings.termsofuse}
      </Text>
      {appStrings.andthe}
      <Text style={styles.link} onPress={onPrivacyPress} accessibilityRole="link" testID="privacy">
        {appStrings.privacypolicy}
      </Text>
      {appStrings.readandaccept}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Lines far enough apart to tap the right link.
  sentence: { lineHeight: 26 },
  link: {
    fontFamily: appFonts.mediumFont,
    color: appColors.sfPrimaryColor,
    textDecorationLine: 'underline',
  },
});
