const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * React Native draws a new text size by itself, and a keyboard that is plugged in changes nothing. Without
 * these words the system starts the activity anew for either, and the member is back at home. A new
 * `density` still does: texts would keep their former size.
 */
const CHANGES = ['fontScale', 'navigation'];

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const known = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return project;
  });
