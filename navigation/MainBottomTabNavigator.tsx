/*
 * Builds the bottom tabs from the route table, where an entry of `tabRoutes` gives a tab its
 * label, icons and screens. The stacks are made once, as the module loads: a component made during
 * a render would be a new type each time and lose its open screens. A press on a tab is logged and
 * then goes either the framework's way or to the target that `tabPressTarget` finds for the
 * current `auth`.
 */
import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useNavigationState, type ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Image, StyleSheet } from 'react-native';

import { AboveBar, useFootRoom } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { getStoreState } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';

import { createRouteStack } from './RouteStack';
import { tabRoutes, type TabName } from './routes';
import { tabPressTarget } from './tabPress';

const BAR_HEIGHT = 55;

const Tab = createBottomTabNavigator<ParamListBase>();
/**
 * The order of the keys in `tabRoutes` is the order of the tabs in the bar.
 */
const tabNames = Object.keys(tabRoutes) as TabName[];

const StoreStackNavigator = createRouteStack(tabRoutes.VivuDavedTab.routes);

/**
 * Takes the store's stack away when another tab is chosen, so that it starts afresh. A screen above
 * the tabs leaves it where it is.
 */
function StoreTab() {
  // Within a tab's screen the hook reads the state of the tab navigator, so `index` points at the
  // chosen tab. Routes above the tabs live in the parent's state and leave this one alone.
  const isChosen = useNavigationState(
    (state) => state.routes[state.index]?.name === 'VivuDavedTab',
  );
  return isChosen ? <StoreStackNavigator /> : null;
}

/**
 * Keyed by `TabName`, so a name added there doesn't compile until it has a stack here.
 */
const stacks: Record<TabName, ComponentType> = {
  HomeTab: createRouteStack(tabRoutes.HomeTab.routes),
  RavkoPranelTab: createRouteStack(tabRoutes.RavkoPranelTab.routes),
  CropDoctorTab: createRouteStack(tabRoutes.CropDoctorTab.routes),
  RavkoBazaarTab: createRouteStack(tabRoutes.RavkoBazaarTab.routes),
  VivuDavedTab: StoreTab,
};

function tabScreenOptions(name: TabName): BottomTabNavigationOptions {
  const { label, icon, outlineIcon, iconSize, accessibilityLabel } = tabRoutes[name];
  return {
    title: appStrings[label],
    tabBarAccessibilityLabel: accessibilityLabel,
    tabBarButtonTestID: accessibilityLabel,
    // The pictures are functions, called as the tab is drawn: the chosen tab gets `icon`, the
    // others `outlineIcon`.
    tabBarIcon: ({ focused }) => (
      <Image
        source={focused ? icon() : outlineIcon()}
        resizeMode="contain"
        style={{ width: iconSize, height: iconSize }}
      />
    ),
  };
}

/** The row of tabs at the bottom, each with a stack of its own. */
export function MainBottomTabNavigator() {
  // The labels follow the language.
  useLanguage();
  const room = useFootRoom();
  // The bar grows by the room at the foot: with a room of 24 it is 55 + 24 = 79 high. The
  // navigator gets the same room as its bottom inset, which keeps icons and labels in the upper
  // 55.
  const barStyle = [styles.bar, { height: BAR_HEIGHT + room }];

  return (
    <Tab.Navigator
      backBehavior="history"
      safeAreaInsets={{ bottom: room }}
      screenLayout={({ route, children }) => (
        <AboveBar isBarShown={route.name !== 'CropDoctorTab'}>{children}</AboveBar>
      )}
      screenOptions={{
        headerShown: false,
        freezeOnBlur: true,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: appColors.greenPea,
        tabBarInactiveTintColor: appColors.dimGray,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: styles.label,
        tabBarIconStyle: styles.icon,
        tabBarItemStyle: styles.item,
        tabBarStyle: barStyle,
      }}
    >
      {tabNames.map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={stacks[name]}
          options={{
            ...tabScreenOptions(name),
            // The camera has the whole screen.
            ...(name === 'CropDoctorTab' && { tabBarStyle: styles.noBar }),
          }}
          listeners={({ navigation }) => ({
            tabPress: (event) => {
              const { auth } = getStoreState()!;
              void logEventsIntoExternalSource('mobile_app_bottom_tabs', null, name, 'click', auth);
              const target = tabPressTarget(name, auth);
              // Without a target the event goes on untouched, and the framework switches to the
              // tab by itself.
              if (!target) return;
              // In place of the framework's own move, which would open the tab as it was left.
              event.preventDefault();
              // `pop` travels with the target to the nested stack: if the screen named there is
              // already open, the stack goes back to it instead of putting a second copy on top.
              navigation.navigate(name, { ...target, pop: true });
            },
          })}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: appColors.snow,
    borderTopWidth: 1,
    borderTopColor: appColors.whiteSmoke,
  },
  noBar: { display: 'none' },
  item: { justifyContent: 'center', backgroundColor: appColors.snow },
  icon: { height: 24 },
  label: {
    fontSize: globalStyles.defaultXSText.fontSize,
    fontFamily: appFonts.mediumFont,
    fontWeight: 'normal',
    marginTop: 4,
    // Out of the tab's padding: long names need the whole width.
    maxWidth: '120%',
    marginHorizontal: -5,
    lineHeight: 15,
  },
});
