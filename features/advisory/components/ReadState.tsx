import type { ReactNode } from 'react';

import { Error, ZUDActivityIndicator, type Read } from '@/components';

interface ReadStateProps<Data> {
  read: Read<Data>;
  children: (data: Data) => ReactNode;
}

/**
 * Loading, failed with a way to try again, or what was read. Advice is drawn only from the answer to
 * its own question: after a failure there is none, and another crop's would do harm.
 */
export function ReadState<Data>({ read, children }: ReadStateProps<Data>) {
  if (read.data !== undefined) return children(read.data);
  if (read.hasFailed) return <Error tryAgainHandler={read.reload} />;
  return <ZUDActivityIndicator iconSize="large" />;
}
