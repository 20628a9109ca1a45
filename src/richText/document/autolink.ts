import { getLinkWithProtocol } from '@/config/addresses/urlParts';
import { hasValidIpUrl, hasValidTLD } from '@/config/addresses/validHosts';

/** A web address between blanks or brackets, its scheme optional; no start of an e-mail address. */
export const linkRegex =
  /(?<=^|\s|\(|\[)(?!(?:https?:\/\/)?(?:www\.)?[\w-]+\.[\w-]+@)(?:(?:https?:\/\/)?(?:www\.)?[\w-]+(?:\.[\w-]+)+)(?:\/[\S]*)?(?=[\s)\]]|$)/gi;

export const emailRegex = /[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}/g;

/**
 * Finds what `emailRegex` finds. That one tries a word without "@" anew from each of its letters,
 * this one takes the whole word and goes on.
 */
const wordOrEmail = /[a-z0-9._%+-]+(@[a-z0-9.-]+\.[a-z]{2,})?/gi;

const anchors = /(<a [^<>]*>[^<]*<\/a>)/;

/** An address in parentheses takes the closing one along; at most one is given back. */
export function stripUnbalancedTrailingParen(address: string) {
  const hasExtraParen =
    address.endsWith(')') && address.split(')').length > address.split('(').length;
  return hasExtraParen
    ? { cleanUrl: address.slice(0, -1), trailing: ')' }
    : { cleanUrl: address, trailing: '' };
}

function hasRealHost(url: string) {
  const [, , host = ''] = url.split('/', 3);
  // A URL parser takes "1.2.3" for an IP address, too.
  return hasValidTLD(host) || (host.split('.').length === 4 && hasValidIpUrl(url));
}

export const getTextWithAnchorTags = (text: string) =>
  text.replace(linkRegex, (address) => {
    const { cleanUrl, trailing } = stripUnbalancedTrailingParen(address);
    const target = getLinkWithProtocol(cleanUrl);
    if (!hasRealHost(target)) return address;
    const href = target.replaceAll('"', '&quot;');
    return `<a href="${href}" target="_blank">${cleanUrl}</a>${trailing}`;
  });

export function getTextWithEmailAnchorTags(text: string) {
  if (!text.includes('@')) return text;
  return text
    .split(anchors)
    .map((part, index) =>
      index % 2 === 1
        ? part
        : part.replace(wordOrEmail, (word, domain?: string) =>
            domain ? `<a href="mailto:${word}">${word}</a>` : word,
          ),
    )
    .join('');
}

/** Turns the addresses of a text, escaped for HTML, into anchors. */
export const mapTextToAnchorTags = (text: string) =>
  getTextWithEmailAnchorTags(getTextWithAnchorTags(text));

const tags = /(<\/?[a-z][^<>]*>)/i;

/** The same for the texts of finished markup; what an anchor holds stays as it is. */
export function linkTextsOfHtml(html: string) {
  let isInAnchor = false;
  return html
    .split(tags)
    .map((part, index) => {
      if (index % 2 === 0) return isInAnchor ? part : mapTextToAnchorTags(part);
      const [, slash, isAnchor] = /^<(\/?)(a(?![\w-]))?/i.exec(part) ?? [];
      if (isAnchor) isInAnchor = !slash;
      return part;
    })
    .join('');
}
