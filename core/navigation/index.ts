export {
  getOpenScreen,
  isReadyRef,
  navigate,
  navigationRef,
  registerRoutePaths,
  routeNameRef,
} from './navigate';
export { countBackSteps, isNavigator, type RoutePaths } from './resolve';
export type { ScreenProps } from './screenProps';
export { useIsHere } from './useIsHere';
export { useNavigate } from './useNavigate';
