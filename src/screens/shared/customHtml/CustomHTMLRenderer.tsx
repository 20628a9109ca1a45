import { useRef, useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { WebViewHandle, WebViewMessageEvent } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { namesVideoSite } from '@/richText/document/videoSites';

import { withFirstScript } from './htmlDocument';
import { getHtmlSource, isOwnDocument } from './htmlSource';
import { getInlinePageScript, withFormHeight } from './inlineScripts';
import { DOCUMENT_HEIGHTS, getReportedHeight, readOwnMessage } from './pageMessages';
import { getMemberScript } from './pageScripts';
import { useCommunityLinks } from './useCommunityLinks';

/** HTML of administrators in the body of a post, as high as it says. */
export function CustomHTMLRenderer({ html }: { html: string }) {
  const isDark = useColorScheme() === 'dark';
  const { labels } = useTheme();
  const { currentCommunityMember } = useCommunityMemberContext();
  const followLinks = useCommunityLinks();
  const webView = useRef<WebViewHandle>(null);
  const [height, setHeight] = useState(0);

  const fitPage = getInlinePageScript({
    html,
    isVideo: namesVideoSite(html),
    isDark,
    textColor: labels.primary,
  });
  const page = withFormHeight(html.replace('src="//', 'src="https://'));
  // Scripts of the web view itself would run in the pages that links lead to as well.
  const firstScript = `${getMemberScript(currentCommunityMember)}
    document.addEventListener('DOMContentLoaded', function () { ${fitPage} });`;
  const source = getHtmlSource(withFirstScript(page, firstScript));

  const receive = (event: WebViewMessageEvent) => {
    const message = readOwnMessage(event, source);
    const reported = message && getReportedHeight(message, DOCUMENT_HEIGHTS);
    if (!reported) return;
    if (message.type === 'height') setHeight(reported);
    if (message.type === 'typeform-height') setHeight((current) => Math.max(current, reported));
  };

  return (
    <View style={[styles.frame, { height }]}>
      <WebView
        ref={webView}
        source={source}
        incognito
        forceDarkOn={isDark}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction
        scrollEnabled={false}
        style={styles.page}
        onMessage={receive}
        // Some scripts of the page add their frames only by now.
        onLoadEnd={({ nativeEvent }) => {
          if (isOwnDocument(nativeEvent.url)) webView.current?.injectJavaScript(fitPage);
        }}
        onNavigationStateChange={followLinks}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
