/*
 * Builds scripts, as text, that run inside an embedded page and post its height. The source of a
 * measuring function is set into reportHeight, whose report posts only a height that differs from
 * the last. Each script wraps everything in one function, so its parts can call each other by name
 * while the page's own globals stay untouched, apart from the error handler.
 */
import { onPageLoad } from '@/device/webView/onPageLoad';

/** `getHeight` is a function of the page. It is asked at once, and whenever the page may have changed. */
const reportHeight = (getHeight: string) => `
  var lastHeight = 0;
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  window.onerror = function (message, source, line) {
    post({ error: 'Error: ' + message + ' at ' + source + ':' + line });
    return true;
  };
  var getHeight = ${getHeight};
  function report() {
    var height = document.body ? getHeight(document.body) : 0;
    if (height === lastHeight) return;
    lastHeight = height;
    post({ height: height });
  }
  function watch(change) {
    new MutationObserver(change).observe(document.body, { childList: true, subtree: true });
  }
  window.addEventListener('message', report);
  report();`;

/**
 * The observer sees nodes come and go but no change of style or attribute, so the page is also
 * measured at this pace.
 */
const CHECK_EVERY_MS = 500;

/**
 * It measures at once, then at each interval, and starts to observe only after loading, when there
 * is a body to observe. An unchanged height costs no message, however often it is measured.
 */
export const URL_PAGE_SCRIPT = `(function () {
  ${reportHeight('function (body) { return body.scrollHeight; }')}
  setInterval(report, ${CHECK_EVERY_MS});
  ${onPageLoad('report(); watch(report);')}
})(); true;`;

/** The service's script fills the places that its markup leaves free. */
export const getMarkupScript = (embedScript: string) => `(function () {
  function fitFrames() {
    document.querySelectorAll('iframe').forEach(function (frame) {
      var source = frame.getAttribute('src') || '';
      if (source.indexOf('//') === 0) frame.src = 'https:' + source;
      if (frame.isWatched) return;
      frame.isWatched = true;
      frame.addEventListener('load', report);
    });
  }
  ${reportHeight(`function (body) {
    var first = body.firstElementChild ? body.firstElementChild.scrollHeight : 0;
    return first > 0 && first < body.scrollHeight ? first : body.scrollHeight;
  }`)}
  fitFrames();
  ${onPageLoad(`
    fitFrames();
    report();
    watch(function () { fitFrames(); report(); });
    if (window.iframely && window.iframely.load) {
      try { window.iframely.load(); } catch (error) {}
    } else if (!document.querySelector('script[src*="embed.js"]')) {
      var script = document.createElement('script');
      script.async = true;
      script.src = ${JSON.stringify(embedScript)};
      script.onload = report;
      document.head.appendChild(script);
    }`)}
})(); true;`;
