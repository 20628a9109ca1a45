// Without the SDK Expo's command would fail only after it has written a whole Android project.
import { existsSync } from 'node:fs';

const { ANDROID_HOME = '' } = process.env;
if (!existsSync(ANDROID_HOME)) {
  const problem = ANDROID_HOME ? `There is no ${ANDROID_HOME}` : 'ANDROID_HOME is not set';
  console.error(`${problem}: it has to name the folder of the Android SDK.`);
  process.exit(1);
}
