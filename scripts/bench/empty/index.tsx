/*
 * Registers an app of one screen and, in a browser, mounts it at once into the element with the id
 * `root`. The greeting is read from the store through the provider, so `hello` appears only when
 * store, navigator and screen all work; the benchmark waits for it.
 */
import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { AppRegistry, Platform, Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';

/** The least that an app of this stack can be: one screen in a navigator, beside a store. */

const store = configureStore({ reducer: (greeting: string = 'Hello') => greeting });
const Stack = createNativeStackNavigator();

function Hello() {
  const greeting = useSelector((state: string) => state);
  return (
    <View>
      <Text testID="hello">{greeting}</Text>
    </View>
  );
}

function EmptyApp() {
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Hello" component={Hello} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

AppRegistry.registerComponent('EmptyApp', () => EmptyApp);
// On a phone the native side starts the registered name; a web page has to do it here.
if (Platform.OS === 'web') {
  AppRegistry.runApplication('EmptyApp', { rootTag: document.getElementById('root') });
}
