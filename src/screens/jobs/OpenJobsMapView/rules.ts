import type { Job } from '@/core/records';
import type { Spot } from '@/device/mapSection';

/** Nothing for a job or seller without a position. */
export function spotOf({ lat, lng }: { lat?: unknown; lng?: unknown } = {}): Spot | undefined {
  const isThere = [lat, lng].every((degrees) => degrees !== '' && Number.isFinite(Number(degrees ?? NaN)));
  return isThere ? { lat: Number(lat), lng: Number(lng) } : undefined;
}

const about = ({ lat, lng }: Spot) => `${lat.toFixed(2)} ${lng.toFixed(2)}`;

/** Where each job stands on the map. Those that share a place are spread, or only one could be pressed. */
export function placesOf(jobs: Job[]): (Spot & { job: Job })[] {
  const shared = new Map<string, number>();
  for (const job of jobs) {
    const spot = spotOf(job);
    if (spot) shared.set(about(spot), (shared.get(about(spot)) ?? 0) + 1);
  }
  return jobs.flatMap((job, index) => {
    const spot = spotOf(job);
    if (!spot) return [];
    const isShared = shared.get(about(spot))! > 1;
    const { lat, lng } = spot;
    return [isShared ? { job, lat: lat + index / 1000, lng: lng + index / 600 } : { job, lat, lng }];
  });
}
