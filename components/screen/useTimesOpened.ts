import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState } from 'react';

/**
 * Changes when something from outside, such as a push, opens the screen that is there already. As a
 * `key` it begins the screen anew, as a read's `version` it asks again.
 */
export function useTimesOpened(): number {
  const params = use(NavigationRouteContext)?.params;
  const [opened, setOpened] = useState({ params, times: 0 });
  if (opened.params !== params) setOpened({ params, times: opened.times + 1 });
  return opened.times;
}
