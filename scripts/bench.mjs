// Measures, with the processor slowed four times and nothing cached, how long a start takes until a
// text stands on the screen: signed out, and as a member who comes back, each against an empty app
// of the same framework; once straight from this machine and once over a phone's line. The runs
// alternate, so that whatever else the machine does meets all alike. Then, how a large feed opens
// and scrolls, and how soon a message that one sends stands in its room and a home tab opens.
import { bundle } from './lib/build.mjs';
import { openBrowser } from './lib/devtools.mjs';
import { installDependencies } from './lib/install.mjs';
import { measureFeed } from './lib/measureFeed.mjs';
import { measureSending } from './lib/measureSending.mjs';
import { measureStart, PHONE_LINE } from './lib/measureStart.mjs';
import { measureTabs } from './lib/measureTabs.mjs';
import { checkOptions } from './lib/options.mjs';
import { servePlatform } from './lib/platform.mjs';

const ROUNDS = 15;
const FEED_ROUNDS = 3;
const EMPTY_PORT = 4401;
const APP_PORT = 4402;

checkOptions('npm run bench');
await installDependencies();
const [app, empty] = [await bundle('web'), await bundle('web', { APP_ENTRY: 'empty' })];
const stops = await Promise.all([servePlatform(EMPTY_PORT, empty), servePlatform(APP_PORT, app)]);
const browser = await openBrowser();

/** What an earlier visit has left on the device: the session, the community, the member. */
async function visitAsMember() {
  const answer = await fetch(`http://localhost:${APP_PORT}/control/sign-in`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'ana@kovalo.example' }),
  });
  const stored = { 'secure:auth-token': JSON.stringify((await answer.json()).token) };
  return (await measureStart(browser, { port: APP_PORT, text: 'Workbench', stored })).stored;
}

const subjects = {
  'empty app': { port: EMPTY_PORT, text: 'Kovalo' },
  'sign-in': { port: APP_PORT, text: 'Welcome to Kovalo' },
  home: { port: APP_PORT, text: 'Workbench', stored: await visitAsMember() },
};
const lines = { 'this machine': undefined, "a phone's line": PHONE_LINE };

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

try {
  const runs = Object.entries(lines).flatMap(([line, conditions]) =>
    Object.entries(subjects).map(([screen, subject]) => {
      return { line, screen, subject, conditions, starts: [] };
    }),
  );
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const { subject, conditions, starts } of runs) {
      starts.push(await measureStart(browser, subject, conditions));
    }
  }
  const typical = ({ starts }, figure) => median(starts.map((start) => start[figure]));
  console.table(
    runs.map((run) => {
      const emptyApp = runs.find(({ line }) => line === run.line);
      return {
        over: run.line,
        screen: run.screen,
        'first text (ms)': Math.round(typical(run, 'text')),
        'times the empty app': (typical(run, 'text') / typical(emptyApp, 'text')).toFixed(1),
        'first picture (ms)': Math.round(typical(run, 'picture')),
        'scripts (KB)': Math.round(typical(run, 'kilobytes')),
      };
    }),
  );

  const feeds = [];
  for (let round = 0; round < FEED_ROUNDS; round += 1) {
    feeds.push(await measureFeed(browser, APP_PORT));
  }
  const ofFeed = (figure) => median(feeds.map((feed) => feed[figure]));
  console.table({
    'a space of thousands of posts': {
      'first posts after the tap (ms)': Math.round(ofFeed('firstPosts')),
      'frames dropped while scrolling (%)': (100 * ofFeed('droppedFrames')).toFixed(1),
      'longest task (ms)': Math.round(ofFeed('longestTask')),
      'rows drawn at most': ofFeed('rows'),
    },
  });

  const messages = await measureSending(browser, APP_PORT);
  console.table({
    'a chat room': { 'own message after the press (ms)': Math.round(median(messages)) },
  });

  const { firstVisits, laterVisits } = await measureTabs(browser, APP_PORT);
  console.table({
    'a home tab': {
      'first visit (ms)': Math.round(median(firstVisits)),
      'later visits (ms)': Math.round(median(laterVisits)),
    },
  });
} finally {
  await browser.close();
  stops.forEach((stop) => stop());
}
