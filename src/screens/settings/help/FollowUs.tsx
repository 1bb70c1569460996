/*
 * Shows a card for each social page and asks for confirmation before leaving the app. A press
 * stores the chosen page, which brings up the confirmation, and its answer comes back to
 * redirectTo, which clears the choice and may open the address.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { text } from '@/core/theme/text';
import { FacebookLogoIcon, InstagramLogoIcon } from '@/icons';
import { BrowserConfirmation, CentredText, Pressable, ScrollPage } from '@/widgets';

/**
 * The keys do more than name the entries: they form the Page type, go to BrowserConfirmation as
 * txt and are what its answer is compared with. Their order is the order of the cards.
 */
const pages = {
  fb: { name: 'facebook', Logo: FacebookLogoIcon, color: '#1877F2', url: config.facebookPageUrl },
  insta: { name: 'Instagram', Logo: InstagramLogoIcon, color: colors.black, url: config.instagramPageUrl },
};
type Page = keyof typeof pages;

export function FollowUs() {
  // Undefined as long as no confirmation is open.
  const [chosen, setChosen] = useState<Page>();

  // After a press on Instagram, the answer 'insta' opens its page, while undefined or another text
  // just closes the confirmation.
  function redirectTo(answer: string | undefined) {
    // Clearing first does no harm to the next line, because `chosen` keeps the value of this
    // render until the component renders again.
    setChosen(undefined);
    if (chosen && answer === chosen) void openOrTell(pages[chosen].url);
  }

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <CentredText accessibilityRole="header" style={styles.title}>
        Follow and share your Quellary projects with us!
      </CentredText>
      {(Object.keys(pages) as Page[]).map((page) => {
        const { name, Logo, color } = pages[page];
        return (
          <Pressable
            key={page}
            accessibilityRole="button"
            accessibilityLabel={`Follow Us On ${name}`}
            onPress={() => setChosen(page)}
            style={({ pressed }) => [styles.card, pressed && styles.pressed]}
          >
            <View style={styles.logo}>
              <Logo width={60} height={60} />
            </View>
            <View style={styles.texts}>
              <Text style={layoutStyles.regularTxtSmall}>Follow Us On</Text>
              <Text maxFontSizeMultiplier={growth.large} style={[styles.name, { color }]}>
                {name}
              </Text>
            </View>
          </Pressable>
        );
      })}
      {chosen && <BrowserConfirmation key={chosen} visibility txt={chosen} update={redirectTo} />}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '5%' },
  title: { ...text('headingBold', 'headingOne', 'primary'), marginBottom: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingVertical: 20,
    marginVertical: 10,
    borderWidth: 1,
    borderColor: colors.secondaryBlack,
    borderRadius: 10,
  },
  pressed: { backgroundColor: colors.secondaryPrimary },
  logo: { width: '30%', alignItems: 'center' },
  texts: { width: '70%' },
  name: { fontFamily: fonts.bodyBold, fontSize: fonts.headingTwo, lineHeight: fonts.lineHeightHeadingTwo },
});
