/*
 * Draws a small tree, a root stack with `Reply` beside tabs that hold one stack each, and opens
 * its screens by bare name through `navigate`. The registered paths must mirror that tree, because
 * `resolveTarget` combines them with the container's live state. The one test is a sequence: each
 * step starts from the screen that the step before left open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { isReadyRef, navigate, navigationRef, registerRoutePaths } from './index';

const Main = createNativeStackNavigator<ParamListBase>();
const Tabs = createBottomTabNavigator<ParamListBase>();
const Home = createNativeStackNavigator<ParamListBase>();
const Store = createNativeStackNavigator<ParamListBase>();
const Screen = () => null;

const HomeStack = () => (
  <Home.Navigator>
    <Home.Screen name="Home" component={Screen} />
    <Home.Screen name="Weather" component={Screen} />
  </Home.Navigator>
);
const StoreStack = () => (
  <Store.Navigator>
    <Store.Screen name="StoreHome" component={Screen} />
    <Store.Screen name="Cart" component={Screen} />
  </Store.Navigator>
);
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeTab" component={HomeStack} />
    <Tabs.Screen name="StoreTab" component={StoreStack} />
  </Tabs.Navigator>
);

// `MainTabs` and `Reply` stand at the top and need no entry. Names that occur as parents, such as
// `StoreTab`, count as navigators and are opened with `pop`.
registerRoutePaths({
  HomeTab: ['MainTabs'],
  StoreTab: ['MainTabs'],
  Home: ['MainTabs', 'HomeTab'],
  Weather: ['MainTabs', 'HomeTab'],
  StoreHome: ['MainTabs', 'StoreTab'],
  Cart: ['MainTabs', 'StoreTab'],
});

const current = () => navigationRef.current?.getCurrentRoute();
const open = (route: string, params?: object) => act(async () => navigate(route, params));

test('a bare name opens its screen from anywhere, once the container is ready', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Main.Navigator>
        <Main.Screen name="MainTabs" component={MainTabs} />
        <Main.Screen name="Reply" component={Screen} />
      </Main.Navigator>
    </NavigationContainer>,
  );
  await open('Reply');
  expect(current()?.name).toBe('Home');

  isReadyRef.current = true;
  await open('Reply', { postId: '7' });
  expect(current()).toMatchObject({ name: 'Reply', params: { postId: '7' } });

  // Down into a tab never visited: the tab's first screen lies beneath, no second row of tabs above.
  await open('Cart', { from: 'push' });
  // From `Reply` only the root's names are reachable, so the target is `MainTabs`, with `StoreTab`
  // and then `Cart` nested in its parameters.
  expect(current()).toMatchObject({ name: 'Cart', params: { from: 'push' } });
  // `pop` went back to the `MainTabs` already there and dropped `Reply`; pushing another would
  // leave three routes.
  expect(navigationRef.current?.getRootState()?.routes).toHaveLength(1);
  await act(async () => navigationRef.current?.goBack());
  expect(current()?.name).toBe('StoreHome');

  // Into a tab that is there already, and with the way down given by the caller.
  await open('Weather');
  // With the tabs focused, `HomeTab` is reachable itself, so the way starts there and not at the
  // root.
  expect(current()?.name).toBe('Weather');
  await open('Reply');
  await open('HomeTab', { screen: 'Home', params: { navigationSource: 'pushNotification' } });
  expect(current()).toMatchObject({
    name: 'Home',
    params: { navigationSource: 'pushNotification' },
  });
});
