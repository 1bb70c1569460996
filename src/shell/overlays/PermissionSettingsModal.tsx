import { StyleSheet, Text, View } from 'react-native';

import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { buttonStyles, fonts, modalStyles } from '@/core/theme';
import { openSettings } from '@/device/links';
import { BusyButton, ModalCard } from '@/widgets';

interface Props {
  visible: boolean;
  permissionModalOff: () => void;
}

/** Sends the seller to the device's settings after a permission was refused. */
export function PermissionSettingsModal({ visible, permissionModalOff }: Props) {
  const [send, busy] = useSend('device settings');

  const goToSettings = () =>
    send(async () => {
      if (await openSettings()) permissionModalOff();
      else ShowMessage.message('Some error has occured.');
    });

  return (
    <ModalCard visible={visible} onClose={permissionModalOff} accessibilityLabel="Permission Needed">
      <Text accessibilityRole="header" style={modalStyles.modalPrimaryTitleTxt}>
        Permission Needed
      </Text>
      <Text style={[modalStyles.ModalInfoTxt, modalStyles.modalDivisionGap, styles.text]}>
        Allow Quellary access to your files and folders to attach photos, videos, files, and more within the
        app. Please click on the open settings button to give the required permissions.
      </Text>
      <View style={styles.buttons}>
        <BusyButton
          label="Cancel"
          variant="btnSecondary"
          onPress={permissionModalOff}
          style={buttonStyles.modalHalfbtn}
          textStyle={styles.label}
        />
        <BusyButton
          label="Open Settings"
          busy={busy}
          onPress={goToSettings}
          style={buttonStyles.modalHalfbtn}
          textStyle={styles.label}
        />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 0 },
  buttons: { flexDirection: 'row' },
  label: { fontSize: fonts.paraSizeThree },
});
