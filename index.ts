// Sets up the loading of code in pieces.
import 'expo';
import { AppRegistry, Platform } from 'react-native';

import App from '@/app/App';
import { prepareLaunch } from '@/app/launch';

const appName = 'QuorviaNativeApp';

prepareLaunch();
AppRegistry.registerComponent(appName, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(appName, { rootTag: document.getElementById('root') });
}
