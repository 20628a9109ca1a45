import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { buildSettings } from '@/device/buildSettings/buildSettings';
import type { WebViewHandle, WebViewNavigation } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { useOpenUrl } from '@/utils/links/useOpenUrl';
import { YOUTUBE_DOMAIN } from '@/utils/richText/videoSites';

import type { TagProps } from '../tagProps';
import { embedPageScript, styleFrameScript } from './embedPageScripts';
import { EmbedRendererSkeleton } from './EmbedRendererSkeleton';
import {
  getAspectRatio,
  getStartHeight,
  heightToBeApplied,
  isHeightKnown,
  isVideoLike,
} from './embedSize';
import { readReportedHeight } from './heightReport';

const VIDEO_REPORT_DELAY_MS = 1000;
const PAGE_REPORT_DELAY_MS = 2000;

/** What a body keeps free at its sides. */
const SIDE_SPACE = 40;

/** A page that the platform made embeddable, as high as its content. */
export function EmbedPage({ tnode: { attributes }, src }: TagProps & { src: string }) {
  const isVideo = isVideoLike(attributes);
  const isVimeo = attributes.provider_url?.toLowerCase().includes('vimeo');
  const webView = useRef<WebViewHandle>(null);
  const [reportedHeight, setReportedHeight] = useState<number>();
  const height = reportedHeight ?? getStartHeight(attributes);
  const [isLoading, setIsLoading] = useState(true);
  const skeletonWidth = useWindowDimensions().width - SIDE_SPACE;
  const { openUrl } = useOpenUrl();
  const aspectRatio = isVideo ? getAspectRatio(attributes, height) : undefined;
  // Once the video's frame is styled, the page's height only follows from it: heeding further reports
  // would shrink the video step by step.
  const isFinal = isVideo && (isHeightKnown(attributes) || reportedHeight !== undefined);

  const styleFrame = (ratio: number) => webView.current?.injectJavaScript(styleFrameScript(ratio));

  const handleLoadEnd = () => {
    const delay = isVideo ? VIDEO_REPORT_DELAY_MS : PAGE_REPORT_DELAY_MS;
    webView.current?.injectJavaScript(embedPageScript(delay));
    if (aspectRatio && isFinal) styleFrame(aspectRatio);
    setIsLoading(false);
  };

  const handleMessage = (message: string) => {
    const reported = readReportedHeight(message);
    if (!reported || isFinal) return;
    setReportedHeight(reported);
    if (isVideo) styleFrame(getAspectRatio(attributes, reported));
  };

  /** A link inside the player would show the whole site in the player's small window. */
  const handleNavigation = ({ url, loading, canGoBack }: WebViewNavigation) => {
    if (loading || !canGoBack || !url.includes(YOUTUBE_DOMAIN)) return;
    webView.current?.stopLoading();
    void openUrl(url);
    webView.current?.goBack();
  };

  return (
    // Taps on the page must not reach a card around it.
    <Pressable accessible={false} style={styles.frame}>
      <WebView
        ref={webView}
        source={{ uri: src, headers: { Referer: buildSettings.platformOrigin } }}
        originWhitelist={['*']}
        incognito
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={!isVimeo}
        scalesPageToFit
        setBuiltInZoomControls={false}
        scrollEnabled={!isVideo}
        nestedScrollEnabled={!isVideo && attributes.nested_scroll_disabled !== 'true'}
        androidLayerType="hardware"
        pointerEvents="box-none"
        containerStyle={
          aspectRatio ? { aspectRatio } : { height: heightToBeApplied(attributes, height) }
        }
        style={styles.page}
        onLoadEnd={handleLoadEnd}
        onMessage={({ nativeEvent }) => handleMessage(nativeEvent.data)}
        onNavigationStateChange={handleNavigation}
      />
      {isLoading && isVideo && (
        <EmbedRendererSkeleton
          width={skeletonWidth}
          height={aspectRatio ? skeletonWidth / aspectRatio : height}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 16, overflow: 'hidden' },
  page: { width: '100%', backgroundColor: 'transparent' },
});
