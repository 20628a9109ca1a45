// Measures, with the processor slowed four times, how long a first start takes until a text stands
// on the screen: signed out, and as a member who comes back, each against an empty app of the same
// framework. The runs alternate, so that whatever else the machine does meets all alike.
import { findBrowser } from './lib/browser.mjs';
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { servePlatform } from './lib/platform.mjs';

const ROUNDS = 15;
const SLOWDOWN = 4;
const EMPTY_PORT = 4401;
const APP_PORT = 4402;

await installDependencies();
const { chromium } = await import('@playwright/test');
const [app, empty] = [await bundle('web'), await bundle('web', { APP_ENTRY: 'empty' })];
const stops = await Promise.all([servePlatform(EMPTY_PORT, empty), servePlatform(APP_PORT, app)]);
const browser = await chromium.launch({ executablePath: await findBrowser() });

/** What an earlier visit has left on the device: the session, the community, the member. */
async function visitAsMember() {
  const context = await browser.newContext();
  const page = await context.newPage();
  await page.goto(`http://localhost:${APP_PORT}/mailbox`);
  await page.evaluate(async (email) => {
    const answer = await fetch('/control/sign-in', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email }),
    });
    localStorage.setItem('secure:auth-token', JSON.stringify((await answer.json()).token));
  }, 'ana@kovalo.example');
  await page.goto(`http://localhost:${APP_PORT}`);
  await page.getByText('Workbench').waitFor();
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

/** Milliseconds from the request for the page until the text stands on the screen. */
async function timeToText({ port, text, storageState }) {
  const context = await browser.newContext({
    viewport: { width: 393, height: 852 },
    storageState,
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.innerText.includes(wanted)) window.firstText = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(`http://localhost:${port}`);
  const time = await (await page.waitForFunction(() => window.firstText)).jsonValue();
  await context.close();
  return time;
}

const subjects = {
  empty: { port: EMPTY_PORT, text: 'Kovalo' },
  'sign-in': { port: APP_PORT, text: 'Welcome to Kovalo' },
  home: { port: APP_PORT, text: 'Workbench', storageState: await visitAsMember() },
};

const median = (times) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];

try {
  const times = Object.fromEntries(Object.keys(subjects).map((name) => [name, []]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [name, subject] of Object.entries(subjects)) {
      times[name].push(await timeToText(subject));
    }
  }
  const table = Object.entries(times).map(([screen, all]) => ({
    screen,
    milliseconds: Math.round(median(all)),
    'times the empty app': (median(all) / median(times.empty)).toFixed(1),
  }));
  console.table(table);
} finally {
  await browser.close();
  stops.forEach((stop) => stop());
}
