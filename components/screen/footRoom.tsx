import { createContext, use, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const IsAboveBar = createContext(false);

interface AboveBarProps {
  /** For a bar that comes and goes. */
  isBarShown?: boolean;
  children: ReactNode;
}

/** Around what ends above a bar of the app: that bar leaves the phone's own one its room. */
export const AboveBar = ({ isBarShown = true, children }: AboveBarProps) => {
  const isAboveOuterBar = use(IsAboveBar);
  return <IsAboveBar value={isBarShown || isAboveOuterBar}>{children}</IsAboveBar>;
};

/**
 * What the foot of a screen must keep free, because the phone draws its own bar over it. Dialogs reach
 * to the window's end wherever they are opened, and take the window's inset.
 */
export function useFootRoom(): number {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return use(IsAboveBar) ? 0 : bottom;
}
