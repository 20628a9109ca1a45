import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { openInBrowser } from '@/device/linkOpener/linkOpener';
import { t } from '@/i18n/translate';

import { readFrameMessage } from './frameMessages';
import { frameName, type PageScripts } from './frameScript';
import { ABILITIES, createHtmlFrame, FREEDOMS } from './htmlFrame';
import { isReachable } from './isReachable';
import type { WebViewMessageEvent, WebViewNavigation, WebViewProps, WebViewSource } from './types';

export function WebView(props: WebViewProps) {
  const { source } = props;
  const document = source && ('uri' in source ? source.uri : source.html);
  if (!source || !document) return null;
  // Another document gets a frame of its own: a frame's name and history belong to one.
  return <Frame key={document} {...props} source={source} />;
}

function Frame({
  ref,
  source,
  injectedJavaScriptBeforeContentLoaded: before = '',
  injectedJavaScript: after = '',
  ...props
}: WebViewProps & { source: WebViewSource }) {
  const [first] = useState(() => firstPage(source, { before, after }));
  const frame = useRef<HTMLIFrameElement>(null);
  const isHtml = 'html' in first;
  const isEmpty = useRef(isHtml);
  const page = useRef({ url: first.url, canGoBack: false, hasBridge: false, isNew: true });
  const [isLoading, setIsLoading] = useState(true);
  const name = frameName({ before, after });

  const post = (message: { name: string } | { script: string } | { isBack: true }) => {
    if (!page.current.hasBridge) return;
    frame.current?.contentWindow?.postMessage({ kovaloWebView: true, ...message }, first.target);
  };

  const pageEvent = (loading: boolean): WebViewNavigation => ({
    url: page.current.url,
    canGoBack: page.current.canGoBack,
    loading,
    title: '',
    canGoForward: false,
    lockIdentifier: 0,
    navigationType: 'other',
  });

  const followLink = (link: string, isTapped: boolean) => {
    const navigationType = isTapped ? 'click' : 'other';
    const request = { ...pageEvent(true), url: link, navigationType, isTopFrame: true } as const;
    if (props.onShouldStartLoadWithRequest?.(request) ?? isTapped) void openInBrowser(link);
  };

  const reportFailure = async () => {
    // A page that has announced itself is there, whatever becomes of the line.
    if (isHtml || !props.onError || page.current.hasBridge) return;
    if ((await isReachable(first.address)) || page.current.hasBridge) return;
    const failure = { nativeEvent: { ...pageEvent(false), code: 0, description: '' } };
    props.onError(failure as unknown as Parameters<typeof props.onError>[0]);
  };

  const receive = useEffectEvent((event: MessageEvent) => {
    const message = readFrameMessage(event, frame.current);
    if (!message) return;
    if (isHtml && message.isEmpty && message.url === first.address) {
      isEmpty.current = false;
      frame.current?.contentWindow?.postMessage({ kovaloWebView: true, html: first.html }, '*');
      return;
    }
    // The page of an HTML string passes for its base address; no other page may, whatever it says.
    const url = message.url.split('#', 1)[0] === first.address ? first.url : message.url;
    if (message.isStart) {
      page.current = { url, canGoBack: message.canGoBack, hasBridge: true, isNew: true };
      // The page before this one has handed its scripts on, but may not have had the latest ones.
      post({ name });
      props.onNavigationStateChange?.(pageEvent(true));
    }
    if (isHtml && message.link !== undefined) {
      followLink(message.link, message.tap === first.tapSecret);
    }
    if (message.text !== undefined) {
      const nativeEvent = { ...pageEvent(false), url, data: message.text };
      props.onMessage?.({ nativeEvent } as unknown as WebViewMessageEvent);
    }
  });

  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  // The page that shows now hands the latest scripts on to the page that follows it.
  const handOn = useEffectEvent((latest: string) => post({ name: latest }));
  useEffect(() => handOn(name), [name]);

  useImperativeHandle(ref, () => ({
    goBack: () => post({ isBack: true }),
    reload: () => post({ script: 'location.reload()' }),
    stopLoading: () => post({ script: 'window.stop()' }),
    injectJavaScript: (script) => post({ script }),
    requestFocus() {
      // Focused once more, the frame would take the focus from its page for a moment, and a letter
      // typed then would be lost.
      if (document.activeElement !== frame.current) frame.current?.focus();
    },
    clearCache: () => {},
  }));

  return (
    <View
      testID={props.testID}
      onLayout={props.onLayout}
      pointerEvents={props.pointerEvents}
      style={[styles.container, props.containerStyle, props.style]}
    >
      <iframe
        ref={frame}
        name={first.name}
        src={first.address}
        title={props.accessibilityLabel ?? t('controls.embeddedPage')}
        allow={
          props.mediaCapturePermissionGrantType === 'grant' ? `${ABILITIES}; ${CAPTURE}` : ABILITIES
        }
        sandbox={FREEDOMS}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={frameStyle}
        onLoad={() => {
          if (isEmpty.current) return;
          setIsLoading(false);
          const event = { nativeEvent: pageEvent(false) };
          // A page that did not announce itself belongs to a foreign site.
          if (page.current.isNew) props.onNavigationStateChange?.(event.nativeEvent);
          else page.current.hasBridge = false;
          page.current.isNew = false;
          props.onLoadEnd?.(event as Parameters<NonNullable<WebViewProps['onLoadEnd']>>[0]);
          void reportFailure();
        }}
      />
      {isLoading && props.startInLoadingState && (
        <View style={styles.loading}>
          {props.renderLoading?.() ?? (
            <ActivityIndicator accessibilityLabel={t('controls.loading')} />
          )}
        </View>
      )}
    </View>
  );
}

const CAPTURE = 'camera; microphone';

function firstPage(source: WebViewSource, scripts: PageScripts) {
  if ('uri' in source) {
    const target = URL.parse(source.uri, window.location.href)?.origin ?? '/';
    return { url: source.uri, address: source.uri, name: frameName(scripts), target };
  }
  const frame = createHtmlFrame(source, scripts, randomUUID);
  return { ...frame, url: source.baseUrl ?? 'about:blank', name: '', target: '*' };
}

const frameStyle = { width: '100%', height: '100%', border: 0, display: 'block' } as const;

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
