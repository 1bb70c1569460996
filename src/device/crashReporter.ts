import * as Sentry from '@sentry/react-native';

export const crashReporter = {
  start(dsn: string) {
    Sentry.init({
      dsn,
      enableAutoSessionTracking: true,
      sessionTrackingIntervalMillis: 10000,
      tracesSampleRate: 1,
      debug: false,
      enableWatchdogTerminationTracking: false,
      appHangTimeoutInterval: 2,
    });
  },
};
