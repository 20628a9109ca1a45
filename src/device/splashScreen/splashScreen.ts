import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The splash screen stays until the first screen is ready. */
export const keepSplashScreen = () => preventAutoHideAsync();

export const hideSplashScreen = () => hideAsync();
