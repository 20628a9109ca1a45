import { memo, useState } from 'react';

import { useHaptics } from '@/components/sheets/useHaptics';
import { VideoPlayer } from '@/device/videoPlayer/VideoPlayer';
import type { VideoPageMessage } from '@/richText/view/video/videoPageMessage';

import { readAttribute, type TagProps } from './tagProps';
import { WebViewVideo } from './WebViewVideo';

type VideoRendererProps = TagProps<'video'> & {
  /** In seconds. */
  startTime?: number;
  /** Is told of "duration", "progress", "ended" and "error"; the first listener stays. */
  onMessage?: (message: VideoPageMessage) => void;
};

/** A video that plays where it stands: in a page, or in the system's player if the page fails. */
export const VideoRenderer = memo(
  function VideoRenderer({ tnode: { attributes }, startTime, onMessage }: VideoRendererProps) {
    const [hasPageFailed, setHasPageFailed] = useState(false);
    const haptics = useHaptics();
    const src = readAttribute(attributes.src);
    const captions = readAttribute(attributes.webvttfile);

    if (hasPageFailed) {
      return (
        <VideoPlayer
          uri={src}
          isPaused
          startTime={startTime}
          captionsUri={captions}
          onLoad={({ duration }) => onMessage?.({ type: 'duration', duration })}
          onProgress={({ currentTime, duration }) => {
            // A live stream has no length, and so no end to reach.
            const progress = duration > 0 ? (currentTime / duration) * 100 : 0;
            if (progress >= 100) onMessage?.({ type: 'ended' });
            else onMessage?.({ type: 'progress', progress, currentTime, duration });
          }}
          onFullscreenChange={haptics.selection}
          style={{ width: '100%', height: 200 }}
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
        startTime={startTime}
        signedId={readAttribute(attributes.signed_id) || undefined}
        onMessage={(message) => {
          if (message.type === 'error') setHasPageFailed(true);
          onMessage?.(message);
        }}
      />
    );
  },
  (before, after) =>
    before.tnode.attributes.src === after.tnode.attributes.src &&
    before.tnode.attributes.webvttfile === after.tnode.attributes.webvttfile,
);
