import { Component, type ReactNode } from 'react';

import { errorHandler, onCrash } from '@/core/crash';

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
    onCrash(() => this.setState({ hasFailed: true }));
  }

  componentDidCatch(error: unknown) {
    errorHandler(error);
  }

  render() {
    return this.state.hasFailed ? <RestartScreen /> : this.props.children;
  }
}
