/*
 * Loads the app's typefaces and decides when drawing may begin. The font loader and a timer run
 * side by side, and whichever finishes first, even with an error, opens the way.
 */
import { HankenGrotesk_400Regular } from '@expo-google-fonts/hanken-grotesk/400Regular';
import { HankenGrotesk_500Medium } from '@expo-google-fonts/hanken-grotesk/500Medium';
import { HankenGrotesk_600SemiBold } from '@expo-google-fonts/hanken-grotesk/600SemiBold';
import { HankenGrotesk_700Bold } from '@expo-google-fonts/hanken-grotesk/700Bold';
import { Newsreader_400Regular } from '@expo-google-fonts/newsreader/400Regular';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';

import { fonts } from './fonts';

/**
 * Registered under the same names that the text styles use as `fontFamily`; a name missing here
 * would leave its texts in the system's typeface.
 */
const files = {
  [fonts.bodyRegular]: HankenGrotesk_400Regular,
  [fonts.bodyMedium]: HankenGrotesk_500Medium,
  [fonts.bodySemiBold]: HankenGrotesk_600SemiBold,
  [fonts.bodyBold]: HankenGrotesk_700Bold,
  [fonts.bodySecondaryFont]: Newsreader_400Regular,
};

const PATIENCE_MS = 3000;

/** True once the app can be drawn: with its typefaces or, if they fail or take too long, with the system's. */
export function useAppFonts() {
  const [loaded, error] = useFonts(files);
  const [waitedEnough, setWaitedEnough] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setWaitedEnough(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  // `waitedEnough` is never set back, so fonts that arrive after three seconds don't hide the app
  // again.
  return loaded || error !== null || waitedEnough;
}
