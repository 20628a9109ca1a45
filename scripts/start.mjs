// Installs what is missing, builds the app when its sources changed, and serves both the app and
// the local platform on one port. Arguments go on to the local platform: --port, --seed, --branded.
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { bin, run } from './lib/run.mjs';

await installDependencies();
console.log('Building the app (a second start is quick)…');
const web = await bundle('web');
const { code } = await run(bin('tsx'), [
  'local-platform/main.ts',
  '--web',
  web,
  ...process.argv.slice(2),
]);
process.exit(code);
