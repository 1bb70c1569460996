import { useState } from 'react';

import type { PaymentPart } from '@/core/records';

type PartId = PaymentPart['invoice_detail_id'];

/** The parts that the seller has ticked, in the order in which that happened. */
export function usePicked() {
  const [picked, setPicked] = useState<PartId[]>([]);
  return {
    ids: picked.join(','),
    has: (id: PartId) => picked.includes(id),
    toggle: (id: PartId) =>
      setPicked((now) => (now.includes(id) ? now.filter((each) => each !== id) : [...now, id])),
  };
}
