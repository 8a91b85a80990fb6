import { Component, type ReactNode } from 'react';

import { crashReporter } from '@/core/platform/telemetry';

import { AppFailed } from './AppFailed';

/** A screen that fails while it is drawn would leave an empty page behind: the app begins anew instead. */
export class LastResort extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReporter.recordError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <AppFailed onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
