import type { Job } from '@/core/records';
import type { Spot } from '@/device/mapSection';

/** Nothing for a job or seller without a position. */
export const spotOf = ({ lat, lng }: Pick<Job, 'lat' | 'lng'> = {}): Spot | undefined =>
  typeof lat === 'number' && typeof lng === 'number' ? { lat, lng } : undefined;

const about = ({ lat, lng }: Spot) => `${lat.toFixed(2)} ${lng.toFixed(2)}`;

/** Between neighbours, in degrees. */
const STEP = { lat: 1 / 1000, lng: 1 / 600 };
/** After each turn by this angle the next one finds a gap, however many there are. */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/**
 * Where each job stands on the map. Those that share a place are spread around it, or only one could be pressed. They
 * stay close to it, and where they are when more jobs come.
 */
export function placesOf(jobs: Job[]): (Spot & { job: Job })[] {
  const before = new Map<string, number>();
  return jobs.flatMap((job) => {
    const spot = spotOf(job);
    if (!spot) return [];
    const place = about(spot);
    const count = before.get(place) ?? 0;
    before.set(place, count + 1);
    const [away, turn] = [Math.sqrt(count), count * GOLDEN_ANGLE];
    const lat = spot.lat + away * STEP.lat * Math.cos(turn);
    return [{ job, lat, lng: spot.lng + away * STEP.lng * Math.sin(turn) }];
  });
}
