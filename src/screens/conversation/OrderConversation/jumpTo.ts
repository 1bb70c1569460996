import { actions, type ListState } from '@/core/store';

export type Tab = ListState['activeOrderConvTab'];

/** Those of the order panel. */
export function closeEditors() {
  actions.setQuoteAddEditView(false);
  actions.setInvoiceAddEditView(false);
  actions.setOfferAddEditView(false);
}

/** A change of tab ends whatever was being edited; whoever wants an editor opens it afterwards. */
export function jumpTo(tab: Tab) {
  actions.setActiveOrderConvTab(tab);
  closeEditors();
}
