/*
 * Tries the plugins' replacements on the installed libraries' sources in memory, so an update that
 * moves a replaced line shows here before an Android build.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { change } from './changeLibrary';
import { controls } from './withFilmControls';
import { ending } from './withLiveMicrophone';
import { lending } from './withMediaCapture';
import { names } from './withSoundControls';

const all = [lending, controls, names, ending].flatMap(({ library, changes }) =>
  changes.map((one) => ({ ...one, library })),
);

test.each(all)('the installed $library still has the place for: $by', ({ library, ...one }) => {
  const folder = path.dirname(require.resolve(`${library}/package.json`));
  const changed = change(readFileSync(path.join(folder, one.file), 'utf8'), one);
  expect(changed).toContain(one.by);
  // A build may meet a library that is already changed, so a second pass must alter nothing.
  expect(change(changed, one)).toBe(changed);
});

test('a library that asks for permissions elsewhere stops the build', () => {
  // Without the text to replace, `split` gives a single piece, and `change` throws.
  expect(() => change('class RNCWebView {}', lending.changes[0]!)).toThrow('has changed');
});
