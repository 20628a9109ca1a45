// Installs what is missing, builds the app when its sources changed, and serves both the app and
// the local platform on one port.
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { bin, run } from './lib/run.mjs';

const OPTIONS = /^( --port[ =]\d+| --branded| --seed[ =](small|usual|large))*$/;

const options = process.argv.slice(2);
// npm keeps what comes without "--" before it.
const isKept = ['port', 'branded', 'seed'].some((name) => process.env[`npm_config_${name}`]);
if (isKept || !OPTIONS.test(['', ...options].join(' '))) {
  console.error('Usage: npm start -- [--port 4000] [--branded] [--seed small|usual|large]');
  process.exit(1);
}

await installDependencies();
console.log('Building the app: minutes the first time, seconds the next…');
const web = await bundle('web');
const { code } = await run(bin('tsx'), ['local-platform/main.ts', '--web', web, ...options]);
process.exit(code);
