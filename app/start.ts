// Sets up the loading of code in pieces.
import 'expo';
import { setAutoFreeze } from 'immer';
import { AppRegistry, Platform } from 'react-native';

import { errorHandler } from '@/core/crash';
import { failureHooks } from '@/platform/failureHooks';

import App from './App';
import { prepareLaunch } from './launch';
import { makeStylesWhenRead } from './lazyStyles';

const appName = 'QuorviaNativeApp';

failureHooks.setLogicFailureHandler(errorHandler);
if (Platform.OS === 'web') makeStylesWhenRead();
// Frozen states show a developer who changes one by mistake. A slow phone would pay for it at each answer.
if (!__DEV__) setAutoFreeze(false);
try {
  prepareLaunch();
} catch (error) {
  // The root component has to be there all the same: it offers the restart.
  errorHandler(error);
}
AppRegistry.registerComponent(appName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appName, { rootTag: document.getElementById('root') });
}
