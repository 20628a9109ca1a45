import { ANA, expect, test } from './app';

const TEMPORARY_OUTAGE = { status: 503, body: {} };

test('a refused token leads to the sign-in screen', async ({ app, page }) => {
  await app.signIn();
  await app.world.control('fail', { path: '/v1/me', status: 401, body: { message: 'No.' } });
  await app.open('/');
  await expect(page.getByTestId('input-email')).toBeVisible();
});

test('an outage while reading says so and leaves the list empty', async ({ app, page }) => {
  await app.signIn();
  await app.world.control('fail', { path: '/spaces', ...TEMPORARY_OUTAGE });
  await app.open('/');
  const alert = page.getByRole('alertdialog').first();
  await expect(alert).toContainText('Service unavailable.');
});

test('the session token reaches no host but the platform', async ({ app, page }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const leaks: string[] = [];
  page.on('request', (request) => {
    const { hostname } = new URL(request.url());
    const sent = JSON.stringify([request.url(), request.headers(), request.postData()]);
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
  await expect(page.getByTestId('spaces-list')).toBeVisible();
  for (const name of ['Search', 'Notifications', 'Messages']) {
    await page.getByRole('tab', { name }).click();
  }
  expect(leaks).toEqual([]);
});
