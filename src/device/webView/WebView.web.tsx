import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/i18n/translate';

import { ForeignHtml } from './ForeignHtml.web';
import { ABILITIES, FREEDOMS } from './frame/freedoms';
import { frameName, readFrameMessage } from './frameMessages';
import { isReachable } from './isReachable';
import type { WebViewMessageEvent, WebViewNavigation, WebViewProps } from './types';

export function WebView({ source, onMessage, ...props }: WebViewProps) {
  if (source && 'html' in source) {
    const { html, baseUrl: url = '' } = source;
    return (
      <ForeignHtml
        {...{ ...props, html, baseUrl: url, script: '', update: '' }}
        onMessage={(data) => onMessage?.({ nativeEvent: { data, url } } as WebViewMessageEvent)}
      />
    );
  }
  if (!source?.uri) return null;
  // Another page gets a frame of its own: a frame's name and history belong to one.
  return <Frame key={source.uri} {...{ ...props, onMessage }} address={source.uri} />;
}

function Frame({
  ref,
  address,
  injectedJavaScriptBeforeContentLoaded: before = '',
  injectedJavaScript: after = '',
  ...props
}: Omit<WebViewProps, 'source'> & { address: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef({ url: address, canGoBack: false, hasBridge: false, isNew: true });
  const [isLoading, setIsLoading] = useState(true);
  const name = frameName({ before, after });
  const [firstName] = useState(name);

  const post = (message: { name: string } | { script: string } | { isBack: true }) => {
    if (!page.current.hasBridge) return;
    const target = URL.parse(address, window.location.href)?.origin ?? '/';
    frame.current?.contentWindow?.postMessage({ kovaloWebView: true, ...message }, target);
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

  const reportFailure = async () => {
    // A page that has announced itself is there, whatever becomes of the line.
    if (!props.onError || page.current.hasBridge) return;
    if ((await isReachable(address)) || page.current.hasBridge) return;
    const failure = { nativeEvent: { ...pageEvent(false), code: 0, description: '' } };
    props.onError(failure as unknown as Parameters<typeof props.onError>[0]);
  };

  const receive = useEffectEvent((event: MessageEvent) => {
    const message = readFrameMessage(event, frame.current);
    if (!message) return;
    const { url } = message;
    if (message.isStart) {
      page.current = { url, canGoBack: message.canGoBack, hasBridge: true, isNew: true };
      // The page before this one has handed its scripts on, but may not have had the latest ones.
      post({ name });
      props.onNavigationStateChange?.(pageEvent(true));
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
    stopLoading: () => post({ script: 'window.stop()' }),
    injectJavaScript: (script) => post({ script }),
    requestFocus: () => frame.current?.focus(),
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
        name={firstName}
        src={address}
        title={props.accessibilityLabel ?? t('controls.embeddedPage')}
        allow={
          props.mediaCapturePermissionGrantType === 'grant' ? `${ABILITIES}; ${CAPTURE}` : ABILITIES
        }
        sandbox={FREEDOMS}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={frameStyle}
        onLoad={() => {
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

const frameStyle = { width: '100%', height: '100%', border: 0, display: 'block' } as const;

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
