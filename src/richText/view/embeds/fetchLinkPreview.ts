import { Parser } from 'htmlparser2';

import { parseDomain } from '@/config/addresses/parseDomain';
import { isHostWithin } from '@/config/addresses/webHost';
import { buildSettings } from '@/device/buildSettings/buildSettings';

type LinkPreview = { siteName?: string; favicons: string[] };

const TIME_LIMIT_MS = 10_000;

/** What a page says about its site. Nothing when it can't be reached: a card can do without. */
export async function fetchLinkPreview(url: string): Promise<LinkPreview | null> {
  if (!isPublic(url)) return null;
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(url, { credentials: 'omit', signal: controller.signal });
    const isPage = response.headers.get('content-type')?.includes('html');
    if (!response.ok) return null;
    return isPage ? readPreview(await response.text(), response.url || url) : { favicons: [] };
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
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
