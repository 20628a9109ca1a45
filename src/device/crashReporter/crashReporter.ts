import * as Sentry from '@sentry/react-native';

import type { CrashReporter } from './types';

const navigation = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });

export const crashReporter: CrashReporter = {
  init: (options) =>
    Sentry.init({ ...options, integrations: [navigation, Sentry.extraErrorDataIntegration()] }),
  captureException: (error) => void Sentry.captureException(error),
  captureMessage: (message, context) => void Sentry.captureMessage(message, context),
  addBreadcrumb: Sentry.addBreadcrumb,
  setTag: Sentry.setTag,
  setExtra: Sentry.setExtra,
  setUser: Sentry.setUser,
  withScope: Sentry.withScope,
  registerNavigationContainer: navigation.registerNavigationContainer,
  wrapRoot: Sentry.wrap,
};
