import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { refreshSeller } from '@/core/refresh';
import { actions, useStore } from '@/core/store';
import { checkPayoutAccount } from '@/domain/payoutAccount';

/** Shows the list anew when the seller comes back from doing something that changes it or what they may see. */
export function useRenewal(showAnew: () => void) {
  const show = useEffectEvent(showAnew);
  const renew = useEffectEvent(async () => {
    // Cleared first: what changes while this runs asks for another.
    actions.reloadJobList(false);
    void checkPayoutAccount('OpenJob');
    // The list depends on the seller's categories.
    await refreshSeller();
    show();
  });
  const isOld = useStore((state) => state.reloadJobList);
  const focused = useIsFocused();
  useEffect(() => {
    if (isOld && focused) void renew();
  }, [isOld, focused]);
}
