// Measures, with the processor slowed four times, how long the app takes to its first text: signed
// out, and signed in with a stored token, each against an empty app of the same framework.
// The runs alternate, so that whatever else the machine does meets all of them alike.
import { mkdirSync, writeFileSync } from 'node:fs';

import { findBrowser } from './lib/browser.mjs';
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { servePlatform } from './lib/platform.mjs';
import { root } from './lib/run.mjs';

const ROUNDS = 9;
const SLOWDOWN = 4;
const EMPTY_PORT = 4401;
const APP_PORT = 4402;

await installDependencies();
const { chromium } = await import('@playwright/test');
const [app, empty] = [await bundle('web'), await bundle('web', { APP_ENTRY: 'empty' })];

const stops = await Promise.all([servePlatform(EMPTY_PORT, empty), servePlatform(APP_PORT, app)]);
const browser = await chromium.launch({ executablePath: await findBrowser() });

/** Milliseconds from the request for the page until the text stands on the screen. */
async function timeToText({ port, text, prepare }) {
  const context = await browser.newContext({ viewport: { width: 393, height: 852 } });
  const page = await context.newPage();
  const origin = `http://bench.localhost:${port}`;
  // A phone has the app's code on it: the start is measured, not the download.
  await page.goto(origin);
  await prepare?.(page);
  await page.getByText(text).first().waitFor();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.innerText.includes(wanted)) window.firstText = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(origin);
  const time = await (await page.waitForFunction(() => window.firstText)).jsonValue();
  await context.close();
  return time;
}

async function signIn(page) {
  const email = 'ana@kovalo.example';
  await page.getByTestId('input-email').fill(email);
  await page.getByTestId('button-continue').click();
  await page.getByTestId('code-input').waitFor();
  const { code } = await page.evaluate(
    (address) =>
      fetch('/control/code', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ email: address }),
      }).then((answer) => answer.json()),
    email,
  );
  await page.getByTestId('code-input').fill(code);
}

const subjects = {
  empty: { port: EMPTY_PORT, text: 'Kovalo' },
  'sign-in': { port: APP_PORT, text: 'Welcome to Kovalo' },
  home: { port: APP_PORT, text: 'Makers Loft', prepare: signIn },
};

const median = (times) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];

try {
  const times = Object.fromEntries(Object.keys(subjects).map((name) => [name, []]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [name, subject] of Object.entries(subjects)) {
      times[name].push(await timeToText(subject));
    }
  }
  const base = median(times.empty);
  const table = Object.entries(times).map(([name, all]) => ({
    screen: name,
    milliseconds: Math.round(median(all)),
    'times the empty app': (median(all) / base).toFixed(1),
  }));
  console.table(table);
  mkdirSync(`${root}.cache`, { recursive: true });
  writeFileSync(`${root}.cache/bench.json`, JSON.stringify(table, null, 2));
} finally {
  await browser.close();
  stops.forEach((stop) => stop());
}
