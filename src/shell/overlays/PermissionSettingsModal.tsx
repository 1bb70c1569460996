import { ShowMessage } from '@/core/notices';
import { fonts, modalStyles } from '@/core/theme';
import { openSettings } from '@/device/links';
import { Question } from '@/widgets';

interface Props {
  visible: boolean;
  permissionModalOff: () => void;
}

/** Sends the seller to the device's settings after a permission was refused. */
export function PermissionSettingsModal({ visible, permissionModalOff }: Props) {
  async function goToSettings() {
    if (await openSettings()) permissionModalOff();
    else ShowMessage.message('Some error has occured.');
  }

  return (
    <Question
      visible={visible}
      onClose={permissionModalOff}
      title="Permission Needed"
      titleStyle={modalStyles.modalPrimaryTitleTxt}
      answers={[
        { label: 'Cancel', textStyle: small },
        { label: 'Open Settings', onPress: () => void goToSettings(), textStyle: small },
      ]}
    >
      Allow Quellary access to your files and folders to attach photos, videos, files, and more within the
      app. Please click on the open settings button to give the required permissions.
    </Question>
  );
}

const small = { fontSize: fonts.paraSizeThree };
