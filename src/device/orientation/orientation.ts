import { unlockAsync } from 'expo-screen-orientation';

/** Lets the screen turn with the device. */
export const unlockOrientation = () => unlockAsync();
