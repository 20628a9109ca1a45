import { emptyPage, frameScriptWith, type PageScripts } from './frameScript';

export const ABILITIES = 'autoplay; fullscreen; encrypted-media; picture-in-picture';

/** Everything but to put another page in place of the app. Frames inside have no more than this. */
export const FREEDOMS = `allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups
  allow-popups-to-escape-sandbox allow-presentation allow-pointer-lock allow-orientation-lock
  allow-storage-access-by-user-activation`;

export type HtmlFrame = {
  address: string;
  /** To be written in the page at the address. */
  html: string;
  /** With it a message proves that the member has tapped a link. */
  tapSecret: string;
};

/**
 * An HTML string is shown through a data address: it then has no origin, and no way to what the pages
 * around it keep, such as the session. The frames inside it, such as players, keep their own.
 */
export function createHtmlFrame(
  { html, baseUrl }: { html: string; baseUrl?: string },
  scripts: PageScripts,
  createId: () => string,
): HtmlFrame {
  const tapSecret = createId();
  const base = baseUrl ? `<base href="${baseUrl}">` : '';
  // Anything in front of the document type would switch the page to the old layout rules.
  const start = `<script>${frameScriptWith(scripts, tapSecret)}</script>${base}`;
  // No other page can know this address, and pass for this one or ask for its HTML.
  const name = `<!--${createId()}-->`;
  return {
    address: `data:text/html;charset=utf-8,${encodeURIComponent(emptyPage)}${name}`,
    html: html.replace(/^\s*(<!doctype[^>]*>)?/i, (type) => type + start),
    tapSecret,
  };
}
