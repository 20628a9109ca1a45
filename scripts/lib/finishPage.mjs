import { readFileSync, writeFileSync } from 'node:fs';

import { holdBackOtherScreens } from './holdBack.mjs';
import { root } from './run.mjs';

/**
 * Most of what these files hold runs at once. So the engine compiles it while the file arrives, and
 * not function by function while the member waits.
 */
const RUN_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

const style = `#splash { position: fixed; inset: 0; background: #fff; }
#splash img { position: absolute; inset: 0; margin: auto; width: 96px; height: 96px; }
@media (prefers-color-scheme: dark) { #splash { background: #000; } }`;

/** Prefetches the signed-in app, while the first scripts still run, when a session is stored. */
const askFor = (signedInApp) => `<script>
if (localStorage.getItem('secure:auth-token')) document.head.append(
  Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: '${signedInApp}', fetchPriority: 'low' }));
</script>`;

/** Gives the built page what a phone's app has: a splash screen, there before any script. */
export function finishPage(folder) {
  const logo = readFileSync(`${root}assets/logo.png`, 'base64');
  const picture = `<img src="data:image/png;base64,${logo}" alt="">`;
  const splash = `<style>${style}</style><div id="splash">${picture}</div>`;
  const signedInApp = holdBackOtherScreens(folder);
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  writeFileSync(
    `${folder}/index.html`,
    page.replace('<div id="root">', `${splash}$&`).replace('</body>', `${askFor(signedInApp)}$&`),
  );

  const firstScripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  for (const script of [...firstScripts, signedInApp]) {
    writeFileSync(folder + script, RUN_AT_ONCE + readFileSync(folder + script, 'utf8'));
  }
}
