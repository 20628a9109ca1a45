/*
 * Wraps a page's body in a complete HTML document and sends it. `sendPage` gives the `Page` to
 * `htmlPage`, which adds the shared style, the frame script and, for pages with a script, the
 * `sendForm` helper. Only the title is escaped on the way; head, body and script go in as they
 * are, so whoever builds a page must put foreign text through `escapeHtml` first.
 */
import type { FastifyReply } from 'fastify';

import { packPage } from '../../scripts/lib/packPage.js';

/**
 * Filled by the first page that is drawn and kept as long as the process runs, so a change to the
 * packed source shows only after a restart.
 */
let frameScript: string | undefined;

/** Lets a browser's frame serve the page as a web view. */
const getFrameScript = () =>
  (frameScript ??= packPage('src/device/webView/page/siteFrame.page.ts'));

/**
 * The keys must cover every sign in the pattern of `escapeHtml`; one without an entry would come
 * out as "undefined".
 */
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * One pass over the text, so the ampersand of an entity just written is not escaped again. Both
 * kinds of quotation mark are covered, which makes the result fit for attribute values too.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign]!);

const style = `
:root { color-scheme: light dark; --ink: light-dark(#191b1f, #f2f3f5); --soft: light-dark(#667085, #a0a6b1); --ground: light-dark(#fff, #000); --card: light-dark(#f4f5f7, #26292e); --brand: light-dark(#c2410c, #e0662b); }
* { box-sizing: border-box; }
body { margin: 0 auto; padding: 24px 20px 48px; max-width: 640px; background: var(--ground); color: var(--ink); font: 16px/1.5 system-ui, sans-serif; }
h1 { font-size: 26px; line-height: 1.2; margin: 8px 0 12px; }
a { color: var(--brand); }
img, video { display: block; width: 100%; border-radius: 16px; }
label { display: block; margin: 16px 0 6px; font-weight: 600; }
input { width: 100%; padding: 12px 14px; border: 1px solid #8884; border-radius: 12px; background: var(--card); color: inherit; font: inherit; }
button { margin-top: 20px; padding: 13px 22px; width: 100%; border: 0; border-radius: 24px; background: var(--brand); color: #fff; font: 600 16px system-ui, sans-serif; cursor: pointer; }
article { margin: 12px 0; padding: 16px; border-radius: 16px; background: var(--card); }
.soft { color: var(--soft); font-size: 14px; }
.code { font: 700 32px ui-monospace, monospace; letter-spacing: 6px; }
`;

/** Sends a form's fields as JSON and hands the answer on. */
const sendForm = `
function sendForm(form, address, done) {
  form.addEventListener('submit', function (event) {
    event.preventDefault();
    var fields = Object.fromEntries(new FormData(form));
    var button = form.querySelector('button');
    button.disabled = true;
    fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(fields),
    }).then(function (response) {
      return response.json().then(function (answer) { done(response.ok, answer, fields); });
    }).finally(function () { button.disabled = false; });
  });
}`;

export type Page = {
  title: string;
  /** Further elements of the head. */
  head?: string;
  body: string;
  /**
   * Runs after the body, so it can look up elements at once, and after `sendForm`, which it may
   * call.
   */
  script?: string;
  /** Most pages bring the object `webview` that they share with the app; sign-up leaves it to it. */
  bringsWebview?: boolean;
};

/**
 * The script in the head comes first, so `webview` exists before the frame script and the page's
 * own script run.
 */
const htmlPage = ({
  title,
  head = '',
  body,
  script,
  bringsWebview = true,
}: Page) => `<!doctype html>
<html lang="en"><head><script>${bringsWebview ? 'window.webview = {};' : ''}${getFrameScript()}</script>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><style>${style}</style>${head}</head>
<body>${body}${script ? `<script>${sendForm}${script}</script>` : ''}</body></html>`;

/**
 * Pages show the visitor and the present state of the world, so `no-store` makes the browser ask
 * again each time.
 */
export const sendPage = (reply: FastifyReply, page: Page) =>
  reply
    .header('Content-Type', 'text/html; charset=utf-8')
    .header('Cache-Control', 'no-store')
    .send(htmlPage(page));
