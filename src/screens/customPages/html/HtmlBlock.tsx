import { randomUUID } from 'expo-crypto';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { WebViewHandle, WebViewMessageEvent } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { namesVideoSite } from '@/richText/document/videoSites';
import { getColorStyle } from '@/screens/shared/customHtml/htmlDocument';
import { isOwnDocument } from '@/screens/shared/customHtml/htmlSource';
import {
  ALL_HEIGHTS,
  getReportedHeight,
  readOwnMessage,
} from '@/screens/shared/customHtml/pageMessages';
import { getMemberScript, getThemeScript } from '@/screens/shared/customHtml/pageScripts';
import { useCommunityLinks } from '@/screens/shared/customHtml/useCommunityLinks';
import { useSteadySource } from '@/screens/shared/customHtml/useSteadySource';

import { useOpenPage } from '../useOpenPage';
import { getBlockSource } from './blockDocument';
import { CHECK_EARLY, getLayoutScript, getLeavingScript } from './blockScripts';

const FIRST_CHECK_MS = 100;

type HtmlBlockProps = { head: string; body: string; containerHeight: number };

export function HtmlBlock({ head, body, containerHeight }: HtmlBlockProps) {
  const isDark = useColorScheme() === 'dark';
  const theme = useTheme();
  const { currentCommunityMember } = useCommunityMemberContext();
  const { openUrl } = useOpenUrl();
  const openPage = useOpenPage();
  const staysInside = useCommunityLinks();
  const webView = useRef<WebViewHandle>(null);
  const [secret] = useState(randomUUID);
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [isSingleFrame, setIsSingleFrame] = useState(false);
  const [isLoading, setIsLoading] = useState(true);

  // Scripts of the web view itself would run in the pages that links lead to as well.
  const memberScript = getMemberScript(currentCommunityMember);
  const firstScript = memberScript + getLeavingScript(secret);
  const { source, bringUpToDate } = useSteadySource(webView, {
    content: head + body,
    source: getBlockSource({ head, body, colorStyle: getColorStyle(theme), firstScript }),
    update: memberScript + getThemeScript(theme, isDark),
  });
  const height = isSingleFrame ? containerHeight : (reportedHeight ?? containerHeight);

  useEffect(() => {
    const check = () => webView.current?.injectJavaScript(CHECK_EARLY);
    const timer = setTimeout(check, FIRST_CHECK_MS);
    return () => clearTimeout(timer);
  }, []);

  const receive = (event: WebViewMessageEvent) => {
    const message = readOwnMessage(event, source);
    // Any message of the page, even one that says nothing, means that it is there.
    if (message === null) return setIsLoading(false);
    if (!message) return;
    const { type, screenId, url, isIframeOnly } = message;
    if (message.secret === secret) {
      const isId = typeof screenId === 'string' || typeof screenId === 'number';
      if (type === 'navigate-to-orphaned-screen' && isId && screenId) openPage(screenId);
      if (type === 'navigate-to-url' && typeof url === 'string' && url) void openUrl(url);
    }
    if (type === 'iframe-only' && typeof isIframeOnly === 'boolean') {
      setIsSingleFrame(isIframeOnly);
      if (isIframeOnly) setIsLoading(false);
    }
    const reported = type === 'height' && getReportedHeight(message, ALL_HEIGHTS);
    if (reported && !isSingleFrame) {
      setReportedHeight(reported);
      setIsLoading(false);
    }
  };

  return (
    <View testID="custom-html" style={[styles.block, { height }]}>
      <View style={[styles.block, { height, opacity: isLoading ? 0 : 1 }]}>
        <WebView
          ref={webView}
          source={source}
          isForeign
          incognito
          javaScriptEnabled
          domStorageEnabled
          allowsFullscreenVideo
          allowsInlineMediaPlayback
          bounces={false}
          overScrollMode="never"
          forceDarkOn={isDark}
          scrollEnabled={isSingleFrame}
          nestedScrollEnabled={isSingleFrame}
          style={styles.page}
          onMessage={receive}
          onLoadEnd={({ nativeEvent }) => {
            if (!isOwnDocument(nativeEvent.url)) return;
            bringUpToDate();
            const script = getLayoutScript({ isDark, isVideo: namesVideoSite(body) });
            webView.current?.injectJavaScript(script);
          }}
          onShouldStartLoadWithRequest={staysInside}
        />
      </View>
      {isLoading && (
        <View style={styles.cover}>
          <Spinner size="large" color={isDark ? '#FFFFFF' : '#000000'} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', backgroundColor: 'transparent' },
  // Android draws some pages black when they are wholly opaque.
  page: { backgroundColor: 'transparent', opacity: 0.99 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
