import type { ParamListBase } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useLayoutEffect, type ComponentType } from 'react';

import { lazyComponent } from '@/components';
import { useLanguage } from '@/core/strings';

// A route gives its own parameters to its own screen; the table can't tell them apart.

export type AnyScreen = ComponentType<any>;

type ScreenModule = { default: AnyScreen };
type HeaderOptions = NativeStackNavigationOptions | ((screen: any) => NativeStackNavigationOptions);

function withHeader(Screen: AnyScreen, header: HeaderOptions): AnyScreen {
  return function ScreenWithHeader(props: NativeStackScreenProps<ParamListBase>) {
    const { navigation, route } = props;
    useLayoutEffect(() => {
      navigation.setOptions(typeof header === 'function' ? header({ navigation, route }) : header);
    }, [navigation, route]);
    return <Screen {...props} />;
  };
}

/**
 * A screen whose code is loaded when it is first opened. `optionsName` is the module's export with
 * header options of its own, laid over those of the route table.
 */
export function lazyScreen<Module extends ScreenModule>(
  load: () => Promise<Module>,
  optionsName?: Exclude<keyof Module, 'default'>,
): AnyScreen {
  const Content: AnyScreen = lazyComponent(async () => {
    const module = await load();
    if (!optionsName) return module;
    return { default: withHeader(module.default, module[optionsName] as HeaderOptions) };
  });

  return function LazyScreen(props: object) {
    // Screens that stay open beneath the choice of another language follow it.
    useLanguage();
    return <Content {...props} />;
  };
}
