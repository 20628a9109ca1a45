import { View } from 'react-native';

import { AudioRenderer } from '@/richText/view/AudioRenderer';
import { EmbedRenderer } from '@/richText/view/embeds/EmbedRenderer';
import { useVideoShape, type VideoSize } from '@/richText/view/video/useVideoShape';
import type { VideoPageMessage } from '@/richText/view/video/videoPageMessage';
import { VideoRenderer } from '@/richText/view/VideoRenderer';

import type { LessonMedia } from './lessonMedia';

type FeaturedMediaProps = {
  media: LessonMedia;
  /** Absent until it is known: a video starts where it first stands. */
  startTime?: number;
  onMessage: (message: VideoPageMessage) => void;
};

export const FeaturedMedia = (props: FeaturedMediaProps) => (
  // A sound's player has no width of its own.
  <View style={{ width: '100%', alignItems: props.media.tag === 'audio' ? 'stretch' : 'center' }}>
    <Media {...props} />
  </View>
);

function Media({ media, startTime, onMessage }: FeaturedMediaProps) {
  if (media.tag === 'embed') return <EmbedRenderer tnode={media} />;
  if (media.tag === 'audio') return <AudioRenderer tnode={media} />;
  if (startTime === undefined) return <VideoPlace {...media.attributes} />;
  return <VideoRenderer tnode={media} startTime={startTime} onMessage={onMessage} />;
}

const VideoPlace = (size: VideoSize) => <View style={useVideoShape(size)} />;
