import { NewPlatformAgreementModal } from '@/screens/auth';
import { CallDialogs } from '@/screens/calls';
import { useOpenOrder } from '@/screens/openOrder';
import { RequestPaymentModal } from '@/screens/payments';
import { ReportSpamModal } from '@/screens/reporting';

interface Props {
  isReporting: boolean;
  reportSpamModalOff: () => void;
}

/** What comes up over an order, whichever of its tabs is shown. */
export function Dialogs({ isReporting, reportSpamModalOff }: Props) {
  const { orderId, dummyOrder, mustSign, closeAgreement, paymentRequest, requestPayment } = useOpenOrder();

  return (
    <>
      {/* Nothing is signed in the middle of the tour. */}
      {mustSign && !dummyOrder && <NewPlatformAgreementModal orderId={orderId} closeModal={closeAgreement} />}
      {paymentRequest && (
        <RequestPaymentModal request={paymentRequest} closeRequestModal={() => requestPayment(undefined)} />
      )}
      <ReportSpamModal
        visible={isReporting}
        type="Order"
        id={orderId}
        reportSpamModalOff={reportSpamModalOff}
      />
      <CallDialogs />
    </>
  );
}
