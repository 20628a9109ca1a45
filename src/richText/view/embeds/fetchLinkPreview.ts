import { Parser } from 'htmlparser2';

type LinkPreview = { siteName?: string; favicons: string[] };

const TIME_LIMIT_MS = 10_000;

/** What a page says about its site. Nothing when it can't be reached: a card can do without. */
export async function fetchLinkPreview(url: string): Promise<LinkPreview | null> {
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
