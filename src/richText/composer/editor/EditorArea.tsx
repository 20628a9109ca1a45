import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable as FirstTouch, StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';
import { scale } from '@/components/typography/scale';
import { readPageFonts } from '@/device/fonts/fonts';
import type { PageFont } from '@/device/fonts/types';
import { KeyboardOpener } from '@/device/keyboardOpener/KeyboardOpener';
import { WebView } from '@/device/webView/WebView';

import { editorPage } from '../editorPage/editorPage';
import type { PageMessage } from '../editorPage/messages';
import { FirstPlaceholder } from './FirstPlaceholder';
import type { EditorPageControl } from './usePageCommands';

const MIN_HEIGHT = 52;

type EditorAreaProps = {
  page: EditorPageControl;
  placeholder?: string;
  /** Nothing is written here yet. */
  isBlank: boolean;
  onMessage: (message: PageMessage) => void;
  /** Puts the text in again, as a new page has none. */
  restoreText: () => void;
  /** Stands beside the text. */
  children?: ReactNode;
};

/** The editor's page, as high as its text but for a long one, which scrolls. */
export function EditorArea({
  page: { webView, keyboardOpener, ...page },
  placeholder = '',
  isBlank,
  onMessage,
  restoreText,
  children,
}: EditorAreaProps) {
  const { labels, messaging } = useTheme();
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [textHeight, setTextHeight] = useState(MIN_HEIGHT);
  const [pageNumber, setPageNumber] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);

  const setLooks = useEffectEvent(() =>
    page.run('setLooks', {
      placeholder,
      textSize: scale(16),
      colors: { text: labels.primary, placeholder: labels.tertiary, chip: messaging.blue },
    }),
  );
  useEffect(() => setLooks(), [placeholder, labels, messaging, window, pageNumber]);

  const addFonts = useEffectEvent((fonts: PageFont[]) => page.run('addFonts', fonts));
  useEffect(() => {
    readPageFonts().then(addFonts, () => {});
  }, [pageNumber]);

  const handleMessage = (message: PageMessage) => {
    if (message.type === 'ready') {
      // A second start: a browser reloads the page when the screen moves in its stack.
      if (page.isRunning()) return replacePage();
      page.pageStarted();
    }
    if (message.type === 'settled') page.pageSettled(message);
    if (message.type === 'height') {
      setTextHeight(message.height);
      // Told as the page is first drawn, which is a moment after it has started.
      setIsDrawn(true);
    }
    onMessage(message);
  };

  /** The phone ends pages when memory is short. */
  const replacePage = () => {
    page.pageEnded();
    restoreText();
    setPageNumber((number) => number + 1);
  };

  const maxHeight = 0.3 * (window.height - insets.top - insets.bottom);
  return (
    <Animated.View style={[styles.row, followingText, { height: Math.min(textHeight, maxHeight) }]}>
      <KeyboardOpener ref={keyboardOpener} />
      {!isDrawn && isBlank && <FirstPlaceholder text={placeholder} />}
      <WebView
        key={pageNumber}
        ref={webView}
        source={{ html: editorPage }}
        originWhitelist={['*']}
        accessibilityLabel="Text Input"
        nestedScrollEnabled
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        style={styles.page}
        onMessage={({ nativeEvent }) => handleMessage(JSON.parse(nativeEvent.data))}
        onRenderProcessGone={replacePage}
      />
      {/* The page hears no touch before it has started. */}
      {!isDrawn && <FirstTouch accessible={false} onPress={page.focus} style={styles.whole} />}
      {children}
    </Animated.View>
  );
}

const followingText = {
  transitionProperty: 'height',
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  // Shrinks first when the keyboard leaves little room, so that the toolbar stays in sight.
  row: { flexDirection: 'row', flexShrink: 1, minHeight: MIN_HEIGHT },
  page: { backgroundColor: 'transparent' },
  whole: StyleSheet.absoluteFill,
});
