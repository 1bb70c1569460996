import type { Price } from '@/screens/documents';

/** The full percent is known to everybody and goes without saying. */
export const cutLabel = (label: string, { hasGst, commissionPercent }: Price) =>
  [label, hasGst && '(including GST)', commissionPercent < 20 && `${commissionPercent}%`]
    .filter(Boolean)
    .join(' ');
