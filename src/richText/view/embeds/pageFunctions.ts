import { WATCH_CONTENT } from './watchContent';

/** Functions for scripts that fit a page into the app to begin with. */
export const PAGE_FUNCTIONS = `
function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
${WATCH_CONTENT}
function addStyle(text) {
  var style = document.createElement('style');
  style.textContent = text;
  document.head.appendChild(style);
}
function addViewport(content) {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = content;
  document.head.appendChild(viewport);
}
/** Captions of another origin show only in a video that plays without credentials. */
function playAnonymously(video) {
  video.addEventListener('play', function () { video.setAttribute('crossorigin', 'anonymous'); });
  video.addEventListener('pause', function () { video.removeAttribute('crossorigin'); });
}`;
