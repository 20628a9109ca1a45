import type { Ref } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export function WebView({ ref, onError = ignore, ...props }: WebViewProps) {
  return (
    <NativeWebView
      mediaCapturePermissionGrantType="deny"
      {...props}
      onError={onError}
      ref={ref as Ref<NativeWebView>}
    />
  );
}

/** Otherwise the library logs the address, which may hold the member's token. */
const ignore = () => {};
