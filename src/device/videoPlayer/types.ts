import type { StyleProp, ViewStyle } from 'react-native';

/** A video with the system's own controls. It goes on playing while the app is in the background. */
export type VideoPlayerProps = {
  uri: string;
  /** Absent: the member starts and stops it. */
  isPaused?: boolean;
  /** In seconds; zero or absent means the beginning. */
  startTime?: number;
  /** Address of a WebVTT file. */
  captionsUri?: string;
  /** Without it a button over the picture lets the member choose; captions start off. */
  areCaptionsOn?: boolean;
  onLoad?: (video: { duration: number; width: number; height: number }) => void;
  /** Both in seconds. */
  onProgress?: (progress: { currentTime: number; duration: number }) => void;
  /** The video can't be played, or no more of it. */
  onError?: () => void;
  onFullscreenChange?: (isFullscreen: boolean) => void;
  style?: StyleProp<ViewStyle>;
};
