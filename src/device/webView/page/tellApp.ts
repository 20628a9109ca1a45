/** For scripts of pages: how a page talks to the app around it. */
type AppBridge = { postMessage: (text: string) => void; isDark?: boolean };

export const getBridge = () =>
  (window as unknown as { ReactNativeWebView: AppBridge }).ReactNativeWebView;

export const tellApp = (message: object) => getBridge().postMessage(JSON.stringify(message));
