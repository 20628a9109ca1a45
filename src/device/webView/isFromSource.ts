import type { WebViewSource } from './types';

/** Whether a page stands on the origin that `source` names: any page may load in a view, and post. */
export function isFromSource(pageUrl: string, source: WebViewSource): boolean {
  return originOf(pageUrl) === originOf('uri' in source ? source.uri : source.baseUrl);
}

/** An HTML string without a base address has no origin of its own, which is written "null". */
function originOf(address = 'about:blank'): string {
  try {
    return new URL(address).origin;
  } catch {
    return 'null';
  }
}
