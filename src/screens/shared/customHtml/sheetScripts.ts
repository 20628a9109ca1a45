/*
 * Builds the JavaScript, as text, that runs inside a page shown in a sheet. The longer script, for
 * HTML without looks of its own, adds a style and reports a height at once, then waits for the
 * document before it fits frames, containers and videos and starts watching the content. Values of
 * the app enter while the text is built, so a change of theme or live event needs a new script.
 * Errors are logged in the page's console and don't leave the script.
 */
import { PAGE_FUNCTIONS } from '@/richText/view/embeds/pageFunctions';

import { SYSTEM_FONTS } from './htmlDocument';
import { getDarkModeScript } from './pageScripts';

/**
 * Written into the script as a plain number, the argument of watchContent.
 */
const REPORT_DELAY_MS = 200;

/**
 * Passes through JSON.stringify on its way into the script, which turns its line breaks and quotes
 * into a valid string literal. With border-box the padding of 10 counts within the body's width.
 */
const BASE_STYLE = `* { box-sizing: border-box; }
  body { margin: 0; padding: 10px; font-family: ${SYSTEM_FONTS}; line-height: 1.5; }
  img, video { max-width: 100%; height: auto; }
  iframe { max-width: 100%; border: none; }`;

/**
 * Ends in an open height, which the script completes: 300px for a live event, else a height
 * attribute of 400 gives 400px, and none gives auto. It stands between single quotes in the
 * script, so it may hold neither a single quote nor a line break. Setting cssText replaces the
 * inline style that the frame came with.
 */
const FRAME_STYLE = 'width: 100%; border: none; padding: 0; margin: 0; display: block; height: ';

/** Fits a page into the sheet and reports its height. */
export const generateInjectedJavaScript = (
  isDark: boolean,
  hasLiveEvent: boolean,
) => `(function () {
${PAGE_FUNCTIONS}
  var baseStyle = ${JSON.stringify(BASE_STYLE)};
  function each(selector, change) {
    Array.prototype.forEach.call(document.querySelectorAll(selector), change);
  }
  function setUp() {
    try {
      addViewport(
        'width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0'
      );
      ${getDarkModeScript(isDark)}
      each('iframe', function (frame) {
        var height = frame.getAttribute('height');
        frame.style.cssText = '${FRAME_STYLE}' +
          ${hasLiveEvent ? "'300px'" : "(height ? height + 'px' : 'auto')"};
      });
      each('.embed-container', function (container) {
        container.style.height = '300px';
        container.style.minHeight = '300px';
        container.style.overflow = 'visible';
      });
      each('video', function (video) {
        video.style.cssText = 'width: 100%; max-width: 100%; display: block;';
        video.setAttribute('playsinline', 'true');
        playAnonymously(video);
      });
      addStyle(baseStyle);
      watchContent(${REPORT_DELAY_MS});
    } catch (error) {
      console.error('Error in injected JavaScript:', error);
    }
  }
  if (document.readyState === 'complete') setUp();
  else document.addEventListener('DOMContentLoaded', setUp);
  try {
    addStyle(baseStyle);
    reportHeight();
  } catch (error) {
    console.error('Error in immediate execution:', error);
  }
})();`;

/** All that a whole document needs: it has its own looks, and fills the sheet. */
export const FIT_FRAMES = `(function () {
  Array.prototype.forEach.call(document.querySelectorAll('iframe'), function (frame) {
    frame.style.width = '100%';
    frame.style.border = 'none';
    frame.setAttribute('frameborder', '0');
    frame.setAttribute('allowfullscreen', 'true');
  });
})();`;
