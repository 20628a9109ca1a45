/*
 * Follows a member's session through refusals, outages, cut lines and slow starts, and checks what
 * the screen says and whether the member stays signed in. A test typically gets a session, sets a
 * fault through the world's control and, where the app should come back, calls `recover` and waits
 * for the feed. The order of fault and opening matters: set before it, the fault meets an app with
 * nothing on view; set after it, one that has something to keep.
 */
import type { Page } from '@playwright/test';

import { ANA, expect, test } from './app';

const TEMPORARY_OUTAGE = { status: 503, body: {} };

test('a refused token leads to the sign-in screen', async ({ app, page }) => {
  await app.signIn();
  await app.world.control('fail', { path: '/v1/me', status: 401, body: { message: 'No.' } });
  await app.open('/');
  await expect(page.getByTestId('input-email')).toBeVisible();
});

test('an outage is told once; what is held stays, and the rest offers another try', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  await expect(home(page)).toContainText('Steam box, second attempt');
  // The first answers have to be in before the outage, since they are what should stay on view.
  await page.waitForLoadState('networkidle');
  await app.world.control('fail', { path: '/api/mobile/', ...TEMPORARY_OUTAGE });

  const told: string[] = [];
  // Playwright calls this when an alert shows up during a later step. It notes the label and
  // presses OK, so a single entry in `told` means one alert for all the requests that failed on
  // the way.
  await page.addLocatorHandler(page.getByRole('alertdialog'), async (alert) => {
    told.push((await alert.getAttribute('aria-label')) ?? '');
    await alert.getByRole('button', { name: 'OK', exact: true }).click();
  });
  const tab = (name: string) => page.getByRole('tab', { name }).filter({ visible: true });
  const retry = retryButton(page).filter({ visible: true });
  await tab('Notifications').click();
  await expect(page.getByTestId(/^notification-card/).first()).toBeVisible();
  await page.getByRole('button', { name: /^Mentions/ }).click();
  await expect(retry).toBeVisible();
  await tab('Messages').click();
  await expect(page.getByText('Back office').filter({ visible: true })).toBeVisible();
  await tab('Search').click();
  await page.getByTestId('search-input').fill('chair');
  await expect(retry).toBeVisible();
  await tab('Home').click();
  await expect(home(page)).toContainText('Steam box, second attempt');
  await page.getByTestId('tab-Leaderboard').filter({ visible: true }).click();
  await expect(retry).toBeVisible();
  expect(told).toEqual(['Service unavailable.']);

  await app.world.control('recover', {});
  await retry.click();
  await expect(page.getByTestId('leaderboard')).toContainText('Dev Patel');
});

test('the session token reaches no host but the platform', async ({ app, page }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const leaks: string[] = [];
  // Both listeners are set before the app opens, so that its first requests and messages are
  // covered, too.
  page.on('request', (request) => {
    const { hostname } = new URL(request.url());
    const sent = JSON.stringify([request.url(), request.headers(), request.postData()]);
    // `hostname` has no port, so the port is cut from the world's host as well: `name:8080` is
    // compared as `name`. Subdomains of it pass, too.
    if (sent.includes(token) && !hostname.endsWith(app.world.host.split(':')[0]!)) {
      leaks.push(request.url());
    }
  });
  page.on('console', (message) => {
    if (message.text().includes(token)) leaks.push(`log: ${message.text()}`);
  });
  await page.addInitScript(
    (stored) => window.localStorage.setItem('secure:auth-token', stored),
    JSON.stringify(token),
  );
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
  for (const name of ['Search', 'Notifications', 'Messages']) {
    await page.getByRole('tab', { name }).click();
  }
  expect(leaks).toEqual([]);
});

/**
 * These two constants stand below tests that use them. That works because the tests run after the
 * whole module has been evaluated; a use while it loads would throw.
 */
const retryButton = (page: Page) => page.getByRole('button', { name: 'Try again' });
const home = (page: Page) => page.getByTestId('post-feed-flatlist');

