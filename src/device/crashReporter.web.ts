import { report } from './sandbox';

export const crashReporter = {
  start(_dsn: string) {
    report({ kind: 'service', service: 'crashReporter', call: 'start' });
  },
};
