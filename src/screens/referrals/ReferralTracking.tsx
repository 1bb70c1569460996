import { useEffect } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { getState } from '@/core/store';
import { ListScreen } from '@/widgets';

import { ReferralDetailsBlock } from './ReferralDetailsBlock';
import { emailOf } from './rules';

/** The artists whom the seller has referred, and how they get on. */
export function ReferralTracking() {
  const referred = useLoad(async () => rowsOf(await ApiCall.getArtistReferralList()));
  useEffect(() => {
    MixPanelTrack.referralListTracking(getState().sellerDetails);
  }, []);

  return (
    <ListScreen
      {...referred}
      // The same artist may have been referred for several jobs.
      idOf={(artist, place) => artist.id ?? `${emailOf(artist)} ${place}`}
      render={(artist) => <ReferralDetailsBlock data={artist} />}
      empty="No Referrals"
      failed="Your referrals could not be loaded."
      list={{ contentContainerStyle: { paddingTop: 20, paddingBottom: 40 } }}
    />
  );
}
