import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordErrorHandler } from '@/core/errors';
import { appColors } from '@/core/theme';

import { Error } from './Error';
import { ZUDActivityIndicator } from './ZUDActivityIndicator';

/** Long enough that what is there at once shows no spinner. */
const PATIENCE_MS = 300;

function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isLong && <ZUDActivityIndicator iconSize="large" />}</View>;
}

/**
 * A component whose code is loaded when it is first drawn; `Fallback` stands there until then.
 *
 * Not React's own `lazy`: that one never tries again after a failure, and the browser fetches the
 * code over the network.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  Fallback: ComponentType = Waiting,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyComponent(props) {
    const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

    useEffect(() => {
      if (Loaded || state !== 'loading') return;
      load().then(
        (module) => {
          Loaded = module.default;
          setState('loaded');
        },
        (error) => {
          recordErrorHandler(error, 'lazyComponent');
          setState('failed');
        },
      );
    }, [state]);

    if (Loaded) return <Loaded {...props} />;
    if (state !== 'failed') return <Fallback />;
    return (
      <View style={[styles.page, styles.centre]}>
        <Error tryAgainHandler={() => setState('loading')} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  centre: { justifyContent: 'center' },
});
