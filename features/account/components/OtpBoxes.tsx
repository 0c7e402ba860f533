import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TextBox } from '@/components';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';

export const otpLength = 4;
const boxSide = isNarrowPhone ? 50 : 55;
const gap = 12;

interface OtpBoxesProps {
  code: string;
  onChange: (code: string) => void;
  isWrong?: boolean;
  accessibilityLabel: string;
}

function getBorderColor(isActive: boolean, isWrong?: boolean) {
  if (isWrong) return appColors.scarlet;
  return isActive ? appColors.mediumGreen : appColors.borderColor;
}

/**
 * The boxes are drawn; what the farmer types into is one field over all of them. So deleting,
 * pasting and the keyboard's own offer of the code work as in any field.
 */
export function OtpBoxes({ code, onChange, isWrong, accessibilityLabel }: OtpBoxesProps) {
  const [isFocused, setIsFocused] = useState(false);
  const activeBox = Math.min(code.length, otpLength - 1);
  return (
    <View style={styles.row}>
      {Array.from({ length: otpLength }, (_, index) => {
        const isActive = isFocused && index === activeBox;
        return (
          <View
            key={index}
            style={[styles.box, { borderColor: getBorderColor(isActive, isWrong) }]}
          >
            <Text style={styles.digit}>{code[index]}</Text>
            {isActive && !code[index] && <View style={styles.caret} />}
          </View>
        );
      })}
      <TextBox
        style={styles.field}
        value={code}
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, otpLength))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        autoFocus
        caretHidden
        keyboardType="number-pad"
        autoComplete="sms-otp"
        textContentType="oneTimeCode"
        testID="otp"
        accessibilityLabel={accessibilityLabel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap },
  box: {
    width: boxSide,
    height: boxSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: appColors.white,
  },
  digit: {
    ...globalStyles.header3Style,
    position: 'absolute',
    fontFamily: appFonts.boldFont,
  },
  caret: { width: 2, height: 24, backgroundColor: appColors.mediumGreen },
  // So small that its text lies left of every tap: the cursor is always at the end.
  field: {
    position: 'absolute',
    inset: 0,
    padding: 0,
    fontSize: 1,
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
