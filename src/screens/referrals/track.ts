import { MixPanelTrack } from '@/core/analytics';
import { getState } from '@/core/store';

export const track = (action: string) => MixPanelTrack.aritstReferral(getState().sellerDetails, action);
