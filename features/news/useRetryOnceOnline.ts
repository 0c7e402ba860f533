/*
 * Runs a failed read again when the connection is there, and returns the read unchanged so that a
 * caller can wrap it in place.
 */
import { useEffect } from 'react';

import type { Pages } from '@/components';
import { useAppSelector } from '@/core/state';
import { useLatest } from '@/platform/useLatest';

/** What has failed is read again by itself when the network is back. */
export function useRetryOnceOnline<Result extends Pick<Pages<never>, 'hasFailed' | 'reload'>>(
  read: Result & { next?: { hasFailed: boolean; retry: () => void } },
): Result {
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const latest = useLatest(read);
  useEffect(() => {
    if (!isOnline) return;
    // Taken from `latest`, not from the dependencies: a read that fails while online would
    // otherwise start itself over and over.
    const { hasFailed, reload, next } = latest.current;
    if (hasFailed) reload();
    else if (next?.hasFailed) next.retry();
  }, [isOnline, latest]);
  return read;
}
