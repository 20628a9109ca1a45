/*
 * Shows an embedded page in a web view and sizes its frame from what the page reports. It starts
 * with a height from the attributes; once loaded, the page gets a script that posts its height,
 * and each accepted report updates the state and so the frame. A video is sized by aspect ratio
 * and settles after one height, while any other page is sized by height and may keep growing.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { useLargestHeight } from '@/components/containers/useLargestHeight';
import { webDomainOrigin } from '@/config/addresses/webOrigin';
import { callPage } from '@/device/webView/callPage';
import type { WebViewHandle } from '@/device/webView/types';
import { FillWidth } from '@/richText/view/FillWidth';
import { SitePage } from '@/richText/view/SitePage';
import type { TagProps } from '@/richText/view/tagProps';
import { usePlayerLinks } from '@/richText/view/usePlayerLinks';

import { EmbedRendererSkeleton } from './EmbedRendererSkeleton';
import {
  getEmbedRatio,
  getStartHeight,
  heightToBeApplied,
  isHeightKnown,
  isVideoLike,
} from './embedSize';
import { readReportedHeight } from './heightReport';
import { MAX_EMBED_HEIGHT } from './maxHeight';
import pageScript from './page/embed.packed' with { type: 'text' };
import type * as Page from './page/embed.page';

/**
 * Builds the source text of calls to the page's functions, checked against their types. The module
 * is imported as a type only, so its code reaches the page solely through `pageScript`.
 */
const call = callPage<typeof Page>();

/**
 * How long the page waits between noticing a change of its content and reporting the height.
 */
const VIDEO_REPORT_DELAY_MS = 1000;
const PAGE_REPORT_DELAY_MS = 2000;

/** What a body keeps free at its sides. */
const SIDE_SPACE = 40;

/** A page that the platform made embeddable, as high as its content. */
export function EmbedPage({ tnode: { attributes }, src }: TagProps<'embed'> & { src: string }) {
  const isVideo = isVideoLike(attributes);
  // Undefined without a provider, so `!isVimeo` is then true and media waits for a tap.
  const isVimeo = attributes.provider_url?.toLowerCase().includes('vimeo');
  const webView = useRef<WebViewHandle>(null);
  const [reportedHeight, setReportedHeight] = useState<number>();
  const height = reportedHeight ?? getStartHeight(attributes);
  const [isLoading, setIsLoading] = useState(true);
  const skeletonWidth = useWindowDimensions().width - SIDE_SPACE;
  const largestHeight = useLargestHeight();
  const handleNavigation = usePlayerLinks(webView);
  // For a width of 640 and no known height, this is 640 / 200 = 3.2 at first and 640 / 360 after a
  // report of 360.
  const aspectRatio = isVideo ? getEmbedRatio(attributes, height) : undefined;
  // Once a video's frame is styled, the page's height only follows from it: with further reports,
  // the video would shrink step by step.
  const isFinal = isVideo && (isHeightKnown(attributes) || reportedHeight !== undefined);

  const styleFrame = (ratio: number) =>
    webView.current?.injectJavaScript(call('styleFrame', ratio));

  const handleLoadEnd = () => {
    const delay = isVideo ? VIDEO_REPORT_DELAY_MS : PAGE_REPORT_DELAY_MS;
    // The script has to stand before the call, which needs the functions it defines; `styleFrame`
    // below relies on it too.
    webView.current?.injectJavaScript(pageScript + call('fitEmbed', delay));
    // A video of unknown height is skipped here, as its ratio is still a guess: `handleMessage`
    // styles the frame at the first report.
    if (aspectRatio && isFinal) styleFrame(aspectRatio);
    setIsLoading(false);
  };

  const handleMessage = (message: string) => {
    const reported = readReportedHeight(message);
    if (!reported || isFinal) return;
    // What fills its view has no height of its own.
    const newHeight = Math.max(height, reported);
    // The height never shrinks: after 850, a report of 400 leaves 850. For a video, having any
    // reported height also makes `isFinal` true from the next render on.
    setReportedHeight(newHeight);
    // Computed from `newHeight`, because `aspectRatio` still holds the value of the current
    // render.
    if (isVideo) styleFrame(getEmbedRatio(attributes, newHeight));
  };

  const appliedHeight = heightToBeApplied(attributes, height);
  // At the limit the page has to scroll inside its frame, even if its attributes turn nested
  // scrolling off.
  const isCut = appliedHeight === MAX_EMBED_HEIGHT;
  // Limiting the width limits the height as well: with a largest height of 600 and a ratio of 0.5,
  // the frame stops at 300 by 600.
  const size = aspectRatio
    ? { aspectRatio, maxWidth: largestHeight && largestHeight * aspectRatio }
    : { height: appliedHeight };
  return (
    // Taps on the page must not reach a card around it.
    <Pressable accessible={false} testID="embed" style={[styles.frame, size]}>
      <FillWidth />
      <SitePage
        ref={webView}
        source={{ uri: src, headers: { Referer: webDomainOrigin } }}
        incognito
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={!isVimeo}
        scalesPageToFit
        setBuiltInZoomControls={false}
        scrollEnabled={!isVideo}
        nestedScrollEnabled={!isVideo && (isCut || attributes.nested_scroll_disabled !== 'true')}
        androidLayerType="hardware"
        pointerEvents="box-none"
        style={styles.page}
        onLoadEnd={handleLoadEnd}
        onMessage={({ nativeEvent }) => handleMessage(nativeEvent.data)}
        onNavigationStateChange={handleNavigation}
      />
      {isLoading && aspectRatio && (
        <EmbedRendererSkeleton width={skeletonWidth} height={skeletonWidth / aspectRatio} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', width: '100%', borderRadius: 16, overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
