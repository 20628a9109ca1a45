/*
 * Sets the interface that the phone's and the browser's reporter both fill, so that callers
 * needn't know which one runs. Only types come from the library, so importing them loads no
 * client.
 */
import type { Breadcrumb, ReactNativeOptions, SeverityLevel, User } from '@sentry/react-native';
import type { ComponentType } from 'react';

export type { Breadcrumb, SeverityLevel, User } from '@sentry/react-native';

type ReportContext = {
  level?: SeverityLevel;
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
};

/** Context for the reports made while it is open. */
export type ReportScope = {
  setLevel: (level: SeverityLevel) => unknown;
  setTag: (key: string, value: string) => unknown;
  setExtra: (key: string, value: unknown) => unknown;
  setContext: (name: string, context: Record<string, unknown> | null) => unknown;
  setFingerprint: (fingerprint: string[]) => unknown;
};

export type CrashReporter = {
  /**
   * Comes before the other calls: in a browser, a report made earlier is dropped, and one made
   * while the client loads waits.
   */
  init: (options: ReactNativeOptions) => void;
  captureException: (error: unknown) => void;
  captureMessage: (message: string, context?: SeverityLevel | ReportContext) => void;
  addBreadcrumb: (breadcrumb: Breadcrumb) => void;
  setTag: (key: string, value: string | boolean) => void;
  setExtra: (key: string, value: unknown) => void;
  /**
   * Null forgets the user, as after signing out.
   */
  setUser: (user: User | null) => void;
  /**
   * In a browser the callback may run after this has returned, so whatever needs the scope belongs
   * inside it.
   */
  withScope: (callback: (scope: ReportScope) => void) => void;
  /** Follows the screens, so that reports and timings name them. */
  registerNavigationContainer: (container: unknown) => void;
  wrapRoot: <Props extends Record<string, unknown>>(
    root: ComponentType<Props>,
  ) => ComponentType<Props>;
};
