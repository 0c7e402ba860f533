export {
  readTokenRecord,
  removeTokenRecord,
  updateTokenRecord,
  writeTokenRecord,
  type TokenRecord,
} from './tokenRecord';
export {
  addToLaunchRecord,
  LAUNCH_RECORD_KEY,
  readLaunchRecord,
  type LaunchRecord,
} from './launchRecord';
export { getInstalledVersion } from './installedVersion';
export { hideSecrets } from './secrets';
