import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

// Failures are ignored: the screen may just go to sleep.
const ignore = () => {};

/**
 * Calls without a name share one request, which the first `letScreenSleep` ends. A named request
 * lasts until its own release.
 */
export const keepScreenAwake = (name?: string) => void activateKeepAwakeAsync(name).catch(ignore);

export const letScreenSleep = (name?: string) => void deactivateKeepAwake(name).catch(ignore);
