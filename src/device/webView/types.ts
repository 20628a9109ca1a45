import type { Ref } from 'react';
import type { WebViewProps as LibraryProps } from 'react-native-webview';

export type { WebViewMessageEvent, WebViewNavigation } from 'react-native-webview';

export type WebViewHandle = {
  goBack: () => void;
  reload: () => void;
  stopLoading: () => void;
  injectJavaScript: (script: string) => void;
  /**
   * Needed besides the focus inside the page: what is typed goes to the view that has the system's
   * focus.
   */
  requestFocus: () => void;
  /** Does nothing in a browser, where a private frame keeps nothing. */
  clearCache: (includeDiskFiles: boolean) => void;
};

export type WebViewSource = NonNullable<LibraryProps['source']>;

/**
 * The properties of react-native-webview, on the phone and in the browser.
 *
 * - `injectedJavaScript` runs when the page's "load" event may be over: wait for it with `onPageLoad`.
 * - With `incognito` a view keeps no files and no form data, and sites inside its page no cookies.
 * - A page gets the microphone and the camera only where `mediaCapturePermissionGrantType` is "grant".
 * - The `url` of a message is that of the page which posted it, on a phone its origin only. Ask
 *   `isFromSource` before acting on a message.
 *
 * In a browser the page stands in a frame. A frame cannot send request headers or a user agent of
 * its own, nor be private, and foreign sites stay closed to it: scripts, messages and navigation work
 * for HTML strings and for the platform's own pages. A link of an HTML string opens beside the app,
 * unless `onShouldStartLoadWithRequest` says false.
 */
export type WebViewProps = LibraryProps & {
  ref?: Ref<WebViewHandle>;
  /** The HTML string was written by somebody else: it gets no address, and so no cookies. */
  isForeign?: boolean;
  /** Deletes the cookies of all web views first. Only for use without a session. */
  forgetsCookies?: boolean;
};

/** Forgets what all pages have kept in cookies. */
export type ClearCookies = () => Promise<void>;
