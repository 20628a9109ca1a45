import type { CrashReporter } from './types';

type Sentry = typeof import('@sentry/react-native');

// The client is large: a browser loads it beside the first screen, and only when reports go out.
let loading: Promise<Sentry> | undefined;
let loaded: Sentry | undefined;

/** Calls wait in order for the client; once it is there they run at once, inside an open scope too. */
function withClient(call: (sentry: Sentry) => void) {
  if (loaded) call(loaded);
  else void loading?.then(call);
}

export const crashReporter: CrashReporter = {
  init: (options) => {
    loading = import('@sentry/react-native').then((sentry) => {
      sentry.init({
        ...options,
        integrations: [
          sentry.extraErrorDataIntegration(),
          // What is pressed would be named by its label, which may hold what members write.
          sentry.breadcrumbsIntegration({ dom: false }),
        ],
      });
      loaded = sentry;
      return sentry;
    });
  },
  captureException: (error) => withClient((sentry) => sentry.captureException(error)),
  captureMessage: (message, context) =>
    withClient((sentry) => sentry.captureMessage(message, context)),
  addBreadcrumb: (breadcrumb) => withClient((sentry) => sentry.addBreadcrumb(breadcrumb)),
  setTag: (key, value) => withClient((sentry) => sentry.setTag(key, value)),
  setExtra: (key, value) => withClient((sentry) => sentry.setExtra(key, value)),
  setUser: (user) => withClient((sentry) => sentry.setUser(user)),
  withScope: (callback) => withClient((sentry) => sentry.withScope(callback)),
  registerNavigationContainer: () => {},
  wrapRoot: (root) => root,
};
