/*
 * Shows players for sound and video and the previews of links, mostly by handing the renderers
 * hand-made nodes with nothing but attributes. The sample video is loaded first, and the whole
 * section waits for it, including the samples that do not need it.
 */
import { use } from 'react';
import { View } from 'react-native';

import { AudioPlayer } from '@/richText/view/AudioPlayer';
import { AudioRenderer } from '@/richText/view/AudioRenderer';
import { OpenGraphRenderer } from '@/richText/view/OpenGraphRenderer';
import { VideoPreviewRenderer } from '@/richText/view/VideoPreviewRenderer';
import { VideoPreviewRendererWithBottomSheet } from '@/richText/view/VideoPreviewRendererWithBottomSheet';
import { VideoRenderer } from '@/richText/view/VideoRenderer';

import { Sample } from '../Sample';
import { loadVideo, song, voiceNote } from '../sampleMedia';
import { landscape } from '../samplePictures';

/**
 * Strings, as attributes of markup are. The ratio is about 3 to 2, since 640 / 426 is 1.502.
 */
const size = { width: '640', height: '426' };

/**
 * Started once, at module load. A promise made during rendering would be a new one on each
 * attempt, and the component would suspend again instead of finishing.
 */
const loadingVideo = loadVideo();

export function Section() {
  // Suspends until the promise settles, so a Suspense boundary has to stand above this section; a
  // failed load is thrown to the nearest error boundary. Below this line the video is a plain
  // value. The second link preview has the word "null" as title and description, a non-empty
  // string rather than a missing value.
  const video = use(loadingVideo);
  return (
    <>
      <Sample name="A sound, a voice message, and one that is on its way">
        <AudioRenderer tnode={{ attributes: { src: song, name: 'workshop-radio.mp3' } }} />
        <AudioRenderer tnode={{ attributes: { src: voiceNote, voice_message: 'true' } }} />
        <AudioPlayer audioUrl={voiceNote} isUploadingPreview shouldShowPlaybackSpeed={false} />
      </Sample>
      <Sample name="A video, and one whose address is wrong">
        <VideoRenderer tnode={{ attributes: { src: video, ...size } }} />
        <VideoRenderer tnode={{ attributes: { src: 'data:video/mp4,broken' } }} />
      </Sample>
      <Sample name="Videos that open elsewhere">
        <VideoPreviewRenderer tnode={{ attributes: { src: landscape.uri, ...size } }} />
        <View style={{ width: 200 }}>
          <VideoPreviewRendererWithBottomSheet tnode={{ attributes: { src: video, ...size } }} />
        </View>
      </Sample>
      <Sample name="Link previews">
        <OpenGraphRenderer
          tnode={{
            attributes: {
              url: 'https://kovalo.example/guides/glazing/a-long-address-that-does-not-fit',
              title: 'Glazing without tears, a guide for the very patient',
              description:
                'Everything that went wrong in eleven years at the harbour studio, and what we do about it now. With pictures of most of it, and recipes.',
            },
          }}
        />
        <OpenGraphRenderer
          tnode={{
            attributes: { url: 'https://kovalo.example', title: 'null', description: 'null' },
          }}
        />
      </Sample>
    </>
  );
}
