import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { getState, useSeller } from '@/core/store';
import { goldCriteria, projectedLevel, silverCriteria } from '@/domain/levels';
import { CriteriaModal } from '@/widgets/criteria';

import { Pill, PillPlaceholder } from './Pill';

const LABEL = 'Projected Membership';

const track = (action: string) => MixPanelTrack.projectedMembershipTrack(getState().sellerDetails, action);

async function loadLevels() {
  const reply = await ApiCall.getTrackLevelsData();
  return (reply?.data?.success && reply.data.result) || undefined;
}

/** The tier that the seller's figures would earn, and why. */
export function ProjectedMembership() {
  const seller = useSeller();
  const { data: levels, state } = useLoad(loadLevels);
  const [isOpen, setOpen] = useState(false);
  if (!levels) return state === 'loading' ? <PillPlaceholder label={LABEL} /> : null;

  const silver = silverCriteria(levels, seller);
  const gold = goldCriteria(levels, seller);
  const toggle = () => {
    track(isOpen ? 'close popup' : 'view popup');
    setOpen(!isOpen);
  };
  return (
    <>
      <Pill label={LABEL} tier={projectedLevel(silver, gold)} onPress={toggle} />
      <CriteriaModal
        visible={isOpen}
        onClose={toggle}
        levels={[
          { name: 'Silver', title: 'Silver Membership Progress', criteria: silver },
          { name: 'Gold', title: 'Gold Membership Progress', criteria: gold },
        ]}
        onOrders={(type, level) => track(`View ${type} for ${level} Membership`)}
      />
    </>
  );
}
