import { StyleSheet, View } from 'react-native';

import { open } from '@/core/navigation';
import { colors, growth, headerStyles } from '@/core/theme';
import { BellIcon } from '@/icons';
import { CountBadge, IconButton, HeaderTitle } from '@/widgets';

import { NewLeadsStatus } from './banners';

export const Header = ({ unread }: { unread: number }) => (
  <View style={headerStyles.headerWrapper}>
    <HeaderTitle beside={190} maxFontSizeMultiplier={growth.inPlace}>
      Dashboard
    </HeaderTitle>
    <View style={styles.right}>
      <NewLeadsStatus />
      <IconButton
        label={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
        onPress={() => open('Notifications')}
        style={headerStyles.headerBtn}
      >
        <BellIcon width={25} height={25} filledColor={colors.black} />
        {unread > 0 && <CountBadge count={unread} style={styles.badge} />}
      </IconButton>
    </View>
  </View>
);

const styles = StyleSheet.create({
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 6 },
  badge: { top: 4, right: 4 },
});
