import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { PayCardIcon, RightIcon } from '@/icons';

interface Props {
  title: string;
  busy: boolean;
  onPress: () => void;
}

export const ProfileRow = ({ title, busy, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={({ pressed }) => [
      layoutStyles.customOptionLinkWrap,
      styles.row,
      { backgroundColor: pressed ? colors.secondaryPrimary : colors.white },
    ]}
  >
    <View style={layoutStyles.customOptionLinkIcon}>
      <PayCardIcon width={32} height={32} />
    </View>
    <Text style={[layoutStyles.customOptionLinkTxt, styles.title]}>{title}</Text>
    <View style={styles.end}>
      {busy ? <ActivityIndicator size="small" color={colors.primary} /> : <RightIcon width={8} height={13} />}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  end: { width: 20, alignItems: 'flex-end' },
});
