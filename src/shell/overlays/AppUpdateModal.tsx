import { useEffect, useEffectEvent } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { openUrl } from '@/device/links';
import { buildNumber, platform, versionName } from '@/device/platform';
import { Question } from '@/widgets';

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

  const update = { label: 'Update Now!', onPress: openStore };

  return (
    <Question
      visible={visible}
      onClose={closeModal}
      dismissable={!forceUpdate}
      queue="appUpdate"
      onTop={forceUpdate}
      title="New Update!"
      answers={forceUpdate ? [update] : [{ label: 'Cancel' }, update]}
    >
      {`Please visit ${storeName} to update the app or click on Update Button below and enjoy latest updates in app.`}
    </Question>
  );
}
