/*
 * Fills the place of a screen with an icon, a short notice and the name of the route that was
 * reached. It takes the props of any route and reads only the name from it, so one component can
 * serve many entries of the route table.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, ZUDLink, ZUDStatusBar } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

/** Stands in for every screen that is still to be built. `npm run unbuilt` counts and lists them. */
export function NotBuiltYet({ navigation, route }: NativeStackScreenProps<ParamListBase>) {
  // The test id carries the route's name too: a route `Foo` gives `notBuiltYet-Foo`. `canGoBack`
  // also asks the parent navigators, so the link can appear on the first screen of a nested stack.
  return (
    <View style={globalStyles.mainContainer}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <View style={styles.column} testID={`notBuiltYet-${route.name}`}>
        <View style={styles.disc}>
          <Icon name="eco" size={48} color={appColors.sfPrimaryColor} />
        </View>
        <Text style={[globalStyles.titleStyle, styles.text]}>{appStrings.notbuiltyet}</Text>
        <Text style={[globalStyles.defaultSmallText, styles.name]}>{route.name}</Text>
        {navigation.canGoBack() && (
          <ZUDLink title={appStrings.back} onSelect={() => navigation.goBack()} />
        )}
      </View>
    </View>
  );
}

/**
 * The radius of `disc` is half its side, 48 of 96, which makes the square a circle.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  disc: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.lightGreen,
  },
  text: { marginTop: 15, textAlign: 'center', color: appColors.corduroy },
  name: { marginTop: 5, marginBottom: 20, color: appColors.dimGray },
});
