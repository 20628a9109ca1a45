import type { FrameScripts } from '../frameMessages';

/**
 * The script with which every page of the platform starts, so that a browser's frame can serve it
 * as a web view: it runs the view's scripts and offers `ReactNativeWebView`. The scripts come in the
 * frame's name, which outlives the page. They may hold the session, so only pages of the same origin
 * get to see them.
 */
function readScripts(): FrameScripts | undefined {
  try {
    return JSON.parse(window.name).kovaloWebView;
  } catch {
    return undefined;
  }
}

function run(script: string) {
  try {
    // oxlint-disable-next-line no-eval -- as a script of the page itself, whose variables others see
    (0, eval)(script);
  } catch (error) {
    console.error(error);
  }
}
const runWrapped = (script: string) => run(`(function () {\n${script}\n})()`);

const send = (message: object) =>
  parent.postMessage({ kovaloWebView: true, url: location.href, ...message }, '*');

function start({ before, after }: FrameScripts) {
  let { name } = window;
  window.name = '';
  navigation.addEventListener('navigate', ({ destination }) => {
    if (new URL(destination.url!).origin === location.origin) window.name = name;
  });
  Object.assign(window, {
    ReactNativeWebView: { postMessage: (text: string) => send({ text: String(text) }) },
  });
  window.addEventListener('message', ({ source, data }) => {
    if (source !== parent || !data?.kovaloWebView) return;
    if (data.name) name = data.name;
    if (data.script) run(data.script);
    if (data.isBack && navigation.canGoBack) {
      window.name = name;
      history.back();
    }
  });
  send({ isStart: true, canGoBack: navigation.canGoBack });
  runWrapped(before);
  document.addEventListener('DOMContentLoaded', () => runWrapped(after));
}

const scripts = readScripts();
if (scripts && parent !== window) start(scripts);
