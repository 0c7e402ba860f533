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
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
