import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import type { PickedFile } from '@/device/pickedFile';

import { sizeText } from '../uploadPicture';

export function trackUpload(
  file: PickedFile | undefined,
  kind: 'parent' | 'child',
  status: 'select' | 'start' | 'success' | 'failed',
  error = '',
) {
  const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
  MixPanelTrack.uploadEventsPortfolio(
    seller_id,
    'upload',
    status,
    sizeText(file),
    error,
    kind,
    subscription_role ?? '',
    subscribed ?? '',
  );
}
