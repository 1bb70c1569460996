import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, headerStyles } from '@/core/theme';

/** What fits beside the controls at the full size; a longer title is drawn smaller rather than cut off. */
const ROOM = 17;

function sizeOf(title: string) {
  const { fontSize } = headerStyles.pageHeadingText;
  return Math.max(20, fontSize * Math.min(1, ROOM / title.length));
}

/** One header for all phones: their own would centre the title on some, and take no control of any width. */
export function Header({ options }: Pick<NativeStackHeaderProps, 'options'>) {
  const { top } = useSafeAreaInsets();
  const { title = '', headerTitle, headerLeft, headerRight } = options;
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        {headerLeft?.({})}
        <View style={styles.title}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title })
          ) : (
            <Text
              accessibilityRole="header"
              numberOfLines={1}
              style={[headerStyles.pageHeadingText, { fontSize: sizeOf(title) }]}
            >
              {title}
            </Text>
          )}
        </View>
        {headerRight?.({})}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: '#E8E8E8' },
  row: { flexDirection: 'row', alignItems: 'center', height: 63 },
  title: { flex: 1, marginHorizontal: 4 },
});
