import { back, navigationRef } from '@/core/navigation';
import type { WebViewScreenParams } from '@/core/records';
import { actions, getList } from '@/core/store';

/** The header's back button closes an editor of the order panel before it leaves the order. */
export function changeScreen() {
  const { invoiceAddEditView, quoteAddEditView, offerAddEditView } = getList();
  const editing = invoiceAddEditView || quoteAddEditView || offerAddEditView;
  if (navigationRef.getCurrentRoute()?.name !== 'OrderConversation' || !editing) return back();
  actions.setInvoiceAddEditView(false);
  actions.setQuoteAddEditView(false);
  actions.setOfferAddEditView(false);
}

/** A checkout that has neither succeeded nor failed is left only after a question. */
export function handleWebViewBack() {
  const { title, paymentStatus } = (navigationRef.getCurrentRoute()?.params ??
    {}) as Partial<WebViewScreenParams>;
  if (title === 'Checkout' && paymentStatus === '') return actions.showCheckoutLeaveModal(true);
  return back();
}
