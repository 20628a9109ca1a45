/** The page brings a splash screen of its own (`scripts/lib/finishPage.mjs`), which stays by itself. */
export const keepSplashScreen = async () => true;

export const hideSplashScreen = async () => document.getElementById('splash')?.remove();
