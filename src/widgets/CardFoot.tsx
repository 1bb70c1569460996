import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { modalStyles } from '@/core/theme';

import { useCardFoot } from './useCardFoot';

/** What stays at the foot of a card. */
export const CardFoot = ({ children }: { children: ReactNode }) => (
  <View {...useCardFoot()} style={styles.foot}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  foot: { paddingVertical: 10, paddingHorizontal: modalStyles.modalView.paddingHorizontal },
});
