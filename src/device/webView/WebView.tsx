import { type Ref, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export function WebView({
  ref,
  onError = ignore,
  incognito = false,
  forgetsCookies = false,
  ...props
}: WebViewProps) {
  // The system ends pages when memory is short, and would leave a blank view.
  const [pageNumber, setPageNumber] = useState(0);
  return (
    <NativeWebView
      key={pageNumber}
      onRenderProcessGone={() => setPageNumber((number) => number + 1)}
      mediaCapturePermissionGrantType="deny"
      {...(incognito && PRIVATE)}
      {...props}
      incognito={forgetsCookies}
      onError={onError}
      ref={ref as Ref<NativeWebView>}
    />
  );
}

/**
 * All that the library's own `incognito` does to its view. It also empties the one jar that holds the
 * cookies of all views, and so would end the session of a live room or a checkout that is open.
 */
const PRIVATE = {
  cacheEnabled: false,
  saveFormDataDisabled: true,
  thirdPartyCookiesEnabled: false,
} as const;

/** Otherwise the library logs the address, which may hold the member's token. */
const ignore = () => {};
