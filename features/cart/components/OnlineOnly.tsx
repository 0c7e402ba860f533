import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Error } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tryAgainHandler } from '@/features/shop';

/** Without a network there is a way to try again in place of the content. */
export function OnlineOnly({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  if (isOnline) return children;
  return (
    <View style={styles.state}>
      <Error tryAgainHandler={() => tryAgainHandler(dispatch)} />
    </View>
  );
}

const styles = StyleSheet.create({ state: { flex: 1, justifyContent: 'center' } });
