import { Platform, StyleSheet, Switch, View } from 'react-native';

import { appColors } from '@/core/theme';

interface ZUDSwitchProps {
  switchFlag: boolean;
  switchHandler: (isOn: boolean) => void;
  /** Says what is switched, where the text beside it is not read out with it. */
  accessibilityLabel?: string;
}

const track = { false: appColors.silver, true: appColors.vistaBlue };
// The browser's switch has a colour of its own for the thumb that is on.
const browserThumb = Platform.OS === 'web' ? { activeThumbColor: appColors.sfPrimaryColor } : {};

export function ZUDSwitch({ switchFlag, switchHandler, accessibilityLabel }: ZUDSwitchProps) {
  return (
    <View style={styles.end}>
      <Switch
        value={switchFlag}
        onValueChange={switchHandler}
        trackColor={track}
        thumbColor={switchFlag ? appColors.sfPrimaryColor : appColors.white}
        accessibilityLabel={accessibilityLabel}
        {...browserThumb}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
