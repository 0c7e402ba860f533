import { useIsHere } from '@/core/navigation';
import { showFailure } from '@/core/toasts';
import { useLatest } from '@/platform/useLatest';

/**
 * Tells in a toast why a read has failed, to whoever looks at its screen. One that is covered shows
 * the failure when she comes back to it.
 */
export function useTellFailure(isQuiet = false) {
  const isHere = useIsHere();
  return useLatest((error: unknown) => {
    if (!isQuiet && isHere()) showFailure(error);
  });
}
