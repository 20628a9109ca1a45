const { withLibraryChanges } = require('./changeLibrary');

const main = 'android/src/main/java/com/reactnativecommunity/webview/';
const newArchitecture = 'android/src/newarch/com/reactnativecommunity/webview/';

const addAfter = (file, text, lines) => ({ file, text, by: `${text}\n${lines}` });

/**
 * On Android the library lends the app's microphone and camera to whatever page asks for them, without
 * a question, and `mediaCapturePermissionGrantType` does nothing. With these lines only a view that
 * says "grant" lends them.
 */
const changes = [
  addAfter(
    `${main}RNCWebView.java`,
    'protected boolean nestedScrollEnabled = false;',
    '    protected boolean grantsMediaCapture = false;',
  ),
  addAfter(
    `${newArchitecture}RNCWebViewManager.java`,
    'public void setMediaCapturePermissionGrantType(RNCWebViewWrapper view, @Nullable String value) {',
    '        view.getWebView().grantsMediaCapture = "grant".equals(value);\n    ',
  ),
  addAfter(
    `${main}RNCWebChromeClient.java`,
    'for (String requestedResource : request.getResources()) {',
    `            if (!this.mWebView.grantsMediaCapture
                    && (requestedResource.equals(PermissionRequest.RESOURCE_AUDIO_CAPTURE)
                    || requestedResource.equals(PermissionRequest.RESOURCE_VIDEO_CAPTURE))) continue;`,
  ),
];

const lending = { library: 'react-native-webview', changes };

module.exports = (config) => withLibraryChanges(config, lending);
module.exports.lending = lending;
