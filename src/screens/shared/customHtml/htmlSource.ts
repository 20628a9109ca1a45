import { webDomainOrigin } from '@/config/addresses/webOrigin';

/**
 * HTML stands in a page of the platform's address, without which embedded players refuse to play. The
 * address names no real page, so it tells the document from every page that its links lead to.
 */
export const getHtmlSource = (html: string) => ({ html, baseUrl: webDomainOrigin });

const withoutEnd = (url: string) => url.replace(/\/?(?:#.*)?$/s, '');

export const isOwnDocument = (url: string) =>
  withoutEnd(url) === webDomainOrigin || /^(?:about|data):/.test(url);
