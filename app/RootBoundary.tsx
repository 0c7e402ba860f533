import { Component, type ReactNode } from 'react';

import { errorHandler } from '@/core/crash';

/**
 * What fails to be drawn where nothing smaller holds it. React would end the app; here it goes the way of
 * every other failure, which leads to a restart.
 */
export class RootBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    errorHandler(error, true);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
