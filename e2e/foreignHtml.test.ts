/*
 * Runs the page that shows HTML of others in a phone's web view, here in a browser and without the
 * app. `openHost` has to come first: it prepares the addresses and the bridge, then loads the host
 * page. `show` hands HTML to that page, which puts it into a frame, and what is told to the app
 * ends up in `messages`. The tests act inside the frame and compare that list, or what the frame
 * shows, with what may come through.
 */
import { expect, type Page, test } from '@playwright/test';

import { packPage } from '../scripts/lib/packPage.js';
import { callPage } from '../src/device/webView/callPage';
import type * as Host from '../src/device/webView/frame/host';
import type { FromFrame } from '../src/device/webView/frame/messages';

const PLATFORM = 'https://platform.example';
const PLAYER = 'https://player.example/film';
const SITE = 'https://site.example/form';
const LINK = `${PLATFORM}/c/space`;
const hostPage = packPage('src/device/webView/frame/host.html');
const framePage = packPage('src/device/webView/frame/frame.html');

/**
 * Only the types of the host's functions are imported, so calls are checked here while the
 * functions themselves run in the page.
 */
const call = callPage<typeof Host>();

type TestWindow = { tellTest: (text: string) => void };

/** A phone's web view with the page that the app loads there, under the platform's address. */
async function openHost(page: Page) {
  // The bridge and the tests share this one array. A test that wants to start afresh has to empty
  // it, not replace it.
  const messages: FromFrame[] = [];
  const referrers: (string | undefined)[] = [];
  const serve = (address: string, body: string) =>
    page.route(address, (route) => {
      // Only the player's requests are noted, to see which address it is told it stands in.
      if (address === PLAYER) referrers.push(route.request().headers().referer);
      return route.fulfill({ contentType: 'text/html', body });
    });
  // Gives the platform something to keep to itself: a frame that shared its origin could read this
  // cookie.
  await page.context().addCookies([{ name: 'session', value: 'secret', url: PLATFORM }]);
  await page.exposeFunction('tellTest', (text: string) => messages.push(JSON.parse(text)));
  // Runs in every frame before the frame's own scripts, so it has to be added before the page is
  // opened. HTML in the frame therefore finds a `ReactNativeWebView` too.
  await page.addInitScript(() => {
    const { tellTest } = window as unknown as TestWindow;
    Object.assign(window, { ReactNativeWebView: { postMessage: tellTest } });
    // The web views of older phones don't have it.
    Object.defineProperty(window, 'navigation', { value: undefined });
  });
  await serve(`${PLATFORM}/**`, hostPage);
  await serve(PLAYER, '<p>A film');
  await serve(
    SITE,
    '<p>A form<script>onmessage = (event) => tellTest(JSON.stringify(event.data))</script>',
  );
  await page.goto(PLATFORM);

  const show = (html: string) => {
    // Counts how often the script has run in one document: 1 after a fresh load, 2 if it ran twice
    // without one.
    const script = 'window.starts = (window.starts || 0) + 1';
    const update = 'window.member = "Ana"';
    return page.evaluate(call('show', framePage, { html, baseUrl: PLATFORM, script, update }));
  };
  return { shown: page.frameLocator('iframe'), show, messages, referrers };
}

test('HTML of others reaches nothing of the platform on a phone, and its players know where they are', async ({
  page,
}) => {
  const { shown, show, messages, referrers } = await openHost(page);
  // `attempt` turns a refusal into the error's name, so one refused read doesn't keep the others
  // from being reported.
  await show(`<!doctype html><p>Hello</p><iframe src="${PLAYER}"></iframe>
    <script>
      const attempt = (read) => { try { return String(read()); } catch (error) { return error.name; } };
      window.ReactNativeWebView.postMessage(JSON.stringify({
        origin: origin,
        cookie: attempt(() => document.cookie),
        storage: attempt(() => localStorage.length),
        above: attempt(() => parent.document.cookie),
        mode: document.compatMode,
        member: member,
      }));
    </script>`);
  await expect(shown.getByText('Hello')).toBeVisible();
  await expect(shown.frameLocator('iframe').getByText('A film')).toBeVisible();
  await expect.poll(() => referrers.at(-1)).toBe(`${PLATFORM}/`);
  // What the HTML itself posts arrives wrapped in a message of type "text"; the others, such as
  // "ready", are left out.
  const [report] = messages.flatMap((message) =>
    message.type === 'text' ? [JSON.parse(message.text)] : [],
  );
  // The origin "null" is that of a frame cut off from all sites, which is why cookies, storage and
  // the parent's document are refused. "CSS1Compat" shows that the doctype was kept, and "Ana"
  // that the update ran before the HTML's own script.
  expect(report).toEqual({
    origin: 'null',
    cookie: 'SecurityError',
    storage: 'SecurityError',
    above: 'SecurityError',
    mode: 'CSS1Compat',
    member: 'Ana',
  });
});

