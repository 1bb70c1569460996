/*
 * Shows the PDF behind the route's `link`, or a notice with a retry once it has failed.
 * `PdfDocument` keeps that one flag: an error sets it, `reload` clears it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openLink } from '@/core/helpers';
import type { StackParams } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { colors } from '@/core/theme';
import { PdfPage } from '@/device/PdfPage';
import { NotThere } from '@/widgets';

export function PdfScreen() {
  const { link } = useRoute<RouteProp<StackParams, 'PdfScreen'>>().params;
  // The key gives each link its own `PdfDocument`, so the failure of one isn't carried over to the
  // next.
  return (
    <View style={styles.page}>
      <PdfDocument key={link} link={link} />
    </View>
  );
}

function PdfDocument({ link }: { link: string }) {
  const [hasFailed, setFailed] = useState(false);
  // `PdfPage` is unmounted meanwhile, so clearing the flag mounts a new one, which starts from the
  // beginning.
  if (hasFailed) {
    return (
      <NotThere state="failed" failed="This document could not be loaded." reload={() => setFailed(false)} />
    );
  }
  return (
    <PdfPage
      link={link}
      spinnerColor={colors.primary}
      onLinkPressed={openLink}
      onError={(error) => {
        ShowMessage.consoleError(error);
        setFailed(true);
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 25 },
});
