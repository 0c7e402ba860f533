import type { ComponentType } from 'react';

import { lazyComponent } from '@/components';
import { useLanguage } from '@/core/strings';

// A route gives its own parameters to its own screen; the table can't tell them apart.

export type AnyScreen = ComponentType<any>;

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen(load: () => Promise<{ default: AnyScreen }>): AnyScreen {
  const Content: AnyScreen = lazyComponent(load);

  return function LazyScreen(props: object) {
    // Screens that stay open beneath the choice of another language follow it.
    useLanguage();
    return <Content {...props} />;
  };
}
