import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { LoadFailure } from '@/components/containers/LoadFailure';
import type { WebViewProps } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';

/** A page of another site. A phone tells when it can't be loaded; a browser shows its own words. */
export function SitePage(props: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LoadFailure onRetry={() => setHasFailed(false)} style={styles.failure} />;
  return <WebView {...props} onError={() => setHasFailed(true)} />;
}

const styles = StyleSheet.create({ failure: { flex: 1 } });
