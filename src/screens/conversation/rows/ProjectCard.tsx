import { Text } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { readsAnyJob } from '@/domain/jobFacts';
import { masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';

import { openProjectDetails } from '../project';

import { Card } from './Card';
import { SmallButton } from './SmallButton';

export function ProjectCard({ order, isMasked }: { order: OrderDetails; isMasked: boolean }) {
  const openActionSheet = () => openProjectDetails(order);
  const readsAny = useSeller(readsAnyJob);
  const about = plainText(order.job_description);
  if (!about) return <SmallButton label="Project Details" onPress={openActionSheet} />;

  return (
    <Card title="Project Details">
      <Text style={layoutStyles.regularTxtExtraSmall}>{isMasked && !readsAny ? masked(about) : about}</Text>
      <SmallButton label="Click here to learn more " onPress={openActionSheet} />
    </Card>
  );
}
