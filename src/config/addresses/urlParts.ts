export const removeHttpsFromUrl = (url: string) => url.replace('https://', '');

/** Path, query and fragment. */
export const removeDomainFromUrl = (url: string) => url.replace(/^[^/?#]*\/\/[^/?#]*/, '');

/** Path and query of an http or https address; "" for any other text. */
export const getPathFromUrl = (url: string) => /^https?:\/\/[^/?#]*([^#]*)/.exec(url)?.[1] ?? '';

export const removeQueryParamsFromUrl = (url: string) => url.split('?', 1)[0] ?? '';

export const isWebAddress = (text: string) => /^https?:\/\//i.test(text);

/**
 * The address of a page to be framed, with its protocol. Undefined for anything but a web page,
 * such as a script.
 */
export function getFrameAddress(address: string): string | undefined {
  const url = address.replace(/^\/\//, 'https://');
  return isWebAddress(url) ? url : undefined;
}

/** A link as typed, made one that opens: "acme.org" becomes "https://acme.org". */
export const getLinkWithProtocol = (link: string) =>
  /^(https?:\/\/|mailto:|tel:)/i.test(link) ? link : `https://${link}`;

export function addQueryParam(url: string, name: string, value: string) {
  if (!url) return '';
  const separator = url.includes('?') ? '&' : '?';
  return `${url}${separator}${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
}
