import { createWorldClient } from '../local-platform/control/client';
import { expect, readPlace, test } from './app';

const SESSION = '/api/mobile/v1/cookies';

test('a live stream opens signed in, and its session ends with it', async ({ app, page }) => {
  await app.signIn();
  await app.open('/live/evening-session');
  const stream = page.frameLocator('iframe');
  await expect(stream.getByText('Signed in as Ana Duarte')).toBeVisible();
  await expect(stream.locator('header')).toBeHidden();

  await stream.getByRole('button', { name: 'Leave' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  const { requests } = await app.world.control('received', {});
  const last = requests.findLast(({ path }) => path === SESSION);
  expect(last?.method).toBe('DELETE');
  expect(last?.headers.authorization).toMatch(/^Token /);
});

test('a stream can be left without a network', async ({ app, page }) => {
  await app.signIn();
  await app.open('/live/evening-session');
  const leave = page.frameLocator('iframe').getByRole('button', { name: 'Leave' });
  await expect(leave).toBeVisible();
  await app.world.control('fail', { method: 'DELETE', path: SESSION, cuts: true });
  await leave.click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
});

test('a link that names a page of another site never brings the token there', async ({
  app,
  page,
}) => {
  const foreign = createWorldClient({ port: Number(new URL(app.world.origin).port) });
  await app.signIn();
  await app.open(`/live/evening-session?url=${encodeURIComponent(`${foreign.origin}/live/1`)}`);
  await expect(page.frameLocator('iframe').getByText('Signed in as Ana Duarte')).toBeVisible();
  expect((await foreign.control('received', {})).requests).toEqual([]);
});

test('a notification may open a page of another site, but without the token', async ({
  app,
  page,
}) => {
  const foreign = createWorldClient({ port: Number(new URL(app.world.origin).port) });
  await app.signIn();
  await app.open('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.evaluate((url) => {
    const data = { notifiable_type: 'Live::Room', action_web_url: url, community_id: 1 };
    window.dispatchEvent(new CustomEvent('kovalo:push', { detail: { title: 'Live now', data } }));
  }, `${foreign.origin}/live/1`);
  await page.getByTestId('push-notification').click();

  const stream = page.frameLocator('iframe');
  await expect(stream.getByText('Not signed in')).toBeVisible();
  const token = await page.evaluate(() => localStorage.getItem('secure:auth-token') ?? '');
  const { requests } = await foreign.control('received', {});
  expect(requests.length).toBeGreaterThan(0);
  expect(JSON.stringify(requests)).not.toContain(JSON.parse(token));

  await stream.getByRole('button', { name: 'Leave' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
});

test('the checkout of a link opens without the token', async ({ app, page }) => {
  await app.signIn();
  await app.open('/checkout/studio-monthly');
  const checkout = page.frameLocator('iframe');
  await expect(checkout.getByText('Not signed in')).toBeVisible();
  await expect(checkout.getByText('Log in')).toBeHidden();
});
