import type { Ref } from 'react';
import type { WebViewProps as LibraryProps } from 'react-native-webview';

import type { HtmlPage } from './frame/messages';

export type { WebViewMessageEvent, WebViewNavigation } from 'react-native-webview';

export type WebViewHandle = {
  injectJavaScript: (script: string) => void;
  /**
   * Needed besides the focus inside the page: what is typed goes to the view that has the system's
   * focus.
   */
  requestFocus: () => void;
  /** What follows is for pages with an address. */
  goBack?: () => void;
  stopLoading?: () => void;
  /** Does nothing in a browser, where a private frame keeps nothing. */
  clearCache?: (includeDiskFiles: boolean) => void;
};

export type WebViewSource = NonNullable<LibraryProps['source']>;

/**
 * The properties of react-native-webview, on the phone and in the browser.
 *
 * - `injectedJavaScript` runs when the page's "load" event may be over: wait for it with `whenLoaded`.
 * - With `incognito` a view keeps no files and no form data, and sites inside its page no cookies.
 * - A page gets the microphone and the camera only where `mediaCapturePermissionGrantType` is "grant".
 * - The `url` of a message is that of the page which posted it, on a phone its origin only. Ask
 *   `isFromSource` before acting on a message.
 *
 * In a browser the page stands in a frame. A frame cannot send request headers or a user agent of
 * its own, nor be private, and foreign sites stay closed to it: scripts, messages and navigation work
 * for the platform's own pages. An HTML string gets `onMessage`. One that somebody else wrote
 * belongs into `ForeignHtml`.
 */
export type WebViewProps = LibraryProps & {
  ref?: Ref<WebViewHandle>;
  /** Deletes the cookies of all web views first. Only for use without a session. */
  forgetsCookies?: boolean;
};

type Replaced = 'ref' | 'source' | 'onMessage' | 'onLoadEnd' | 'onShouldStartLoadWithRequest';

/** What else a view can do applies to the phone. */
export type ForeignHtmlProps = Omit<WebViewProps, Replaced> &
  HtmlPage & {
    /** The document itself has posted this: no other page can, wherever it leads. */
    onMessage?: (text: string) => void;
    /** Called only after a tap, be it on the link itself or on what has a script behind it. */
    onLink?: (url: string, isTapped: boolean) => void;
  };

/** Forgets what all pages have kept in cookies. */
export type ClearCookies = () => Promise<void>;
