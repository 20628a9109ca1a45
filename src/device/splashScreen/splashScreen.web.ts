/** The page brings a splash screen of its own (`scripts/lib/finishPage.mjs`), which stays by itself. */
export const keepSplashScreen = async () => true;

export async function hideSplashScreen() {
  await document.fonts.ready;
  document.getElementById('splash')?.remove();
}
