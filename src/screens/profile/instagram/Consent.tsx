import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { buttonStyles, layoutStyles } from '@/core/theme';
import { InstagramLogoIcon } from '@/icons';
import { BusyButton } from '@/widgets';
import { Tick } from '@/widgets/form';

/** Tells how the pictures are used, before Instagram is asked for them. */
export function Consent({ onAccepted }: { onAccepted: () => void }) {
  const [termsAccepted, setTermsAccepted] = useState(false);

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Text style={[styles.text, layoutStyles.boldTxt, styles.first]}>
        Before you get started, we want to let you know how we use your Instagram images on our platform to
        enhance your experience.
      </Text>
      <Text style={styles.text}>
        By connecting your Instagram account, you can seamlessly display your Instagram images on your artist
        profile, allowing customers to discover more about you.
      </Text>
      <Text style={[styles.text, layoutStyles.boldTxt]}>{"Here's how we use your Instagram images:"}</Text>
      <Text style={styles.text}>
        <Text style={layoutStyles.boldTxt}>Profile Display:</Text> Your Instagram images will be displayed on
        your profile within Quellary. This helps other users to understand your style and preferences better
        and connect with you for commissioning artwork.
      </Text>
      <Text style={[styles.text, layoutStyles.boldTxt]}>Your Privacy Matters:</Text>
      <Text style={styles.text}>
        Rest assured, we take your privacy seriously. Your Instagram images are only visible to other users
        within Quellary, and we never share your content without your permission.
      </Text>
      <Text style={styles.text}>
        By connecting your Instagram account, you agree to allow us to display your Instagram images on your
        profile within Quellary for the purpose of enhancing your experience on our platform.
      </Text>
      <Tick
        label="I understand and accept the above terms and conditions."
        value={termsAccepted}
        onChange={setTermsAccepted}
      />
      <BusyButton
        label="Connect Instagram"
        icon={<InstagramLogoIcon width={19} height={19} />}
        disabled={!termsAccepted}
        onPress={onAccepted}
        style={styles.button}
        textStyle={buttonStyles.InstaBtnTxt}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24 },
  text: { ...layoutStyles.regularTxtSmall, marginBottom: 12 },
  // Clear of the closing cross.
  first: { marginRight: 30 },
  button: { gap: 10, marginTop: 20, backgroundColor: '#f3f3f3' },
});
