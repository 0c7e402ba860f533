import { useState } from 'react';

import { useAppSelector } from '@/core/state';

/** True from the first moment with a network: what was read then stays when the network goes. */
export function useOnceOnline(): boolean {
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const [hasBeen, setHasBeen] = useState(isOnline);
  if (isOnline && !hasBeen) setHasBeen(true);
  return hasBeen || isOnline;
}
