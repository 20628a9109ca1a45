import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

// A screen that may sleep is no reason to disturb anybody: refusals are dropped.
const ignore = () => {};

/**
 * Who gives no name shares one request: asking twice changes nothing, the first release ends it. A
 * named request lasts until its own release.
 */
export const keepScreenAwake = (name?: string) => void activateKeepAwakeAsync(name).catch(ignore);

export const letScreenSleep = (name?: string) => void deactivateKeepAwake(name).catch(ignore);
