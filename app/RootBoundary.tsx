import { Component, type ReactNode } from 'react';

import { recordErrorHandler } from '@/core/errors';
import { failureHooks } from '@/platform/failureHooks';

import { RestartScreen } from './RestartScreen';

/**
 * Answers what fails where nothing smaller holds it, while the app is drawn or at any other time. The
 * screens go, and with them what may fail again and again; in their place she is offered a restart.
 */
export class RootBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidMount() {
    failureHooks.setLogicFailureHandler((error) => {
      // What fails after the screens have gone is told by the first report.
      if (this.state.hasFailed) return;
      this.setState({ hasFailed: true });
      this.componentDidCatch(error);
    });
  }

  componentDidCatch(error: unknown) {
    recordErrorHandler(error, 'AppCrash');
  }

  render() {
    return this.state.hasFailed ? <RestartScreen /> : this.props.children;
  }
}
