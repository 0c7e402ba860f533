export { onMobilePushNotificationClicked } from './pushRouters';
export { useOutsideEvents } from './useOutsideEvents';
