import { back, navigationRef } from '@/core/navigation';
import type { WebViewScreenParams } from '@/core/records';
import { actions } from '@/core/store';
import { closeEditors, isEditing } from '@/domain/orderEditors';

/** The header's back button closes an editor of the order panel before it leaves the order. */
export function changeScreen() {
  if (navigationRef.getCurrentRoute()?.name !== 'OrderConversation' || !isEditing()) return back();
  closeEditors();
}

/** A checkout that has neither succeeded nor failed is left only after a question. */
export function handleWebViewBack() {
  const { title, paymentStatus } = (navigationRef.getCurrentRoute()?.params ??
    {}) as Partial<WebViewScreenParams>;
  if (title === 'Checkout' && paymentStatus === '') return actions.showCheckoutLeaveModal(true);
  return back();
}
