/*
 * Shows a page by its address, under a spinner until there is something to see. The script in the
 * page posts its height, and a report above the current height makes the block taller. The cover
 * goes with the first such report or at the end of loading, whichever comes first.
 */
import { useState } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { callPage } from '@/device/webView/callPage';
import { MAX_EMBED_HEIGHT } from '@/richText/view/embeds/maxHeight';
import { SitePage } from '@/richText/view/SitePage';

import { useContainerHeight } from '../useContainerHeight';
import { readEmbedHeight } from './embedMessage';
import pageScript from './page/measure.packed' with { type: 'text' };
import type * as Page from './page/measure.page';

const script = pageScript + callPage<typeof Page>()('measurePage');

type UrlWebViewProps = {
  url: string;
  /**
   * This is the lowest height as well as the first one, since smaller reports are dropped.
   */
  initialHeight?: number;
  allowFullscreen?: boolean;
  allowInlineMedia?: boolean;
};

/** A page of another site. It grows with its content and never shrinks. */
export function UrlWebView({
  url,
  initialHeight = 400,
  allowFullscreen = true,
  allowInlineMedia = true,
}: UrlWebViewProps) {
  const isDark = useColorScheme() === 'dark';
  const { background } = useTheme();
  // The cover takes its height from the container and not from the block, so the two can differ.
  const coverHeight = useContainerHeight();
  // Embed keys this component by its address, so another page begins at the initial height again
  // instead of keeping the last one's.
  const [height, setHeight] = useState(initialHeight);
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View testID="embed-page" style={[styles.block, { height }]}>
      <SitePage
        source={{ uri: url }}
        injectedJavaScript={script}
        incognito
        javaScriptEnabled
        domStorageEnabled
        allowsFullscreenVideo={allowFullscreen}
        allowsInlineMediaPlayback={allowInlineMedia}
        mediaPlaybackRequiresUserAction={false}
        nestedScrollEnabled={height === MAX_EMBED_HEIGHT}
        setBuiltInZoomControls={false}
        style={styles.page}
        onMessage={({ nativeEvent }) => {
          const reported = readEmbedHeight(nativeEvent.data);
          // With 400 showing, a report of 300 ends here, as does the 0 that stands for an
          // unreadable message, and the cover waits for the end of loading. A report of 900 goes
          // on to raise the block and lift the cover.
          if (reported <= height) return;
          setHeight(reported);
          setIsLoading(false);
        }}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={[styles.cover, { height: coverHeight, backgroundColor: background.primary }]}>
          <Spinner size="large" color={isDark ? '#FFFFFF' : '#000000'} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  page: { backgroundColor: 'transparent' },
  cover: {
    position: 'absolute',
    top: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
