import { randomUUID } from 'expo-crypto';
import { useImperativeHandle, useRef, useState } from 'react';

import { openInBrowser } from '../linkOpener/linkOpener';
import { getHostPage, type HostMessage, reportFrames } from './hostPage';
import { createHtmlFrame } from './htmlFrame';
import { isFromSource } from './isFromSource';
import { PageView } from './PageView';
import type { WebViewHandle, WebViewMessageEvent, WebViewProps, WebViewSource } from './types';

type LoadRequest = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

type ForeignHtmlProps = WebViewProps & { source: Extract<WebViewSource, { html: string }> };

/**
 * HTML of others on a phone. Loaded as the page itself it would run under the platform's address, with
 * the member's cookies; here it stands in a frame without an address, as it does in a browser.
 */
export function ForeignHtml({
  ref,
  source,
  injectedJavaScriptBeforeContentLoaded: before = '',
  injectedJavaScript: after = '',
  onMessage,
  onLoadEnd,
  onShouldStartLoadWithRequest,
  ...props
}: ForeignHtmlProps) {
  const view = useRef<WebViewHandle>(null);
  const [frame] = useState(() =>
    createHtmlFrame(source, { before: reportFrames + before, after }, randomUUID),
  );
  const [host] = useState(() => ({
    html: getHostPage(frame, props.scrollEnabled !== false),
    baseUrl: source.baseUrl,
  }));

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    requestFocus: () => view.current?.requestFocus(),
    clearCache: (includeDiskFiles) => view.current?.clearCache(includeDiskFiles),
    injectJavaScript: (script) =>
      view.current?.injectJavaScript(
        `window.runInFrame && runInFrame(${JSON.stringify(script)}); true;`,
      ),
  }));

  const followLink = (request: LoadRequest) => {
    const isWanted = request.navigationType === 'click';
    if (onShouldStartLoadWithRequest?.(request) ?? isWanted) void openInBrowser(request.url);
  };

  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    // The frames can post as well, under their own addresses.
    if (!isFromSource(nativeEvent.url, host)) return;
    const { isOwn, isLoaded, text, link, tap } = JSON.parse(nativeEvent.data) as HostMessage;
    const page = { ...nativeEvent, url: (isOwn && source.baseUrl) || 'about:blank' };
    if (isLoaded) onLoadEnd?.({ nativeEvent: page } as never);
    if (text !== undefined) onMessage?.({ nativeEvent: { ...page, data: text } } as never);
    if (link !== undefined) {
      const navigationType = tap === frame.tapSecret ? 'click' : 'other';
      followLink({ ...page, url: link, navigationType, isTopFrame: true });
    }
  };

  return (
    <PageView
      {...props}
      ref={view}
      source={host}
      originWhitelist={['*']}
      onMessage={receive}
      // Only frames get here, with addresses that are no web pages: their own, or that of an app.
      onShouldStartLoadWithRequest={(request) => {
        if (/^(?:about|blob|data):/.test(request.url)) return true;
        followLink({ ...request, navigationType: 'other' });
        return false;
      }}
    />
  );
}
