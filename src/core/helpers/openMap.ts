import { config } from '@/core/config';
import { platform } from '@/device/platform';

import { openOrTell } from './openOrTell';

/** Looks a place up in the device's maps app, or its browser. */
export const openMap = (place: string) =>
  openOrTell(`${config.mapUrl[platform]}?q=${encodeURIComponent(place)}`);
