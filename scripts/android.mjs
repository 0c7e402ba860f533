// Makes the native Android project from the configuration and, where an Android SDK is at hand,
// builds the app and puts it on the connected phone.
import { spawnSync } from 'node:child_process';
import { existsSync, rmSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';

import { offline, root, setUp, stop } from './setup.mjs';

const run = (command, args) =>
  spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...offline },
    shell: process.platform === 'win32',
  }).status === 0;

function findSdk() {
  const usual = {
    darwin: path.join(os.homedir(), 'Library/Android/sdk'),
    win32: path.join(os.homedir(), 'AppData/Local/Android/Sdk'),
  };
  return [
    process.env.ANDROID_HOME,
    process.env.ANDROID_SDK_ROOT,
    usual[process.platform] ?? path.join(os.homedir(), 'Android/Sdk'),
  ].find((folder) => folder && existsSync(folder));
}

setUp();
if (!run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'])) {
  stop('The native project could not be made; see the message above.');
}
const sdk = findSdk();
if (!sdk) {
  stop(
    'The native project stands in android/. To build it, install the Android SDK, set ANDROID_HOME to its folder and run this command again.',
  );
}
process.env.ANDROID_HOME = sdk;
// Gradle doesn't see that the settings have changed, and would take the app's code of the last build. It
// makes that anew where one of its results is gone.
rmSync(path.join(root, 'android/app/build/generated/sourcemaps'), { recursive: true, force: true });
// The built app holds its code itself: a bundler would only keep this command from ending.
if (!run('npx', ['expo', 'run:android', '--variant', 'release', '--no-bundler'])) {
  stop('The app could not be built or installed; see the message above.');
}
