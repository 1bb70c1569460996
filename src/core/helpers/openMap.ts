import { config } from '@/core/config';
import { openUrl } from '@/device/links';
import { platform } from '@/device/platform';

/** Looks a place up in the device's maps app, or its browser. */
export const openMap = (place: string) =>
  openUrl(`${config.mapUrl[platform]}?q=${encodeURIComponent(place)}`);
