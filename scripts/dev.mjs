// Live reload: Metro serves the app on port 8081, the local platform answers on port 4000.
// With --kit Metro serves the page of all components instead, which needs no server.
import { spawn } from 'node:child_process';

import { installDependencies } from './lib/install.mjs';
import { bin, root } from './lib/run.mjs';

await installDependencies();
const kit = process.argv.includes('--kit');
const port = kit ? '8090' : '8081';

const start = (command, args, env = {}) =>
  spawn(bin(command), args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } });

const children = [
  start('expo', ['start', '--web', '--port', port], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    ...(kit ? { APP_ENTRY: 'kit' } : { EXPO_PUBLIC_PLATFORM_ORIGIN: 'http://localhost:4000' }),
  }),
];
if (!kit) children.push(start('tsx', ['watch', 'local-platform/main.ts', '--port', '4000']));

const stop = () => children.forEach((child) => child.kill());
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
children.forEach((child) => child.on('exit', stop));
