// Everything that must hold before a change lands: types, lint, format, unit tests, the bundles for
// Android and the browser, and the browser tests against the local platform.
// `--fast` leaves out the bundles and the browser; anything else chooses browser tests and runs only
// those: `npm test -- posts -g "is liked"`.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';

import { findTestBrowser } from './lib/browser.mjs';
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { checkOptions } from './lib/options.mjs';
import { bin, mustRun, root, run } from './lib/run.mjs';
import { weighFirstScripts } from './lib/weigh.mjs';

/** Everybody waits for these scripts. What only signed-in members need belongs to their part. */
const MAX_FIRST_SCRIPTS_KB = 355;

const fast = process.argv.includes('--fast');
if (fast) checkOptions('npm run check', /^ --fast$/);
else checkOptions('npm test -- [file] [-g "title"] [any other option of Playwright]', /^/);

const chosen = fast ? [] : process.argv.slice(2);
const results = `${root}.cache/results`;
const total = { passed: 0, failed: 0 };
const failedSteps = [];
const browserTests = ['test', '--config', 'e2e/playwright.config.ts', ...chosen];

async function step(name, command, args, options) {
  const started = Date.now();
  const { code, output } = await run(command, args, { capture: true, ...options });
  const seconds = ((Date.now() - started) / 1000).toFixed(0);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (code !== 0) {
    failedSteps.push(name);
    console.log(output);
  }
}

function count(file, read) {
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(`${results}/${file}`, 'utf8')));
    total.passed += passed;
    total.failed += failed;
  } catch {
    failedSteps.push(`${file} is missing`);
  }
}

/** A test that passes only when it is run again hides a fault of the app, or of the test itself. */
function sayFlaky({ suites = [], specs = [] }) {
  for (const { title, file, tests } of specs) {
    for (const { status, results } of tests) {
      if (status === 'flaky')
        console.log(`! ${file} passed only at try ${results.length}: ${title}`);
    }
  }
  suites.forEach(sayFlaky);
}

/** Bundles what the browser tests open, and the app for Android as it is published. */
async function packAll() {
  const isForPhones = chosen.length === 0 || chosen.some((name) => name.includes('phone'));
  const packForBrowsers = async () => {
    const web = await bundle('web');
    // Comes second, because it finds most modules translated by then.
    return { web, kit: await bundle('web', { APP_ENTRY: 'kit' }) };
  };
  const [{ web, kit }, phone] = await Promise.all([
    packForBrowsers(),
    isForPhones && bundle('android', {}, ['--no-bytecode']),
    chosen.length === 0 && bundle('android'),
  ]);
  console.log('✓ bundles');
  return { web, kit, phone };
}

await installDependencies();
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

if (chosen.length > 0) {
  // Says what Playwright refuses or can't find before minutes go into the bundles. With `--ui` it would
  // open its window already.
  const list = ['--list', '--reporter=line'];
  if (!chosen.some((option) => option.startsWith('--ui'))) {
    await mustRun(bin('playwright'), [...browserTests, ...list], { capture: true });
  }
} else {
  await Promise.all([
    step('types', bin('tsc'), ['--noEmit']),
    step('lint', bin('oxlint'), ['--type-aware', '--quiet']),
    step('format', bin('oxfmt'), ['--check']),
  ]);
}
// Neither the unit tests nor the bundles keep all cores busy to their end.
const packing = fast ? undefined : packAll();

if (chosen.length === 0) {
  await step('unit tests', bin('jest'), [
    '--ci',
    '--silent',
    '--json',
    `--outputFile=${results}/unit.json`,
  ]);
  count('unit.json', (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
  }));
}

if (!fast) {
  const browser = await findTestBrowser();
  const { web, kit, phone } = await packing;
  const weight = weighFirstScripts(web);
  const isLight = weight <= MAX_FIRST_SCRIPTS_KB;
  console.log(`${isLight ? '✓' : '✗'} first scripts: ${weight} of ${MAX_FIRST_SCRIPTS_KB} KB`);
  if (!isLight) failedSteps.push('first scripts');
  await step('browser tests', bin('playwright'), browserTests, {
    env: {
      CHROMIUM: browser,
      WEB_BUNDLE: web,
      KIT_BUNDLE: kit,
      PHONE_BUNDLE: phone || '',
      PLAYWRIGHT_JSON_OUTPUT_FILE: `${results}/e2e.json`,
    },
  });
  count('e2e.json', ({ stats, suites }) => {
    sayFlaky({ suites });
    return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
  });
}

if (failedSteps.length > 0) console.log(`\nFailed: ${failedSteps.join(', ')}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(failedSteps.length > 0 || total.failed > 0 ? 1 : 0);
