import { SYSTEM_FONTS } from './systemFonts';

/** HTML that administrators wrote, on its way into a web view. */

const VIMEO_LIVE_EVENT = 'vimeo.com/event/';

export const isVimeoLiveEvent = (html: string) => html.includes(VIMEO_LIVE_EVENT);

export function isFullDocument(html: string) {
  const text = html.trim().toLowerCase();
  return /^<(?:!doctype html|html)/.test(text) && text.includes('</html>');
}

/** Such addresses take the scheme of their page, and these pages are files to the web view. */
export const withAbsoluteSources = (html: string) => html.replaceAll('src="//', 'src="https://');

const getViewport = (limits: string) =>
  `<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, ${limits}user-scalable=no">`;

/** The document that the sheet loads: a whole one nearly as it is, anything less in a page around it. */
export function getSheetDocument(html: string) {
  const text = withAbsoluteSources(html);
  return isFullDocument(text) ? completeHead(text) : wrapFragment(text);
}

function completeHead(html: string) {
  const viewport = html.includes('<meta name="viewport"') ? '' : getViewport('');
  return html.replace(/<head>/i, (head) => head + viewport);
}

const wrapFragment = (html: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
${getViewport('minimum-scale=1.0, ')}
<style>
  * { box-sizing: border-box; margin: 0; padding: 0; }
  html, body {
    width: 100%; height: auto; overflow: auto; -webkit-overflow-scrolling: touch;
    font-family: ${SYSTEM_FONTS}; line-height: 1.5; padding: 10px;
  }
  img, video { max-width: 100%; height: auto; display: block; }
  iframe {
    width: 100% !important; border: none !important; padding: 0 !important; margin: 0 !important;
    display: block;
  }
</style>
</head>
<body>${html}</body>
</html>`;
