/*
 * Plays a video in the browser's own video element, with the same props as on a phone. The
 * element's events drive the callbacks and the time that the captions follow, while an effect
 * carries isPaused to the element.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { Captions } from './Captions';
import type { VideoPlayerProps } from './types';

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
  const video = useRef<HTMLVideoElement>(null);
  const [currentTime, setCurrentTime] = useState(0);

  // A new address leaves the element paused, so play has to be called again; that is why uri is
  // among the dependencies.
  useEffect(() => {
    if (isPaused) video.current?.pause();
    // A browser may want a touch first; the controls are there for it.
    else if (isPaused === false) video.current?.play().catch(() => {});
  }, [uri, isPaused]);

  useEffect(() => {
    const element = video.current;
    // After leaving, fullscreenElement is null, so the comparison gives false.
    const report = () => onFullscreenChange?.(document.fullscreenElement === element);
    element?.addEventListener('fullscreenchange', report);
    return () => element?.removeEventListener('fullscreenchange', report);
  }, [onFullscreenChange]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri || undefined}
        controls
        playsInline
        style={videoStyle}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) => {
          onLoad?.({ duration, width: videoWidth, height: videoHeight });
          // The position can be set only now with effect on a known length, as the metadata has
          // arrived.
          if (startTime > 0 && video.current) video.current.currentTime = startTime;
        }}
        onError={onError}
        onTimeUpdate={({ currentTarget }) => {
          setCurrentTime(currentTarget.currentTime);
          // The element itself serves as the progress, since it has currentTime and duration, both
          // in seconds.
          if (!currentTarget.paused) onProgress?.(currentTarget);
        }}
      />
      {captionsUri ? (
        <Captions uri={captionsUri} isOn={areCaptionsOn} currentTime={currentTime} />
      ) : null}
    </View>
  );
}

const videoStyle = { width: '100%', height: '100%', objectFit: 'contain' } as const;
