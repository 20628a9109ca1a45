import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { LoadFailure } from '@/components/containers/LoadFailure';
import type { WebViewProps } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';

type SitePageProps = WebViewProps & { source: { uri: string; headers?: Record<string, string> } };

/** A page from the web, or the word that it did not load. */
export function SitePage({ source, ...props }: SitePageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadFailure onRetry={() => setHasFailed(false)} style={styles.failure} />;
  return (
    <WebView
      // The library hands every other address to the app that takes it, this one included, without a tap.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isWebPage}
      {...props}
      source={source}
      onError={() => setHasFailed(true)}
      // Other answers bring a page that says more. A browser doesn't tell.
      onHttpError={({ nativeEvent }) => setHasFailed(nativeEvent.statusCode === 503)}
    />
  );
}

const isWebPage = ({ url }: { url: string }) => /^(?:https?|about|blob|data):/i.test(url);

const styles = StyleSheet.create({ failure: { flex: 1 } });
