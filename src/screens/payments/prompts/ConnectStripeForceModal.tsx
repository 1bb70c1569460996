import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ApiCall } from '@/core/api';
import { openSupport } from '@/core/helpers';
import { useSend } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { CentredText, ModalCard, TextLink } from '@/widgets';

import { openPage } from '../ConnectStripe/steps';
import { StripeButton } from '../ConnectStripe/StripeButton';

import { LearnMore, openIntroduction, PayGreeting, payStyles } from './QuellaryPay';

interface Props {
  visible: boolean;
  /** The page of the payment service is about to open. */
  closeForceStripeConnectModal: () => void;
}

/** Stays until a seller who is to be paid through an account has begun one. */
export function ConnectStripeForceModal({ visible, closeForceStripeConnectModal }: Props) {
  const navigation = useNavigation();
  const firstName = useSeller((seller) => seller?.first_name);
  const [send, busy] = useSend('payout account');
  const [hasFailed, setHasFailed] = useState(false);

  const connectStripe = () =>
    send(async () => {
      setHasFailed(false);
      const reply = await ApiCall.connectStripeAccount();
      const opener = { isHere: navigation.isFocused, leaving: closeForceStripeConnectModal };
      setHasFailed(!openPage(opener, reply, { title: 'Connect Stripe', type: 'accounts' }));
    });

  return (
    <ModalCard
      visible={visible}
      onClose={closeForceStripeConnectModal}
      dismissable={false}
      title="Connect Stripe"
      queue="payoutAccountMissing"
    >
      <PayGreeting firstName={firstName} />
      <Text style={payStyles.text}>
        We’re excited to announce the release of our newest feature
        <TextLink onPress={openIntroduction} style={payStyles.link}>
          {' ‘Quellary Pay’'}
        </TextLink>
        ! It’s our new secure payment system powered by Stripe that ensures payment protection for both you
        and the customer.
      </Text>
      <Text style={payStyles.text}>
        No more fear of jobs being abandoned of chasing down payments. Connect to Stripe to start using
        Quellary Pay
      </Text>
      <View style={styles.button}>
        <StripeButton
          label="Connect to Quellary Pay* (Stripe)*"
          busy={busy}
          onPress={() => void connectStripe()}
        />
      </View>
      {hasFailed && (
        <CentredText accessibilityLiveRegion="polite" style={[layoutStyles.regularTxtSmall, styles.error]}>
          Something went wrong. Please try again or{' '}
          <TextLink onPress={openSupport} style={styles.support}>
            Contact Support
          </TextLink>
          .
        </CentredText>
      )}
      <LearnMore />
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', marginTop: 10 },
  error: { ...layoutStyles.redTxt, textAlign: 'center' },
  support: { ...layoutStyles.boldTxt, textDecorationLine: 'underline' },
});
