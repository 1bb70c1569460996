import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { buttonStyles, modalStyles } from '@/core/theme';
import { openUrl } from '@/device/links';
import { buildNumber, platform, versionName } from '@/device/platform';
import { BusyButton, ModalCard } from '@/widgets';

interface Props {
  visible: boolean;
  /** The build is too old to be used: only the store page leads on. */
  forceUpdate: boolean;
  /** The app's page in the store. */
  url: string;
  needUpdateModalOff: () => void;
}

const storeName = platform === 'ios' ? 'App Store' : 'Play Store';

export function AppUpdateModal({ visible, forceUpdate, url, needUpdateModalOff }: Props) {
  const trackForceAppUpdate = (action: string) => {
    const seller = getSeller();
    MixPanelTrack.forceAppUpdate(
      seller?.seller_id,
      seller?.email,
      versionName,
      buildNumber,
      forceUpdate,
      action,
    );
  };

  const viewed = useEffectEvent(() => trackForceAppUpdate('View Popup'));
  useEffect(() => {
    if (visible) viewed();
  }, [visible]);

  const closeModal = () => {
    needUpdateModalOff();
    trackForceAppUpdate('Close Popup');
  };

  const openStore = () => {
    void openUrl(url);
    trackForceAppUpdate('Click on Update');
  };

  return (
    <ModalCard
      visible={visible}
      onClose={closeModal}
      dismissable={!forceUpdate}
      queue={90}
      onTop={forceUpdate}
      title="New Update!"
    >
      <Text style={modalStyles.ModalInfoTxt}>
        Please visit {storeName} to update the app or click on Update Button below and enjoy latest updates in
        app.
      </Text>
      <View style={styles.buttons}>
        {!forceUpdate && (
          <BusyButton
            label="Cancel"
            variant="btnSecondary"
            onPress={closeModal}
            style={buttonStyles.modalHalfbtn}
          />
        )}
        <BusyButton
          label="Update Now!"
          onPress={openStore}
          style={forceUpdate ? buttonStyles.btnBlock : buttonStyles.modalHalfbtn}
        />
      </View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', marginTop: 15 } });
