import {
  createDrawerNavigator,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { appColors, appFonts } from '@/core/theme';
import { useStartTasks } from '@/features/home';

import { hardwareBack } from '@/platform/hardwareBack';

import { MainStackNavigator } from './MainStackNavigator';
import { useOutsideEvents } from './routing';
import { DrawerContent } from './SideMenu';

const Drawer = createDrawerNavigator<ParamListBase>();

/** By then the first screen stands. */
const MENU_AFTER_MS = 1500;

/** The menu is drawn while it is still hidden, but not at the cost of the first screen. */
function MenuInItsTime(props: DrawerContentComponentProps) {
  const [isTime, setIsTime] = useState(false);
  const isOpen = useDrawerStatus() === 'open';
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), MENU_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const { navigation } = props;
  useEffect(() => {
    if (!isOpen) return;
    // Newer than the listener of the screen beneath, which would take the press otherwise.
    return hardwareBack.subscribe(() => {
      navigation.closeDrawer();
      return true;
    });
  }, [isOpen, navigation]);
  return isTime || isOpen ? <DrawerContent {...props} /> : null;
}

/** Everything that a signed-in farmer sees, with the side menu over it. */
export function MainDrawerNavigator() {
  useOutsideEvents();
  useStartTasks();
  return (
    <Drawer.Navigator
      drawerContent={(props) => <MenuInItsTime {...props} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        drawerStyle: { width: '70%', backgroundColor: appColors.clearDay },
        drawerActiveTintColor: appColors.bokaraGrey,
        drawerActiveBackgroundColor: appColors.clearDay,
        drawerInactiveBackgroundColor: appColors.clearDay,
        drawerLabelStyle: { fontFamily: appFonts.boldFont },
      }}
    >
      <Drawer.Screen name="MainStack" component={MainStackNavigator} />
    </Drawer.Navigator>
  );
}
