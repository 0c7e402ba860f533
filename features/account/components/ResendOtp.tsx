/*
 * Supplies the two lines of a code's resend step: the wait with its seconds, and the link that
 * asks for a new code. Neither keeps a timer or any state; the caller counts down and chooses
 * which one to show.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

/** A text with the seconds that are left. */
export function SecondsLeft({ text, seconds }: { text: string; seconds: number }) {
  // Trailing blanks are cut so that exactly one space precedes the number: "Wait " with 30 starts
  // as "Wait 30".
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{`${text.trimEnd()} ${seconds}${appStrings.secs}`}</Text>
    </View>
  );
}

export function ResendLink({ isSending, onPress }: { isSending: boolean; onPress: () => void }) {
  return (
    <Pressable
      style={styles.line}
      onPress={onPress}
      disabled={isSending}
      hitSlop={4}
      testID="resendOtp"
      accessibilityRole="link"
      accessibilityState={{ busy: isSending, disabled: isSending }}
    >
      <Text style={[styles.text, styles.link, isSending && styles.waiting]}>
        {appStrings.resendotp}
      </Text>
      {isSending && <ActivityIndicator size="small" color={appColors.sfPrimaryColor} />}
    </Pressable>
  );
}

/**
 * Both variants share this fixed height, so exchanging one for the other doesn't move what lies
 * below.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 10,
    height: 36,
  },
  text: {
    ...globalStyles.defaultText,
    fontFamily: appFonts.mediumFont,
    textAlign: 'center',
    color: appColors.sfPrimaryColor,
  },
  link: { textDecorationLine: 'underline' },
  waiting: { opacity: 0.5 },
});
