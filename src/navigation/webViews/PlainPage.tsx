import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { WebViewProps } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';

type PlainPageProps = Pick<WebViewProps, 'onMessage' | 'onNavigationStateChange'> & {
  url: string;
  /** Runs after each page has loaded. */
  script: string;
};

/** A page that fills its screen, without the member's session and without a trace afterwards. */
export function PlainPage({ url, script, ...listeners }: PlainPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <WebView
      {...listeners}
      source={{ uri: url }}
      injectedJavaScript={script}
      incognito
      javaScriptEnabled
      allowsBackForwardNavigationGestures
      startInLoadingState
      containerStyle={{ marginBottom: bottom }}
      style={{ opacity: 0.99 }}
    />
  );
}
