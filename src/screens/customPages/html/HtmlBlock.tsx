/*
 * Draws a block of HTML in a web view and sizes it by what the page says about itself. The page
 * goes in as one document, and its messages come back to receive, which either opens another
 * screen or address, or updates the height, the single-frame flag and the loading flag. The page
 * is drawn from the start but stays transparent under a spinner until a message shows that it is
 * there.
 */
import { useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { namesVideoSite } from '@/richText/document/videoSites';
import type { PageMessage } from '@/screens/webPages/pageMessage';

import { useOpenPage } from '../useOpenPage';
import { AdminHtml, callHtml } from './AdminHtml';
import { getBlockDocument } from './blockDocument';
import { ALL_HEIGHTS, getReportedHeight } from './pageMessages';

type HtmlBlockProps = { head: string; body: string; containerHeight: number };

export function HtmlBlock({ head, body, containerHeight }: HtmlBlockProps) {
  const isDark = useColorScheme() === 'dark';
  const { openUrl } = useOpenUrl();
  const openPage = useOpenPage();
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [isSingleFrame, setIsSingleFrame] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  // With a containerHeight of 642, the block starts at 642 and a report of 800 makes it 800. A
  // single frame goes back to 642 and scrolls by itself, whatever was reported before.
  const height = isSingleFrame ? containerHeight : (reportedHeight ?? containerHeight);

  const receive = (message: PageMessage | null) => {
    // Any message of the page, even one that says nothing, means that it is there.
    if (message === null) return setIsLoading(false);
    const { type, screenId, url, isIframeOnly } = message;
    // Messages are untyped at run time, so the kind of the id is checked here; 0 and the empty
    // string pass this line and are stopped by the truth check on the next.
    const isId = typeof screenId === 'string' || typeof screenId === 'number';
    if (type === 'navigate-to-orphaned-screen' && isId && screenId) openPage(screenId);
    if (type === 'navigate-to-url' && typeof url === 'string' && url) void openUrl(url);
    if (type === 'iframe-only' && typeof isIframeOnly === 'boolean') {
      setIsSingleFrame(isIframeOnly);
      // fitBlock does not watch the height of a single frame, so this message has to end the
      // loading. A page that is no single frame stays covered until its height comes.
      if (isIframeOnly) setIsLoading(false);
    }
    const reported = type === 'height' && getReportedHeight(message, ALL_HEIGHTS);
    // Heights that arrive for a single frame are dropped; so are unusable ones, which leave the
    // spinner in place too.
    if (reported && !isSingleFrame) {
      setReportedHeight(reported);
      setIsLoading(false);
    }
  };

  return (
    <View testID="custom-html" style={[styles.block, { height }]}>
      <View style={[styles.block, { height, opacity: isLoading ? 0 : 1 }]}>
        <AdminHtml
          html={getBlockDocument(head, body)}
          fit={callHtml('fitBlock', namesVideoSite(body))}
          isPersonal
          javaScriptEnabled
          domStorageEnabled
          bounces={false}
          overScrollMode="never"
          scrollEnabled={isSingleFrame}
          nestedScrollEnabled={isSingleFrame}
          style={styles.page}
          onMessage={receive}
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
