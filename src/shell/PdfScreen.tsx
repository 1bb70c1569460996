import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { openLink } from '@/core/helpers';
import type { StackParams } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { colors } from '@/core/theme';
import { PdfPage } from '@/device/PdfPage';

export function PdfScreen() {
  const { link } = useRoute<RouteProp<StackParams, 'PdfScreen'>>().params;

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <PdfPage
        key={link}
        link={link}
        spinnerColor={colors.primary}
        onLinkPressed={openLink}
        onError={ShowMessage.consoleError}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 25 },
});
