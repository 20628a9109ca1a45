import { existsSync } from 'node:fs';
import { delimiter } from 'node:path';

import { bin, run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const SHELL = 'chromium-headless-shell';

function onPath(wanted = names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => wanted.map((name) => `${folder}/${name}`)).find(existsSync);
}

async function installPackage(name) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  await run('apt-get', ['update'], { capture: true });
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  // Without a font of its own a machine draws emoji as empty boxes.
  const packages = [name, 'fonts-noto-color-emoji'];
  await run('apt-get', ['install', '-y', ...packages], { capture: true, env });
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
  await installPackage('chromium');
  if (!onPath()) await run(bin('playwright'), ['install', 'chromium'], { capture: true });

  const installed = onPath() ?? (await fromPlaywright());
  if (!installed) {
    console.error('No Chromium found. Install one, or name it in the variable CHROMIUM.');
    process.exit(1);
  }
  return installed;
}

/**
 * The browser for tests: Chromium without the window around the page, where there is one. A test
 * takes a third less of the processor's time in it.
 */
export async function findTestBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  if (!onPath([SHELL])) await installPackage(SHELL);
  return onPath([SHELL]) ?? findBrowser();
}
