/*
 * Lays out one step of the tour as a dialog: title, description and an optional picture scroll,
 * while the buttons stand below the scroll view and so stay in reach however long the text is.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { tourStyles } from '@/core/theme';
import { CentredText } from '@/widgets';

interface Props {
  title: string;
  description: string;
  picture?: ReactNode;
  /** The buttons. */
  btnView: ReactNode;
}

/** What a step of the tour says. */
export function TourBox({ title, description, picture, btnView }: Props) {
  // The hook follows the window, so the box is resized on rotation: a width of 390 gives a box of
  // 360.
  const { width } = useWindowDimensions();
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityLabel={title}
      style={[tourStyles.ProductContentContainer, styles.box, { width: width - 30 }]}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <CentredText accessibilityRole="header" style={tourStyles.titleTxt}>
          {title}
        </CentredText>
        <CentredText style={tourStyles.titleInfoTxt}>{description}</CentredText>
        {picture}
      </ScrollView>
      {btnView}
    </View>
  );
}

/**
 * Lets the box give way where its parent is lower than its content; the text then scrolls.
 */
const styles = StyleSheet.create({ box: { flexShrink: 1 } });
