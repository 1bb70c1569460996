import type { QuoteRecord } from '@/core/records';
import { useSeller } from '@/core/store';

import { quoteFacts } from './facts';
import { OlderCard, type CardProps } from './OlderCard';
import { useConversion } from './useConversion';

interface Props extends CardProps {
  quote: QuoteRecord;
  onConverted: () => void;
}

export function QuoteCard({ quote, onConverted, ...card }: Props) {
  const currency = useSeller((seller) => seller?.currency) ?? '';
  const { convert, busy } = useConversion(quote, onConverted);
  return (
    <OlderCard
      {...card}
      kind="quote"
      row={quote}
      facts={quoteFacts(quote, currency)}
      convert={convert}
      isConverting={busy}
    />
  );
}
