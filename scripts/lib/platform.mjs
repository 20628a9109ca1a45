import { once } from 'node:events';
import { connect } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

import { bin, start } from './run.mjs';

/** The first port from this one on where nothing runs. */
export async function findFreePort(port) {
  const socket = connect(port, 'localhost');
  try {
    await once(socket, 'connect');
  } catch {
    return port;
  }
  socket.destroy();
  return findFreePort(port + 1);
}

/** Resolves once the server answers. */
export async function waitForServer(server, port) {
  while (!(await fetch(`http://localhost:${port}/`).then(Boolean, () => false))) {
    if (server.exitCode !== null) throw new Error(`Nothing could be served on port ${port}.`);
    await pause(200);
  }
}

/** Serves a built app together with the local platform. Resolves, once it answers, with its end. */
export async function servePlatform(port, web) {
  const args = ['local-platform/main.ts', '--port', String(port), '--web', web];
  const server = start(bin('tsx'), args, { stdio: 'ignore' });
  await waitForServer(server, port);
  return () => server.kill();
}
