import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/core/theme';
import { HeaderTitle } from '@/widgets';

/** What a title leaves free, since some letters are wider than most. */
const SPARE = 12;

/** One header for all phones: their own would centre the title on some, and take no control of any width. */
export function Header({ options }: Pick<NativeStackHeaderProps, 'options'>) {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { title = '', headerTitle, headerLeft, headerRight } = options;
  // Until all is laid out: a control may come to show nothing, as the meter of a complete profile.
  const [beside, setBeside] = useState(headerRight ? 165 : 75);
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        {headerLeft?.({})}
        <View
          style={styles.title}
          onLayout={({ nativeEvent }) => setBeside(width - nativeEvent.layout.width + SPARE)}
        >
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title })
          ) : (
            <HeaderTitle beside={beside}>{title}</HeaderTitle>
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
