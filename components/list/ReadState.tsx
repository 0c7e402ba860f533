import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Error } from '../feedback/Error';
import { ZUDActivityIndicator } from '../feedback/ZUDActivityIndicator';
import type { Read } from './useRead';

interface ReadStateProps<Data> {
  read: Pick<Read<Data>, 'data' | 'hasFailed' | 'reload'>;
  children: (data: Data) => ReactNode;
}

/**
 * The page or the part of one that shows a single record: loading, failed with a way to try again, or
 * the record. It is drawn only from the answer to its own question: after a failure there is none.
 */
export function ReadState<Data>({ read, children }: ReadStateProps<Data>) {
  if (read.data !== undefined) return children(read.data);
  return (
    <View style={styles.centre}>
      {read.hasFailed ? (
        <Error tryAgainHandler={read.reload} />
      ) : (
        <ZUDActivityIndicator iconSize="large" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ centre: { flexGrow: 1, justifyContent: 'center' } });
