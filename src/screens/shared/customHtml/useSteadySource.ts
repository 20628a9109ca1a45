import { type RefObject, useCallback, useEffect, useState } from 'react';

import type { WebViewHandle } from '@/device/webView/types';

import type { getHtmlSource } from './htmlSource';

type Source = ReturnType<typeof getHtmlSource>;

type SteadyPage = {
  /** What administrators wrote: other words are another page. */
  content: string;
  source: Source;
  /** Brings the page up to date with all else that the source was made of. */
  update: string;
};

/**
 * Keeps the source with which a page began. Colours change at dusk, and roles with any answer: a new
 * source would build the page anew, without what the member has typed there. A page that loads itself
 * again begins with the old source, so call `bringUpToDate` after each load.
 */
export function useSteadySource(
  webViewRef: RefObject<WebViewHandle | null>,
  { content, source, update }: SteadyPage,
): { source: Source; bringUpToDate: () => void } {
  const [first, setFirst] = useState({ content, source });
  if (first.content !== content) setFirst({ content, source });
  const bringUpToDate = useCallback(
    () => webViewRef.current?.injectJavaScript(update),
    [webViewRef, update],
  );
  useEffect(bringUpToDate, [bringUpToDate]);
  return { source: first.source, bringUpToDate };
}
