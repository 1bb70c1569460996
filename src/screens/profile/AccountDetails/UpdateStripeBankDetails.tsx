import { ConnectStripe } from '@/screens/payments';
import { Question } from '@/widgets';

interface Props {
  visible: boolean;
  closeAccountModal: () => void;
}

/** The payment service pays to the bank account that it knows itself. */
export const UpdateStripeBankDetails = ({ visible, closeAccountModal }: Props) => (
  <Question
    visible={visible}
    onClose={closeAccountModal}
    title="Please also update the bank details in your Stripe Dashboard."
    answers={[{ label: 'Cancel', variant: 'btnSecondary' }]}
  >
    <ConnectStripe source="accounts-bank-transfer" closeAccountModal={closeAccountModal} />
  </Question>
);
