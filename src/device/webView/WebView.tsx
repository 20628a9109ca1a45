import type { Ref } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export function WebView({ ref, ...props }: WebViewProps) {
  return <NativeWebView {...props} ref={ref as Ref<NativeWebView>} />;
}
