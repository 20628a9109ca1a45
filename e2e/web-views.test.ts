import type { Frame } from '@playwright/test';

import { createWorldClient } from '../local-platform/control/client';
import { expect, readPlace, test } from './app';
import { goBack } from './goBack';

const SESSION = '/api/mobile/v1/cookies';

const maySpeak = (frame: Frame | null) =>
  frame?.evaluate(() => {
    const { featurePolicy } = document as Document & {
      featurePolicy: { allowsFeature: (name: string) => boolean };
    };
    return ['microphone', 'camera'].some((name) => featurePolicy.allowsFeature(name));
  });

test('an embedded page gets no microphone, and never takes the place of the app', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/c/field-notes/how-to-write-a-field-note', 'makers');
  const url = { url: /embed\/timetable/ };
  await expect.poll(() => page.frame(url)).toBeTruthy();
  const embed = page.frame(url)!;
  expect(await maySpeak(embed)).toBe(false);

  await embed.evaluate(() => {
    document.body.innerHTML = '<a target="_top" href="/terms">Leave</a>';
  });
  await embed.getByText('Leave').click();
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/how-to-write/);
});

test('a live stream opens signed in, and its session ends with it', async ({ app, page }) => {
  await app.signIn();
  await app.open('/live/evening-session');
  const stream = page.frameLocator('iframe');
  await expect(stream.getByText('Signed in as Ana Duarte')).toBeVisible();
  await expect(stream.locator('header')).toBeHidden();
  expect(await maySpeak(page.frame({ url: /live/ }))).toBe(true);

  await stream.getByRole('button', { name: 'Leave' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  const { requests } = await app.world.control('received', {});
  const session = requests.filter(({ path, method }) => path === SESSION && method !== 'OPTIONS');
  // Once: a page that goes on asking for its session reloads itself all the time.
  expect(session.map(({ method }) => method)).toEqual(['GET', 'POST', 'DELETE']);
  expect(session.at(-1)?.headers.authorization).toMatch(/^Token /);
});

test('a page that is left by the button above it takes its session along', async ({
  app,
  page,
}) => {
  const findEnds = async () =>
    (await app.world.control('received', {})).requests.filter(
      ({ path, method }) => path === SESSION && method === 'DELETE',
    );
  await app.signIn();
  await app.open('/live/evening-session');
  await expect(page.frameLocator('iframe').getByText('Signed in as Ana Duarte')).toBeVisible();
  await goBack(page);
  await expect.poll(findEnds).toHaveLength(1);

  await page.getByRole('button', { name: 'Profile Image' }).first().click();
  await page.getByRole('button', { name: 'Edit profile' }).click();
  await expect(page.frameLocator('iframe').getByLabel('Headline')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.poll(findEnds).toHaveLength(2);
  await expect
    .poll(async () => (await page.context().cookies()).map(({ name }) => name))
    .toEqual([]);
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

test('a page that gets no session does not go on with that of the member before', async ({
  app,
  page,
}) => {
  const stream = page.frameLocator('iframe').locator('body');
  await app.signIn();
  await app.open('/live/evening-session');
  await expect(stream).toContainText('Signed in as Ana Duarte');

  await app.signIn('ben@kovalo.example');
  await app.world.control('fail', { method: 'POST', path: SESSION, status: 500 });
  await app.open('/live/evening-session');
  await expect(stream).toContainText('Not signed in');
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

test('a notification opens the page of another site in the browser', async ({
  app,
  page,
  context,
}) => {
  const foreign = createWorldClient({ port: Number(new URL(app.world.origin).port) });
  await app.signIn();
  await app.open('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.evaluate((url) => {
    const data = { notifiable_type: 'Live::Room', action_web_url: url, community_id: 1 };
    window.dispatchEvent(new CustomEvent('kovalo:push', { detail: { title: 'Live now', data } }));
  }, `${foreign.origin}/live/1`);
  const tab = context.waitForEvent('page');
  await page.getByTestId('push-notification').click();

  await expect(await tab).toHaveURL(`${foreign.origin}/live/1`);
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  const token = await page.evaluate(() => localStorage.getItem('secure:auth-token') ?? '');
  const { requests } = await foreign.control('received', {});
  // The new tab starts an app of its own there, which the test has signed in as well.
  const [opened] = requests;
  expect(opened?.path).toBe('/live/1');
  expect(JSON.stringify(opened)).not.toContain(JSON.parse(token));
});

test('the checkout of a link knows the member', async ({ app, page }) => {
  await app.signIn();
  await app.open('/checkout/studio-monthly');
  const checkout = page.frameLocator('iframe');
  await expect(checkout.getByText('Signed in as Ana Duarte')).toBeVisible();
  await expect(checkout.getByText('Log in')).toBeHidden();
});

test('a link to a page of another community opens that page', async ({ app, page }) => {
  await app.signIn();
  await app.open('/live/harvest', 'growers');
  await expect(page.frameLocator('iframe').getByText('Signed in as Ana Duarte')).toBeVisible();
  expect(page.frames()[1]?.url()).toBe(`http://growers.${app.world.host}/live/harvest`);
  expect(await readPlace(page)).toBe('makers LiveStreamWebViewScreen');
});

test('a page of the platform that leads to another site takes no token there', async ({
  app,
  page,
  context,
}) => {
  const foreign = createWorldClient({ port: Number(new URL(app.world.origin).port) });
  // A picture, since the platform's pages clear the name of their frame, which holds its scripts.
  const target = `${foreign.origin}/media/logos/growers-icon.webp`;
  await context.route(`http://makers.${app.world.host}/live/*`, (route) =>
    route.fulfill({ status: 302, headers: { Location: target } }),
  );
  await app.signIn();
  await app.open('/live/evening-session');
  await expect.poll(() => page.frame({ url: target })).toBeTruthy();

  const token = await page.evaluate(() => JSON.parse(localStorage.getItem('secure:auth-token')!));
  const name = await page.frame({ url: target })!.evaluate(() => window.name);
  expect(name).toContain('kovaloWebView');
  expect(name).not.toContain(token);
});

test('a member completes the profile and gets on', async ({ app, page }) => {
  await app.signIn('newcomer@kovalo.example');
  await app.open('/');
  await expect.poll(() => readPlace(page)).toBe('makers CompleteProfileInAppScreen');

  const profile = page.frameLocator('iframe');
  await expect(profile.getByLabel('E-mail')).toHaveValue('newcomer@kovalo.example');
  await expect(profile.getByText('Back')).toBeHidden();
  await app.world.control('forget-received', {});
  await profile.getByLabel('Name').fill('Noah Newcomer');
  await profile.getByRole('button', { name: 'Save' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  const { requests } = await app.world.control('received', {});
  expect(requests.map(({ path }) => path)).toContainEqual(
    expect.stringMatching(/\/community_member$/),
  );
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
});

test.describe('the HTML of a post, in the app of one community', () => {
  test.use({ branded: true });

  test('is as high as its content, and its links open in the app', async ({ app, page }) => {
    await app.signIn();
    await app.open('/c/field-notes/strap-length-worked-out-for-you', 'makers');
    const block = page.getByTestId('post-html');
    const html = block.locator('iframe').contentFrame();
    const height = async () => (await block.boundingBox())?.height;
    await expect.poll(height).toBeLessThan(300);
    await html.getByText('How do I measure?').click();
    await expect.poll(height).toBeGreaterThan(400);
    await html.getByText('How do I measure?').click();
    await expect.poll(height).toBeLessThan(300);

    await html.getByRole('spinbutton').fill('200');
    const getColour = () => html.locator('html').evaluate((root) => getComputedStyle(root).color);
    const colourByDay = await getColour();
    await page.emulateMedia({ colorScheme: 'dark' });
    await expect.poll(getColour).not.toBe(colourByDay);
    await expect(html.locator('output')).toHaveText('136 cm');

    // A script can click, too.
    await html.getByText('The pattern').evaluate((link) => (link as HTMLElement).click());
    const question = page.getByRole('alertdialog');
    await expect(question).toContainText('Open link');
    await question.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByText('You asked, I drew.')).toBeHidden();

    await html.getByText('The pattern').click();
    await expect(page.getByText('You asked, I drew.')).toBeVisible();
  });
});
