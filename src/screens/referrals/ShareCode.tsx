import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';
import { shareText } from '@/device/share';
import { ShareIcon } from '@/icons';
import { BusyButton, CopyLink } from '@/widgets';

import { track } from './track';

async function shareProfileLink(referralLink: string) {
  const sharedWith = await shareText(`Hey, use this to create your Quellary Account ${referralLink}`);
  if (sharedWith !== undefined) track('share_referral_code');
}

export const ShareCode = ({ referralLink }: { referralLink: string }) => (
  <>
    <CopyLink
      label="Copy referral link"
      link={referralLink}
      length={38}
      onCopied={() => track('copy_referral_code')}
      style={styles.link}
    />
    <BusyButton
      label="Click to Share"
      icon={<ShareIcon width={20} height={20} filledColor={colors.black} />}
      onPress={() => void shareProfileLink(referralLink)}
      style={styles.share}
    />
  </>
);

const styles = StyleSheet.create({ link: { height: 50 }, share: { gap: 10 } });
