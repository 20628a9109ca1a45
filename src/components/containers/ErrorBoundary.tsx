import { Component, type ComponentType, type ReactNode } from 'react';

import { captureException } from '@/config/crashReporting/crashReporting';

import { RetryView } from './RetryView';

type ErrorBoundaryProps = {
  /** What is drawn. Another record gets a try of its own. */
  record?: unknown;
  /** Takes the place of what can't be drawn. */
  Fallback?: ComponentType<{ onRetry: () => void }>;
  onError?: () => void;
  /** What else another try takes, such as another answer. */
  onRetry?: () => void;
  children: ReactNode;
};

type ErrorBoundaryState = { record?: unknown; hasFailed: boolean };

/** Whatever its children throw while they are drawn is reported, and ends here. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ record }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return record === state.record ? null : { record, hasFailed: false };
  }

  componentDidCatch(error: unknown) {
    captureException(error);
    this.props.onError?.();
  }

  retry = () => {
    this.props.onRetry?.();
    this.setState({ hasFailed: false });
  };

  render() {
    const { Fallback = RetryView, children } = this.props;
    return this.state.hasFailed ? <Fallback onRetry={this.retry} /> : children;
  }
}
