// Plain JavaScript: Expo's command loads this file when it makes the Android project.
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { withDangerousMod } = require('expo/config-plugins');

const main = 'android/src/main/java/com/reactnativecommunity/webview/';
const newArchitecture = 'android/src/newarch/com/reactnativecommunity/webview/';

/**
 * On Android the library lends the app's microphone and camera to whatever page asks for them, without
 * a question, and `mediaCapturePermissionGrantType` does nothing. With these lines only a view that
 * says "grant" lends them.
 */
const changes = [
  {
    file: `${main}RNCWebView.java`,
    after: 'protected boolean nestedScrollEnabled = false;',
    line: '    protected boolean grantsMediaCapture = false;',
  },
  {
    file: `${newArchitecture}RNCWebViewManager.java`,
    after:
      'public void setMediaCapturePermissionGrantType(RNCWebViewWrapper view, @Nullable String value) {',
    line: '        view.getWebView().grantsMediaCapture = "grant".equals(value);\n    ',
  },
  {
    file: `${main}RNCWebChromeClient.java`,
    after: 'for (String requestedResource : request.getResources()) {',
    line: `            if (!this.mWebView.grantsMediaCapture
                    && (requestedResource.equals(PermissionRequest.RESOURCE_AUDIO_CAPTURE)
                    || requestedResource.equals(PermissionRequest.RESOURCE_VIDEO_CAPTURE))) continue;`,
  },
];

/** Adds the line, once. A library that has changed stops the build instead of opening the microphone. */
function change(source, { file, after, line }) {
  if (source.includes(line)) return source;
  const [before, rest, ...more] = source.split(after);
  if (rest === undefined || more.length > 0) {
    throw new Error(`${file} has changed: look anew who may use the microphone and the camera.`);
  }
  return `${before}${after}\n${line}${rest}`;
}

function changeLibrary(projectRoot) {
  const manifest = require.resolve('react-native-webview/package.json', { paths: [projectRoot] });
  for (const one of changes) {
    const file = path.join(path.dirname(manifest), one.file);
    // Put in the old file's place: a package manager may share that with other projects.
    writeFileSync(`${file}.new`, change(readFileSync(file, 'utf8'), one));
    renameSync(`${file}.new`, file);
  }
}

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      changeLibrary(project.modRequest.projectRoot);
      return project;
    },
  ]);
module.exports.changes = changes;
module.exports.change = change;
