import { type ReactElement, useEffect, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

import { watchBackButton } from './back-button';

export interface WebPageProps {
  address: string;
  /** The one site that may send messages, and gets these values into its local storage with every page. */
  site: { origin: string; stored: Record<string, string> };
  onMessage: (text: string) => void;
  /** Whether the page is in front: the back button then goes through its history first. */
  isInFront: boolean;
  /** Lies over the page while the first one loads, and with `retry` after one could not be loaded. */
  renderCover: (retry?: () => void) => ReactElement;
}

/** An address of no known form has no origin. */
function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return null;
  }
}

/** Looks again inside: another page may have come meanwhile. */
const storeScript = ({ origin, stored }: WebPageProps['site']) => `
  if (location.origin === ${JSON.stringify(origin)}) {
    const stored = ${JSON.stringify(stored)};
    for (const key in stored) localStorage.setItem(key, stored[key]);
  }
  true;
`;

/** A web page with all pages that it leads to. */
export function WebPage({ address, site, onMessage, isInFront, renderCover }: WebPageProps) {
  const page = useRef<WebView>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const isListening = isInFront && canGoBack;
  useEffect(() => (isListening ? watchBackButton(() => page.current?.goBack()) : undefined), [isListening]);

  return (
    <WebView
      ref={page}
      source={{ uri: address }}
      allowsBackForwardNavigationGestures
      // Those not listed would be handed to the system, which starts other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/i.test(url)}
      startInLoadingState
      renderLoading={() => renderCover()}
      renderError={() => renderCover(() => page.current?.reload())}
      onLoadProgress={({ nativeEvent }) => setCanGoBack(nativeEvent.canGoBack)}
      onLoadEnd={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === site.origin) page.current?.injectJavaScript(storeScript(site));
      }}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === site.origin) onMessage(nativeEvent.data);
      }}
    />
  );
}
