import type { WebViewSource } from './types';

type PageEvent = { nativeEvent: { url: string } };

/** Whether a message comes from the origin that `source` names: any page may load in a view, and post. */
export function isFromSource(event: PageEvent, source: WebViewSource): boolean {
  const expected = 'uri' in source ? source.uri : source.baseUrl;
  return originOf(event.nativeEvent.url) === originOf(expected);
}

/** An HTML string without a base address has no origin of its own, which is written "null". */
function originOf(address = 'about:blank'): string {
  try {
    return new URL(address).origin;
  } catch {
    return 'null';
  }
}
