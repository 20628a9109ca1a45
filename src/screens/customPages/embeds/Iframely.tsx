/*
 * Shows the markup in a web view and fits the view's height to it. The markup is first read for a
 * height to start with; then the script in the page posts what it measures, and onMessage keeps
 * the greatest height so far.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { webDomainOrigin } from '@/config/addresses/webOrigin';
import { callPage } from '@/device/webView/callPage';
import { ForeignHtml } from '@/device/webView/ForeignHtml';
import { limitHeight, MAX_EMBED_HEIGHT } from '@/richText/view/embeds/maxHeight';

import { useHtmlLinks } from '../html/useHtmlLinks';
import { EMBED_SCRIPT, getMarkupDocument, readMarkup } from './embedMarkup';
import { readEmbedHeight } from './embedMessage';
import pageScript from './page/measure.packed' with { type: 'text' };
import type * as Page from './page/measure.page';

/**
 * The packed script comes first because the call behind it needs what that script defines.
 */
const script = pageScript + callPage<typeof Page>()('measureMarkup', EMBED_SCRIPT);

/**
 * Shown while the state is 0. The state does not hold this number, so a first report of 300 brings
 * the view down from 600 to 300, and a later 200 leaves it there.
 */
const USUAL_HEIGHT = 600;

/** Markup of an embedding service, as high as it turns out to be. */
export function Iframely({ html }: { html: string }) {
  const markup = readMarkup(html);
  // Only the first render reads this value. Embed keys the component by its markup, so other
  // markup starts afresh.
  const [height, setHeight] = useState(limitHeight(markup.height));
  const openLink = useHtmlLinks();
  // At the limit the content may be longer than the view, so only then may it scroll inside.
  const isCut = height === MAX_EMBED_HEIGHT;
  return (
    <View
      testID="embed-markup"
      style={{ height: height || USUAL_HEIGHT, paddingBottom: markup.paddingBottom }}
    >
      <ForeignHtml
        html={getMarkupDocument(html)}
        baseUrl={webDomainOrigin}
        script={script}
        update=""
        incognito
        javaScriptEnabled
        domStorageEnabled
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        scrollEnabled={isCut}
        nestedScrollEnabled={isCut}
        setBuiltInZoomControls={false}
        style={styles.page}
        onLink={openLink}
        onMessage={(message) => {
          // A message without a usable height reads as 0 and so changes nothing.
          const reported = readEmbedHeight(message);
          setHeight((current) => Math.max(current, reported));
        }}
        onError={() => console.warn('An embed could not be loaded')}
      />
    </View>
  );
}

// Such markup counts on the white that browsers draw behind it.
const styles = StyleSheet.create({ page: { backgroundColor: '#fff' } });
