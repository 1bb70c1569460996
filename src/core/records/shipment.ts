import { text, type Of } from './fields';

/** What the carrier saw of a parcel, the newest first, as it tells it. */
export type ScanEvent = Of<typeof scanEvent>;
export const scanEvent = {
  /** With the scan place's offset from UTC. */
  date: text,
  eventType: text,
  eventDescription: text,
  scanLocation: { city: text, countryCode: text, countryName: text },
};
