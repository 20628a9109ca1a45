import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

// A screen that may sleep is no reason to disturb anybody: refusals are dropped.
const ignore = () => {};

/** One request for the whole app: asking twice changes nothing, the first release ends it. */
export const keepScreenAwake = () => void activateKeepAwakeAsync().catch(ignore);

export const letScreenSleep = () => void deactivateKeepAwake().catch(ignore);
