import { createContext, use, useDeferredValue, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The key of the item that a list's row now shows. */
export const RowKey = createContext<string | undefined>(undefined);

interface CardPartProps {
  /** Its height as a rule: kept free until it is drawn. */
  height: number;
  children: ReactNode;
}

/**
 * A part of a card in a long list, such as its buttons. It is drawn by itself after the rest, still
 * below the window's edge: so a moving finger never waits for a whole card.
 */
export function CardPart({ height, children }: CardPartProps) {
  const key = use(RowKey);
  const drawn = useDeferredValue(children, null);
  // A reused row still holds the part of its last item: its buttons would act on that one.
  const isOfAnother = useDeferredValue(key) !== key;
  return <View style={[{ minHeight: height }, isOfAnother && styles.ofAnother]}>{drawn}</View>;
}

const styles = StyleSheet.create({ ofAnother: { opacity: 0, pointerEvents: 'none' } });
