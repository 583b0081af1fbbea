import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { logException } from '@/core/logging/log';
import { hideSplash } from '@/platform/splash';
import { ScreenCrashed } from './failureScreens';

interface Props extends PropsWithChildren {
  /** Removes a likely cause of the failure, if there is one; the app is then drawn afresh, once. */
  recover: () => boolean;
}

/** Catches a failure while drawing, logs it and offers a restart. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private hasRecovered = false;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    hideSplash();
    logException(error, 'ErrorBoundary', true, { componentStack });
    if (this.hasRecovered || !this.props.recover()) return;
    this.hasRecovered = true;
    this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? <ScreenCrashed /> : this.props.children;
  }
}
