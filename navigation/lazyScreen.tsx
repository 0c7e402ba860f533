import type { ParamListBase } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useReducer, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Error, ZUDActivityIndicator } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors } from '@/core/theme';

// A route gives its own parameters to its own screen; the table can't tell them apart.

export type AnyScreen = ComponentType<any>;

type ScreenModule = { default: AnyScreen };
type HeaderOptions = NativeStackNavigationOptions | ((screen: any) => NativeStackNavigationOptions);

/** Long enough that a screen which is there at once shows no spinner. */
const PATIENCE_MS = 300;

/** What stands in for a screen until its code is there. */
function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isLong && <ZUDActivityIndicator iconSize="large" />}</View>;
}

/**
 * A screen whose code is loaded when it is first opened. `optionsName` is the module's export with
 * header options of its own, laid over those of the route table.
 *
 * Not React's own `lazy`: that one never tries again after a failure, and the browser fetches the
 * code over the network.
 */
export function lazyScreen<Module extends ScreenModule>(
  load: () => Promise<Module>,
  optionsName?: Exclude<keyof Module, 'default'>,
  Fallback: ComponentType = Waiting,
): AnyScreen {
  let loaded: Module | undefined;

  function OwnHeader({ navigation, route }: NativeStackScreenProps<ParamListBase>) {
    useLayoutEffect(() => {
      const options = loaded![optionsName!] as HeaderOptions;
      navigation.setOptions(
        typeof options === 'function' ? options({ navigation, route }) : options,
      );
    }, [navigation, route]);
    return null;
  }

  return function LazyScreen(props: object) {
    // Screens that stay open beneath the choice of another language follow it.
    useLanguage();
    const [hasFailed, setHasFailed] = useState(false);
    const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
    const [, redraw] = useReducer((count: number) => count + 1, 0);

    useEffect(() => {
      if (loaded) return;
      setHasFailed(false);
      load().then(
        (module) => {
          loaded = module;
          redraw();
        },
        (error) => {
          recordErrorHandler(error, 'lazyScreen');
          setHasFailed(true);
        },
      );
    }, [attempt]);

    if (loaded) {
      const Screen = loaded.default;
      return (
        <>
          {optionsName && <OwnHeader {...(props as NativeStackScreenProps<ParamListBase>)} />}
          <Screen {...props} />
        </>
      );
    }
    if (!hasFailed) return <Fallback />;
    return (
      <View style={[styles.page, styles.centre]}>
        <Error errorMsg={appStrings.somethingwentwrong} tryAgainHandler={tryAgain} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  centre: { justifyContent: 'center' },
});
