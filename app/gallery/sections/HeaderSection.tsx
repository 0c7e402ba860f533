/*
 * Shows the header components in two settings. LinearHeader is drawn by a real native stack with
 * one empty screen, because it takes the props that a navigator gives to a header; the others are
 * placed directly with fixed titles and icons. The stack sits in a navigation container of its
 * own.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import {
  Icon,
  LinearHeader,
  ZUDHeader,
  ZUDHeaderButton,
  ZUDHeaderIcon,
  ZUDHeaderIcons,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { Specimen } from '../Specimen';

/**
 * Created once, outside the component. A navigator made during render would be a new component
 * type each time, and React would throw away the old one with its state.
 */
const Stack = createNativeStackNavigator();

/**
 * The screen needs a component, but only its header is of interest here. It is a named constant
 * because an inline function would be a new type on each render and remount the screen.
 */
const Nothing = () => null;

/**
 * Hands on all the navigator's props, so the title and the left and right icons set in the
 * screen's options reach LinearHeader through props.options.
 */
const header = (props: NativeStackHeaderProps) => <LinearHeader {...props} />;

export function HeaderSection() {
  return (
    <>
      <Specimen title="LinearHeader, ZUDHeaderIcon" style={styles.stack}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen
              name="LinearHeader"
              component={Nothing}
              options={{
                title: appStrings.yourorders,
                header,
                headerLeft: () => <ZUDHeaderIcon title={appStrings.back} iconName="arrow-back" />,
                headerRight: () => (
                  <ZUDHeaderIcons>
                    <ZUDHeaderIcon title={appStrings.search} iconName="search" />
                    <ZUDHeaderIcon title={appStrings.cart} iconName="shopping-cart" />
                  </ZUDHeaderIcons>
                ),
              }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </Specimen>
      <Specimen title="ZUDHeader" style={styles.panel}>
        <ZUDHeader
          title={appStrings.followers}
          rightIcon={<Icon name="share" color={appColors.white} />}
          rightIconLabel={appStrings.share}
        />
        <ZUDHeader title={appStrings.errorboundarycropdocpestinfo} />
      </Specimen>
      <Specimen title="ZUDHeaderButton">
        <View style={styles.row}>
          <ZUDHeaderButton
            title={appStrings.edit}
            iconName="edit"
            backgroundColor={appColors.sfSecondaryColor}
          />
          <ZUDHeaderButton title={appStrings.soldout} backgroundColor={appColors.sfPrimaryColor} />
        </View>
      </Specimen>
    </>
  );
}

/**
 * A stack fills the space it is given, so its specimen needs a height of its own. The panel's
 * colour is there for the ZUDHeader specimen, whose share icon is white.
 */
const styles = StyleSheet.create({
  stack: { height: 80 },
  panel: { backgroundColor: appColors.sfPrimaryColor },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
});
