import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { tourStyles } from '@/core/theme';

interface Props {
  title: string;
  description: string;
  picture?: ReactNode;
  /** The buttons. */
  btnView: ReactNode;
}

/** What a step of the tour says. */
export function TourBox({ title, description, picture, btnView }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityLabel={title}
      style={[tourStyles.ProductContentContainer, styles.box, { width: width - 30 }]}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <Text accessibilityRole="header" style={tourStyles.titleTxt}>
          {title}
        </Text>
        <Text style={tourStyles.titleInfoTxt}>{description}</Text>
        {picture}
      </ScrollView>
      {btnView}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1 } });
