/*
 * Fills the screen with the PDF behind the route's `link`, hands links pressed in it to `openUrl`
 * and errors to `ShowMessage.consoleError`.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { StackParams } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { colors } from '@/core/theme';
import { openUrl } from '@/device/links';
import { PdfPage } from '@/device/PdfPage';

export function PdfScreen() {
  const { link } = useRoute<RouteProp<StackParams, 'PdfScreen'>>().params;

  // The key mounts a new `PdfPage` for another link, so no state of the last document is kept.
  return (
    <View style={styles.page}>
      <PdfPage
        key={link}
        link={link}
        spinnerColor={colors.primary}
        onLinkPressed={(url) => void openUrl(url)}
        onError={ShowMessage.consoleError}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 25 },
});
