import { ActivityIndicator, StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfPageProps {
  link: string;
  spinnerColor: string;
  onLinkPressed: (url: string) => void;
  onError: (error: unknown) => void;
}

export function PdfPage({ link, spinnerColor, onLinkPressed, onError }: PdfPageProps) {
  return (
    <Pdf
      source={{ uri: link, cache: false }}
      trustAllCerts={false}
      maxScale={2}
      renderActivityIndicator={() => <ActivityIndicator size="large" color={spinnerColor} />}
      onPressLink={onLinkPressed}
      onError={onError}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
