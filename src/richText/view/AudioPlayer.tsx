/*
 * Shows one sound with a play button, a seek bar, the time and a button for the speed. The outer
 * component only keeps a count of attempts and builds a key from it; the inner one gets its state
 * and actions from useSound. Since the key holds the address and the attempt, a change of either
 * throws the inner player away and starts with a fresh one.
 */
import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { LoadFailure } from '@/components/containers/LoadFailure';
import { useHaptics } from '@/components/sheets/useHaptics';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import { getPlaybackTime } from '@/richText/view/audio/playbackTime';
import { PlayerButton } from '@/richText/view/audio/PlayerButton';
import { Slider } from '@/richText/view/audio/Slider';
import { useSound } from '@/richText/view/audio/useSound';

/**
 * A redraw from the parent happens only for another audioUrl or isUploadingPreview. A change of
 * the other props alone is not shown until one of these changes too.
 */
type AudioPlayerProps = {
  audioUrl: string;
  /**
   * Shown above the seek bar unless the sound is a voice note, and also passed to useSound; an
   * empty name is passed there as undefined.
   */
  fileName?: string;
  isVoiceNote?: boolean;
  /** The file is on its way to the server and not to be played yet. */
  isUploadingPreview?: boolean;
  shouldShowPlaybackSpeed?: boolean;
};

/** Plays one sound. Lists recycle their rows, so another address gets a player of its own. */
export const AudioPlayer = memo(
  function AudioPlayer(props: AudioPlayerProps) {
    // After a failure the key goes from "0 a.mp3" to "1 a.mp3", which remounts the player and so
    // loads the sound anew.
    const [attempt, setAttempt] = useState(0);
    const tryAgain = () => setAttempt(attempt + 1);
    return <Player key={`${attempt} ${props.audioUrl}`} {...props} onRetry={tryAgain} />;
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
  onRetry,
}: AudioPlayerProps & { onRetry: () => void }) {
  const haptics = useHaptics();
  const sound = useSound(audioUrl, fileName || undefined);

  // Has to stay below the hooks, because React needs the same hooks in the same order at each
  // render.
  if (sound.hasFailed) return <LoadFailure onRetry={onRetry} style={styles.failure} />;

  // The haptic comes first, so the press is felt without waiting for the playback promise.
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

/**
 * Fades the dash in front of the time once the position leaves 0. Only the opacity changes, so the
 * dash keeps its place and the time does not jump.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 200 } as const;

/**
 * The speed has a fixed width for a like reason as the digits: going from "1x" to "1.2x" must not
 * shorten the seek bar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  failure: { minHeight: scale(32), paddingHorizontal: 16 },
  middle: { flex: 1, gap: 4 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  slider: { flex: 1 },
  time: { flexDirection: 'row' },
  // Digits of one width: the seek bar beside them keeps its length.
  digits: { fontVariant: ['tabular-nums'] },
  speed: { width: 52 },
});
