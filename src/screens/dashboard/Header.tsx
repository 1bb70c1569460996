import { StyleSheet, Text, View } from 'react-native';

import { open } from '@/core/navigation';
import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { BellIcon } from '@/icons';
import { IconButton } from '@/widgets';

import { NewLeadsStatus } from './banners';

export const Header = ({ unread }: { unread: number }) => (
  <View style={headerStyles.headerWrapper}>
    <Text accessibilityRole="header" style={headerStyles.pageHeadingText}>
      Dashboard
    </Text>
    <View style={styles.right}>
      <NewLeadsStatus />
      <IconButton
        label={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
        onPress={() => open('Notifications')}
        style={headerStyles.headerBtn}
      >
        <BellIcon width={25} height={25} filledColor={colors.black} />
        {unread > 0 && (
          <View style={[layoutStyles.badgeWrap, styles.badge]}>
            <Text style={layoutStyles.badgeWrapTxt}>{unread}</Text>
          </View>
        )}
      </IconButton>
    </View>
  </View>
);

const styles = StyleSheet.create({
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 6 },
  badge: { top: 4, right: 4 },
});
