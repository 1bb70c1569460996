import { useState } from 'react';
import { Text } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { useLeave } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { actions, getSeller } from '@/core/store';
import { modalStyles } from '@/core/theme';
import { BrokenLinkIcon } from '@/icons';
import { Question } from '@/widgets';

import { RoundButton } from '../PortfolioDetails/RoundButton';

/** Takes the connected account and all its posts out of the marketplace. */
export function Disconnect() {
  const [isOpen, setIsOpen] = useState(false);
  const [send, busy] = useSend('instagram');
  const leave = useLeave();
  const close = () => setIsOpen(false);

  const disconnect = () =>
    send(async () => {
      const seller = getSeller();
      if (!seller) return;
      const { seller_id, first_name, last_name, email, country } = seller;
      const reply = await ApiCall.disconnectInstagram(seller_id);
      MixPanelTrack.disconnectInstagram(seller_id, `${first_name ?? ''} ${last_name ?? ''}`, email, country);
      close();
      if (!accepted(reply)) return;
      leave();
      actions.reloadPortfolio(true);
      const { message } = reply.data.result || {};
      if (message) ShowMessage.message(message);
    });

  return (
    <>
      <RoundButton label="Disconnect Instagram" Icon={BrokenLinkIcon} isRed onPress={() => setIsOpen(true)} />
      <Question
        visible={isOpen}
        onClose={close}
        title="Disconnect Instagram"
        answers={[{ label: 'Cancel' }, { label: 'Yes', busy, onPress: () => void disconnect() }]}
      >
        <Text style={modalStyles.ModalInfoTxt}>
          Are you sure you want to disconnect your Instagram Account from Quellary?
        </Text>
        <Text style={[modalStyles.ModalInfoTxt, { marginVertical: 15 }]}>
          Please note that by disconnecting, all your Instagram platform data will be deleted from your artist
          profile &amp; from Quellary platform data.
        </Text>
      </Question>
    </>
  );
}
