/*
 * Plays a video with Expo's player and view, and turns the player's events into the callbacks of
 * its props. Time updates feed the captions, but reach onProgress only while the film runs.
 * Control goes the other way in an effect, from the isPaused prop to the player.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { buildSettings } from '../buildSettings/buildSettings';
import { Captions } from './Captions';
import type { VideoPlayerProps } from './types';

const REPORT_INTERVAL_SECONDS = 0.25;

export function VideoPlayer({
  uri,
  isPaused,
  startTime = 0,
  captionsUri,
  areCaptionsOn,
  onLoad,
  onProgress,
  onError,
  onFullscreenChange,
  style,
}: VideoPlayerProps) {
  const [currentTime, setCurrentTime] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  // An empty address gives a null source, so the player exists with nothing loaded. The system's
  // playback controls show the title.
  const source = uri ? { uri, metadata: { title: buildSettings.appName } } : null;
  const player = useVideoPlayer(source, (created) => {
    created.staysActiveInBackground = true;
    // Without an interval expo-video sends no time updates, and captions and progress would stand
    // still.
    created.timeUpdateEventInterval = REPORT_INTERVAL_SECONDS;
    // Without the controls on a locked phone the system ends the film after some minutes. A film that
    // nobody has played yet needs none.
    created.addListener('playingChange', (change) => {
      if (change.isPlaying) created.showNowPlayingNotification = true;
    });
  });

  // The test for false matters: an absent isPaused must neither start nor stop the film, as the
  // controls decide then.
  useEffect(() => {
    if (isPaused) player.pause();
    else if (isPaused === false) player.play();
  }, [player, isPaused]);

  // Leaving the app would shrink it to a small window of a film that stands still.
  useEventListener(player, 'playingChange', (change) => setIsPlaying(change.isPlaying));

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks }) => {
    // A source without a video track reports a size of 0 by 0.
    const { width = 0, height = 0 } = availableVideoTracks[0]?.size ?? {};
    onLoad?.({ duration, width, height });
    // seekBy takes a difference: with a startTime of 30 and the player at 2, it moves 28 seconds
    // ahead.
    if (startTime > 0) player.seekBy(startTime - player.currentTime);
  });

  useEventListener(player, 'timeUpdate', (update) => {
    setCurrentTime(update.currentTime);
    // An update that comes while the film is paused still moves the captions, but isn't reported
    // as progress.
    if (player.playing) {
      onProgress?.({ currentTime: update.currentTime, duration: player.duration });
    }
  });

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  // The last update comes a moment before the end.
  useEventListener(player, 'playToEnd', () => {
    onProgress?.({ currentTime: player.duration, duration: player.duration });
  });

  return (
    <View style={style}>
      <VideoView
        player={player}
        style={styles.video}
        contentFit="contain"
        allowsPictureInPicture
        startsPictureInPictureAutomatically={isPlaying}
        onFullscreenEnter={() => onFullscreenChange?.(true)}
        onFullscreenExit={() => onFullscreenChange?.(false)}
      />
      {captionsUri ? (
        <Captions uri={captionsUri} isOn={areCaptionsOn} currentTime={currentTime} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ video: { width: '100%', height: '100%' } });
