import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

import { root } from './run.mjs';

const style = `#splash { position: fixed; inset: 0; z-index: 1; background: #fff; }
#splash img { position: absolute; inset: 0; margin: auto; width: 96px; height: 96px; }
@media (prefers-color-scheme: dark) { #splash { background: #000; } }`;

/** Runs in the page: the signed-in app comes beside the first scripts when a session is stored. */
function preload(href) {
  if (!localStorage.getItem('secure:auth-token')) return;
  document.head.append(
    Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
  );
}

/** Gives the built page what a phone's app has: a splash screen, there before any script. */
export function finishPage(folder) {
  const logo = readFileSync(`${root}assets/logo.png`, 'base64');
  const picture = `<img src="data:image/png;base64,${logo}" alt="">`;
  const splash = `<style>${style}</style><div id="splash">${picture}</div>`;

  const scripts = '/_expo/static/js/web/';
  const signedInApp = readdirSync(folder + scripts).find((name) => name.startsWith('SignedInApp-'));
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  writeFileSync(
    `${folder}/index.html`,
    page
      .replace('</head>', `<script>(${preload})('${scripts + signedInApp}')</script></head>`)
      .replace('<div id="root">', (start) => splash + start),
  );
}
