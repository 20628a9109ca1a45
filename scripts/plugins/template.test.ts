/*
 * Applies two plugins' changes to the Kotlin sources in the installed Expo's template archive and
 * checks where the new lines land.
 */
import { execFileSync } from 'node:child_process';

import { change } from './withLinksOnce';
import { useClient } from './withRequestClient';

/** A source file of the Android project that the installed Expo makes. */
function readTemplate(name: string) {
  const file = `package/android/app/src/main/java/com/helloworld/${name}.kt`;
  // With `-O` tar prints the file instead of unpacking it to disk.
  return execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), file], {
    encoding: 'utf8',
  });
}

test("the installed template's start forgets what an earlier one was opened with", () => {
  const changed = change(readTemplate('MainActivity'));
  // The block has to close directly before `super.onCreate(null)`, so the intent is replaced by
  // then.
  expect(changed).toMatch(/intent = android.content.Intent\(.*\n    }\n    super.onCreate\(null\)/);
  expect(changed).toContain('setIntent(intent)');
  expect(change(changed)).toBe(changed);
});

test('requests have their client before anything is asked for', () => {
  const changed = useClient(readTemplate('MainApplication'));
  // `[^]*` also spans line breaks, so this checks the order of the three calls, not their
  // distance.
  expect(changed).toMatch(/super.onCreate\(\)[^]*RequestClient\(this\)[^]*loadReactNative\(this\)/);
  expect(useClient(changed)).toBe(changed);
});
