import { actions, getState, type ListState } from '@/core/store';

/** Whether a quote, an invoice or an offer is being written in the order panel. */
export const isEditing = (
  { invoiceAddEditView, quoteAddEditView, offerAddEditView }: ListState = getState(),
) => invoiceAddEditView || quoteAddEditView || offerAddEditView;

export function closeEditors() {
  actions.setQuoteAddEditView(false);
  actions.setInvoiceAddEditView(false);
  actions.setOfferAddEditView(false);
}
