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

/**
 * Runs in the page, for whoever has a session stored. They need the signed-in app, which comes while
 * the first scripts still run, and an answer before all else (`firstRequest/sendRequest.web.ts`).
 */
function startMember(signedInApp) {
  const token = localStorage.getItem('secure:auth-token');
  if (!token) return;
  const preload = { rel: 'preload', as: 'script', href: signedInApp, fetchPriority: 'low' };
  document.head.append(Object.assign(document.createElement('link'), preload));

  const { url, headers } = JSON.parse(localStorage.getItem('first-request') ?? '{}');
  // The token leaves only for where this page comes from.
  if (!url?.startsWith(`${location.origin}/`)) return;
  headers.Authorization = `Token ${JSON.parse(token)}`;
  window.earlyRequest = { url, headers, answer: fetch(url, { headers }) };
}

/** Gives the built page what a phone's app has: a splash screen, there before any script. */
export function finishPage(folder) {
  const logo = readFileSync(`${root}assets/logo.png`, 'base64');
  const picture = `<img src="data:image/png;base64,${logo}" alt="">`;
  const splash = `<style>${style}</style><div id="splash">${picture}</div>`;
  const signedInApp = holdBackOtherScreens(folder);
  const start = `<script>(${startMember})('${signedInApp}')</script>`;
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  writeFileSync(
    `${folder}/index.html`,
    page.replace('<div id="root">', `${splash}$&`).replace('</body>', `${start}$&`),
  );

  const firstScripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  for (const script of [...firstScripts, signedInApp]) {
    writeFileSync(folder + script, RUN_AT_ONCE + readFileSync(folder + script, 'utf8'));
  }
}
