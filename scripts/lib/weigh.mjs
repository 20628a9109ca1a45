import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The compressed kilobytes of script that a browser loads before the app's first screen. */
export function weighFirstScripts(folder) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)];
  const bytes = scripts.map(([, path]) => gzipSync(readFileSync(folder + path)).length);
  return Math.round(bytes.reduce((sum, size) => sum + size, 0) / 1000);
}
