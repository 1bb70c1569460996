import type { ComponentType } from 'react';

import type { Id } from '@/core/api';

interface ReportProps {
  visible: boolean;
  type: 'Order' | 'Job';
  sellerId: Id | undefined;
  id: Id;
  reportSpamModalOff: () => void;
}

/** Not there yet: until then nothing offers to report an order. */
export const ReportSpamModal: ComponentType<ReportProps> | undefined = undefined;
