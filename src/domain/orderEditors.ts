import { actions, getState } from '@/core/store';

/** Whether a quote, an invoice or an offer is being written in the order panel. */
export function isEditing() {
  const { invoiceAddEditView, quoteAddEditView, offerAddEditView } = getState();
  return invoiceAddEditView || quoteAddEditView || offerAddEditView;
}

export function closeEditors() {
  actions.setQuoteAddEditView(false);
  actions.setInvoiceAddEditView(false);
  actions.setOfferAddEditView(false);
}
