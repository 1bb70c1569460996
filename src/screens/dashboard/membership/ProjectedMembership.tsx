import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { getState, useSeller } from '@/core/store';
import { goldCriteria, projectedLevel, silverCriteria } from '@/domain/levels';
import { CriteriaModal } from '@/widgets/criteria';

import type { DashboardData } from '../useDashboard';

import { Pill, PillPlaceholder } from './Pill';

const LABEL = 'Projected Membership';

const track = (action: string) => MixPanelTrack.projectedMembershipTrack(getState().sellerDetails, action);

/** The tier that the seller's figures would earn, and why. */
export function ProjectedMembership({ levels: { data: levels, state } }: Pick<DashboardData, 'levels'>) {
  const seller = useSeller();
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
