import { Component, type ReactNode } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { captureMessage } from '@/config/crashReporting/crashReporting';
import { showAlert } from '@/device/alert/alert';
import { hideSplashScreen } from '@/device/splashScreen/splashScreen';
import { t } from '@/i18n/translate';

type ErrorBoundaryProps = { children: ReactNode };

/** Catches whatever is thrown while the app draws: reports it, says so, and offers a fresh start. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    console.error(error);
    // What fails at the very start would stay behind it.
    hideSplashScreen().catch(() => {});
    captureMessage(error instanceof Error ? error.message : JSON.stringify(error));
    showAlert(t('errors.somethingWentWrong'));
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <RetryView onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
