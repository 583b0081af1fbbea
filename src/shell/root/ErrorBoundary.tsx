import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { logException } from '@/core/logging/log';
import { ScreenCrashed } from './failureScreens';

/** Catches a failure while drawing, logs it and offers a restart. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logException(error, 'ErrorBoundary', true, { componentStack });
  }

  override render() {
    return this.state.hasFailed ? <ScreenCrashed /> : this.props.children;
  }
}
