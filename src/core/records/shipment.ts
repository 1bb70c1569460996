import type { ServerText } from './values';

/** What the carrier saw of a parcel, the newest first, as it tells it. */
export interface ScanEvent {
  /** With the scan place's offset from UTC. */
  date?: ServerText;
  eventType?: ServerText;
  eventDescription?: ServerText;
  scanLocation?: { city?: ServerText; countryCode?: ServerText; countryName?: ServerText } | null;
}
