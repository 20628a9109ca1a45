import type { BrowserContext } from '@playwright/test';

/** For a run of all tests: `WEB_VIEW_DELAY=80 npm test -- e2e/chat`. */
export const usualDelay = Number(process.env.WEB_VIEW_DELAY ?? 0);

/**
 * A phone's web view is a process of its own: what its pages tell the app arrives later, and the app
 * may have moved on by then. A browser's frames are heard at once.
 */
export async function delayWebViews(context: BrowserContext, ms = usualDelay) {
  if (!ms) return;
  await context.addInitScript((delay) => {
    const late = new WeakSet<Event>();
    const holdBack = (event: MessageEvent) => {
      if (event.source === window || late.has(event)) return;
      event.stopImmediatePropagation();
      const { data, origin, source } = event;
      const copy = new MessageEvent('message', { data, origin, source, ports: [...event.ports] });
      late.add(copy);
      setTimeout(() => window.dispatchEvent(copy), delay);
    };
    if (window !== window.top) return;
    window.addEventListener('message', holdBack, true);
    const { addEventListener } = MessagePort.prototype;
    MessagePort.prototype.addEventListener = function (type: string, hear: EventListener) {
      addEventListener.call(this, type, (event) => setTimeout(hear, delay, event));
    };
  }, ms);
}
