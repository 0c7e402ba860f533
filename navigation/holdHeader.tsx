import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/components';

type Draw = (props: unknown) => ReactNode;

/**
 * Headers stand outside of their screens, where nothing holds what fails to be drawn. So each part of one
 * fails alone and leaves its place empty.
 */
export function holdHeader<Options extends object>(options: Options): Options {
  const hold = (draw: Draw): Draw =>
    function HeaderPart(props) {
      const drawn = draw(props);
      return (
        drawn && (
          <ErrorBoundary errorTitle="Header" fallback={null}>
            {drawn}
          </ErrorBoundary>
        )
      );
    };
  return Object.fromEntries(
    Object.entries(options).map(([name, value]) => [
      name,
      name.startsWith('header') && typeof value === 'function' ? hold(value) : value,
    ]),
  ) as Options;
}
