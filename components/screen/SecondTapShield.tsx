import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap comes within this time. */
export const DOUBLE_TAP_MS = 300;

/**
 * Lies over a button that has just come up where another one was: the tap on that one, when made
 * twice, doesn't press it.
 */
export function SecondTapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  // Android leaves out a view that draws nothing, and the tap would go through.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
