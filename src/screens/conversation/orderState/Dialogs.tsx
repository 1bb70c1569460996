/*
 * Draws the dialogs that an order's state calls for: the agreement to sign, the canvas order
 * notice and the request for a payment. Nothing is remembered here; the props decide what is
 * shown, and closing is reported through the callbacks. The conditions don't exclude each other,
 * so more than one dialog can be drawn at a time.
 */
import type { OrderDetails } from '@/core/records';
import { useStore } from '@/core/store';
import { NewPlatformAgreementModal } from '@/screens/auth';

import { embedded } from '../embedded';
import { CanvasOrderModal } from '../notices';

import type { PaymentRequest } from './payments';

interface Props {
  order: OrderDetails;
  mustSign: boolean;
  closeAgreement: () => void;
  showCanvasOrderModal: boolean;
  handleCanvasOrderModal: () => void;
  request: PaymentRequest | undefined;
  closeRequest: () => void;
}

/** What comes up over an order by its own state, and what the notices of payments open. */
export function Dialogs({ order, request, ...shown }: Props) {
  const sellerDetails = useStore((state) => state.sellerDetails);
  // Undefined without a request, and also while no such dialog is registered in `embedded`;
  // nothing is drawn in either case. The capital letter matters: JSX would take a lower-case name
  // for a built-in element.
  const RequestModal = request && embedded.RequestPaymentModal;

  return (
    <>
      {shown.mustSign && (
        <NewPlatformAgreementModal orderId={order.order_id} closeModal={shown.closeAgreement} />
      )}
      {shown.showCanvasOrderModal && (
        <CanvasOrderModal
          modalVisible
          closeModal={shown.handleCanvasOrderModal}
          orderId={order.order_id}
          sellerDetails={sellerDetails}
        />
      )}
      {RequestModal && (
        <RequestModal order={order} request={request} closeRequestModal={shown.closeRequest} />
      )}
    </>
  );
}
