import { AppRegistry, Platform } from 'react-native';

import App from './App';
import { prepareLaunch } from './launch';

const appName = 'QuorviaNativeApp';

prepareLaunch();
AppRegistry.registerComponent(appName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appName, { rootTag: document.getElementById('root') });
}
