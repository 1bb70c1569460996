import { report } from './sandbox';

type Properties = Record<string, unknown>;

const call = (name: string, details = {}) =>
  report({ kind: 'service', service: 'analytics', call: name, ...details });

export function createAnalytics(_token: string) {
  return {
    track: (name: string, properties: Properties) => report({ kind: 'event', name, properties }),
    identify: (userId: string) => call('identify', { userId }),
    setProfile: (properties: Properties) => call('people.set', { properties }),
    reset: () => call('reset'),
  };
}
