import { useEffect } from 'react';

import { recordErrorHandler } from '@/core/errors';

/** Reports a failed request of the request cache, once for each failure. */
export function useReportedFailure(
  { isError, error }: { isError: boolean; error?: unknown },
  context: string,
) {
  useEffect(() => {
    if (isError) recordErrorHandler(error, context);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the error is another one at each drawing
  }, [isError]);
}
