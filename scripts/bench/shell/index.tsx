/*
 * Puts a drawer around a stack, around five tabs, around a stack for each tab, and shows a
 * greeting from the store in the innermost screen. The benchmark waits for that greeting, so its
 * time includes building the whole chain. On the web the app mounts itself; on a phone the native
 * side runs the registered name.
 */
import 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  DrawerRouter,
  NavigationContainer,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Animated, AppRegistry, Platform, Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';

/**
 * What every app with a side menu and tabs has to pay for: this app's navigators, one in the other,
 * without a feature in them.
 */

const store = configureStore({ reducer: (greeting: string = 'Hello') => greeting });
const Main = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Inner = createNativeStackNavigator();

function Hello() {
  const greeting = useSelector((state: string) => state);
  return (
    <View>
      <Text testID="hello">{greeting}</Text>
    </View>
  );
}

/**
 * Holds the menu 300 points to the left of its place, outside the screen, while its cost is still
 * paid.
 */
const menuPlace = new Animated.Value(-300);

/**
 * A drawer built by hand: the library's router keeps the state, and only the route in front is
 * rendered, found by the key that `descriptors` shares with `state.routes`. `NavigationContent`
 * has to enclose it all, as it carries the builder's context to the screens.
 */
function MenuNavigator({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(DrawerRouter, {
    children,
  });
  return (
    <NavigationContent>
      {descriptors[state.routes[state.index]!.key]!.render()}
      <Animated.View style={{ position: 'absolute', transform: [{ translateX: menuPlace }] }}>
        <Text>Menu</Text>
      </Animated.View>
    </NavigationContent>
  );
}

const Drawer = createNavigatorFactory(MenuNavigator)();

const InnerStack = () => (
  <Inner.Navigator>
    <Inner.Screen name="Hello" component={Hello} />
  </Inner.Navigator>
);

/**
 * The tabs and the main stack hide their headers, or their titles would stand above that of the
 * inner stack. The five tabs share one component, but each mounts a stack with a state of its own.
 */
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    {['One', 'Two', 'Three', 'Four', 'Five'].map((name) => (
      <Tab.Screen key={name} name={name} component={InnerStack} />
    ))}
  </Tab.Navigator>
);

const MainStack = () => (
  <Main.Navigator screenOptions={{ headerShown: false }}>
    <Main.Screen name="Tabs" component={Tabs} />
  </Main.Navigator>
);

function Shell() {
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Drawer.Navigator>
          <Drawer.Screen name="Main" component={MainStack} />
        </Drawer.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

AppRegistry.registerComponent('Shell', () => Shell);
if (Platform.OS === 'web') {
  AppRegistry.runApplication('Shell', { rootTag: document.getElementById('root') });
}
