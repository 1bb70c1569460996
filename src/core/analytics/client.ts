import { analyticsToken } from '@/core/config';
import { ShowMessage } from '@/core/notices';
import { createAnalytics } from '@/device/analytics';

type Properties = Record<string, unknown>;

let service: ReturnType<typeof createAnalytics> | undefined;

const connect = () => (service ??= createAnalytics(analyticsToken));

/** Whatever becomes of an event, the seller's own work goes on. */
export function safely(step: () => unknown) {
  try {
    step();
  } catch (error) {
    ShowMessage.consoleError(error);
  }
}

// The service counts visits by itself from the moment that it is there.
safely(connect);

export const AnalyticsClient = {
  track: (name: string, properties: Properties) => safely(() => connect().track(name, properties)),
  identify: (userId: string) => safely(() => connect().identify(userId)),
  people: { set: (properties: Properties) => safely(() => connect().setProfile(properties)) },
  reset: () => safely(() => connect().reset()),
};
