import { Platform } from 'react-native';

// eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would run it at once
const start = () => void require('@/app/start');

if (Platform.OS === 'web') {
  // Not within the bundle's own script: the web layer raises and catches exceptions as it starts, for
  // each of which the browser would read that whole script once more.
  queueMicrotask(start);
} else {
  start();
}
