import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage.types';

export type { WebPageProps };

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
