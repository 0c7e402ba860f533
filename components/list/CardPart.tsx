import { useDeferredValue, type ReactNode } from 'react';
import { View } from 'react-native';

interface CardPartProps {
  /** Its height as a rule: kept free until it is drawn. */
  height: number;
  children: ReactNode;
}

/**
 * A part of a card in a long list, such as its buttons. It is drawn by itself after the rest, still
 * below the window's edge: so a moving finger never waits for a whole card.
 */
export const CardPart = ({ height, children }: CardPartProps) => (
  <View style={{ minHeight: height }}>{useDeferredValue(children, null)}</View>
);
