import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors, layoutStyles } from '@/core/theme';
import { ScreenScroll } from '@/widgets';

import { BackButton } from './BackButton';

/** The page of a signed-out form: a back arrow, and the form in the middle of what is left. */
export function FormPage({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView style={styles.page}>
      <ScreenScroll contentContainerStyle={styles.content}>
        <BackButton />
        <View style={layoutStyles.containerStyle}>{children}</View>
      </ScreenScroll>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
});
