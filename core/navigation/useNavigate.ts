import { useCallback } from 'react';

import { navigate } from './navigate';
import { useIsHere } from './useIsHere';

/**
 * The way for screens and their parts to open another screen, by its bare name. It moves the farmer
 * only while the screen is in front: after an answer that comes late she stays where she has gone.
 */
export function useNavigate(): typeof navigate {
  const isHere = useIsHere();
  return useCallback(
    (route, params) => {
      if (isHere()) navigate(route, params);
    },
    [isHere],
  );
}
