import { getHeaderTitle, Header } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { appColors, appFonts } from '@/core/theme';

/** The standard header of a stack screen, over the green gradient. */
export function LinearHeader({ options, route, back }: NativeStackHeaderProps) {
  const { headerStyle, headerTitleStyle, headerTintColor, ...standard } = options;
  return (
    <LinearGradient colors={[appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor]}>
      <Header
        {...standard}
        title={getHeaderTitle(options, route.name)}
        back={back}
        headerTintColor={headerTintColor ?? appColors.white}
        headerTitleStyle={[styles.title, headerTitleStyle]}
        headerShadowVisible={false}
        // Lets the gradient through, unless the screen has a background colour of its own.
        headerStyle={[styles.clear, headerStyle]}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  title: { fontFamily: appFonts.mediumFont, fontWeight: 'normal', fontSize: 18 },
});
