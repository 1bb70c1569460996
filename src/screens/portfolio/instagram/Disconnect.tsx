import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { useLeave } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { refreshSeller } from '@/core/refresh';
import { actions, getSeller } from '@/core/store';
import { modalStyles } from '@/core/theme';
import { BrokenLinkIcon } from '@/icons';
import { CentredText, Question } from '@/widgets';

import { RoundButton } from '../PortfolioDetails/RoundButton';

/** Takes the connected account and all its posts out of the marketplace. */
export function Disconnect() {
  const [isOpen, setIsOpen] = useState(false);
  const [send, busy] = useSend('instagram account');
  const leave = useLeave();
  const close = () => setIsOpen(false);

  const disconnect = () =>
    send(async (once) => {
      const seller = getSeller();
      if (!seller) return;
      const { seller_id, first_name, last_name, email, country } = seller;
      const done = await once({
        content: 'disconnected',
        isRepeatable: true,
        write: async () => {
          const reply = await ApiCall.disconnectInstagram(seller_id);
          const name = `${first_name ?? ''} ${last_name ?? ''}`;
          MixPanelTrack.disconnectInstagram(seller_id, name, email, country);
          return reply;
        },
        hasArrived: async () => {
          const now = await refreshSeller();
          return now && now.insta_user_id == null;
        },
      });
      close();
      if (!done) return;
      leave();
      actions.reloadPortfolio(true);
      const { message } = done.reply?.data.result || {};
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
        <CentredText style={modalStyles.ModalInfoTxt}>
          Are you sure you want to disconnect your Instagram Account from Quellary?
        </CentredText>
        <CentredText style={[modalStyles.ModalInfoTxt, { marginVertical: 15 }]}>
          Please note that by disconnecting, all your Instagram platform data will be deleted from your artist
          profile &amp; from Quellary platform data.
        </CentredText>
      </Question>
    </>
  );
}
