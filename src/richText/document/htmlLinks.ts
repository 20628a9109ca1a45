/*
 * Wraps bare addresses in anchors and rewrites links into Kovalo communities. The positions come
 * from findBareUrls; the code here decides from the markup before an address whether it may be
 * wrapped.
 */
import {
  isUrlFromKovaloCommunity,
  transformLinkIntoInternalLink,
  type LinkConfig,
} from '@/config/addresses/communityLinks';
import { appConfig } from '@/config/appConfig';

import { findBareUrls } from './bareUrls';

export const getUrlsWithoutAnchorFromHtml = (html: string) =>
  findBareUrls(html).map(({ start, end }) => html.slice(start, end));

export function replaceUrlsWithAnchorTagOnHtml(html: string) {
  let result = '';
  let rest = 0;
  // Both flags live across the loop, since a tag or anchor may open before one address and close
  // after the next.
  let isInTag = false;
  let isInAnchor = false;
  for (const { start, end } of findBareUrls(html)) {
    const before = html.slice(rest, start);
    // The lookahead keeps abbr from passing as an anchor.
    for (const [mark, slash, anchor] of before.matchAll(/<(\/?)(?:(a)(?![\w-])|[a-z])|>/gi)) {
      isInTag = mark !== '>';
      if (anchor) isInAnchor = !slash;
    }
    const url = html.slice(start, end);
    result += before + (isInTag || isInAnchor ? url : `<a href="${url}">${url}</a>`);
    rest = end;
  }
  return result + html.slice(rest);
}

export function replaceHtmlWithKovaloLinks(
  html: string,
  config: LinkConfig = appConfig,
  internal = false,
) {
  return html.replace(/href=(?:"([^"]*)"|'([^']*)')/g, (attribute, inDouble, inSingle) => {
    const url: string = inDouble ?? inSingle;
    if (!isUrlFromKovaloCommunity(url, config)) return attribute;
    const link = transformLinkIntoInternalLink(url, config, internal);
    // Single-quoted values may hold double quotes, which would end the rewritten attribute early.
    return `href="${link.replaceAll('"', '&quot;')}"`;
  });
}
