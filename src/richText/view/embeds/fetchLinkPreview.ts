import { Parser } from 'htmlparser2';

import { parseDomain } from '@/config/addresses/parseDomain';
import { isHostWithin } from '@/config/addresses/webHost';
import { buildSettings } from '@/device/buildSettings/buildSettings';

type LinkPreview = { siteName?: string; favicons: string[] };

const TIME_LIMIT_MS = 10_000;

/** In characters. What a page says about its site stands near its beginning. */
const MOST_READ = 500_000;

/** What a page says about its site. Nothing when it can't be reached: a card can do without. */
export async function fetchLinkPreview(url: string): Promise<LinkPreview | null> {
  if (!isPublic(url)) return null;
  return new Promise((resolve) => {
    // A link may lead to a film or to a page without an end, and a phone's `fetch` reads it whole.
    const request = new XMLHttpRequest();
    const finish = () => {
      const { status, responseText, responseURL } = request;
      resolve(status < 300 ? readPreview(responseText, responseURL || url) : null);
      request.abort();
    };
    request.onprogress = () => {
      const isPage = request.getResponseHeader('content-type')?.includes('html');
      if (!isPage || request.status >= 300 || request.responseText.length > MOST_READ) finish();
    };
    request.onload = finish;
    request.onloadend = () => resolve(null);
    request.open('GET', url);
    request.timeout = TIME_LIMIT_MS;
    request.withCredentials = false;
    request.send();
  });
}

/**
 * Anybody may write a link, and opening the post asks its address: it must not lead to a device of the
 * member's own network. A public name may lead there, too, but nothing there can prove to bear it.
 */
function isPublic(address: string) {
  if (!URL.canParse(address)) return false;
  const { protocol, host, hostname } = new URL(address);
  // The platform's own pages, those of a local one among them.
  if (isHostWithin(host, buildSettings.webDomain)) return true;
  return protocol === 'https:' && parseDomain(hostname).isIcann === true;
}

function readPreview(html: string, pageUrl: string): LinkPreview {
  const preview: LinkPreview = { favicons: [] };
  const parser = new Parser({
    onopentag(tag, { property, name, content, rel = '', href }) {
      if (tag === 'meta' && (property ?? name) === 'og:site_name') preview.siteName ??= content;
      if (tag === 'link' && /\bicon\b/i.test(rel) && href && URL.canParse(href, pageUrl)) {
        preview.favicons.push(new URL(href, pageUrl).href);
      }
      // Everything about the site stands in the head.
      if (tag === 'body') parser.pause();
    },
  });
  parser.end(html);
  return preview;
}
