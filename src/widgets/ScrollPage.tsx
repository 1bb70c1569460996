import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { colors } from '@/core/theme';

/** The scrolling body of a white screen without inputs; one with inputs takes `ScreenScroll`. */
export const ScrollPage = (props: Omit<ScrollViewProps, 'style'>) => (
  <ScrollView bounces={false} {...props} style={styles.page} />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
