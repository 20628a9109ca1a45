import { execFileSync } from 'node:child_process';

import { change } from './withLinksOnce';

const ACTIVITY = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';

test("the installed template's start forgets what an earlier one was opened with", () => {
  const template = require.resolve('expo/template.tgz');
  const source = execFileSync('tar', ['-xzOf', template, ACTIVITY], { encoding: 'utf8' });
  const changed = change(source);
  expect(changed).toMatch(/intent = android.content.Intent\(.*\n    }\n    super.onCreate\(null\)/);
  expect(changed).toContain('setIntent(intent)');
  expect(change(changed)).toBe(changed);
});
