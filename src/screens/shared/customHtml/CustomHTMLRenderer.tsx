import { useRef, useState } from 'react';
import { StyleSheet, useColorScheme, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { WebViewHandle, WebViewMessageEvent } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { namesVideoSite } from '@/richText/document/videoSites';

import { getColorStyle, withFirstScript } from './htmlDocument';
import { getHtmlSource, isOwnDocument } from './htmlSource';
import { getInlinePageScript, withFormHeight } from './inlineScripts';
import { DOCUMENT_HEIGHTS, getReportedHeight, readOwnMessage } from './pageMessages';
import { getMemberScript, getThemeScript } from './pageScripts';
import { useCommunityLinks } from './useCommunityLinks';
import { useSteadySource } from './useSteadySource';

/** What a page that always fills its view gets of the screen. */
const OWN_SCROLL_SHARE = 0.6;

/** HTML of administrators in the body of a post, as high as its content. */
export function CustomHTMLRenderer({ html }: { html: string }) {
  const isDark = useColorScheme() === 'dark';
  const theme = useTheme();
  const colorStyle = getColorStyle(theme);
  const { currentCommunityMember } = useCommunityMemberContext();
  const staysInside = useCommunityLinks();
  const webView = useRef<WebViewHandle>(null);
  const { height: windowHeight } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const [hasOwnScroll, setHasOwnScroll] = useState(false);
  const height = hasOwnScroll ? windowHeight * OWN_SCROLL_SHARE : contentHeight;

  const fitPage = getInlinePageScript({
    html,
    isVideo: namesVideoSite(html),
    isDark,
    colorStyle,
  });
  const page = withFormHeight(html.replace('src="//', 'src="https://'));
  // Scripts of the web view itself would run in the pages that links lead to as well.
  const memberScript = getMemberScript(currentCommunityMember);
  const firstScript = `${memberScript}
    document.addEventListener('DOMContentLoaded', function () { ${fitPage} });`;
  const { source, bringUpToDate } = useSteadySource(webView, {
    content: html,
    source: getHtmlSource(withFirstScript(page, firstScript)),
    update: memberScript + getThemeScript(theme, isDark),
  });

  const receive = (event: WebViewMessageEvent) => {
    const message = readOwnMessage(event, source);
    if (message?.type === 'iframe-only') setHasOwnScroll(message.isIframeOnly === true);
    const reported = message && getReportedHeight(message, DOCUMENT_HEIGHTS);
    if (!reported) return;
    if (message.type === 'height') setContentHeight(reported);
    if (message.type === 'typeform-height') {
      setContentHeight((current) => Math.max(current, reported));
    }
  };

  return (
    <View testID="post-html" style={[styles.frame, { height }]}>
      <WebView
        ref={webView}
        source={source}
        isForeign
        incognito
        forceDarkOn={isDark}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction
        scrollEnabled={hasOwnScroll}
        nestedScrollEnabled={hasOwnScroll}
        style={styles.page}
        onMessage={receive}
        // After the load, since some scripts of the page add their frames late.
        onLoadEnd={({ nativeEvent }) => {
          if (!isOwnDocument(nativeEvent.url)) return;
          bringUpToDate();
          webView.current?.injectJavaScript(fitPage);
        }}
        onShouldStartLoadWithRequest={staysInside}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
