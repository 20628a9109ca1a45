import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useHaptics } from '@/components/sheets/useHaptics';
import { Display } from '@/components/typography/Display';
import { getPlaybackTime } from '@/richText/view/audio/playbackTime';
import { PlayerButton } from '@/richText/view/audio/PlayerButton';
import { Slider } from '@/richText/view/audio/Slider';
import { useSound } from '@/richText/view/audio/useSound';

type AudioPlayerProps = {
  audioUrl: string;
  fileName?: string;
  isVoiceNote?: boolean;
  /** The file is on its way to the server and not to be played yet. */
  isUploadingPreview?: boolean;
  shouldShowPlaybackSpeed?: boolean;
};

/** Plays one sound. Lists recycle their rows, so another address gets a player of its own. */
export const AudioPlayer = memo(
  function AudioPlayer(props: AudioPlayerProps) {
    return <Player key={props.audioUrl} {...props} />;
  },
  (before, after) =>
    before.audioUrl === after.audioUrl && before.isUploadingPreview === after.isUploadingPreview,
);

function Player({
  audioUrl,
  fileName,
  isVoiceNote = false,
  isUploadingPreview = false,
  shouldShowPlaybackSpeed = true,
}: AudioPlayerProps) {
  const haptics = useHaptics();
  const sound = useSound(audioUrl);

  const playSound = () => {
    haptics.light();
    void sound.togglePlayback();
  };
  return (
    <View style={styles.row}>
      <PlayerButton
        name={sound.isPlaying ? 'PAUSE' : 'PLAY'}
        isLoading={isUploadingPreview || !sound.isLoaded}
        onPress={playSound}
      />
      <View style={styles.middle}>
        {fileName && !isVoiceNote ? (
          <Display type="footnote-semibold" textAlign="left" numberOfLines={1}>
            {fileName}
          </Display>
        ) : null}
        <View style={styles.progress}>
          <Slider
            containerStyle={styles.slider}
            maximumValue={sound.duration}
            value={sound.position}
            onSlidingComplete={sound.seek}
          />
          <View style={styles.time}>
            <Animated.View style={{ ...fading, opacity: sound.position > 0 ? 1 : 0 }}>
              <Display type="footnote">–</Display>
            </Animated.View>
            <Display type="footnote" style={styles.digits}>
              {getPlaybackTime(sound.position, sound.duration)}
            </Display>
          </View>
        </View>
      </View>
      {shouldShowPlaybackSpeed && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          onPress={sound.changeSpeed}
          style={styles.speed}
        >
          <Display type="body">{`${sound.speed}x`}</Display>
        </TouchableOpacity>
      )}
    </View>
  );
}

const fading = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { flex: 1, gap: 4 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  slider: { flex: 1 },
  time: { flexDirection: 'row' },
  // Digits of one width: the seek bar beside them keeps its length.
  digits: { fontVariant: ['tabular-nums'] },
  speed: { width: 52 },
});
