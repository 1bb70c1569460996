import { useEffect, useEffectEvent } from 'react';

import type { Id } from '@/core/api';
import { keptDraft, useDocumentForm, type DocumentForm, type Written } from '@/screens/documents';

import { withPaid } from './rules/open';
import { versionOf, type OfferTerms } from './rules/terms';

export type OfferForm = DocumentForm<OfferTerms>;

interface Options {
  terms: OfferTerms;
  orderId: Id;
  open: () => Written;
  isSeeded: boolean;
}

/** Holds what is written, and keeps it until it is saved or cancelled. */
export function useOfferForm({ terms, orderId, open, isSeeded }: Options): OfferForm {
  const { edited, number } = terms;
  const keep = (written: Written) =>
    void keptDraft('offer', orderId, edited && number).write({ written, version: versionOf(edited) });
  const form = useDocumentForm({ terms, open, keep, upToDate: withPaid });

  const keepSeed = useEffectEvent(() => {
    if (isSeeded) keep(form.opened);
  });
  useEffect(() => keepSeed(), []);
  return form;
}
