import { useEffect } from 'react';

import { useRetryOnline } from '@/components';
import { recordErrorHandler } from '@/core/errors';

interface Query {
  isError: boolean;
  error?: unknown;
  refetch: () => unknown;
}

/**
 * Reports a failed query of the request cache, once for each failure, and asks again when the network
 * is back.
 */
export function useReportedFailure({ isError, error, refetch }: Query, context: string) {
  useRetryOnline(isError, refetch);
  useEffect(() => {
    if (isError) recordErrorHandler(error, context);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the error is another one at each drawing
  }, [isError]);
}
