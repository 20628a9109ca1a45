import { useEventListener } from 'expo';
import { type AudioStatus, setAudioModeAsync, useAudioPlayer } from 'expo-audio';
import { useEffect, useEffectEvent, useState } from 'react';

const REPORT_INTERVAL_MS = 250;

/** Speeds take turns in this order. */
const PLAYBACK_SPEEDS = [0.7, 1, 1.2, 1.5, 1.8, 2];

const unknownSound = {
  isLoaded: false,
  hasFailed: false,
  isPlaying: false,
  position: 0,
  duration: 0,
};

/** The sound at an address, loaded at once and played on demand. Times are in seconds. */
export function useSound(url: string) {
  const player = useAudioPlayer(url || null, { updateInterval: REPORT_INTERVAL_MS });
  const [sound, setSound] = useState(unknownSound);
  const [speed, setSpeed] = useState(1);

  const takeStatus = (status: AudioStatus) => {
    if (status.error) setSound({ ...unknownSound, hasFailed: true });
    // Also while a sound that plays waits for more data.
    if (!status.isLoaded) return;
    const { duration, playing: isPlaying, currentTime } = status;
    if (status.didJustFinish) {
      player.pause();
      void player.seekTo(0);
    }
    setSound(({ position }) => ({
      isLoaded: true,
      hasFailed: false,
      isPlaying,
      duration,
      position: status.didJustFinish ? 0 : isPlaying ? currentTime : position,
    }));
  };
  useEventListener(player, 'playbackStatusUpdate', takeStatus);

  // A sound at hand has loaded, and said so, before anybody listened.
  const takeFirstStatus = useEffectEvent(() => {
    if (player.isLoaded) takeStatus(player.currentStatus);
  });
  useEffect(() => {
    takeFirstStatus();
  }, [player]);

  return {
    ...sound,
    speed,

    async togglePlayback() {
      await setAudioModeAsync({
        playsInSilentMode: true,
        shouldPlayInBackground: true,
        interruptionMode: 'duckOthers',
      });
      if (sound.isPlaying) player.pause();
      else player.play();
    },

    async seek(position: number) {
      await player.seekTo(position);
      setSound((current) => ({ ...current, position }));
    },

    changeSpeed() {
      const next = PLAYBACK_SPEEDS[(PLAYBACK_SPEEDS.indexOf(speed) + 1) % PLAYBACK_SPEEDS.length]!;
      player.setPlaybackRate(next, 'high');
      setSpeed(next);
    },
  };
}
