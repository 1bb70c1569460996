import { StyleSheet, Text } from 'react-native';

import { config } from '@/core/config';
import { useSeller } from '@/core/store';
import { colors, layoutStyles, modalStyles } from '@/core/theme';
import { CachedImage, CentredText, Question } from '@/widgets';

/** Tells why a PDF wasn't attached. */
export function PdfGuidelines({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const name = useSeller((seller) => seller?.first_name);

  return (
    <Question
      visible={visible}
      onClose={onClose}
      accessibilityLabel="Chat guidelines"
      answers={[{ label: 'Okay' }]}
    >
      <Text style={modalStyles.modalLabelTxt}>Hi {name ?? ''},</Text>
      <Text style={styles.text}>
        It looks like the PDF that you uploaded didn&apos;t meet our chat guidelines. Could you please review
        the attachments before sending it again?
      </Text>
      <Text style={styles.text}>
        For portfolios or proposals, it&apos;s best to share your Quellary profile link. If you need to send a
        PDF, just make sure to remove any contact info (phone number, website, social media). The client can
        always reach out to you through the platform calling feature if needed.
      </Text>
      <Text style={styles.text}>Thanks, and looking forward to seeing your awesome art!.</Text>
      <CachedImage
        url={`${config.assetsUrl}/static/privacy.png`}
        contentFit="contain"
        style={styles.picture}
      />
      <CentredText style={styles.band}>
        To send, please edit the PDF and remove contact information.
      </CentredText>
    </Question>
  );
}

const styles = StyleSheet.create({
  text: { ...layoutStyles.regularTxtSmall, marginTop: 12 },
  picture: { width: 150, height: 150, alignSelf: 'center', marginVertical: 10 },
  band: {
    ...layoutStyles.regularTxtSmall,
    padding: 10,
    marginVertical: 10,
    textAlign: 'center',
    borderRadius: 6,
    backgroundColor: colors.lightOrange,
    overflow: 'hidden',
  },
});
