import { readFileSync, rmSync, writeFileSync } from 'node:fs';

import { holdBackOtherScreens } from './holdBack.mjs';
import { root } from './run.mjs';
import { SCRIPTS, writeParts } from './writeParts.mjs';

const style = `#splash { position: fixed; inset: 0; z-index: 1; background: #fff; }
#splash img { position: absolute; inset: 0; margin: auto; width: 96px; height: 96px; }
@media (prefers-color-scheme: dark) { #splash { background: #000; } }`;

/**
 * Runs in the page: gives the app the two functions that load the rest of its scripts. `loadPart`
 * knows the error's name and asks again.
 */
function offerScripts(signedInApp, restOfApp) {
  const load = (src) =>
    new Promise((resolve, reject) => {
      const fail = () =>
        reject(Object.assign(new Error(`${src} did not load`), { name: 'AsyncRequireError' }));
      const script = document.createElement('script');
      // In order, as the last one may need the others.
      Object.assign(script, { src, async: false, onload: resolve, onerror: fail });
      document.head.append(script);
    });
  const createLoader = (paths) => {
    let loading;
    const loadAll = async () => {
      try {
        await Promise.all(paths.map(load));
      } catch (error) {
        loading = undefined;
        throw error;
      }
    };
    return () => (loading ??= loadAll());
  };
  globalThis.loadSignedInApp = createLoader(signedInApp);
  globalThis.loadRestOfApp = createLoader(restOfApp);

  // Prefetches the signed-in app when a session is stored: after the first script, which brings the
  // function that all others call.
  document.querySelector('script[src]').onload = () => {
    if (localStorage.getItem('secure:auth-token')) globalThis.loadSignedInApp().catch(() => {});
  };
}

/** Gives the built page what a phone's app has: a splash screen, there before any script. */
export function finishPage(folder) {
  const logo = readFileSync(`${root}assets/logo.png`, 'base64');
  const picture = `<img src="data:image/png;base64,${logo}" alt="">`;
  const splash = `<style>${style}</style><div id="splash">${picture}</div>`;

  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const [tag, path] = [...page.matchAll(/<script src="([^"]+)" defer><\/script>/g)].at(-1);
  const parts = writeParts(folder, path.slice(SCRIPTS.length), readFileSync(folder + path, 'utf8'));
  rmSync(folder + path);
  const tags = parts.map((part) => tag.replace(path, part)).join('');

  const { signedInApp, restOfApp } = holdBackOtherScreens(folder);
  const offer = `<script>(${offerScripts})(${JSON.stringify(signedInApp)}, ${JSON.stringify(restOfApp)})</script>`;
  writeFileSync(
    `${folder}/index.html`,
    page.replace('<div id="root">', (start) => splash + start).replace(tag, () => tags + offer),
  );
}
