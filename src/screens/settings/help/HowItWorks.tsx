/*
 * Explains to artists how the marketplace works, as a fixed text with a picture and links to two
 * help articles. Nothing is loaded for the text, so a change of wording or of the commission is
 * made right here.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { layoutStyles } from '@/core/theme';
import { CentredText, ScrollPage } from '@/widgets';

import { ArticleLink } from './ArticleLink';

/**
 * The path has to stay a literal, because Metro resolves it while bundling and can't follow one
 * that is put together at run time.
 */
const picture = require('@/assets/images/howItWorks.png');

/**
 * The links sit inside the Text elements, so they flow with their sentences. JSX drops line breaks
 * along with the spaces around them, which is why {' '} stands next to a link; without it the
 * words would run together. The 20% and the article on making an offer also occur in faqContent,
 * so the two have to be changed together.
 */
export function HowItWorks() {
  useEffect(() => MixPanelTrack.help('how it works'), []);

  return (
    <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <CentredText accessibilityRole="header" style={[layoutStyles.pageTitleText, layoutStyles.primaryText]}>
        How Quellary Works:
      </CentredText>
      <Image source={picture} contentFit="contain" style={styles.picture} aria-hidden />
      <Text style={layoutStyles.regularTxt}>
        Welcome to Quellary! We are here to help artists find customers for their work, and to make it simple
        to agree on a job and be paid for it.
      </Text>
      <View style={styles.points}>
        <Text style={layoutStyles.regularTxt}>
          - Quellary takes a commission of 20% on every job. Build it into your quote, so that what is left is
          what you want to earn.
        </Text>
        <Text style={layoutStyles.regularTxt}>
          - Keep conversations with customers on the platform. If you would rather talk, you can call them
          from here.{' '}
          <ArticleLink
            label="Learn more about how to call a customer."
            article="6277438-artist-how-do-i-make-a-phone-call-to-a-customer"
            title="How to call a customer"
            style={layoutStyles.primaryBoldText}
          />{' '}
          We can only assist you with what happens on Quellary, so after a site visit come back here to
          finalise your quote.
        </Text>
        <Text style={layoutStyles.regularTxt}>
          - Offers are easy to send, as a quote or as an invoice. Please don’t give customers your personal
          banking details.{' '}
          <ArticleLink
            label="Learn how to make an offer."
            article="6478374-artist-step-by-step-instructions-on-how-to-create-make-an-offer"
            title="How to make an offer"
            style={layoutStyles.primaryBoldText}
          />
        </Text>
      </View>
    </ScrollPage>
  );
}

/**
 * The picture gets a box of 250 by 150, and "contain" fits it in whole, so an image of another
 * shape leaves empty bands and isn't cropped.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingTop: 10, paddingBottom: 30 },
  picture: { alignSelf: 'center', width: 250, height: 150 },
  points: { paddingLeft: 12 },
});
