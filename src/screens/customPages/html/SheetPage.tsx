/*
 * Lays out HTML inside the sheet's scroll view, either as high as the page reports or as high as
 * the sheet allows. What the HTML contains decides the document, the fit call, the colours and the
 * Android layer before anything loads; the messages of the page then settle its height and whether
 * it is a single frame. A whole document scrolls by itself from the start, since fitWholeDocument
 * reports nothing.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, useColorScheme, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { namesVideoSite } from '@/richText/document/videoSites';
import type { PageMessage } from '@/screens/webPages/pageMessage';

import { AdminHtml, callHtml } from './AdminHtml';
import { getSheetDocument, isFullDocument, isVimeoLiveEvent } from './htmlDocument';
import { ALL_HEIGHTS, getReportedHeight } from './pageMessages';

/**
 * Taken off the height of the page to leave room for the row with the Done button.
 */
const HEADER_HEIGHT = 50;
const LIVE_EVENT_HEIGHT = 800;

/** The page in the sheet: as high as its content, or filling the sheet when it scrolls by itself. */
export function SheetPage({ html }: { html: string }) {
  const isDark = useColorScheme() === 'dark';
  const { top, bottom } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const [reportedHeight, setReportedHeight] = useState<number>();
  const [isIframeOnly, setIsIframeOnly] = useState(false);

  const isDocument = isFullDocument(html);
  const hasLiveEvent = isVimeoLiveEvent(html);
  // Forms and videos are drawn on a hardware layer on Android, anything else on a software one.
  const isHeavy = html.includes('typeform') || namesVideoSite(html);
  const hasOwnScroll = isIframeOnly || isDocument;
  // The 0.9 has to match the 90% snap point of the sheet. In a window 800 high with a top inset of
  // 40, this leaves 720 - 40 - 50 = 630.
  const sheetHeight = windowHeight * 0.9 - top - HEADER_HEIGHT;
  // Until a fragment reports its height it fills the sheet, so the page has room to lay itself
  // out.
  const height = hasOwnScroll ? sheetHeight : (reportedHeight ?? sheetHeight);

  const receive = (message: PageMessage | null) => {
    if (message?.type === 'iframe-only' && typeof message.isIframeOnly === 'boolean') {
      setIsIframeOnly(message.isIframeOnly);
    }
    const reported = message?.type === 'height' && getReportedHeight(message, ALL_HEIGHTS);
    // fitSheet reports heights even for a single frame, so they are held back here. One that slips
    // in before the flag is drawn does no harm, as the height of such a page does not use it.
    if (reported && !isIframeOnly) setReportedHeight(reported);
  };

  // The outer view stops scrolling for a fragment that is a single frame, which leaves the
  // gestures to the frame. For a whole document it stays on, next to the scrolling of the page.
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
        <AdminHtml
          html={getSheetDocument(html)}
          fit={isDocument ? callHtml('fitWholeDocument') : callHtml('fitSheet', hasLiveEvent)}
          hasOwnColors={isDocument}
          domStorageEnabled
          mediaPlaybackRequiresUserAction
          androidLayerType={isHeavy ? 'hardware' : 'software'}
          scrollEnabled={hasOwnScroll}
          nestedScrollEnabled={hasOwnScroll}
          forceDarkOn={isDark && !isDocument}
          // A whole document counts on the white that browsers draw behind it.
          style={[styles.page, isDocument && styles.white]}
          onMessage={receive}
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
