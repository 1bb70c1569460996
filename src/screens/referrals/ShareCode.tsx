import { Pressable, StyleSheet, Text } from 'react-native';

import { COMMON_FAILURE } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { colors, layoutStyles } from '@/core/theme';
import { copyText } from '@/device/clipboard';
import { shareText } from '@/device/share';
import { CopyIcon, ShareIcon } from '@/icons';
import { BusyButton } from '@/widgets';

import { shortLink } from './rules';
import { track } from './track';

export function ShareCode({ referralLink }: { referralLink: string }) {
  async function copyProfileLink() {
    const isCopied = await copyText(referralLink);
    ShowMessage.message(isCopied ? 'Profile Link Copied to Clipboard' : COMMON_FAILURE);
    if (isCopied) track('copy_referral_code');
  }

  async function shareProfileLink() {
    await shareText(`Hey, use this to create your Quellary Account ${referralLink}`);
    track('share_referral_code');
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Copy referral link"
        onPress={() => void copyProfileLink()}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.address}>
          {shortLink(referralLink)}
        </Text>
        <CopyIcon width={18} height={18} />
      </Pressable>
      <BusyButton
        label="Click to Share"
        icon={<ShareIcon width={20} height={20} filledColor={colors.black} />}
        onPress={() => void shareProfileLink()}
        style={styles.share}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 50,
    paddingHorizontal: 15,
    borderRadius: 7.5,
    backgroundColor: colors.bgQuinary,
  },
  address: { ...layoutStyles.regularTxtSmall, flexShrink: 1 },
  pressed: { backgroundColor: colors.secondaryPrimary },
  share: { gap: 10 },
});
