import type { CrashReporter, ReportScope } from '@/device/crashReporter/types';

import { scrubText } from './scrubReport';

const print = (text: string) => {
  if (__DEV__) console.warn(`Not reported, no address is configured: ${scrubText(text)}`);
};

const nothing = () => {};

const scope: ReportScope = {
  setLevel: nothing,
  setTag: nothing,
  setExtra: nothing,
  setContext: nothing,
  setFingerprint: nothing,
};

/** Stands in for the crash-reporting client in a build without a crash-reporting address. */
export const consoleReporter: CrashReporter = {
  init: nothing,
  captureException: (error) => print(error instanceof Error ? String(error) : typeof error),
  captureMessage: print,
  addBreadcrumb: nothing,
  setTag: nothing,
  setExtra: nothing,
  setUser: nothing,
  withScope: (callback) => callback(scope),
  registerNavigationContainer: nothing,
  wrapRoot: (root) => root,
};
