/*
 * Sends the request that moves the seller to Green and brings the stored seller up to date
 * afterwards. `send` wraps the whole action and `busy` comes from the same hook.
 */
import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import type { SubscriptionPackage } from '@/core/records';
import { changeSeller, refreshSeller } from '@/core/refresh';
import { getSeller } from '@/core/store';
import { SubscriptionRole } from '@/domain/tiers';

const { green } = SubscriptionRole;

/** Puts the seller on the Green tier. */
export function useActivation() {
  const [send, busy] = useSend('membership');

  const activateMembership = ({ id, price_id, package_name }: SubscriptionPackage) =>
    send(async (once) => {
      // Read before the purchase, so that the event below reports the tier the seller came from.
      const before = getSeller();
      await once({
        content: id,
        write: () =>
          ApiCall.purchaseSubscriptionV2({
            package_id: id,
            redirect_url: '/membership',
            subscription_role_id: green,
            price_id,
            claim: package_name,
          }),
        // Asks the server for the seller and takes the Green role as proof that the purchase went
        // through.
        hasArrived: async () => {
          const seller = await refreshSeller();
          return seller && seller.subscription_role === green;
        },
        // If the refresh brings no seller, the new role and name are written locally instead.
        onArrival: async () => {
          if (await refreshSeller()) return;
          changeSeller({ subscription_role: green, subscription_role_name: package_name });
        },
        failure: 'Please try again later',
      });
      // Runs after the awaited `once`, so a rejection there skips the event.
      MixPanelTrack.trackSelectMembership(
        before?.seller_id,
        String(before?.subscription_role ?? null),
        before?.subscribed ?? '',
        green,
        'Payment Start',
      );
    });
  return { activateMembership, busy };
}
