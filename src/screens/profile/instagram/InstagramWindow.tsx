import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors, modalStyles } from '@/core/theme';
import { randomText } from '@/device/random';
import { WebPage } from '@/device/WebPage';
import { CloseButton, FadeIn, KeyboardSpace, Loader, NotThere } from '@/widgets';

import { Consent } from './Consent';
import { authorizeLink, endingOf, type Ending } from './rules';

interface Props {
  close: () => void;
  /** Once: Instagram's page may go on to other addresses. */
  onEnd: (ending: Ending) => void;
}

/** First the artist's consent, then Instagram's own page. */
export function InstagramWindow({ close, onEnd }: Props) {
  const { height } = useWindowDimensions();
  const [state] = useState(randomText);
  const [step, setStep] = useState<'consent' | 'signIn' | 'ended'>('consent');
  const hasEnded = useRef(false);

  function handleNavigationUrls(address: string) {
    const ending = endingOf(address, state);
    if (!ending || hasEnded.current) return;
    hasEnded.current = true;
    setStep('ended');
    onEnd(ending);
  }

  return (
    <FadeIn style={styles.fill}>
      <KeyboardSpace style={modalStyles.centeredView}>
        <View
          role="dialog"
          aria-modal
          accessibilityLabel="Connect Instagram"
          style={[modalStyles.modalView, styles.panel, { height: height * 0.9 }]}
        >
          <CloseButton onPress={close} />
          {step === 'consent' && <Consent onAccepted={() => setStep('signIn')} />}
          {step === 'signIn' && (
            <WebPage
              link={authorizeLink(state)}
              spinnerColor={colors.primary}
              isSignIn
              onAddress={handleNavigationUrls}
              renderFailure={(again) => <NotThere state="failed" reload={again} />}
            />
          )}
          {step === 'ended' && <Loader />}
        </View>
      </KeyboardSpace>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Shorter while the keyboard is up, so that the page can scroll to what is typed.
  panel: { flexShrink: 1, paddingVertical: 0, paddingHorizontal: 0, overflow: 'hidden' },
});
