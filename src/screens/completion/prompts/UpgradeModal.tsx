import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { config } from '@/core/config';
import { open } from '@/core/navigation';
import { buttonStyles } from '@/core/theme';
import { Answers, QlyImage } from '@/widgets';

import { Celebration } from '../Celebration';
import type { Level } from '../OrderCompleteModal/rules';

const levels = {
  gold: { name: 'Gold', picture: 'top.jpg', size: { width: 240, height: 200 } },
  silver: { name: 'Silver', picture: 'pro.png', size: { width: 135, height: 190 } },
};

function track(level: Level, action: string) {
  const [sellerId, ...role] = sellerFacts();
  if (level === 'gold') MixPanelTrack.trackTopArtistUpgradeModal(sellerId, action, ...role);
  else MixPanelTrack.membershipUpgradeToProTrack(sellerId, action, ...role);
}

interface Props {
  level: Level;
  onClose: () => void;
}

/** Congratulates on the membership that the last job has earned. */
export function UpgradeModal({ level, onClose }: Props) {
  const { name, picture, size } = levels[level];
  const opened = useEffectEvent(() => track(level, 'View Popup'));
  useEffect(() => opened(), []);

  function close() {
    track(level, 'Close Popup');
    onClose();
  }
  function navigateToMembership() {
    open('Membership');
    close();
  }

  return (
    <Celebration
      onClose={close}
      picture={<QlyImage url={`${config.assetsUrl}/static/${picture}`} style={[styles.picture, size]} />}
      text={`We are delighted to announce that you've earned the ${name} Membership. Please click the button below to explore the advantages.`}
    >
      <Answers
        onClose={close}
        answers={[
          {
            label: 'Explore Benefits',
            textStyle: buttonStyles.btntxtSmall,
            onPress: navigateToMembership,
          },
          { label: 'Close', textStyle: buttonStyles.btntxtSmall },
        ]}
      />
    </Celebration>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center', borderWidth: 0, marginTop: 20 } });
