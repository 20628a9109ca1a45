import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync } from 'node:fs';

import { SCRIPTS, writeParts } from './writeParts.mjs';

/** `babel.config.js` writes these calls in place of the signed-in app's `import()`. */
const LATE_REQUIRE = /loadRestOfApp[^;]{0,50}?=>\w+\(\w+\[(\d+)\]\)/g;

const MODULE_END = /,(\d+),(\[[\d,]*\]|\{[^}]*(?:\{[^}]*\})?\})\);?\s*$/;

function readModule(text) {
  const [, id, dependencies] = text.match(MODULE_END) ?? [];
  if (!id) throw new Error(`Metro writes modules differently now: ${text.slice(-80)}`);
  const { paths: _files, ...ids } = JSON.parse(dependencies);
  const late = new Set([...text.matchAll(LATE_REQUIRE)].map(([, index]) => index));
  const needed = Object.keys(ids).filter((index) => !late.has(index));
  return { id: Number(id), text, needs: needed.map((index) => ids[index]) };
}

/**
 * Keeps in the signed-in app's scripts only what its first screen needs. The other screens come in
 * scripts of their own when one of them opens; the home screen opens that of the messages in the
 * background. Gives the paths of both.
 */
export function holdBackOtherScreens(folder) {
  const name = readdirSync(folder + SCRIPTS).find((file) => file.startsWith('SignedInApp-'));
  const file = folder + SCRIPTS + name;
  const modules = readFileSync(file, 'utf8')
    .split(/\n(?=__d\()/)
    .map(readModule);
  const byId = new Map(modules.map((module) => [module.id, module]));

  const first = new Set();
  const include = (id) => {
    const module = byId.get(id);
    if (!module || first.has(module)) return;
    first.add(module);
    module.needs.forEach(include);
  };
  // The file begins with the module that it is loaded for.
  include(modules[0].id);

  const textOf = (some) => some.map(({ text }) => text).join('\n');
  const rest = textOf(modules.filter((module) => !first.has(module)));
  const hash = createHash('sha256').update(rest).digest('hex').slice(0, 32);
  rmSync(file);
  return {
    signedInApp: writeParts(folder, name, textOf([...first])),
    restOfApp: writeParts(folder, `RestOfApp-${hash}.js`, rest),
  };
}
