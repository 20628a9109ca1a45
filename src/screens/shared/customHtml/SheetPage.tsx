import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useColorScheme, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';
import type { WebViewHandle, WebViewMessageEvent } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { namesVideoSite } from '@/richText/document/videoSites';

import {
  getColorStyle,
  getSheetDocument,
  isFullDocument,
  isVimeoLiveEvent,
  withAbsoluteSources,
} from './htmlDocument';
import { getHtmlSource, isOwnDocument } from './htmlSource';
import { ALL_HEIGHTS, getReportedHeight, readOwnMessage } from './pageMessages';
import { CHECK_IFRAME_ONLY, getThemeScript } from './pageScripts';
import { FIT_FRAMES, generateInjectedJavaScript } from './sheetScripts';
import { useCommunityLinks } from './useCommunityLinks';
import { useSteadySource } from './useSteadySource';

const FIRST_CHECK_MS = 300;
const AFTER_LOAD_MS = 100;
const HEADER_HEIGHT = 50;
const LIVE_EVENT_HEIGHT = 800;

/** The page in the sheet: as high as its content, or filling the sheet when it scrolls by itself. */
export function SheetPage({ html }: { html: string }) {
  const isDark = useColorScheme() === 'dark';
  const theme = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const staysInside = useCommunityLinks();
  const webView = useRef<WebViewHandle>(null);
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [isIframeOnly, setIsIframeOnly] = useState(false);

  const isDocument = isFullDocument(withAbsoluteSources(html));
  const hasLiveEvent = isVimeoLiveEvent(html);
  const isHeavy = html.includes('typeform') || namesVideoSite(html);
  const { source, bringUpToDate } = useSteadySource(webView, {
    content: html,
    source: getHtmlSource(getSheetDocument(html, getColorStyle(theme))),
    update: getThemeScript(theme, isDark),
  });
  const hasOwnScroll = isIframeOnly || isDocument;
  const sheetHeight = windowHeight * 0.9 - top - HEADER_HEIGHT;
  const height = hasOwnScroll ? sheetHeight : (reportedHeight ?? sheetHeight);

  const run = (...scripts: string[]) =>
    scripts.forEach((script) => webView.current?.injectJavaScript(script));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (isDocument) return;
    const firstCheck = setTimeout(
      () => webView.current?.injectJavaScript(CHECK_IFRAME_ONLY),
      FIRST_CHECK_MS,
    );
    return () => {
      clearTimeout(firstCheck);
      clearTimeout(timer.current);
    };
  }, [isDocument]);

  const fitPage = (url: string) => {
    if (!isOwnDocument(url)) return;
    bringUpToDate();
    if (isDocument) return run(FIT_FRAMES);
    timer.current = setTimeout(
      () => run(generateInjectedJavaScript(isDark, hasLiveEvent), CHECK_IFRAME_ONLY),
      AFTER_LOAD_MS,
    );
  };

  const receive = (event: WebViewMessageEvent) => {
    const message = readOwnMessage(event, source);
    if (message?.type === 'iframe-only' && typeof message.isIframeOnly === 'boolean') {
      setIsIframeOnly(message.isIframeOnly);
    }
    const reported = message?.type === 'height' && getReportedHeight(message, ALL_HEIGHTS);
    if (reported && !isIframeOnly) setReportedHeight(reported);
  };

  return (
    <BottomSheetScrollView scrollEnabled={!isIframeOnly || isDocument}>
      <View
        style={[
          styles.frame,
          {
            height,
            minHeight: hasLiveEvent ? LIVE_EVENT_HEIGHT : undefined,
            paddingBottom: bottom,
          },
        ]}
      >
        <WebView
          ref={webView}
          source={source}
          isForeign
          incognito
          domStorageEnabled
          allowsFullscreenVideo
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction
          androidLayerType={isHeavy ? 'hardware' : 'software'}
          scrollEnabled={hasOwnScroll}
          nestedScrollEnabled={hasOwnScroll}
          forceDarkOn={isDark && !isDocument}
          // A whole document counts on the white that browsers draw behind it.
          style={[styles.page, isDocument && styles.white]}
          onMessage={receive}
          onShouldStartLoadWithRequest={staysInside}
          onLoadEnd={({ nativeEvent }) => fitPage(nativeEvent.url)}
        />
      </View>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', alignSelf: 'center' },
  // Android draws some pages black when they are wholly opaque.
  page: { width: '100%', backgroundColor: 'transparent', opacity: 0.99 },
  white: { backgroundColor: '#fff' },
});
