/*
 * Starts Sentry and hands it the errors that the app caught. Breadcrumbs, events and transactions
 * pass through the scrubbing functions first, so `start` has to run before `report` can send
 * anything.
 */
import * as Sentry from '@sentry/react-native';

import { scrubBreadcrumb, scrubEvent } from './crashScrub';

export const crashReporter = {
  start(dsn: string) {
    Sentry.init({
      dsn,
      enableAutoSessionTracking: true,
      sessionTrackingIntervalMillis: 10_000,
      tracesSampleRate: 1,
      debug: false,
      enableWatchdogTerminationTracking: false,
      appHangTimeoutInterval: 2,
      beforeBreadcrumb: scrubBreadcrumb,
      beforeSend: scrubEvent,
      beforeSendTransaction: scrubEvent,
    });
  },
  /** For what was caught, so that the app went on. */
  report(error: unknown) {
    Sentry.captureException(error);
  },
};
