import type { Point, Size } from '@/device/mapSection';

/** To the edges of the map, and from the middle of a marker to its callout. */
const EDGE = 8;

const within = (at: number, room: number) => Math.max(EDGE, Math.min(at, room - EDGE));

/** Where a callout stands: above its marker, else below, and always wholly on the map. */
export function calloutPlace(marker: Point, reach: number, callout: Size, map: Size) {
  const above = marker.y - reach - callout.height;
  const below = marker.y + reach;
  const fitsBelow = below + callout.height <= map.height - EDGE;
  return {
    left: within(marker.x - callout.width / 2, map.width - callout.width),
    top: within(above < EDGE && fitsBelow ? below : above, map.height - callout.height),
  };
}
