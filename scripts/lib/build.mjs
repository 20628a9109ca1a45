import { createHash } from 'node:crypto';
import { cpSync, existsSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';

import { bin, mustRun, root } from './run.mjs';

const inputs = [
  'src',
  'assets',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function hashInputs(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const visit = (path) => {
    if (!existsSync(root + path)) return;
    if (/\.test\.tsx?$/.test(path)) return;
    const isFile = /\.[a-z0-9]+$/i.test(path);
    if (isFile) {
      hash.update(path).update(readFileSync(root + path));
      return;
    }
    for (const name of readdirSync(root + path).toSorted()) visit(`${path}/${name}`);
  };
  inputs.forEach(visit);
  return hash.digest('hex').slice(0, 16);
}

/**
 * Bundles the app once for each state of its sources and gives the folder that holds the result.
 * `env` holds settings that are written into the bundle.
 */
export async function bundle(platform, env = {}) {
  const folder = `${root}.cache/${platform}-${hashInputs(env)}`;
  if (existsSync(folder)) return folder;
  const unfinished = `${folder}.unfinished`;
  rmSync(unfinished, { recursive: true, force: true });
  await mustRun(bin('expo'), ['export', '--platform', platform, '--output-dir', unfinished], {
    env,
    capture: true,
  });
  if (existsSync(`${root}assets/web`)) cpSync(`${root}assets/web`, unfinished, { recursive: true });
  renameSync(unfinished, folder);
  return folder;
}
