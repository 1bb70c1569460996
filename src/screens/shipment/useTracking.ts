import { ApiCall, resultOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import type { Shipping } from '@/core/records';

import { trackedNumber } from './parcel';

async function fetchScans(trackingNumber: string) {
  const found = resultOf(await ApiCall.getFedexTrackingDetails({ trackingNumber }), {});
  // The carrier may not have scanned it yet.
  return found && (found.tracking?.output?.completeTrackResults?.[0]?.trackResults?.[0]?.scanEvents ?? []);
}

/** What the carrier says of a parcel, as far as it can be asked: hand both to `TrackingDetails`. */
export function useTracking(parcel: Shipping | undefined) {
  const trackingId = trackedNumber(parcel);
  const { data: trackingDetails = [], state } = useLoad(
    async () => (trackingId ? fetchScans(trackingId) : undefined),
    {
      of: trackingId,
      when: trackingId !== undefined,
      onFocus: true,
    },
  );
  return { trackingId, trackingDetails, state };
}
