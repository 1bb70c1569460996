import * as Sentry from '@sentry/react-native';

import { scrubBreadcrumb, scrubEvent } from './crashScrub';

/**
 * By itself an iPhone notes the whole address of each request, with the place that the seller looked up, and sends it
 * with crashes of native code, which no function of ours gets to see. What we note is enough. The types leave it out.
 */
const onIphones = { enableNetworkBreadcrumbs: false };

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
      ...onIphones,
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
