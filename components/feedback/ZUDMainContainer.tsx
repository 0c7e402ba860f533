import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The padded body of a page. */
export function ZUDMainContainer({ children }: { children?: ReactNode }) {
  return <View style={styles.body}>{children}</View>;
}

const styles = StyleSheet.create({ body: { flex: 1, padding: 15 } });
