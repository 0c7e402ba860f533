/*
 * Centres an error with a retry in the free space of a page; the retry runs tryAgainHandler with
 * the app's dispatch.
 */
import { StyleSheet, View } from 'react-native';

import { Error } from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';

import { tryAgainHandler } from '../tryAgainHandler';

/** Stands for a page that can't be read without a network. */
export function OfflinePanel({ errorMsg }: { errorMsg?: string }) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.panel}>
      <Error
        errorMsg={errorMsg}
        tryAgainHandler={() => startAndForget(tryAgainHandler(dispatch))}
      />
    </View>
  );
}

/**
 * flexGrow takes the height the parent leaves over; without it there would be no space to centre
 * in.
 */
const styles = StyleSheet.create({ panel: { flexGrow: 1, justifyContent: 'center' } });
