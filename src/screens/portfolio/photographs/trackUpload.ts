import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import type { PickedFile } from '@/device/pickedFile';

import { sizeText } from '../uploadPicture';

export function trackUpload(file: PickedFile, status: 'select' | 'start' | 'success' | 'failed', error = '') {
  const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
  MixPanelTrack.uploadEvents(
    seller_id,
    'upload',
    status,
    sizeText(file),
    error,
    subscription_role ?? '',
    subscribed ?? '',
  );
}
