const { withLibraryChanges } = require('./changeLibrary');

const main = 'android/src/main/java/com/reactnativecommunity/webview/';
const newArchitecture = 'android/src/newarch/com/reactnativecommunity/webview/';

const addAfter = (file, text, lines) => ({ file, text, by: `${text}\n${lines}` });
const addBefore = (file, text, line) => ({ file, text, by: `${line}\n                ${text}` });

/**
 * On Android the library lends the app's microphone and camera to whatever page asks for them, without
 * a question, and `mediaCapturePermissionGrantType` does nothing. With these lines only a view that
 * says "grant" lends them, and only to hosts that the app has opened there or allowed when asked: forms
 * can lead anywhere unasked, and so can any link while the app is busy.
 */
const changes = [
  addAfter(
    `${main}RNCWebView.java`,
    'protected boolean nestedScrollEnabled = false;',
    `    protected boolean grantsMediaCapture = false;
    public final java.util.Set<String> ownHosts = new java.util.HashSet<>();`,
  ),
  addAfter(
    `${newArchitecture}RNCWebViewManager.java`,
    'public void setMediaCapturePermissionGrantType(RNCWebViewWrapper view, @Nullable String value) {',
    '        view.getWebView().grantsMediaCapture = "grant".equals(value);\n    ',
  ),
  addBefore(
    `${main}RNCWebViewManagerImpl.kt`,
    'view.loadUrl(url!!, headerMap)',
    'view.ownHosts.add(Uri.parse(url!!).host)',
  ),
  addBefore(
    `${main}RNCWebViewClient.java`,
    'return shouldOverride;',
    'if (!shouldOverride) rncWebView.ownHosts.add(android.net.Uri.parse(url).getHost());',
  ),
  addAfter(
    `${main}RNCWebChromeClient.java`,
    'for (String requestedResource : request.getResources()) {',
    `            boolean isLent = this.mWebView.grantsMediaCapture
                    && this.mWebView.ownHosts.contains(request.getOrigin().getHost());
            if (!isLent && (requestedResource.equals(PermissionRequest.RESOURCE_AUDIO_CAPTURE)
                    || requestedResource.equals(PermissionRequest.RESOURCE_VIDEO_CAPTURE))) continue;`,
  ),
];

const lending = { library: 'react-native-webview', changes };

module.exports = (config) => withLibraryChanges(config, lending);
module.exports.lending = lending;
