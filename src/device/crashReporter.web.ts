/*
 * Plays the crash service in a browser by reporting its calls and errors, with error texts
 * scrubbed first. Errors that nobody caught are told only once `start` has added its listeners.
 */
import { scrubText } from './crashScrub';
import { report } from './sandbox';

const tell = (call: string, details: object = {}) =>
  report({ kind: 'service', service: 'crashReporter', call, ...details });

export const crashReporter = {
  report(error: unknown) {
    tell('error', { message: scrubText(String(error)) });
  },
  start(_dsn: string) {
    tell('start');
    window.addEventListener('error', ({ message }) => tell('error', { message: scrubText(message) }));
    window.addEventListener('unhandledrejection', ({ reason }) =>
      tell('error', { message: scrubText(String(reason)) }),
    );
  },
};
