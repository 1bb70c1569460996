/*
 * Frames the sheet's content with a close button above and a support button below. The close
 * button stands outside the scroll view and so stays in reach, while the support button comes
 * after the children and scrolls with them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { openSupport } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';
import { SupportIcon } from '@/icons';
import { Pressable } from '@/widgets';
import { SheetClose } from '@/widgets/sheet';

interface Props {
  onClose: () => void;
  children: ReactNode;
}

export function SheetFrame({ onClose, children }: Props) {
  // The hook follows changes of the window, such as a rotation. A window 800 high lets the scroll
  // view grow to 480, and shorter content takes less.
  const { height } = useWindowDimensions();
  return (
    <>
      <SheetClose onPress={onClose} />
      <ScrollView
        style={{ maxHeight: height * 0.6 }}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        {children}
        <View style={layoutStyles.dividerLine} />
        <Pressable accessibilityRole="button" style={styles.support} onPress={openSupport}>
          <SupportIcon width={26} height={25} />
          <Text style={layoutStyles.primaryBoldText}>Support</Text>
        </Pressable>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: '6%', paddingBottom: 20 },
  support: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
});
