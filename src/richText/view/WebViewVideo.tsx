/*
 * Builds an HTML page around a video, shows it in a web view and turns the page's messages into
 * callbacks. The outer component turns away an empty address and holds the place while the inner
 * one waits for the player library. In the inner one, messages about playing and loading stay
 * inside, an error first goes to the fallback address, and what remains reaches `onMessage`. The
 * values that go into the page are kept steady between renders, because a changed page is a
 * changed source for the web view.
 */
import { memo, Suspense, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';
import type { WebViewHandle } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { t } from '@/i18n/translate';
import type { PlayerLibrary } from '@/richText/view/video/playerLibrary';
import { useFallbackAddress } from '@/richText/view/video/useFallbackAddress';
import { useIsCovered } from '@/richText/view/video/useIsCovered';
import { useVideoAnalytics } from '@/richText/view/video/useVideoAnalytics';
import { useVideoShape } from '@/richText/view/video/useVideoShape';
import { getVideoPage } from '@/richText/view/video/videoPage';
import {
  readVideoPageMessage,
  type VideoPageMessage,
} from '@/richText/view/video/videoPageMessage';
import { loadPart } from '@/utils/loadPart';

type WebViewVideoProps = {
  uri: string;
  /** Played when `uri` fails or does not load in time. */
  fallbackUri?: string;
  isHLS?: boolean;
  thumbnail?: string;
  /** Address of a WebVTT file. */
  textTrack?: string;
  downloadEnabled?: boolean;
  /** Of the video; they shape the player. */
  width?: number;
  height?: number;
  /** In seconds. */
  startTime?: number;
  signedId?: string;
  /** Is told of "duration", "progress", "ended" and "error". Views are counted only with it. */
  onMessage?: (message: VideoPageMessage) => void;
  /** There is nothing left to try. */
  onError?: () => void;
};

/** A video in a page that is built on the device. */
export const WebViewVideo = memo(function WebViewVideo(props: WebViewVideoProps) {
  const shape = useVideoShape(props);
  if (!props.uri) return null;
  // The key gives a new address a fresh component, so no playing flag, opening time or fallback of
  // the previous video is carried over. The empty view has the video's shape, so what stands below
  // does not jump when the page arrives.
  return (
    <Suspense fallback={<View style={shape} />}>
      <WebViewVideoComponent key={props.uri} {...props} />
    </Suspense>
  );
});

/**
 * The closing `true` gives the script a plain value as its result.
 */
const PAUSE = "document.querySelector('video').pause(); true;";

let library: Promise<PlayerLibrary> | undefined;

/**
 * All videos share one promise. `use` needs the same promise on each render; a new one every time
 * would suspend the component again and again.
 */
const loadLibrary = () =>
  (library ??= loadPart(
    async () => (await import('@/richText/view/video/playerLibrary')).playerLibrary,
  ));

function WebViewVideoComponent({
  uri,
  fallbackUri,
  isHLS = false,
  thumbnail,
  textTrack,
  downloadEnabled = false,
  width,
  height,
  startTime = 0,
  signedId,
  onMessage,
  onError,
}: WebViewVideoProps) {
  const { background } = useTheme();
  const webView = useRef<WebViewHandle>(null);
  const shape = useVideoShape({ width, height });
  // Read when the layout changes, never drawn, so a ref spares a render at each play and pause.
  const isPlaying = useRef(false);
  // Stays 0 until the first layout; until then `shape` alone sets the size.
  const [frameWidth, setFrameWidth] = useState(0);
  // Taken once per mount. It makes the poster's address differ from one opening to the next, yet
  // keeps it the same across renders.
  const [openedAt] = useState(Date.now);
  const { address, reportLoaded, reportError } = useFallbackAddress(uri, fallbackUri);
  const trackProgress = useVideoAnalytics(signedId);

  useEffect(() => {
    // Holds from mount to unmount, whether or not the video is playing.
    keepScreenAwake();
    return letScreenSleep;
  }, []);

  const isCovered = useIsCovered();
  useEffect(() => {
    // Only pauses: when the cover goes away, nothing here starts the video again.
    if (isCovered) webView.current?.injectJavaScript(PAUSE);
  }, [isCovered]);

  const handleEventMessage = (message: VideoPageMessage | undefined) => {
    // A message from the page that could not be read arrives as undefined.
    if (!message) return;
    if (message.type === 'play') isPlaying.current = true;
    else if (message.type === 'pause') isPlaying.current = false;
    else if (message.type === 'loaded') reportLoaded();
    else {
      if (message.type === 'error') {
        // A true result ends the handling here, so the parent hears nothing of this error.
        // Otherwise `onError` is called first and `onMessage` gets the error after it.
        if (reportError()) return;
        onError?.();
      }
      if (message.type === 'progress') trackProgress(message);
      onMessage?.(message);
    }
  };

  // Unlike other hooks, `use` may stand in a condition, so only an HLS video waits for the
  // library.
  const html = getVideoPage({
    address,
    poster: thumbnail && `${thumbnail}?${openedAt}`,
    captions: textTrack,
    canDownload: downloadEnabled,
    library: isHLS ? use(loadLibrary()) : undefined,
    isFollowed: onMessage !== undefined,
    startTime,
  });
  // A video of 1600 by 900 in a frame 320 wide gets a height of 320 * 900 / 1600 = 180. If a side
  // is unknown or zero, there is no height and the aspect ratio of `shape` stays in force.
  const frameHeight = width && height && frameWidth ? (frameWidth * height) / width : undefined;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // The full-screen player may turn the screen; what lies below it stays as it is.
        if (!isPlaying.current) setFrameWidth(layout.width);
      }}
      style={[
        shape,
        frameHeight !== undefined && { aspectRatio: undefined, height: frameHeight },
        { backgroundColor: background.tertiary },
      ]}
    >
      <WebView
        ref={webView}
        accessibilityLabel={t('video.video')}
        source={{ html, baseUrl: buildSettings.platformOrigin }}
        originWhitelist={['*']}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction
        androidLayerType="hardware"
        scrollEnabled={false}
        setBuiltInZoomControls={false}
        style={styles.page}
        onMessage={({ nativeEvent }) => handleEventMessage(readVideoPageMessage(nativeEvent.data))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
});
