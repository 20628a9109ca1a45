// Live reload: Metro serves the app on port 8081, the local platform answers on port 4000.
// With --kit Metro serves the page of all components instead, which needs no server.
import { spawn } from 'node:child_process';

import { installDependencies } from './lib/install.mjs';
import { bin, root } from './lib/run.mjs';

const APP = 'http://localhost:8081';
const PLATFORM = 'http://localhost:4000';

await installDependencies();
const children = [];

function start(command, args, env = {}) {
  const child = spawn(bin(command), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  child.on('exit', stop);
  children.push(child);
}

function stop() {
  children.forEach((child) => child.kill());
}
process.on('SIGINT', stop);
process.on('SIGTERM', stop);

/** The hosts and keys of the local platform, once it answers. */
async function getBuildSettings() {
  const options = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: '{}' };
  const answer = await fetch(`${PLATFORM}/control/build-settings`, options).catch(() => null);
  if (answer) return answer.text();
  await new Promise((resolve) => setTimeout(resolve, 200));
  return getBuildSettings();
}

if (process.argv.includes('--kit')) {
  start('expo', ['start', '--web', '--port', '8090'], { APP_ENTRY: 'kit' });
} else {
  start('tsx', ['watch', 'local-platform/main.ts', '--port', '4000', '--app', APP]);
  const settings = { EXPO_PUBLIC_BUILD_SETTINGS: await getBuildSettings() };
  start('expo', ['start', '--web', '--port', '8081'], settings);
}
