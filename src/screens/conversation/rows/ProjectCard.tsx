import { Text } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { useList } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';

import { useOpenOrder } from '../openOrder';

import { Card } from './Card';
import { SmallButton } from './SmallButton';

/** Tiers that may read what every project is about. */
const READS_ALL = [3, 6];

export function ProjectCard({ order, isMasked }: { order: OrderDetails; isMasked: boolean }) {
  const { openActionSheet } = useOpenOrder();
  const tier = useList((list) => list.sellerDetails[0]?.subscription_role);
  const about = order.job_description;
  if (!about) return <SmallButton label="Project Details" onPress={openActionSheet} />;

  return (
    <Card title="Project Details">
      <Text style={layoutStyles.regularTxtExtraSmall}>
        {isMasked && !READS_ALL.includes(Number(tier)) ? masked(about) : about}
      </Text>
      <SmallButton label="Click here to learn more " onPress={openActionSheet} />
    </Card>
  );
}
