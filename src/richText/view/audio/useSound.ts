import { useEventListener } from 'expo';
import { type AudioStatus, setAudioModeAsync, useAudioPlayer } from 'expo-audio';
import { useEffect, useEffectEvent, useState } from 'react';

import { buildSettings } from '@/device/buildSettings/buildSettings';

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

/** The buttons on a locked phone. Without any, the system stops the sound after three minutes. */
const LOCK_SCREEN_BUTTONS = { showSeekBackward: true, showSeekForward: true };

/** The sound at an address, loaded at once and played on demand. Times are in seconds. */
export function useSound(url: string, title = buildSettings.appName) {
  const player = useAudioPlayer(url || null, { updateInterval: REPORT_INTERVAL_MS });
  const [sound, setSound] = useState(unknownSound);
  const [speed, setSpeed] = useState(1);

  const takeStatus = (status: AudioStatus) => {
    if (status.error) setSound({ ...unknownSound, hasFailed: true });
    // False also while a playing sound buffers.
    if (!status.isLoaded) return;
    const { duration, playing: isPlaying, currentTime } = status;
    if (status.didJustFinish) {
      player.pause();
      void player.seekTo(0);
      player.setActiveForLockScreen(false);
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

  // A cached sound may have loaded before the listener was added.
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
        // The library wants another mode for the buttons on a locked phone, which only Apple's need.
        interruptionMode: 'duckOthers',
      });
      if (sound.isPlaying) return player.pause();
      player.play();
      player.setActiveForLockScreen(true, { title }, LOCK_SCREEN_BUTTONS);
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
