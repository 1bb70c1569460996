import { getState } from '@/core/store';

import { AnalyticsClient, safely } from './client';
import { build, type Event } from './event';
import { events } from './events';
import { text } from './properties';

type Events = typeof events;
type Call<E> = E extends Event<infer Args> ? (...args: Args) => void : never;

const getSellerDetails = () => getState().sellerDetails;

function send({ name, properties, identity, unmarked }: Event<unknown[]>, args: unknown[]) {
  const seller = getSellerDetails()[0];
  const mark = unmarked ? {} : { mobile_app: true };
  AnalyticsClient.track(typeof name === 'function' ? text(name(args, seller)) : name, {
    ...build(properties, args, seller),
    ...mark,
  });
  if (!identity) return;
  AnalyticsClient.people.set({ ...build(identity.profile, args, seller), ...mark });
  AnalyticsClient.identify(text(identity.by(args, seller)));
}

const calls = Object.fromEntries(
  Object.entries(events).map(([name, event]) => [
    name,
    (...args: unknown[]) => safely(() => send(event as Event<unknown[]>, args)),
  ]),
) as { [Name in keyof Events]: Call<Events[Name]> };

/** One function for each thing that the seller does and the reports count. */
export const MixPanelTrack = { ...calls, getSellerDetails, reset: () => AnalyticsClient.reset() };
