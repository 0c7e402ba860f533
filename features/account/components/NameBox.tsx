/*
 * Shows an icon and a text field for a name held by the parent, which must store each change and
 * pass it back as the value.
 */
import { StyleSheet, View } from 'react-native';

import { EditProfile, TextBox } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { getNameLimit } from '../nameLimit';

interface NameBoxProps {
  /**
   * Also the input of getNameLimit, so the permitted length is worked out anew from the current
   * text on each render.
   */
  value: string;
  onChange: (text: string) => void;
}

/** The farmer's whole name in one field. */
export function NameBox({ value, onChange }: NameBoxProps) {
  return (
    <View style={styles.box}>
      <EditProfile width={20} height={20} fill={appColors.black} />
      <TextBox
        value={value}
        onChangeText={onChange}
        maxLength={getNameLimit(value)}
        placeholder={appStrings.entername}
        testID="userName"
        style={styles.name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: appColors.borderColor,
  },
  name: { flex: 1, minWidth: 0, padding: 10 },
});
