import { StyleSheet, Text, View } from 'react-native';

import { profilePage } from '@/core/helpers';
import { open } from '@/core/navigation';
import type { SellerDetails } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { shareText } from '@/device/share';
import { initials } from '@/domain/clientName';
import { ShareIcon } from '@/icons';
import { BusyButton, CentredText, CopyLink, IconButton, QlyImage } from '@/widgets';

/** Who the artist is for clients, and where they find them. */
export function ProfileCard({ seller }: { seller: SellerDetails }) {
  const link = profilePage(seller.seller_id);

  return (
    <View style={styles.card}>
      {seller.profile_image ? (
        <QlyImage url={seller.profile_image} style={styles.picture} />
      ) : (
        <Text aria-hidden allowFontScaling={false} style={[styles.picture, styles.initials]}>
          {initials(seller.first_name, seller.last_name)}
        </Text>
      )}
      <CentredText accessibilityRole="header" style={styles.name}>
        {[seller.first_name, seller.last_name].join(' ')}
      </CentredText>
      <BusyButton
        label="View Profile"
        onPress={() => open('WebViewScreen', { link, title: 'Your Profile' })}
        style={styles.view}
      />
      <View style={styles.row}>
        <CopyLink label="Copy profile link" link={link} length={30} />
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
  initials: {
    overflow: 'hidden',
    backgroundColor: colors.primary,
    color: colors.white,
    fontFamily: fonts.bodyMedium,
    fontSize: 44,
    lineHeight: 130,
    textAlign: 'center',
  },
  name: { ...layoutStyles.pageTitleTextTernary, marginBottom: 4 },
  view: { maxWidth: 220 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 7.5 },
  pressed: { backgroundColor: colors.secondaryPrimary },
});
