const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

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

/** Lets a live room go on listening behind a locked screen, see src/device/liveMicrophone. */
module.exports = (config) =>
  addType(
    AndroidConfig.Permissions.withPermissions(config, [
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.FOREGROUND_SERVICE_MICROPHONE',
    ]),
  );
