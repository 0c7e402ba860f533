/*
 * Shows the Browser component as the one screen of a stack with its own container, since it takes
 * its address from route params.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import Browser, { type BrowserParams } from '@/components/browser/Browser';
import { appStrings } from '@/core/strings';

const Stack = createNativeStackNavigator<{ Browser: BrowserParams }>();

export function BrowserSection() {
  // In a browser it opens the gallery's own origin.
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="Browser"
          component={Browser}
          options={{ title: appStrings.helpguide }}
          initialParams={{ webUrl: globalThis.location?.origin ?? '' }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
