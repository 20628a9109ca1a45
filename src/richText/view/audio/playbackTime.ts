const MINUTE = 60;

const write = (seconds: number, minuteDigits: number) => {
  const minutes = String(Math.floor(seconds / MINUTE)).padStart(minuteDigits, '0');
  return `${minutes}:${String(Math.floor(seconds % MINUTE)).padStart(2, '0')}`;
};

/** What is left of a sound that has begun, otherwise its length. Both are given in seconds. */
export const getPlaybackTime = (position: number, duration: number): string =>
  position > 0
    ? write(Math.max(0, duration - position), 1)
    : write(duration, duration < MINUTE ? 1 : 2);
