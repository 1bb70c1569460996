import { priceOf } from '@/screens/documents';
import { useTourPlace } from '@/screens/tour';
import { NotThere } from '@/widgets';

import { OfferForm } from './OfferForm';
import { OfferSummary, type Saved } from './OfferSummary';
import { openOffer, withSeed, type Seed } from './rules/open';
import { isDraft, termsOf, type OfferTerms, type Records } from './rules/terms';
import { useOpening } from './useOpening';

interface Props {
  offerCount: number | undefined;
  seed: Seed | undefined;
  onSaved: (saved: Saved) => void;
  onClose: () => void;
}

/** Shows the form as soon as all is there that an offer needs. */
export function OpeningForm({ offerCount, seed, onSaved, onClose }: Props) {
  const { records, kept, ...load } = useOpening(offerCount);
  const isSummaryToured = useTourPlace() === 'summary';

  const terms = records && termsOf(records, offerCount);
  const isGone = terms !== undefined && offerCount !== undefined && !terms.edited;
  if (!terms || isGone) {
    return (
      <NotThere
        state={isGone ? 'failed' : load.state}
        reload={load.reload}
        failed="The offer could not be opened."
      />
    );
  }

  function open(its: OfferTerms, { orderForInvoice }: Records) {
    const written = kept ?? openOffer(its, orderForInvoice);
    return seed && offerCount === undefined ? withSeed(written, seed, its) : written;
  }

  if (isSummaryToured && terms.edited) {
    const price = priceOf(open(terms, records), terms);
    const summary = { count: terms.number, isDraft: isDraft(terms.edited), price };
    return <OfferSummary {...summary} onEdit={onClose} onDone={onClose} />;
  }

  return (
    <OfferForm
      key={offerCount}
      terms={terms}
      records={records}
      open={() => open(terms, records)}
      isSeeded={seed !== undefined}
      onSaved={onSaved}
      onClose={onClose}
    />
  );
}
