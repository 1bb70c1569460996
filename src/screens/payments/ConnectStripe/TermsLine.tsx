/*
 * Links to the terms and the privacy policy, and asks before leaving the app for either. A tap
 * only notes which page is meant; the confirmation's answer then clears that note and opens the
 * page or not.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { layoutStyles } from '@/core/theme';
import { BrowserConfirmation, CentredText, TextLink } from '@/widgets';

const pages = {
  terms: { txt: 'Artist Terms', txtToShow: 'Artist Term', path: '/artist-terms' },
  privacy: { txt: 'Privacy Policy', txtToShow: 'Privacy Policy', path: '/privacy' },
};

/** What a seller agrees to with the account. The pages are the same for every build. */
export function TermsLine() {
  // The page being asked about, and undefined while no confirmation is open.
  const [asked, setAsked] = useState<keyof typeof pages>();

  // Clearing the state doesn't touch this call's own "asked", so the path can still be looked up:
  // "terms" adds "/artist-terms" to the base address. Every answer except "nothing" opens the
  // page.
  function redirectTo(answer: string | undefined) {
    setAsked(undefined);
    if (asked && answer !== 'nothing') void openOrTell(config.publicProdUrl + pages[asked].path);
  }

  // JSX trims the line breaks around "and", so the spaces between the words have to sit inside the
  // links' strings.
  return (
    <>
      <CentredText style={styles.agreeTermsTxt}>
        <TextLink onPress={() => setAsked('terms')} style={styles.link}>
          {' Terms '}
        </TextLink>
        and
        <TextLink onPress={() => setAsked('privacy')} style={styles.link}>
          {' Privacy Policy'}
        </TextLink>
      </CentredText>
      {asked && (
        <BrowserConfirmation
          key={asked}
          visibility
          txt={pages[asked].txt}
          txtToShow={pages[asked].txtToShow}
          update={redirectTo}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  agreeTermsTxt: { ...layoutStyles.regularTxtExtraSmall, textAlign: 'center' },
  link: { ...layoutStyles.linkBoldText, ...layoutStyles.primaryText },
});
