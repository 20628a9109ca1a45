import { writeFileSync } from 'node:fs';

export const SCRIPTS = '/_expo/static/js/web/';

const PART_SIZE = 200_000;

/** Most of what these files hold runs at once. So the engine compiles all of it ahead. */
const RUN_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/**
 * Writes a script of many modules as several files, and gives their paths in order. The engine
 * compiles a file only when all of it has come: so it compiles several at a time, the first of them
 * while others still arrive.
 */
export function writeParts(folder, name, script) {
  const parts = [];
  let size = PART_SIZE;
  for (const module of script.split(/\n(?=__d\()/)) {
    if (size + module.length > PART_SIZE) {
      parts.push([]);
      size = 0;
    }
    parts.at(-1).push(module);
    size += module.length;
  }
  return parts.map((modules, index) => {
    const path = SCRIPTS + name.replace(/\.js$/, `-${index + 1}.js`);
    writeFileSync(folder + path, RUN_AT_ONCE + modules.join('\n'));
    return path;
  });
}
