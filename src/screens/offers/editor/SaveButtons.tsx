import { useState } from 'react';

import { SaveBar, type Written } from '@/screens/documents';

import { OfferConfirmationModal } from '../OfferConfirmationModal';

import { isDraft } from './rules/terms';
import { useSaveOffer, type Saving } from './useSaveOffer';

interface Props extends Saving {
  onCancel: () => void;
}

/** At the foot of the form. */
export function SaveButtons({ onCancel, ...saving }: Props) {
  const { ready, save, sending } = useSaveOffer(saving);
  const [toSubmit, setToSubmit] = useState<Written>();
  const { edited } = saving.terms;

  function saveDraft() {
    const written = ready();
    if (written) void save(written, 1);
  }

  function submit() {
    setToSubmit(undefined);
    if (toSubmit) void save(toSubmit, 0);
  }

  // What the client has been sent can't become a draft again.
  const left =
    edited && !isDraft(edited)
      ? { label: 'Cancel', onPress: onCancel }
      : { label: 'Save As Draft', onPress: saveDraft, busy: sending === 1 };

  return (
    <>
      <SaveBar
        left={{ ...left, disabled: sending === 0 }}
        right={{
          label: 'Save & Submit',
          onPress: () => setToSubmit(ready()),
          busy: sending === 0,
          disabled: sending === 1,
        }}
      />
      <OfferConfirmationModal
        visible={toSubmit !== undefined}
        onClose={() => setToSubmit(undefined)}
        onSubmit={submit}
      />
    </>
  );
}
