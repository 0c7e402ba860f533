import { memo, useEffect, useState, type ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A list that is shown again measures its old rows first. */
const MEASURING_MS = 50;

/**
 * In a browser a screen beneath another one has no size. A list that is drawn there measures its rows
 * as nothing, and would come back empty or at another place. So it waits with what is new until it
 * stands there again as it was.
 */
export function useHidden() {
  const [isMeasured, setIsMeasured] = useState(true);
  const [hasSize, setHasSize] = useState(true);
  useEffect(() => {
    if (!hasSize) return;
    const timer = setTimeout(() => setIsMeasured(true), MEASURING_MS);
    return () => clearTimeout(timer);
  }, [hasSize]);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const isGone = layout.width === 0 && layout.height === 0;
    setHasSize(!isGone);
    if (isGone) setIsMeasured(false);
  };
  return { isHidden: !isMeasured, onLayout };
}

export const KeptWhileHidden = memo(
  function KeptWhileHidden({ children }: { isHidden: boolean; children: ReactElement }) {
    return children;
  },
  (_before, { isHidden }) => isHidden,
);
