import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

/** Expo's commands ask the internet unless told not to; CI=1 also keeps them from asking questions. */
const quietExpo = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

// npm hands a signal on to nothing but the shell that runs its script: hence `exec` in package.json.
const endings = [];
process.on('exit', () => endings.forEach((end) => end()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

/** Starts a program that ends with this script, however that comes. */
export function start(command, args, { endSignal = 'SIGINT', ...options } = {}) {
  const child = spawn(command, args, { cwd: root, ...options });
  endings.push(() => child.kill(endSignal));
  return child;
}

/** Runs a command to its end. Resolves with its exit code and, when captured, what it printed. */
export function run(command, args, { env = {}, capture = false, endSignal } = {}) {
  return new Promise((resolve, reject) => {
    const child = start(command, args, {
      endSignal,
      env: { ...process.env, ...quietExpo, ...env },
      stdio: ['ignore', capture ? 'pipe' : 'inherit', capture ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', (chunk) => (output += chunk));
    child.stderr?.on('data', (chunk) => (output += chunk));
    child.on('error', reject);
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

/** Like `run`, for steps without which nothing else makes sense. */
export async function mustRun(command, args, options) {
  const { code, output } = await run(command, args, options);
  if (code !== 0) {
    if (output) console.error(output);
    console.error(`\n"${command} ${args.join(' ')}" failed.`);
    process.exit(1);
  }
}

/** A program that a dependency brought along. */
export const bin = (name) => `${root}node_modules/.bin/${name}`;
