import { useRef, useState } from 'react';

import { useOnTrue } from '@/core/hooks';
import { FootButtons } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { isDraft } from '../isDraft';
import { OfferConfirmationModal } from '../OfferConfirmationModal';

import { useSaveOffer, type Saving } from './useSaveOffer';

interface Props extends Saving {
  onCancel: () => void;
}

/** Until the seller has seen that a button does something else now. */
const UNTIL_READ = 1000;

/** At the foot of the form. */
export function SaveButtons({ onCancel, ...saving }: Props) {
  const { ready, save, sending } = useSaveOffer(saving);
  const [isAsked, setAsked] = useState(false);
  const { edited } = saving.terms;
  const { price } = saving.form;
  const mark = useMark('saveButtons');

  function saveDraft() {
    const written = ready();
    if (written) save(written, true);
  }

  function submit() {
    setAsked(false);
    // While the question was open the form may have followed what was saved elsewhere.
    const written = ready();
    if (written) save(written, false);
  }

  // What the client has been sent can't become a draft again.
  const isSent = edited !== undefined && !isDraft(edited);
  const turnedAt = useRef(-UNTIL_READ);
  useOnTrue(isSent, () => void (turnedAt.current = performance.now()));

  function cancel() {
    // Whoever pressed "Save As Draft" once more gives nothing up.
    if (performance.now() - turnedAt.current > UNTIL_READ) onCancel();
  }

  const left = isSent
    ? { label: 'Cancel', onPress: cancel }
    : {
        label: 'Save As Draft',
        onPress: saveDraft,
        busy: sending === 'draft',
        disabled: sending === 'offer',
      };

  return (
    <>
      <FootButtons
        ref={mark}
        other={left}
        main={{
          label: 'Save & Submit',
          onPress: () => setAsked(ready() !== undefined),
          busy: sending === 'offer',
          disabled: sending === 'draft',
        }}
      />
      <OfferConfirmationModal
        visible={isAsked}
        currency={price.currency}
        total={price.total}
        onClose={() => setAsked(false)}
        onSubmit={submit}
      />
    </>
  );
}
