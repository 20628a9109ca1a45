// Plain JavaScript: Expo's command loads the plugins when it makes the Android project.
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { withDangerousMod } = require('expo/config-plugins');

/** Puts `by` in the place of `text`, once. A library that has changed stops the build. */
function change(source, { file, text, by }) {
  if (source.includes(by)) return source;
  const [before, rest, ...more] = source.split(text);
  if (rest === undefined || more.length > 0) {
    throw new Error(`${file} has changed: see who changes it in scripts/plugins/`);
  }
  return before + by + rest;
}

/** Changes the native source of an installed library. */
const withLibraryChanges = (config, { library, changes }) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const paths = [project.modRequest.projectRoot];
      const folder = path.dirname(require.resolve(`${library}/package.json`, { paths }));
      for (const one of changes) {
        const file = path.join(folder, one.file);
        // Put in the old file's place: a package manager may share that with other projects.
        writeFileSync(`${file}.new`, change(readFileSync(file, 'utf8'), one));
        renameSync(`${file}.new`, file);
      }
      return project;
    },
  ]);

module.exports = { change, withLibraryChanges };
