// Sets up the loading of code in pieces.
import 'expo';
import { setAutoFreeze } from 'immer';
import { AppRegistry, Platform } from 'react-native';

import App from './App';
import { prepareLaunch } from './launch';
import { makeStylesWhenRead } from './lazyStyles';

const appName = 'QuorviaNativeApp';

if (Platform.OS === 'web') makeStylesWhenRead();
// Frozen states show a developer who changes one by mistake. A slow phone would pay for it at each answer.
if (!__DEV__) setAutoFreeze(false);
prepareLaunch();
AppRegistry.registerComponent(appName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appName, { rootTag: document.getElementById('root') });
}