// Each row has the words for the title, the fault for the control call and the message expected. A
// cut and a hang both bring no answer and share a message; of the statuses, 503 has one of its
// own.
for (const [name, fault, words] of [
  ['no network', { cuts: true }, 'No answer came.'],
  ['too many requests', { status: 429 }, 'Something went wrong.'],
  ['maintenance', { status: 503 }, 'Service unavailable.'],
  ['a refusal', { status: 403 }, 'Something went wrong.'],
  ['no answer at all', { hangs: true }, 'No answer came.'],
] as const) {
  test(`a start that meets ${name} says so, offers a retry and keeps the session`, async ({
    app,
    page,
  }) => {
    await app.signIn();
    await app.open('/');
    await expect(home(page)).toContainText('Workbench');
    await app.world.control('fail', { path: '/api/mobile/', ...fault });
    await page.reload();
    // A request that hangs fails after its time limit, which calls for a longer wait than usual.
    await expect(retryButton(page)).toBeVisible({ timeout: 20_000 });
    await expect(page.getByText(words, { exact: true }).first()).toBeVisible();
    await expect(page.getByRole('button', { name: 'Switch community' })).toHaveCount(0);
    // The field for the address would mean that the failed start had thrown the session away.
    await expect(page.getByTestId('input-email')).toHaveCount(0);
    await app.world.control('recover', {});
    // Only a request that hangs has to be given up by hand, or after its time limit.
    if ('hangs' in fault) await retryButton(page).click();
    await expect(home(page)).toContainText('Workbench', { timeout: 20_000 });
  });
}

test('who is refused at each start can sign out', async ({ app, page }) => {
  await app.open('/');
  // Not at every start, as `signIn` does.
  const { token } = await app.world.control('sign-in', { email: ANA });
  // Written once into the open page. An init script would put the token back at each load, also
  // after the member has signed out.
  await page.evaluate(
    (stored) => window.localStorage.setItem('secure:auth-token', stored),
    JSON.stringify(token),
  );
  // A 403 differs from the 401 of the first test: the session is kept, so the member needs a
  // button to leave it.
  await app.world.control('fail', { path: '/v1/me', status: 403 });
  await page.reload();
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByTestId('input-email')).toBeVisible();
});

test('a right code on a bad line leads into the app when the line is back', async ({
  app,
  page,
}) => {
  await app.open('/');
  await page.getByTestId('input-email').fill(ANA);
  await page.getByTestId('button-continue').click();
  await page.getByTestId('code-input').waitFor();
  // Set this late, the fault spares the steps up to the code and cuts the request for `/v1/me`.
  await app.world.control('fail', { path: '/v1/me', cuts: true });
  const { code } = await app.world.control('code', { email: ANA });
  await page.keyboard.type(code);
  await expect(retryButton(page)).toBeVisible();
  await app.world.control('recover', {});
  // Nobody presses the button here: the app has to go on by itself once answers come again.
  await expect(home(page)).toContainText('Workbench', { timeout: 20_000 });
});

test('the session outlives a bad line while the app is open', async ({ app, page, context }) => {
  await app.signIn();
  await app.open('/');
  await expect(home(page)).toContainText('Workbench');
  await app.world.control('fail', { path: '/api/mobile/', status: 503 });
  // Going off and on again gives the app a reason to ask anew, which then meets the 503. The pause
  // leaves time for that.
  await context.setOffline(true);
  await context.setOffline(false);
  await page.waitForTimeout(1500);
  // A sound or a page of the feed that was still on its way may offer another try of its own.
  await expect(page.getByRole('button', { name: 'Logout' })).toHaveCount(0);
  await expect(home(page)).toContainText('Workbench');
});

test.describe('in the app of one community', () => {
  test.use({ branded: true });

  test('a member starts on a bad line, too', async ({ app, page }) => {
    await app.signIn();
    // Set before the first opening, so the app has nothing from an earlier load to show.
    await app.world.control('fail', { path: '/api/mobile/', status: 503 });
    await app.open('/');
    await expect(retryButton(page)).toBeVisible();
    await app.world.control('recover', {});
    await expect(page.getByTestId('tab-Today').filter({ visible: true })).toBeVisible({
      timeout: 20_000,
    });
  });
});

test('a returning member sees the splash screen until there is something else', async ({
  app,
  page,
}) => {
  await app.signIn();
  // Looks once per frame at what covers the point 100, 400. The set keeps the order in which
  // things were first seen, so a gap between the splash and the app would read `splash,nothing,a
  // screen`. As long as there is no root element, nothing is noted.
  await page.addInitScript(() => {
    const seen = new Set<string>();
    const look = () => {
      const splash = document.elementFromPoint(100, 400)?.closest('#splash');
      const app = document.getElementById('root');
      // A slow start has a placeholder, which has no words.
      const isDrawn =
        app?.innerText || app?.querySelector('[data-testid="bottom-tab-placeholder"]');
      if (app) seen.add(splash ? 'splash' : isDrawn ? 'a screen' : 'nothing');
      // An attribute of the body can be awaited from outside the page.
      document.body?.setAttribute('data-seen', [...seen].join());
      requestAnimationFrame(look);
    };
    look();
  });
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
  await expect(page.locator('body')).toHaveAttribute('data-seen', 'splash,a screen');
});
