/*
 * Checks how a running app copes with a changed or lost part of itself: one test swaps the start
 * page under Playwright's clock, the other aborts a script. Both routes serve a single request, so
 * the load after it gets the real answer.
 */
import { expect, test } from './app';

test('a new release is offered, installs and starts the app anew', async ({ app, page }) => {
  await page.clock.install();
  await app.signIn();
  await app.open('/');
  const feed = page.getByTestId('post-feed-flatlist');
  await expect(feed).toBeVisible();

  const newRelease = '<body><script src="/newer.js"></script></body>';
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.fulfill({ contentType: 'text/html', body: newRelease }),
    { times: 1 },
  );
  // Fires fifteen minutes of timers at once, so the offer comes without a real wait.
  await page.clock.runFor('15:00');
  await page.getByText('Tap to install update').click();
  await expect(page.getByText('Updating...')).toBeVisible();
  await expect(page.getByTestId('bottom-tab-placeholder')).toBeVisible();

  // Listens before the clock moves, or the load could pass unnoticed.
  const newStart = page.waitForEvent('load');
  await page.clock.runFor(5000);
  await newStart;
  await expect(feed).toBeVisible();
});

test('a part of the app that the network lost is asked for again', async ({ app, page }) => {
  await app.signIn();
  const lost = page.waitForEvent('requestfailed');
  await page.route(/\/SignedInApp-/, (route) => route.abort(), { times: 1 });
  await app.open('/');
  await lost;
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
});
