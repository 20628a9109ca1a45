/** What the video page tells. A number that the page does not know yet arrives as null. */
export type VideoPageMessage =
  | { type: 'play'; duration: number | null }
  | { type: 'pause' | 'loaded' | 'error' | 'ended' }
  | { type: 'duration'; duration: number | null }
  | VideoProgress;

export type VideoProgress = {
  type: 'progress';
  /** Percent of the whole video. */
  progress: number | null;
  /** In seconds, as is the duration. */
  currentTime: number | null;
  duration: number | null;
};

/** Any page that the view shows may post; what is no message of the video page counts as nothing. */
export const readVideoPageMessage = (text: string): VideoPageMessage | undefined => {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
};
