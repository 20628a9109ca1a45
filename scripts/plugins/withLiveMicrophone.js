const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { withLibraryChanges } = require('./changeLibrary');

const NAME = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';

/** The library brings its service along, but not what this app needs it for. */
const addType = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    const service = { 'android:name': NAME, 'android:foregroundServiceType': 'microphone' };
    application.service = [...others, { $: service }];
    return project;
  });

/**
 * After the app has died in a live room the system would start the service again, without the room. It
 * must not use the microphone then, and the app would crash once more.
 */
const ending = {
  library: 'react-native-background-actions',
  changes: [
    {
      file: 'android/src/main/java/com/asterinet/react/bgactions/RNBackgroundActionsTask.java',
      text: 'return super.onStartCommand(intent, flags, startId);',
      by: 'super.onStartCommand(intent, flags, startId);\n        return START_NOT_STICKY;',
    },
  ],
};

/** Lets a live room go on listening behind a locked screen, see src/device/liveMicrophone. */
module.exports = (config) =>
  addType(
    AndroidConfig.Permissions.withPermissions(withLibraryChanges(config, ending), [
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.FOREGROUND_SERVICE_MICROPHONE',
    ]),
  );
module.exports.ending = ending;
