import { existsSync, readFileSync } from 'node:fs';

import { mustRun, root } from './run.mjs';

const readPackages = (file) => JSON.parse(readFileSync(root + file, 'utf8')).packages;

/** npm writes down what it installed; packages for other machines are absent there. */
function isInstalled() {
  const installedList = 'node_modules/.package-lock.json';
  if (!existsSync(root + installedList)) return false;
  const installed = readPackages(installedList);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || optional || installed[path]?.version === version,
  );
}

/** Installs the dependencies when they are missing or the lock file has changed since. */
export async function installDependencies() {
  if (isInstalled()) return;
  console.log('Installing dependencies…');
  await mustRun('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'], {
    // Its install step would fetch a program that only uploads source maps.
    env: { SENTRYCLI_SKIP_DOWNLOAD: '1' },
    // Told to end, npm first finishes its work, while the next start begins the same anew.
    endSignal: 'SIGKILL',
  });
}
