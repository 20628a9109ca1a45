import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebView } from '@/device/webView/WebView';
import { limitHeight, MAX_EMBED_HEIGHT } from '@/richText/view/embeds/maxHeight';
import { getHtmlSource } from '@/screens/shared/customHtml/htmlSource';

import { EMBED_SCRIPT, getMarkupDocument, readMarkup } from './embedMarkup';
import { readEmbedHeight } from './embedMessage';
import { getMarkupScript } from './embedScripts';

const USUAL_HEIGHT = 600;

/** Markup of an embedding service, as high as it turns out to be. */
export function Iframely({ html }: { html: string }) {
  const markup = readMarkup(html);
  const [height, setHeight] = useState(limitHeight(markup.height));
  const isCut = height === MAX_EMBED_HEIGHT;
  return (
    <View
      testID="embed-markup"
      style={{ height: height || USUAL_HEIGHT, paddingBottom: markup.paddingBottom }}
    >
      <WebView
        source={getHtmlSource(getMarkupDocument(html))}
        isForeign
        injectedJavaScript={getMarkupScript(EMBED_SCRIPT)}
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
        onMessage={({ nativeEvent }) => {
          const reported = readEmbedHeight(nativeEvent.data);
          setHeight((current) => Math.max(current, reported));
        }}
        onError={() => console.warn('An embed could not be loaded')}
      />
    </View>
  );
}

// Such markup counts on the white that browsers draw behind it.
const styles = StyleSheet.create({ page: { backgroundColor: '#fff' } });
