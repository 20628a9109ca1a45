/*
 * Shows HTML in a web view whose frame in the post follows the height that the page reports. The
 * markup is adjusted on its way in, the fit call tells the page how to measure itself, and what
 * comes back passes through receive into state. Until a usable height arrives the frame is zero
 * high, so nothing of the page shows.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { namesVideoSite } from '@/richText/document/videoSites';
import type { PageMessage } from '@/screens/webPages/pageMessage';

import { AdminHtml, callHtml } from './AdminHtml';
import { DOCUMENT_HEIGHTS, getReportedHeight } from './pageMessages';

/** What a page that always fills its view gets of the screen. */
const OWN_SCROLL_SHARE = 0.6;

/** A live form tells its height only when it is asked to. */
const withFormHeight = (html: string) =>
  html.includes('data-tf-live')
    ? html.replace('></div>', ' data-tf-on-height-changed="onHeightChange"></div>')
    : html;

/** HTML of administrators in the body of a post, as high as its content. */
export function CustomHTMLRenderer({ html }: { html: string }) {
  const { height: windowHeight } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const [hasOwnScroll, setHasOwnScroll] = useState(false);
  // A page that is a single frame gets a fixed part of the window instead: 0.6 of 800 is 480.
  const height = hasOwnScroll ? windowHeight * OWN_SCROLL_SHARE : contentHeight;

  const receive = (message: PageMessage | null) => {
    if (message?.type === 'iframe-only') setHasOwnScroll(message.isIframeOnly === true);
    const reported = message && getReportedHeight(message, DOCUMENT_HEIGHTS);
    // No message, or a height that is missing, zero or not finite, leaves the last height
    // standing.
    if (!reported) return;
    if (message.type === 'height') setContentHeight(reported);
    if (message.type === 'typeform-height') {
      // A form may only grow the frame: 500 and then 300 stays 500, whereas a plain height report
      // may also shrink it.
      setContentHeight((current) => Math.max(current, reported));
    }
  };

  return (
    <View testID="post-html" style={[styles.frame, { height }]}>
      <AdminHtml
        html={withFormHeight(html.replace('src="//', 'src="https://'))}
        fit={callHtml('fitInline', namesVideoSite(html), html.includes('embed'))}
        isPersonal
        mediaPlaybackRequiresUserAction
        scrollEnabled={hasOwnScroll}
        nestedScrollEnabled={hasOwnScroll}
        style={styles.page}
        onMessage={receive}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  page: { backgroundColor: 'transparent' },
});
