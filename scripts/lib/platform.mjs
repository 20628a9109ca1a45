import { spawn } from 'node:child_process';

import { bin, root } from './run.mjs';

/** Serves a built app together with the local platform. Resolves, once it answers, with its end. */
export async function servePlatform(port, web) {
  const server = spawn(
    bin('tsx'),
    ['local-platform/main.ts', '--port', String(port), '--web', web],
    { cwd: root, stdio: 'ignore' },
  );
  while (!(await fetch(`http://127.0.0.1:${port}/`).then(Boolean, () => false))) {
    if (server.exitCode !== null) throw new Error(`Nothing could be served on port ${port}.`);
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return () => server.kill();
}
