import { useEffect, useRef } from 'react';

import { callPage } from './callPage';
import framePage from './frame/frame.html' with { type: 'text' };
import type * as Host from './frame/host';
import hostPage from './frame/host.html' with { type: 'text' };
import type { FromFrame } from './frame/messages';
import { isFromSource } from './isFromSource';
import type { ForeignHtmlProps, WebViewHandle } from './types';
import { WebView } from './WebView';

const call = callPage<typeof Host>();

/**
 * HTML of others on a phone. Loaded as the page itself it would run under the platform's address, with
 * the member's cookies; here it stands in a frame without an address, as it does in a browser.
 */
export const ForeignHtml = (props: ForeignHtmlProps) => <HostView key={props.html} {...props} />;

function HostView({
  html,
  baseUrl,
  script,
  update,
  onMessage,
  onLink,
  scrollEnabled = true,
  ...props
}: ForeignHtmlProps) {
  const view = useRef<WebViewHandle>(null);
  const source = { html: hostPage, baseUrl };
  const bringUpToDate = call('update', update);
  useEffect(() => view.current?.injectJavaScript(bringUpToDate), [bringUpToDate]);
  const setScroll = call('setScroll', scrollEnabled);
  useEffect(() => view.current?.injectJavaScript(setScroll), [setScroll]);

  return (
    <WebView
      {...props}
      ref={view}
      source={source}
      originWhitelist={['*']}
      onMessage={({ nativeEvent: { url, data } }) => {
        // The frames can post as well, under their own addresses.
        if (!isFromSource(url, source)) return;
        const message = JSON.parse(data) as FromFrame;
        if (message.type === 'text') onMessage?.(message.text);
        if (message.type === 'link') onLink?.(message.url, message.isTapped);
        if (message.type === 'ready') {
          const show = call('show', framePage, { html, baseUrl, script, update });
          view.current?.injectJavaScript(setScroll + show);
        }
      }}
      // Only frames get here, with addresses that are no web pages: their own, or that of an app.
      onShouldStartLoadWithRequest={({ url }) => /^(?:about|blob|data):/.test(url)}
    />
  );
}
