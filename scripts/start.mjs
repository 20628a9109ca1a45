// Installs what is missing, builds the app when its sources changed, and serves both the app and
// the local platform on one port.
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { checkOptions } from './lib/options.mjs';
import { bin, run } from './lib/run.mjs';

checkOptions(
  'npm start -- [--port 4000] [--branded] [--seed small|usual|large]',
  /^( --port[ =]\d+| --branded| --seed[ =](small|usual|large))*$/,
);
await installDependencies();
console.log('Building the app: minutes the first time, seconds the next…');
const web = await bundle('web');
const options = ['--web', web, ...process.argv.slice(2)];
const { code } = await run(bin('tsx'), ['local-platform/main.ts', ...options]);
process.exit(code);
