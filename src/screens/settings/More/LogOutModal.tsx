import { useState } from 'react';
import { View } from 'react-native';

import { useSend } from '@/core/hooks';
import { signOut } from '@/core/session';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { BusyButton, ModalCard } from '@/widgets';

interface Props {
  visible: boolean;
  /** The seller stays signed in. */
  handleModalVisible: () => void;
}

export function LogOutModal({ visible, handleModalVisible }: Props) {
  const [open, setOpen] = useState(visible);
  const [logout, leaving] = useSend('log out');

  const close = () => {
    if (leaving) return;
    setOpen(false);
    handleModalVisible();
  };

  return (
    <ModalCard visible={open} onClose={close} title="Are you sure you want to Log Out?">
      <View style={layoutStyles.customFlexRow}>
        <BusyButton
          label="No"
          variant="btnSecondary"
          disabled={leaving}
          onPress={close}
          style={buttonStyles.modalHalfbtn}
        />
        <BusyButton
          label="Yes"
          busy={leaving}
          onPress={() => void logout(() => signOut('More'))}
          style={buttonStyles.modalHalfbtn}
        />
      </View>
    </ModalCard>
  );
}
