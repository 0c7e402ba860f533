import { MainBottomTabNavigator } from './MainBottomTabNavigator';
import { createRouteStack } from './RouteStack';
import { mainRoutes } from './routes';

const MainStack = createRouteStack(mainRoutes);

/** The tabs, and the full-screen routes that open above them. */
export function MainStackNavigator() {
  return (
    <MainStack>
      {({ Screen }) => (
        <Screen
          name="MainTabs"
          component={MainBottomTabNavigator}
          options={{ headerShown: false }}
        />
      )}
    </MainStack>
  );
}
