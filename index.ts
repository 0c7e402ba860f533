// Sets up the loading of code in pieces.
import 'expo';
import { Platform } from 'react-native';

import { makeStylesWhenRead } from '@/app/lazyStyles';

// eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would run it at once
const start = () => void require('@/app/start');

if (Platform.OS === 'web') {
  makeStylesWhenRead();
  // Not within the bundle's own script: the web layer raises and catches an exception as it starts,
  // for which the browser would read the whole script a second time.
  queueMicrotask(start);
} else {
  start();
}
