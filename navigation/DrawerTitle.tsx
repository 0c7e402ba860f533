/*
 * Draws the farmer's picture with a small menu sign, and the logo beside it, for use in a header.
 * A press logs the click and then toggles the drawer by a dispatched action, so the component
 * needs no reference to the drawer. Only the picture is subscribed to in the store.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Image, Keyboard, StyleSheet, View } from 'react-native';

import { Icon, Touchable, ZUDImage } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState, useAppSelector } from '@/core/state';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

interface DrawerTitleProps {
  /**
   * The name under which a press is logged; it lets the analytics tell one header from another.
   */
  eventName: string;
}

/** The farmer's picture, which opens the side menu, and the maker's logo. */
export function DrawerTitle({ eventName }: DrawerTitleProps) {
  const navigation = useNavigation();
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);

  const toggleDrawer = () => {
    // `void` lets the logging run by itself, so the menu doesn't wait for it. `auth` is read at
    // the press, and its other changes don't redraw the header.
    void logEventsIntoExternalSource(eventName, null, 'drawer', 'click', getStoreState()?.auth);
    Keyboard.dismiss();
    // A navigator that can't handle the action passes it to its parent, and so it climbs to the
    // drawer.
    navigation.dispatch(DrawerActions.toggleDrawer());
  };

  return (
    <View style={globalStyles.rowItemCenter}>
      <Touchable
        pressedOpacity={0.9}
        onPress={toggleDrawer}
        hitSlop={4}
        accessibilityLabel="drawer"
        testID="drawer"
        style={[globalStyles.headerMenuProfileSection, styles.picture]}
      >
        <ZUDImage
          imageUrl={profilePic}
          resizeMode="cover"
          imageStyle={globalStyles.headerMenuProfileIconStyle}
        />
        <View style={globalStyles.hamburgerSection}>
          <Icon name="menu" size={16} color={appColors.black} />
        </View>
      </Touchable>
      <Image
        source={images.quorviaLogoHomeMono}
        resizeMode="contain"
        style={styles.logo}
        accessibilityLabel="quorviaLogo"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { marginRight: 10, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 85, height: 31 },
});
