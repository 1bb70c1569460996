/*
 * Lays out the membership page: how membership is decided, the seller's current tier, the tiers on
 * offer, and then the reasons, questions and samples that promote it. The page itself takes only
 * the current tier from the store. The areas below it get no props, so what they show can change
 * without this file. Reviews and brands come last and appear together or not at all, as
 * `mayBeShown` decides.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { CentredText, ScrollPage } from '@/widgets';

import { useSellerOnReturn } from '../useSellerOnReturn';

import { ArtistReviewCarousel } from './promotion/ArtistReviewCarousel';
import { ClientCarousel } from './promotion/ClientCarousel';
import { Reasons } from './promotion/Reasons';
import { mayBeShown } from './promotion/samples';
import { SubscriptionFAQ } from './promotion/SubscriptionFAQ';
import { currentTier } from './tiers/rules';
import { TierArea } from './tiers/TierArea';

/**
 * Takes a single string, so a heading with a line break has to be passed as an expression in
 * braces. In plain JSX text the break would collapse into a space.
 */
const Heading = ({ children }: { children: string }) => (
  <CentredText accessibilityRole="header" style={[layoutStyles.pageTitleTextTernary, styles.heading]}>
    {children}
  </CentredText>
);

/**
 * Takes any nodes, because text mixed with expressions, as in the paragraph about brands, arrives
 * as several children and not as one string.
 */
const Paragraph = ({ children }: { children: ReactNode }) => (
  <CentredText style={[layoutStyles.regularTxtSmall, styles.paragraph]}>{children}</CentredText>
);

/** Which membership the seller has, which others there are, and what speaks for them. */
export function Membership() {
  // Undefined when there is no tier to name. The line about the current tier is then left out,
  // while the rest of the page is shown as usual.
  const tier = useSeller(currentTier);
  // Memberships are bought in the browser, away from this page, so the record it shows can be out
  // of date when the seller comes back.
  useSellerOnReturn();
  // The empty list ties the event to the page being mounted, so a tier that arrives or changes
  // later doesn't count as another visit.
  useEffect(() => MixPanelTrack.trackMembershipPage(), []);

  return (
    <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Heading>Artist Membership at Quellary</Heading>
      <Paragraph>
        Your artist membership is determined by various criteria which are evaluated at the end of each month.
        E.g. Outstanding reviews and successful project completions will elevate your membership status to
        Gold Membership, increasing your visibility and attracting more traffic and projects your way. Your
        membership is calculated at the end of each month.
      </Paragraph>
      {tier !== undefined && (
        <CentredText style={styles.current}>{`You are currently in ${tier}`}</CentredText>
      )}
      <TierArea />

      <Heading>Why you should use Quellary</Heading>
      <Reasons />

      <Heading>Frequently asked Question</Heading>
      <Paragraph>
        Hello and welcome to the FAQ! Here you can find answers to some common questions about how Quellary
        works.
      </Paragraph>
      <SubscriptionFAQ />

      {mayBeShown && (
        <>
          <Heading>{'Make more art,\nthe world needs it.'}</Heading>
          <ArtistReviewCarousel />

          <Heading>{"We've worked with amazing brands"}</Heading>
          <Paragraph>
            We make it easy for companies to discover, hire, and complete art projects around the globe.{' '}
            {"We're proud"} to have helped these well-known brands celebrate original artwork by connecting
            them with local emerging talent.
          </Paragraph>
          <ClientCarousel />
        </>
      )}
    </ScrollPage>
  );
}

/**
 * In `current` the spreads have to come first, so that the colours and spacing after them win over
 * whatever the theme sets. `overflow: 'hidden'` is there for iOS, where a Text otherwise paints
 * its background past the rounded corners.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingBottom: 40 },
  heading: { marginTop: 30, marginBottom: 12 },
  paragraph: { marginBottom: 20 },
  current: {
    ...layoutStyles.regularTxtSmall,
    ...layoutStyles.semiBoldTxt,
    padding: 12,
    marginBottom: 20,
    borderRadius: 10,
    overflow: 'hidden',
    color: colors.black,
    backgroundColor: colors.secondary,
  },
});
