import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';

import { finishPage } from './finishPage.mjs';
import { bin, mustRun, root } from './run.mjs';

const inputs = [
  'src',
  'assets',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'scripts/lib/packPage.js',
  'scripts/lib/ramdaParts.js',
  'scripts/lib/finishPage.mjs',
  'scripts/lib/holdBack.mjs',
  'scripts/lib/writeParts.mjs',
  'package.json',
  'package-lock.json',
];

function hashInputs(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  for (const input of inputs.filter((path) => existsSync(root + path))) {
    for (const file of filesIn(input).toSorted()) {
      if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(root + file));
    }
  }
  return hash.digest('hex').slice(0, 16);
}

function filesIn(path) {
  if (statSync(root + path).isFile()) return [path];
  return readdirSync(root + path).flatMap((name) => filesIn(`${path}/${name}`));
}

/**
 * Bundles the app once for each state of its sources and gives the folder that holds the result.
 * `env` holds settings that are written into the bundle, `options` are Expo's.
 */
export async function bundle(platform, env = {}, options = []) {
  const folder = `${root}.cache/${platform}-${hashInputs([env, options])}`;
  if (existsSync(folder)) return folder;
  // A folder under its final name is complete; two builds at the same time don't meet.
  const unfinished = `${folder}.${process.pid}`;
  const args = ['export', '--platform', platform, '--output-dir', unfinished, ...options];
  await mustRun(bin('expo'), args, { env, capture: true });
  // The page of all components and the empty app have nothing to wait for.
  if (platform === 'web' && !env.APP_ENTRY) finishPage(unfinished);
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  return folder;
}
