import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { WebPageProps } from './WebPage';

export function WebPage({ link, html, runsNothing, spinnerColor, onAddress, onProcessGone }: WebPageProps) {
  const address = useRef('');
  const [loading, setLoading] = useState(true);

  const tell = (url?: string) => {
    if (!url || url === address.current) return;
    address.current = url;
    onAddress?.(url);
  };

  const onLoad = (frame: HTMLIFrameElement) => {
    setLoading(false);
    // Pages of other sites keep their address to themselves.
    if (!frame.contentDocument) return;
    tell(frame.contentDocument.location.href);
    // A page that the next one replaces at once never finishes loading, so ask where this one leads to.
    frame.contentWindow?.navigation?.addEventListener('navigate', (event) => tell(event.destination.url));
  };

  // No page's process ends at will in a browser: window.dispatchEvent(new Event('processgone')) plays it.
  useEffect(() => {
    if (!onProcessGone) return;
    window.addEventListener('processgone', onProcessGone);
    return () => window.removeEventListener('processgone', onProcessGone);
  }, [onProcessGone]);

  return (
    <View style={styles.page}>
      <iframe
        {...(html === undefined ? { src: link } : { srcDoc: html })}
        sandbox={runsNothing ? 'allow-downloads' : undefined}
        title="Page"
        style={frameStyle}
        onLoad={(event) => onLoad(event.currentTarget)}
      />
      {loading && <ActivityIndicator size="large" color={spinnerColor} style={styles.spinner} />}
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', border: 0 };
const styles = StyleSheet.create({ page: { flex: 1 }, spinner: { position: 'absolute', inset: 0 } });
