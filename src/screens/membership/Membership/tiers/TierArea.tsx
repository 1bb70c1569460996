import { useLoad, useRecords } from '@/core/hooks';
import { refreshPackages } from '@/core/refresh';
import { useStore } from '@/core/store';
import { NotThere } from '@/widgets';

import { MembershipTiers } from './MembershipTiers';
import { SubcriptionLoader } from './SubcriptionLoader';

/** The tiers, as soon as it is known which there are and on which the seller is. */
export function TierArea() {
  const seller = useRecords('seller');
  const load = useLoad(refreshPackages);
  const packages = useStore((state) => state.subscriptionDetails);
  const missing = seller.state === 'there' ? load : seller;

  if (seller.state === 'there' && packages.length) return <MembershipTiers packages={packages} />;
  if (missing.state === 'empty') return null;
  return (
    <NotThere
      {...missing}
      placeholder={<SubcriptionLoader />}
      failed="The memberships could not be loaded."
      picture={null}
    />
  );
}
