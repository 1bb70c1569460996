/*
 * Lists the arguments for a membership as bordered rows, each with a picture beside a title and a
 * text. The content is fixed, so there is nothing to load and no state.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

/**
 * Each `require` needs its path written out, because the bundler resolves it at build time to the
 * number that stands for the image. Titles serve as React keys and must differ.
 */
const reasons = [
  {
    picture: require('@/assets/images/subscription_why_img1.png') as number,
    title: 'Get discovered',
    text: 'Quellary attracts all sorts of customers seeking original artwork for multiple reasons.',
  },
  {
    picture: require('@/assets/images/subscription_why_img2.png') as number,
    title: 'Run your business',
    text: 'Our subscription offers you a powerful platform to exhibit your artistic skills to a global audience.',
  },
  {
    picture: require('@/assets/images/subscription_why_img3.png') as number,
    title: 'Creative control',
    text: 'Choose the customers and art projects you want to work on. Access open project postings and bid for the ones that pique your interest.',
  },
];

/**
 * Returns a bare array without a wrapper, so the rows become direct children of whatever renders
 * them.
 */
export const Reasons = () =>
  reasons.map(({ picture, title, text }) => (
    <View key={title} style={styles.reason}>
      <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
      <View style={styles.words}>
        <Text style={layoutStyles.connectStripeTxt}>{title}</Text>
        <Text style={layoutStyles.regularTxtSmall}>{text}</Text>
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 10,
  },
  picture: { width: 80, height: 80 },
  words: { flex: 1, gap: 4 },
});
