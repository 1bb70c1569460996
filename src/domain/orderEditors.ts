import { actions, getList } from '@/core/store';

/** Whether a quote, an invoice or an offer is being written in the order panel. */
export function isEditing() {
  const { invoiceAddEditView, quoteAddEditView, offerAddEditView } = getList();
  return invoiceAddEditView || quoteAddEditView || offerAddEditView;
}

export function closeEditors() {
  actions.setQuoteAddEditView(false);
  actions.setInvoiceAddEditView(false);
  actions.setOfferAddEditView(false);
}
