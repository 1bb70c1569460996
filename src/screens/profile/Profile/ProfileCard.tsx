import { Pressable, StyleSheet, Text, View } from 'react-native';

import { COMMON_FAILURE } from '@/core/api';
import { profilePage } from '@/core/helpers';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { copyText } from '@/device/clipboard';
import { shareText } from '@/device/share';
import { CopyIcon, ShareIcon } from '@/icons';
import { BusyButton, IconButton, QlyImage } from '@/widgets';

import { shortLink } from './rules';

async function copyProfileLink(link: string) {
  const copied = await copyText(link);
  ShowMessage.message(copied ? 'Profile Link Copied to Clipboard' : COMMON_FAILURE);
}

/** Who the artist is for clients, and where they find them. */
export function ProfileCard({ seller }: { seller: SellerDetails }) {
  const link = profilePage(seller.seller_id);

  return (
    <View style={styles.card}>
      <QlyImage url={seller.profile_image} style={styles.picture} />
      <Text accessibilityRole="header" style={styles.name}>
        {[seller.first_name, seller.last_name].join(' ')}
      </Text>
      <BusyButton
        label="View Profile"
        onPress={() => open('WebViewScreen', { link, title: 'Your Profile' })}
        style={styles.view}
      />
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Copy profile link"
          onPress={() => void copyProfileLink(link)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={styles.address}>
            {shortLink(link)}
          </Text>
          <CopyIcon width={18} height={18} />
        </Pressable>
        <IconButton
          label="Share profile link"
          onPress={() => void shareText(`Hey, this is my Quellary Profile Link ${link}`)}
          style={({ pressed }) => [styles.share, pressed && styles.pressed]}
        >
          <ShareIcon width={20} height={20} filledColor={colors.black} />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: '6%' },
  picture: { width: 130, height: 130, borderRadius: 65, backgroundColor: colors.bgQuinary },
  name: { ...layoutStyles.pageTitleTextTernary, marginBottom: 4 },
  view: { maxWidth: 220 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 7.5,
    backgroundColor: colors.bgQuinary,
  },
  address: { ...layoutStyles.regularTxtExtraSmall, flexShrink: 1 },
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 7.5 },
  pressed: { backgroundColor: colors.secondaryPrimary },
});
