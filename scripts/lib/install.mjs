import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { mustRun, root } from './run.mjs';

const mark = `${root}node_modules/.installed-lock`;

/** Installs the dependencies when they are missing or the lock file has changed since. */
export async function installDependencies() {
  const lock = createHash('sha256')
    .update(readFileSync(`${root}package-lock.json`))
    .digest('hex');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  console.log('Installing dependencies…');
  await mustRun('npm', ['ci', '--no-fund', '--no-audit', '--loglevel=error'], {
    // Its install step would fetch a program that only uploads source maps.
    env: { SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  writeFileSync(mark, lock);
}
