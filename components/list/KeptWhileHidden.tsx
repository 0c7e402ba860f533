import { memo, type ReactElement } from 'react';

/** Draws nothing anew while it is hidden. */
export const KeptWhileHidden = memo(
  function KeptWhileHidden({ children }: { isHidden: boolean; children: ReactElement }) {
    return children;
  },
  (_before, { isHidden }) => isHidden,
);
