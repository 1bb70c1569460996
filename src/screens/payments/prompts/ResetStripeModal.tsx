import { Text } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { useSeller } from '@/core/store';
import { ModalCard } from '@/widgets';
import { WhenSeen } from '@/widgets/overlay';

import { ConnectStripe } from '../ConnectStripe';

import { LearnMore, PayGreeting, payStyles } from './QuellaryPay';

interface Props {
  visible: boolean;
  closeResetStripeModal: () => void;
}

/** Offers to connect the payout account anew, which pays out sooner. */
export function ResetStripeModal({ visible, closeResetStripeModal }: Props) {
  const seller = useSeller();
  return (
    <ModalCard
      visible={visible}
      onClose={closeResetStripeModal}
      // Closed once, it never comes back: that takes more than the system's back.
      dismissable={false}
      closeControl
      title="Opt For Faster Payout"
      queue="payoutReset"
    >
      <WhenSeen run={() => MixPanelTrack.trackResetStripeModal(seller?.seller_id, 'View Pop Up')} />
      <PayGreeting firstName={seller?.first_name} />
      <Text style={payStyles.text}>
        To facilitate quicker fund transfers to your bank account, we kindly ask you to reconnect your Stripe
        account with us. By doing so, the payout days will be faster, i.e. 3 to 5 working days.
      </Text>
      <ConnectStripe source="dashboard-modal-reset" closeResetStripeModal={closeResetStripeModal} />
      <LearnMore />
    </ModalCard>
  );
}
