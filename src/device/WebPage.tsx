import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebPageProps {
  link: string;
  spinnerColor: string;
  /** Each address that the page comes to, once, in order. */
  onAddress?: (url: string) => void;
  /** The page's process has ended; only a new page view helps. */
  onProcessGone?: () => void;
}

export function WebPage({ link, spinnerColor, onAddress, onProcessGone }: WebPageProps) {
  const address = useRef('');
  return (
    <WebView
      source={{ uri: link }}
      cacheEnabled={false}
      incognito
      mixedContentMode="never"
      startInLoadingState
      renderLoading={() => <ActivityIndicator size="large" color={spinnerColor} style={styles.spinner} />}
      onNavigationStateChange={({ url }) => {
        // The state also changes when a page starts and ends loading.
        if (url === address.current) return;
        address.current = url;
        onAddress?.(url);
      }}
      onRenderProcessGone={onProcessGone}
      onContentProcessDidTerminate={onProcessGone}
    />
  );
}

const styles = StyleSheet.create({ spinner: { position: 'absolute', inset: 0 } });
