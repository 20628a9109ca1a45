import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';

import { findBrowser } from './browser.mjs';

/**
 * A browser over a bare DevTools connection. A test tool's own connection makes the engine parse
 * every script again, which would be measured too.
 */
export async function openBrowser() {
  const profile = mkdtempSync(`${tmpdir()}/kovalo-browser-`);
  const options = ['--headless', '--no-sandbox', '--remote-debugging-pipe'];
  const browser = spawn(await findBrowser(), [...options, `--user-data-dir=${profile}`], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
  });
  const [, , , orders, answers] = browser.stdio;

  const waiting = new Map();
  let unread = '';
  answers.setEncoding('utf8').on('data', (chunk) => {
    const messages = (unread + chunk).split('\0');
    unread = messages.pop();
    for (const { id, result, error } of messages.map((text) => JSON.parse(text))) {
      const { resolve, reject } = waiting.get(id) ?? {};
      waiting.delete(id);
      if (error) reject?.(new Error(error.message));
      else resolve?.(result);
    }
  });

  let lastId = 0;
  const send = (method, params = {}, sessionId = undefined) =>
    new Promise((resolve, reject) => {
      lastId += 1;
      waiting.set(lastId, { resolve, reject });
      orders.write(`${JSON.stringify({ id: lastId, method, params, sessionId })}\0`);
    });

  return {
    /** Runs a task on a page that has seen nothing yet: no cache, no stored data. */
    async withFreshPage(task) {
      const { browserContextId } = await send('Target.createBrowserContext');
      const { targetId } = await send('Target.createTarget', {
        url: 'about:blank',
        browserContextId,
      });
      const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true });
      const result = await task((method, params) => send(method, params, sessionId));
      await send('Target.disposeBrowserContext', { browserContextId });
      return result;
    },
    async close() {
      const closed = once(browser, 'close');
      // Closed and not killed, or the browser would leave processes behind that go on writing into
      // its profile.
      void send('Browser.close');
      await closed;
      rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
