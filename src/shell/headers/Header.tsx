import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/core/theme';
import { HeaderTitle } from '@/widgets';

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
            <HeaderTitle beside={headerRight ? 165 : 75}>{title}</HeaderTitle>
          )}
        </View>
        {headerRight?.({})}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: '#E8E8E8' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 63 },
  title: { flex: 1, marginHorizontal: 4 },
});
