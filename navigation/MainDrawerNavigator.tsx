import {
  createNavigatorFactory,
  DrawerActions,
  DrawerRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { startTransition, useCallback, useEffect, useState, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components';
import { useStartTasks } from '@/features/home';

import { MainStackNavigator } from './MainStackNavigator';
import { useOutsideEvents } from './routing';
import { SideDrawer } from './SideDrawer';
import { DrawerContent } from './SideMenu';

/** By then the first screen stands on a slow phone too. Who opens the menu earlier has it at once. */
const MENU_AFTER_MS = 2500;

/** The menu is drawn while it is still hidden, but not at the cost of the first screen. */
function MenuInItsTime({ isOpen }: { isOpen: boolean }) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsTime(true)), MENU_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isTime || isOpen ? (
    <ErrorBoundary>
      <DrawerContent />
    </ErrorBoundary>
  ) : null;
}

/** The framework's own drawer brings an animation engine that would start with the app. */
function DrawerNavigator({ children }: { children: ReactNode }) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(DrawerRouter, {
    children,
  });
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  const target = state.key;
  const open = useCallback(
    () => navigation.dispatch({ ...DrawerActions.openDrawer(), target }),
    [navigation, target],
  );
  const close = useCallback(
    () => navigation.dispatch({ ...DrawerActions.closeDrawer(), target }),
    [navigation, target],
  );
  return (
    <NavigationContent>
      <SideDrawer
        isOpen={isOpen}
        onOpen={open}
        onClose={close}
        drawer={<MenuInItsTime isOpen={isOpen} />}
      >
        {descriptors[state.routes[state.index]!.key]!.render()}
      </SideDrawer>
    </NavigationContent>
  );
}

const Drawer = createNavigatorFactory(DrawerNavigator)();

/** Everything that a signed-in farmer sees, with the side menu over it. */
export function MainDrawerNavigator() {
  useOutsideEvents();
  useStartTasks();
  return (
    <Drawer.Navigator>
      <Drawer.Screen name="MainStack" component={MainStackNavigator} />
    </Drawer.Navigator>
  );
}
