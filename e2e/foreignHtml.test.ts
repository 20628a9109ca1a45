import { randomUUID } from 'node:crypto';

import { getHostPage, type HostMessage, reportFrames } from '../src/device/webView/hostPage';
import { createHtmlFrame } from '../src/device/webView/htmlFrame';
import { expect, test } from './app';

const PLATFORM = 'https://platform.example';
const PLAYER = 'https://player.example/film';

/** Opens the page as a phone's web view does: under the platform's address, with its cookies. */
test('HTML of others reaches nothing of the platform on a phone, and its players know where they are', async ({
  page,
  context,
}) => {
  const html = `<!doctype html><p>Hello</p><a href="/c/space">To the space</a>
    <iframe src="${PLAYER}"></iframe>
    <script>
      const attempt = (read) => { try { return String(read()); } catch (error) { return error.name; } };
      window.ReactNativeWebView.postMessage(JSON.stringify({
        origin: origin,
        cookie: attempt(() => document.cookie),
        storage: attempt(() => localStorage.length),
        above: attempt(() => parent.document.cookie),
        scripts: document.scripts.length,
      }));
      setTimeout(() => document.querySelector('a').click(), 100);
    </script>`;
  const scripts = { before: reportFrames, after: '' };
  const frame = createHtmlFrame({ html, baseUrl: PLATFORM }, scripts, randomUUID);
  const messages: HostMessage[] = [];
  const referrers: (string | undefined)[] = [];
  const contentType = 'text/html';
  await context.addCookies([{ name: 'session', value: 'secret', url: PLATFORM }]);
  await context.exposeFunction('tellApp', (text: string) => messages.push(JSON.parse(text)));
  await context.addInitScript(() => {
    const { tellApp } = window as unknown as { tellApp: (text: string) => void };
    Object.assign(window, { ReactNativeWebView: { postMessage: tellApp } });
    // The web views of older phones don't have it.
    Object.defineProperty(window, 'navigation', { value: undefined });
  });
  await context.route(`${PLATFORM}/**`, (route) =>
    route.fulfill({ contentType, body: getHostPage(frame, true) }),
  );
  await context.route(PLAYER, (route) => {
    referrers.push(route.request().headers().referer);
    return route.fulfill({ contentType, body: '<p>A film' });
  });

  await page.goto(PLATFORM);
  const shown = page.frameLocator('iframe');
  await expect(shown.getByText('Hello')).toBeVisible();
  await expect(shown.frameLocator('iframe').getByText('A film')).toBeVisible();
  await expect.poll(() => referrers.at(-1)).toBe(`${PLATFORM}/`);

  const link = `${PLATFORM}/c/space`;
  const findLinks = () => messages.filter((message) => message.link === link);
  await expect.poll(findLinks).toEqual([{ isOwn: true, link, tap: '' }]);
  await shown.getByText('To the space').click();
  await expect.poll(findLinks).toContainEqual({ isOwn: true, link, tap: frame.tapSecret });

  const [report] = messages.flatMap(({ text }) => (text ? [JSON.parse(text)] : []));
  expect(report).toEqual({
    origin: 'null',
    cookie: 'SecurityError',
    storage: 'SecurityError',
    above: 'SecurityError',
    scripts: 1,
  });
  expect(messages).toContainEqual({ isOwn: true, isLoaded: true });
  await page.evaluate(() =>
    (window as unknown as { runInFrame: (script: string) => void }).runInFrame(
      'document.body.textContent = "From the app"',
    ),
  );
  await expect(shown.getByText('From the app')).toBeVisible();
});
