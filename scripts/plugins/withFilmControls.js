const { withLibraryChanges } = require('./changeLibrary');

const file = 'android/src/main/java/expo/modules/video/playbackService/ExpoVideoPlaybackService.kt';

/** Only what is built from source has these lines: see `buildFromSource` in package.json. */
const controls = {
  library: 'expo-video',
  changes: [
    // With the controls of a film the library would take every notification of the app out of the tray.
    {
      file,
      text: 'notificationManager.cancelAll()',
      by: 'mediaSessions.keys.forEach { notificationManager.cancel(it.hashCode()) }',
    },
    // Swiping the app away ends this service, which may belong to no running app: the system has started
    // it anew, or the app has started anew without a film. The library would crash.
    {
      file,
      text: 'private fun cleanup() {',
      by: 'private fun cleanup() {\n    if (!this::weakContext.isInitialized || weakContext.get() == null) return',
    },
  ],
};

module.exports = (config) => withLibraryChanges(config, controls);
module.exports.controls = controls;
