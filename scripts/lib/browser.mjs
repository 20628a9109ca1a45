import { existsSync } from 'node:fs';
import { delimiter } from 'node:path';

import { bin, run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => `${folder}/${name}`)).find(existsSync);
}

async function fromPlaywright() {
  const { chromium } = await import('@playwright/test');
  return existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined;
}

/** The path of a Chromium: the one named by CHROMIUM, the machine's, or one installed now. */
export async function findBrowser() {
  const found = process.env.CHROMIUM ?? onPath() ?? (await fromPlaywright());
  if (found) return found;

  console.log('Installing a browser for the tests…');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await run('apt-get', ['update'], { capture: true });
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    // Without a font of its own a machine draws emoji as empty boxes.
    const packages = ['chromium', 'fonts-noto-color-emoji'];
    await run('apt-get', ['install', '-y', ...packages], { capture: true, env });
  }
  if (!onPath()) await run(bin('playwright'), ['install', 'chromium'], { capture: true });

  const installed = onPath() ?? (await fromPlaywright());
  if (!installed) {
    console.error('No Chromium found. Install one, or name it in the variable CHROMIUM.');
    process.exit(1);
  }
  return installed;
}
