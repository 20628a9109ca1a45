/*
 * Plays one video through a chain of two players and a failure view, with `player` naming what is
 * drawn. An error in the page leads to the system's player, an error there to the failure view,
 * and a retry from there back to the page. Both players report through `tell`, which keeps the
 * last known second in `latestTime`; `changeTo` hands that second to whatever comes next.
 */
import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/components/containers/LoadFailure';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { VideoPlayer } from '@/device/videoPlayer/VideoPlayer';
import { useIsCovered } from '@/richText/view/video/useIsCovered';
import { useVideoShape } from '@/richText/view/video/useVideoShape';
import type { VideoPageMessage } from '@/richText/view/video/videoPageMessage';

import { readAttribute, type TagProps } from './tagProps';
import { WebViewVideo } from './WebViewVideo';

type VideoRendererProps = TagProps<'video'> & {
  /** In seconds. */
  startTime?: number;
  /** Is told of "duration", "progress", "ended" and "error"; the first listener stays. */
  onMessage?: (message: VideoPageMessage) => void;
};

/**
 * A video that plays where it stands: in a page, or in the system's player if the page fails. What
 * takes over from another goes on where that one stopped.
 */
export const VideoRenderer = memo(
  function VideoRenderer({ tnode: { attributes }, startTime, onMessage }: VideoRendererProps) {
    const [player, setPlayer] = useState<'page' | 'system' | 'none'>('page');
    // Changes only at a handover. If it followed the playing video, the page that is built from it
    // would change with each report of progress.
    const [start, setStart] = useState(startTime);
    // A ref, since progress comes in while the video plays and nothing drawn depends on it.
    const latestTime = useRef(startTime);
    const isCovered = useIsCovered();
    const haptics = useHaptics();
    const { background } = useTheme();
    const src = readAttribute(attributes.src);
    const captions = readAttribute(attributes.webvttfile);
    const shape = useVideoShape(attributes);

    const changeTo = (next: typeof player) => {
      // Must be set together with the player, so that the next one begins at the last reported
      // second and not at the first `startTime`.
      setStart(latestTime.current);
      setPlayer(next);
    };
    const tell = (message: VideoPageMessage) => {
      // A progress message without a time counts as second 0.
      if (message.type === 'progress') latestTime.current = message.currentTime ?? 0;
      onMessage?.(message);
    };

    if (player === 'none') {
      return (
        <View style={[shape, styles.failure, { backgroundColor: background.tertiary }]}>
          <LoadFailure onRetry={() => changeTo('page')} />
        </View>
      );
    }
    if (player === 'system') {
      return (
        <VideoPlayer
          uri={src}
          isPaused={isCovered || undefined}
          startTime={start}
          captionsUri={captions}
          onLoad={({ duration }) => tell({ type: 'duration', duration })}
          onProgress={({ currentTime, duration }) => {
            // A live stream has no length, and so no end to reach.
            const progress = duration > 0 ? (currentTime / duration) * 100 : 0;
            // Second 30 of 120 gives 25. Second 120 of 120 gives 100 and is told as the end
            // instead of as progress, so `latestTime` keeps the second reported before it.
            if (progress >= 100) tell({ type: 'ended' });
            else tell({ type: 'progress', progress, currentTime, duration });
          }}
          onError={() => changeTo('none')}
          onFullscreenChange={haptics.selection}
          style={shape}
        />
      );
    }
    return (
      <WebViewVideo
        uri={src}
        isHLS={attributes.ishls === 'true'}
        thumbnail={readAttribute(attributes.thumbnail)}
        textTrack={captions}
        downloadEnabled={attributes.downloadenabled === 'true'}
        width={Number(attributes.width) || undefined}
        height={Number(attributes.height) || undefined}
        startTime={start}
        signedId={readAttribute(attributes.signed_id) || undefined}
        onMessage={(message) => {
          // The error is passed on as well, so the listener hears of it although the video goes on
          // in the system's player.
          if (message.type === 'error') changeTo('system');
          tell(message);
        }}
      />
    );
  },
  (before, after) =>
    before.tnode.attributes.src === after.tnode.attributes.src &&
    before.tnode.attributes.webvttfile === after.tnode.attributes.webvttfile,
);

const styles = StyleSheet.create({
  failure: { justifyContent: 'center' },
});
