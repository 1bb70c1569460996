import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebViewOpenWindowEvent } from 'react-native-webview/lib/WebViewTypes';

export interface WebPageProps {
  link: string;
  /** A page of ours in place of a link. */
  html?: string;
  /** For what no script belongs into: one could ask for a password. */
  runsNothing?: boolean;
  spinnerColor: string;
  /** For a page where people sign in elsewhere: made to fit the phone, and with the cookies that it needs. */
  isSignIn?: boolean;
  /**
   * For what somebody else has written: it can't lead on to a page that poses as one of ours. That opens in the
   * browser, which says whose it is.
   */
  leadsNowhere?: boolean;
  /** Each address that the page comes to, once, in order. */
  onAddress?: (url: string) => void;
  /** The seller has pressed a link that another app would take. */
  onOtherApp?: (url: string) => void;
  /** The page's process has ended; only a new page view helps. */
  onProcessGone?: () => void;
  /** In place of a page that can't be loaded. `again` tries once more. */
  renderFailure: (again: () => void) => ReactNode;
}

/** In milliseconds from touching a page to what comes of it. */
const TAP = 2000;

export function WebPage({
  link,
  html,
  runsNothing,
  spinnerColor,
  isSignIn,
  leadsNowhere,
  onAddress,
  onOtherApp,
  onProcessGone,
  renderFailure,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const address = useRef('');
  const touched = useRef(0);
  // Until then it may be sent on to where it really is.
  const isThere = useRef(false);
  return (
    // Its type takes no props unless it is told of any.
    <WebView<object>
      ref={view}
      source={html === undefined ? { uri: link } : { html }}
      javaScriptEnabled={!runsNothing}
      onLoad={() => (isThere.current = true)}
      onTouchStart={() => (touched.current = Date.now())}
      // By itself the view would open any app that a page names, asked or not.
      originWhitelist={everywhere}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Android asks for no others, and doesn't say.
        const leadsOn = isThere.current && isTopFrame !== false;
        if (!(leadsNowhere && leadsOn) && /^(https?|about):/i.test(url)) return true;
        if (Date.now() - touched.current < TAP) onOtherApp?.(url);
        return false;
      }}
      {...newWindows(onOtherApp, leadsNowhere)}
      {...(isSignIn && signIn)}
      cacheEnabled={false}
      incognito
      mixedContentMode="never"
      startInLoadingState
      renderLoading={() => <ActivityIndicator size="large" color={spinnerColor} style={styles.spinner} />}
      // By itself the view would show the phone's own error, with its number.
      renderError={() => <View style={styles.failure}>{renderFailure(() => view.current?.reload())}</View>}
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

const everywhere = ['*'];

/** iPhones fit pages by themselves. */
const fit = `(() => {
  if (/iPad|iPhone|iPod/.test(navigator.platform)) return;
  const scale = screen.width <= 800 ? (screen.width / window.innerWidth - 0.1).toFixed(2) * 0.9 : 1;
  const tag = document.createElement('meta');
  tag.name = 'viewport';
  tag.content = 'width=device-width, initial-scale=' + scale;
  document.head.appendChild(tag);
})();
true;`;

const signIn = {
  injectedJavaScript: fit,
  scalesPageToFit: false,
  sharedCookiesEnabled: true,
  thirdPartyCookiesEnabled: true,
  cacheMode: 'LOAD_NO_CACHE',
} as const;

/** Android leaves them to other apps. iOS loads them in the same view. */
const newWindows = (open: WebPageProps['onOtherApp'], leadsNowhere = false) =>
  (Platform.OS === 'android' || leadsNowhere) && {
    onOpenWindow: ({ nativeEvent }: WebViewOpenWindowEvent) => open?.(nativeEvent.targetUrl),
  };

const styles = StyleSheet.create({
  spinner: { position: 'absolute', inset: 0 },
  failure: { position: 'absolute', inset: 0 },
});
