import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { navigate } from '@/core/navigation';

import { holdHeader } from './holdHeader';

export type AnyNavigation = NavigationProp<ParamListBase>;

const moves = ['push', 'replace', 'pop', 'popToTop', 'reset'] as const;

type Move = ((...given: unknown[]) => void) | undefined;

type Moves = Record<(typeof moves)[number] | 'popTo', Move>;

/**
 * What a screen gets as its `navigation`. It moves the farmer only while the screen is in front: when
 * an answer comes late, she has gone on, and stays where she is. `navigate` opens every screen by its
 * bare name. A screen that goes back when it is covered, by one step or many, takes only itself away.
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

  const back =
    (move: Move) =>
    (...given: unknown[]) => {
      if (navigation.isFocused()) {
        move?.(...given);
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
    setOptions: (options: object) => navigation.setOptions(holdHeader(options)),
    goBack: back(navigation.goBack),
    ...(all.popTo && { popTo: back(all.popTo) }),
    navigate: (name: string, params?: object, options?: { pop?: boolean }) => {
      if (!navigation.isFocused()) return;
      // Options are for a screen of the same stack, which needs no way down to it.
      if (options) navigation.navigate(name, params, options);
      else navigate(name, params);
    },
  } as AnyNavigation;
}
