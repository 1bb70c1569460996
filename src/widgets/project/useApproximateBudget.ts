import { useEffect, useState } from 'react';

import type { Amount, ServerText } from '@/core/records';
import { useSeller } from '@/core/store';
import { approximateBudget } from '@/domain/project';

/** A client's budget in the seller's own currency, once the rate is known. */
export function useApproximateBudget(budget: Amount | undefined, currency: ServerText | undefined) {
  const own = useSeller((seller) => seller?.currency);
  const asked = `${budget} ${currency} ${own}`;
  const [known, setKnown] = useState<{ asked: string; amount: string | null }>();

  useEffect(() => {
    let wanted = true;
    void approximateBudget(budget, currency, own).then((amount) => {
      if (wanted) setKnown({ asked, amount });
    });
    return () => void (wanted = false);
  }, [asked, budget, currency, own]);

  return known?.asked === asked ? known.amount : null;
}
