const { withLibraryChanges } = require('./changeLibrary');

/**
 * With the controls of a film the library would take every notification of the app out of the tray.
 * Only what is built from source has this line: see `buildFromSource` in package.json.
 */
const controls = {
  library: 'expo-video',
  changes: [
    {
      file: 'android/src/main/java/expo/modules/video/playbackService/ExpoVideoPlaybackService.kt',
      text: 'notificationManager.cancelAll()',
      by: 'mediaSessions.keys.forEach { notificationManager.cancel(it.hashCode()) }',
    },
  ],
};

module.exports = (config) => withLibraryChanges(config, controls);
module.exports.controls = controls;
