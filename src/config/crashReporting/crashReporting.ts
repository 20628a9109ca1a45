import { appConfig } from '@/config/appConfig';
import { crashReporter } from '@/device/crashReporter/crashReporter';

import { consoleReporter } from './consoleReporter';
import { getExtras, getRelease, getTags } from './reportDetails';
import { scrubReport } from './scrubReport';

const isReporting = appConfig.sentryDSNUrl !== '';
const reporter = isReporting ? crashReporter : consoleReporter;

export const {
  captureException,
  captureMessage,
  addBreadcrumb,
  setTag,
  setExtra,
  setUser,
  withScope,
  registerNavigationContainer,
  wrapRoot,
} = reporter;

export const clearUser = () => setUser(null);

let isInitialized = false;

/** Starts crash reporting, once per run. Nothing leaves the device before `scrubReport` has seen it. */
export function initializeSentry() {
  // A build that reports nothing needs none of the details, which take time to find out at every
  // start.
  if (isInitialized || !isReporting) return;
  reporter.init({
    dsn: appConfig.sentryDSNUrl,
    ...getRelease(),
    tracesSampleRate: 1,
    profilesSampleRate: 1,
    enableUserInteractionTracing: true,
    attachScreenshot: false,
    beforeSend: scrubReport,
    beforeSendTransaction: scrubReport,
    beforeBreadcrumb: scrubReport,
  });
  isInitialized = true;
  for (const [key, value] of Object.entries(getExtras())) setExtra(key, value);
  for (const [key, value] of Object.entries(getTags())) {
    if (value !== null && value !== undefined) setTag(key, value);
  }
}
