// Sets up the loading of code in pieces.
import 'expo';
import { AppRegistry, Platform } from 'react-native';

import App from './App';
import { prepareLaunch } from './launch';
import { makeStylesWhenRead } from './lazyStyles';

const appName = 'QuorviaNativeApp';

if (Platform.OS === 'web') makeStylesWhenRead();
prepareLaunch();
AppRegistry.registerComponent(appName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appName, { rootTag: document.getElementById('root') });
}
