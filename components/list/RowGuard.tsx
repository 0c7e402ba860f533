import { Component, Fragment, type ReactNode } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { useLanguage } from '@/core/strings';

interface RowGuardProps {
  /** A recycled row gets another item and another chance. */
  item: unknown;
  render: () => ReactNode;
}

/** In another language a row is a new one: a memoised card would keep its old texts. */
const Drawn = ({ render }: Pick<RowGuardProps, 'render'>) => (
  <Fragment key={useLanguage()}>{render()}</Fragment>
);

/** A malformed item costs its own row: it is reported and left out. */
export class RowGuard extends Component<RowGuardProps, { failed?: { item: unknown } }> {
  state: { failed?: { item: unknown } } = {};

  static getDerivedStateFromError() {
    return { failed: { item: undefined } };
  }

  static getDerivedStateFromProps({ item }: RowGuardProps, { failed }: RowGuard['state']) {
    if (!failed) return null;
    // The first drawing after the failure is still that of the item that has failed.
    if (failed.item === undefined) return { failed: { item } };
    return failed.item === item ? null : { failed: undefined };
  }

  componentDidCatch(error: unknown) {
    recordErrorHandler(error, 'ZUDList row');
  }

  render() {
    return this.state.failed ? null : <Drawn render={this.props.render} />;
  }
}
