export const removeHttpsFromUrl = (url: string) => url.replace('https://', '');

/** Path, query and fragment. */
export const removeDomainFromUrl = (url: string) => url.replace(/^[^/?#]*\/\/[^/?#]*/, '');

export const urlWithoutProtocol = (url: string) => url.replace(/^.*?:\/\//, '');

/** Path and query of an http or https address; "" for any other text. */
export const getPathFromUrl = (url: string) => /^https?:\/\/[^/?#]*([^#]*)/.exec(url)?.[1] ?? '';

export const removeQueryParamsFromUrl = (url: string) => url.split('?', 1)[0] ?? '';

/** A link as typed, made one that opens: "acme.org" becomes "https://acme.org". */
export const getLinkWithProtocol = (link: string) =>
  /^(https?:\/\/|mailto:|tel:)/i.test(link) ? link : `https://${link}`;

export function addQueryParam(url: string, name: string, value: string) {
  if (!url) return '';
  const separator = url.includes('?') ? '&' : '?';
  return `${url}${separator}${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
}
