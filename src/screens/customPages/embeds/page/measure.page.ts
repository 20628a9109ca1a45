/*
 * Runs inside an embedded page and tells the app how high its content is. Both exported functions
 * give watch a way to measure and get back report, which posts only a height that differs from the
 * last. Markup of a service needs more: its frames are looked after at each change, and the
 * service's script is started or added.
 */
import { tellApp } from '@/device/webView/page/tellApp';
import { whenLoaded } from '@/device/webView/page/whenLoaded';

const CHECK_EVERY_MS = 500;

function watch(getHeight: (body: HTMLElement) => number, onChange = () => {}) {
  let lastHeight = 0;
  const report = () => {
    const height = document.body ? getHeight(document.body) : 0;
    if (height === lastHeight) return;
    lastHeight = height;
    tellApp({ height });
  };
  const follow = () => {
    onChange();
    report();
  };
  // Returning true keeps the browser from reporting the error itself as well.
  window.onerror = (message, source, line) => {
    tellApp({ error: `Error: ${String(message)} at ${source}:${line}` });
    return true;
  };
  window.addEventListener('message', report);
  whenLoaded(() => {
    follow();
    new MutationObserver(follow).observe(document.body, { childList: true, subtree: true });
  });
  return report;
}

/** Reports the height of a page of another site. */
export function measurePage() {
  const report = watch((body) => body.scrollHeight);
  report();
  // The observer misses changes of style, so the page is also measured at intervals.
  setInterval(report, CHECK_EVERY_MS);
}

/** The same for markup of an embedding service, whose script fills the places that it leaves free. */
export function measureMarkup(embedScript: string) {
  const watched = new WeakSet<Element>();
  const fitFrames = () => {
    for (const frame of document.querySelectorAll('iframe')) {
      const source = frame.getAttribute('src') ?? '';
      // The new address replaces the attribute, so the next pass leaves this frame alone.
      if (source.startsWith('//')) frame.src = `https:${source}`;
      // Each change of the tree brings the same frames here again, and they must not gather
      // listeners.
      if (watched.has(frame)) continue;
      watched.add(frame);
      frame.addEventListener('load', report);
    }
  };
  const report = watch(({ firstElementChild, scrollHeight }) => {
    const first = firstElementChild?.scrollHeight ?? 0;
    // A first element of 300 in a body of 700 gives 300; one of 0, or none, gives 700.
    return first > 0 && first < scrollHeight ? first : scrollHeight;
  }, fitFrames);
  document.addEventListener('DOMContentLoaded', () => {
    fitFrames();
    report();
  });
  whenLoaded(() => {
    const { iframely } = window as { iframely?: { load?: () => void } };
    if (iframely?.load) return iframely.load();
    // A document that already has the script's tag must not load it twice.
    if (document.querySelector('script[src*="embed.js"]')) return;
    const script = document.createElement('script');
    script.src = embedScript;
    script.addEventListener('load', report);
    document.head.appendChild(script);
  });
}
