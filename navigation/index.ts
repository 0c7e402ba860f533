export { setLaunchLinkWork } from './launchLink';
export { lazyScreen } from './lazyScreen';
export { MainDrawerNavigator } from './MainDrawerNavigator';
export { inAppNavigationHandler, onMobilePushNotificationClicked } from './routing';
export { routePaths } from './routes';
export { UserStackNavigator } from './UserStackNavigator';
