/** How far the platform's clock is ahead of the phone's, or behind; unknown before the first answer. */
let difference: number | undefined;

/**
 * Takes the `Date` header of an answer. It counts whole seconds and is as old as the answer's way
 * here, so the time below is never later than the platform's.
 */
export function notePlatformTime(date: string | null | undefined) {
  const time = Date.parse(date ?? '');
  if (time) difference = time - Date.now();
}

/** The platform's time: ages of its records can't be told by the phone's clock. */
export const getPlatformTime = () =>
  difference === undefined ? undefined : Date.now() + difference;
