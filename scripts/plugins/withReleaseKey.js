const { withAppBuildGradle } = require('expo/config-plugins');

/** Gradle reads the key's passwords itself, so they are written nowhere. */
const releaseKey = `
        release {
            def keystore = System.getenv('KOVALO_KEYSTORE_FILE') ?: ''
            storeFile java.nio.file.Paths.get(projectRoot).resolve(keystore).toFile()
            storePassword System.getenv('KOVALO_KEYSTORE_PASSWORD')
            keyAlias System.getenv('KOVALO_KEY_ALIAS')
            keyPassword System.getenv('KOVALO_KEY_PASSWORD') ?: storePassword
        }`;

const chosenKey =
  "signingConfig System.getenv('KOVALO_KEYSTORE_FILE') ? signingConfigs.release : signingConfigs.debug";

/** In the release's part of `buildTypes`, which comes after that of the debug build. */
const DEBUG_KEY = /(buildTypes \{.*?release \{.*?)signingConfig signingConfigs\.debug/s;

/** Expo's template signs a release with the debug key, which no store takes. */
module.exports = (config) =>
  withAppBuildGradle(config, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    // The project is still there from an earlier run, with these lines in it.
    if (contents.includes(releaseKey)) return { ...rest, modResults };
    if (!contents.includes('signingConfigs {') || !DEBUG_KEY.test(contents)) {
      throw new Error('Expo signs releases differently now: see scripts/plugins/withReleaseKey.js');
    }
    modResults.contents = contents
      .replace('signingConfigs {', `signingConfigs {${releaseKey}`)
      .replace(DEBUG_KEY, `$1${chosenKey}`);
    return { ...rest, modResults };
  });
