import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/core/theme';

import { PageTitle } from '../PageTitle';

import type { Slide } from './slides';

export function WelcomeSlide({ imgUri, heading, txt, cls }: Slide) {
  const { width, height } = useWindowDimensions();

  return (
    <View style={{ width, height }}>
      <Image source={imgUri} resizeMode="cover" style={{ width, height: height * 1.1 }} />
      <LinearGradient
        colors={[colors.black, '#00000080', colors.transparent]}
        style={[styles.shade, { paddingHorizontal: width * 0.1 }]}
      >
        <PageTitle title={heading} info={txt} style={cls} />
      </LinearGradient>
    </View>
  );
}

const SHADE = 350;

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: SHADE, paddingTop: SHADE / 4 },
});
