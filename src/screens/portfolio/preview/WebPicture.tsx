/*
 * Draws one artwork in a frame of the width and height that the caller gives, with its title laid
 * over the lower part of the picture. The frame keeps its size when no picture is passed, so a
 * page with too few artworks holds its layout.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';
import { QlyImage } from '@/widgets';

import type { Picture } from '../Carousel';

interface Props {
  /** Nothing where there are too few. */
  picture: Picture | undefined;
  width: number;
  height: number;
}

export const WebPicture = ({ picture, width, height }: Props) => (
  <View style={[styles.place, { width, height }]}>
    <QlyImage url={picture?.picture} style={styles.picture} />
    {!!picture?.title && (
      <Text numberOfLines={1} maxFontSizeMultiplier={growth.inPlace} style={styles.title}>
        {picture.title}
      </Text>
    )}
  </View>
);

/**
 * The title is taken out of the flow, so it covers the picture instead of pushing it up. Its
 * limits are shares of the frame and thus follow any size.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', padding: 2 },
  picture: { width: '100%', height: '100%', borderRadius: 4 },
  title: {
    ...layoutStyles.regularTxtExtraSmall,
    ...layoutStyles.semiBoldTxt,
    position: 'absolute',
    bottom: '5%',
    maxWidth: '80%',
    color: colors.white,
    textAlign: 'center',
    // Some pictures are as light as the letters.
    textShadowColor: '#000000aa',
    textShadowRadius: 4,
  },
});
