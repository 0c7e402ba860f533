export { setLaunchLinkWork, waitForLaunchLink } from './launchLink';
export { lazyScreen } from './lazyScreen';
export { onMobilePushNotificationClicked } from './routing';
export { routePaths } from './routes';
