const { withLibraryChanges } = require('./changeLibrary');

const file = 'android/src/main/java/expo/modules/audio/service/AudioControlsService.kt';

/** Where the library makes the controls of a locked phone, told apart by what comes next. */
const nameBefore = (next) => {
  const rest = `.setCallback(AudioMediaSessionCallback())\n          .build()\n\n        ${next}`;
  const name = '.setId(java.util.UUID.randomUUID().toString())';
  return { file, text: rest, by: `${name}\n          ${rest}` };
};

/**
 * The library leaves them all without a name. When the next ones come before the last are gone, as with
 * the next recording, that ends the app. Only what is built from source has these lines: see
 * `buildFromSource` in package.json.
 */
const names = {
  library: 'expo-audio',
  changes: [nameBefore('// Replace the basic media session'), nameBefore('player.mediaSession')],
};

module.exports = (config) => withLibraryChanges(config, names);
module.exports.names = names;