test('a site to which HTML leads its frame hears nothing of the member, and can say nothing', async ({
  page,
}) => {
  const { shown, show, messages } = await openHost(page);
  await show(`<button onclick="location.replace('${SITE}')">Go on</button>`);
  await shown.getByText('Go on').click();
  await expect(shown.getByText('A form')).toBeVisible();
  // Forgets what came while the HTML was still there. From here on, a message could only stem from
  // the site or from what it hears, as its page passes on whatever is posted to it.
  messages.length = 0;
  await page.evaluate(call('update', 'window.member = "Ben"'));
  // Does what a frame would do to introduce itself to the host: it offers a port together with its
  // own address.
  await shown.getByText('A form').evaluate(() => {
    const { port2 } = new MessageChannel();
    parent.postMessage({ framePage: location.href }, '*', [port2]);
  });
  // That nothing comes can't be waited for, so a message gets 300 ms to arrive before the list is
  // compared.
  await page.waitForTimeout(300);
  expect(messages).toEqual([]);
});

test('HTML that loads itself again is there again, up to date', async ({ page }) => {
  const { shown, show } = await openHost(page);
  // Writes both values once, at loading: "Ana1" is the member's name and the first start.
  await show(`<button onclick="location.reload()">Again</button><p></p>
    <script>document.querySelector('p').textContent = member + starts</script>`);
  await expect(shown.getByText('Ana1')).toBeVisible();
  // The text on the screen stays "Ana1", as its script has already run. After the reload "Ben"
  // shows that the new document got the latest update and not the first one, and the 1 that the
  // script ran once in it.
  await page.evaluate(call('update', 'window.member = "Ben"'));
  await shown.getByText('Again').click();
  await expect(shown.getByText('Ben1')).toBeVisible();
});

test('what leads out of HTML is told after a tap only', async ({ page }) => {
  const { shown, show, messages } = await openHost(page);
  await show(`<a href="/c/space">Link</a><a href="mailto:ana@site.example">Mail</a>
    <button onclick="location.href = '/c/space'">Button</button>
    <button onclick="window.location='/c/space'">Other</button>
    <script>
      // Whatever it changes or gets hold of, a script can't pass for the member.
      event.target.postMessage({ type: 'link', url: '${SITE}', isTapped: true });
      Object.defineProperty(UserActivation.prototype, 'isActive', { get: () => true });
      MessagePort.prototype.postMessage = () => document.write('Got the port');
      setTimeout(() => dispatchEvent(new MouseEvent('click')));
      document.querySelector('a').addEventListener('click', (event) => event.isTrusted || event.preventDefault());
    </script>`);
  // Leaves out messages of other types, so that the order of the links alone is compared.
  const links = () => messages.filter(({ type }) => type === 'link');
  await shown.getByText('Link').click();
  await shown.getByText('Mail').click();
  await shown.getByText('Button').click();
  await shown.getByText('Other').click();
  // In the order of the clicks. The link's relative address is completed with `baseUrl`; the two
  // buttons are clicked as well, but there a script changes the address, so they don't count as
  // tapped. As the whole list is compared, the link that the script makes up must not turn up
  // either.
  await expect.poll(links).toEqual([
    { type: 'link', url: LINK, isTapped: true },
    { type: 'link', url: 'mailto:ana@site.example', isTapped: true },
    { type: 'link', url: LINK, isTapped: false },
    { type: 'link', url: LINK, isTapped: false },
  ]);
});

test('a script of the HTML can put nothing in the place of what tells of taps', async ({
  page,
}) => {
  const { shown, show, messages } = await openHost(page);
  // The message waits in the port that is offered to the host. If the host took that port for the
  // frame's own, it would pass on a tapped link that nobody tapped.
  await show(`<button onclick="
      const { port1, port2 } = new MessageChannel();
      port1.postMessage({ type: 'link', url: '${LINK}', isTapped: true });
      parent.postMessage({ framePage: location.href }, '*', [port2]);
      this.textContent = 'Done';">Cheat</button>`);
  await shown.getByText('Cheat').click();
  await expect(shown.getByText('Cheat')).toBeVisible();
  // A single "ready" is all there may be: no link, and no second frame that reports itself.
  expect(messages).toEqual([{ type: 'ready' }]);
});

test('HTML that is one tall frame can be scrolled once the app has heard of it', async ({
  page,
}) => {
  const { shown, show } = await openHost(page);
  await page.evaluate(call('setScroll', false));
  await show('<!doctype html><div style="height: 3000px">Top</div><p>Send</p>');
  await expect(shown.getByText('Top')).toBeVisible();
  // Tells whether the wheel moved the HTML's own root. The pause lets the scrolling take effect
  // before the position is read.
  const scroll = async () => {
    await page.mouse.move(100, 100);
    await page.mouse.wheel(0, 5000);
    await page.waitForTimeout(200);
    return shown.locator('html').evaluate((root) => root.scrollTop > 0);
  };
  // Has to be checked before scrolling is allowed, since a position that has once moved would stay
  // above zero. The second call then acts on HTML that is already shown.
  expect(await scroll()).toBe(false);
  await page.evaluate(call('setScroll', true));
  expect(await scroll()).toBe(true);
});
