import { useEffect, useEffectEvent } from 'react';

import type { Id } from '@/core/api';
import { keptDraft, useDocumentForm, type DocumentForm, type Written } from '@/screens/documents';

import { withPaid } from './rules/open';
import type { OfferTerms } from './rules/terms';

export type OfferForm = DocumentForm<OfferTerms>;

interface Options {
  terms: OfferTerms;
  orderId: Id;
  open: () => Written;
  isSeeded: boolean;
}

/** Holds what is written. Of a new offer everything is kept until it is saved. */
export function useOfferForm({ terms, orderId, open, isSeeded }: Options): OfferForm {
  function keep(written: Written) {
    if (!terms.edited) void keptDraft('offer', orderId).write({ written });
  }
  const form = useDocumentForm({ terms, open, keep, upToDate: withPaid });

  const keepSeed = useEffectEvent(() => {
    if (isSeeded) keep(form.opened);
  });
  useEffect(() => keepSeed(), []);
  return form;
}
