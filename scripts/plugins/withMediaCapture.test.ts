import { readFileSync } from 'node:fs';
import path from 'node:path';

import { change, changes } from './withMediaCapture';

const library = path.dirname(require.resolve('react-native-webview/package.json'));

test.each(changes)('the installed library still has the place for: $line', (one) => {
  const changed = change(readFileSync(path.join(library, one.file), 'utf8'), one);
  expect(changed).toContain(`${one.after}\n${one.line}`);
  expect(change(changed, one)).toBe(changed);
});

test('a library that asks for permissions elsewhere stops the build', () => {
  expect(() => change('class RNCWebView {}', changes[0]!)).toThrow('has changed');
});
