import * as Sentry from '@sentry/react-native';

import type { CrashReporter } from './types';

const navigation = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });

export const crashReporter: CrashReporter = {
  init: (options) =>
    Sentry.init({
      ...options,
      integrations: [
        navigation,
        Sentry.extraErrorDataIntegration(),
        // Addresses of requests hold what members search for, and each site that is linked to would hear
        // of the app's release and screen.
        Sentry.breadcrumbsIntegration({ xhr: false }),
        Sentry.reactNativeTracingIntegration({ traceXHR: false }),
      ],
    }),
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
