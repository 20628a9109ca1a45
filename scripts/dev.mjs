// Live reload: Metro serves the app, beside it answers the local platform, each on a free port. With
// --kit Metro serves the page of all components instead, which needs no server.
import { installDependencies } from './lib/install.mjs';
import { checkOptions } from './lib/options.mjs';
import { findFreePort, waitForServer } from './lib/platform.mjs';
import { bin, start } from './lib/run.mjs';

const isKit = process.argv.includes('--kit');
checkOptions(isKit ? 'npm run kit' : 'npm run dev', /^( --kit)?$/);

/** Starts a server on the first free port, and gives its address once it answers. */
async function serve(firstPort, command, args, env = {}) {
  const port = await findFreePort(firstPort);
  const server = start(bin(command), [...args, '--port', String(port)], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  server.on('close', () => process.exit());
  await waitForServer(server, port);
  return `http://localhost:${port}`;
}

/** The hosts and keys of a local platform that starts with this. */
async function servePlatform() {
  const platform = await serve(4000, 'tsx', ['watch', 'local-platform/main.ts']);
  const options = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: '{}' };
  return (await fetch(`${platform}/control/build-settings`, options)).text();
}

await installDependencies();
const env = isKit ? { APP_ENTRY: 'kit' } : { EXPO_PUBLIC_BUILD_SETTINGS: await servePlatform() };
console.log(`\nOpen ${await serve(isKit ? 8090 : 8081, 'expo', ['start'], env)}\n`);
