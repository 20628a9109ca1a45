import type { Theme } from '@/components/theme/theme';
import { webDomainOrigin } from '@/config/addresses/webOrigin';

/** HTML that administrators wrote, on its way into a web view. */

const VIMEO_LIVE_EVENT = 'vimeo.com/event/';

export const isVimeoLiveEvent = (html: string) => html.includes(VIMEO_LIVE_EVENT);

export function isFullDocument(html: string) {
  const text = html.trim().toLowerCase();
  return /^<(?:!doctype html|html)/.test(text) && text.includes('</html>');
}

/** Such addresses take the scheme of their page, and these pages are files to the web view. */
export const withAbsoluteSources = (html: string) => html.replaceAll('src="//', 'src="https://');

/**
 * Runs a script before anything of the document's own, and only in this document. It then leaves the
 * page, whose elements are counted.
 */
export function withFirstScript(html: string, script: string) {
  const firstScript = `${script} document.currentScript.remove();`;
  // Anything in front of the document type would switch the page to the old layout rules.
  return html.replace(
    /^\s*(<!doctype[^>]*>)?/i,
    (type) => `${type}<script>${firstScript.replaceAll('</', '<\\/')}</script>`,
  );
}

const BASE = `<base href="${webDomainOrigin}/">`;

const getViewport = (limits: string) =>
  `<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, ${limits}user-scalable=no">`;

/** The document that the sheet loads: a whole one nearly as it is, anything less in a page around it. */
export function getSheetDocument(html: string, colorStyle: string) {
  const text = withAbsoluteSources(html);
  return isFullDocument(text) ? completeHead(text) : wrapFragment(text, colorStyle);
}

function completeHead(html: string) {
  const viewport = html.includes('<meta name="viewport"') ? '' : getViewport('');
  const base = html.includes('<base ') ? '' : BASE;
  return html.replace(/<head>/i, (head) => head + viewport + base);
}

const wrapFragment = (html: string, colorStyle: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
${getViewport('minimum-scale=1.0, ')}
${BASE}
<style>
  * { box-sizing: border-box; margin: 0; padding: 0; }
  ${colorStyle}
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

/**
 * The theme's colours for texts and links, which `getThemeScript` can change. Any rule of the page's own
 * goes before them.
 */
export const getColorStyle = ({ labels, background }: Theme) =>
  `:where(html) { color: var(--kovalo-text, ${labels.primary}); }
  :where(a) { color: var(--kovalo-link, ${background.brand}); }`;

export const SYSTEM_FONTS =
  "system-ui, -apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif";
