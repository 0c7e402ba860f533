import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';

import { navigate } from './navigate';

/**
 * The way for screens and their parts to open another screen, by its bare name. It moves the farmer
 * only while the screen is in front: after an answer that comes late she stays where she has gone.
 */
export function useNavigate(): typeof navigate {
  const screen = use(NavigationContext);
  return useCallback(
    (route, params) => {
      if (screen?.isFocused() ?? true) navigate(route, params);
    },
    [screen],
  );
}
