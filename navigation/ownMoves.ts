import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { navigate } from '@/core/navigation';

export type AnyNavigation = NavigationProp<ParamListBase>;

const moves = ['push', 'replace', 'pop', 'popTo', 'popToTop', 'reset'] as const;

type Moves = Record<(typeof moves)[number], ((...given: unknown[]) => void) | undefined>;

/**
 * What a screen gets as its `navigation`. It moves the farmer only while the screen is in front: when
 * an answer comes late, she has gone on, and stays where she is. `navigate` opens every screen by its
 * bare name. A screen that goes back when it is covered takes only itself away.
 */
export function ownMoves(navigation: AnyNavigation): AnyNavigation {
  const all = navigation as unknown as Moves;
  const guarded = moves
    .filter((move) => all[move])
    .map((move) => [
      move,
      (...given: unknown[]) => {
        if (navigation.isFocused()) all[move]!(...given);
      },
    ]);

  const goBack = () => {
    if (navigation.isFocused()) {
      navigation.goBack();
      return;
    }
    const { key, type, routes } = navigation.getState();
    if (type === 'stack' && routes.length > 1) {
      navigation.dispatch({ ...StackActions.pop(), target: key });
    }
  };

  return {
    ...navigation,
    ...Object.fromEntries(guarded),
    goBack,
    navigate: (name: string, params?: object, options?: { pop?: boolean }) => {
      if (!navigation.isFocused()) return;
      // Options are for a screen of the same stack, which needs no way down to it.
      if (options) navigation.navigate(name, params, options);
      else navigate(name, params);
    },
  } as AnyNavigation;
}
