export { inAppNavigationHandler } from './campaignActions';
export { onMobilePushNotificationClicked } from './pushRouters';
export { useOutsideEvents } from './useOutsideEvents';
