import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import type { Space } from '../src/data/spaces/records';
import { ANA, expect, readPlace, test } from './app';
import { chatControls } from './chatWindow';
import { goBack } from './goBack';
import { openScreen } from './openScreen';

const DEV = 'dev@kovalo.example';

const getSpace = (world: WorldClient, slug: string, email = ANA) =>
  world.as<Space>(email, 'GET', `/v1/community/1/spaces/${slug}`);

/** In the order of the document: rows that are used again keep their place in it. */
const names = (page: Page) => page.getByTestId('members-list').getByLabel('Full Name');
const person = (page: Page, name: string) => names(page).getByText(name);

test('a locked space is opened by its checkout', async ({ app, page }) => {
  await app.signIn(DEV);
  await app.open('/c/pro-studio');
  const lockScreen = page.getByTestId('lock-screen');
  await expect(lockScreen).toContainText('Nothing leaves the room');
  await expect(lockScreen).toContainText('7-day trial • then €12.50 EUR monthly');

  await page.getByRole('button', { name: 'Join Studio monthly' }).click();
  const checkout = page.frameLocator('iframe');
  await expect(checkout.getByText('Signed in as Dev Patel')).toBeVisible();
  await checkout.getByRole('button', { name: /^Pay/ }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  await page.getByTestId('tab-Spaces').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Pro studio' }).click();
  await expect(page.getByText('Pricing a chair honestly').filter({ visible: true })).toBeVisible();
});

test('a payment that ends in the browser has opened the space when the member is back', async ({
  app,
  page,
}) => {
  await app.signIn(DEV);
  await app.open('/c/pro-studio');
  await page.getByRole('button', { name: 'Join Studio monthly' }).click();
  const checkout = page.frameLocator('iframe');
  await expect(checkout.getByText('Signed in as Dev Patel')).toBeVisible();

  const { token } = await app.world.control('sign-in', { email: DEV });
  const paid = await app.world.request(`/pages/pay?token=${token}`, {
    method: 'POST',
    headers: { host: `makers.${app.world.host}` },
    body: { path: 'studio-monthly' },
  });
  expect(paid.status).toBe(200);
  const leaveAndReturn = () =>
    page.evaluate(() => {
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  // Requests within two seconds share one answer.
  await expect.poll(() => leaveAndReturn().then(() => readPlace(page))).toBe('makers Home');
});

test('a plan of the app store opens a members space, although the store tells the platform late', async ({
  app,
  page,
}) => {
  // A build that sells in the app store, and the store.
  await page.addInitScript(() => {
    let settings = {};
    Object.defineProperty(window, 'kovaloBuildSettings', {
      get: () => ({ ...settings, androidPurchasesApiKey: 'key' }),
      set(given: object) {
        settings = given;
      },
    });
    const sold = (identifier: string, priceString: string) => ({
      identifier,
      packageType: identifier.toUpperCase(),
      product: { priceString },
    });
    const availablePackages = [sold('monthly', 'R$ 9,90'), sold('lifetime', 'R$ 99,00')];
    Object.assign(window, { kovaloStore: { offerings: { studio: { availablePackages } } } });
  });
  const { world } = app;
  const people = await getSpace(world, 'who-is-who');
  const { lock_screen_blocks } = await getSpace(world, 'pro-studio', DEV);
  const locked = {
    ...people,
    is_private: true,
    is_member: false,
    policies: { can_view_space: false },
    lock_screen_blocks,
  };
  await world.control('fail', { path: `/spaces/${people.id}`, status: 200, body: locked });

  await app.signIn(DEV);
  await app.open('/c/who-is-who');
  await page.getByRole('button', { name: 'Join Studio monthly' }).click();
  await expect(page.getByRole('radio', { name: 'Monthly, R$9,90' })).toBeChecked();
  await page.getByRole('radio', { name: 'One-time charge, R$99,00' }).click();

  await world.control('recover', {});
  const late = { path: '/checkout/confirmations/browser-lifetime', times: 1 };
  await world.control('fail', { ...late, status: 200, body: { access_unlocked: false } });
  await page.getByRole('button', { name: 'Buy now' }).click();
  await expect(person(page, 'Ana Duarte')).toBeVisible();
});

test('the directory narrows by each filter, also beyond the first page', async ({ app, page }) => {
  // The text field is debounced, and six texts are typed.
  test.slow();
  await app.signIn();
  await app.open('/c/who-is-who');
  await expect(person(page, 'Ana Duarte')).toBeVisible();
  const field = page.getByLabel('Search Member');

  for (const [filter, text, found] of [
    ['Name', 'chia', 'Chiara Conti'],
    ['Email', 'ben@', 'Ben Okafor'],
    ['Headline', 'weathervane', 'Idris Bello'],
    ['Bio', 'beatrice', 'Chiara Conti'],
    ['Location', 'izmir', 'Elif Kaya'],
  ] as const) {
    await page.getByLabel(filter, { exact: true }).click();
    await field.fill(text);
    await expect(names(page)).toHaveText([found]);
    await page.getByLabel(`Clear ${filter.toLowerCase()}`).click();
    await expect(person(page, 'Ana Duarte')).toBeVisible();
  }

  await page.getByLabel('Tag', { exact: true }).click();
  await page.getByRole('button', { name: 'Mentor' }).click();
  await page.mouse.click(200, 60);
  await expect(person(page, 'Ana Duarte')).toHaveCount(0);
  await expect(person(page, 'Elif Kaya')).toBeVisible();

  // The next visit starts without any.
  await page.getByLabel('Who is who Details').click();
  await expect(page.getByLabel('leave space')).toBeVisible();
  await goBack(page);
  await expect(person(page, 'Ana Duarte')).toBeVisible();
  await expect(page.getByLabel('Filter memberTag')).toHaveCount(0);

  await page.getByLabel('Name', { exact: true }).click();
  await field.fill('a');
  await expect(page.getByLabel('Filter name')).toBeVisible();
  await page.getByTestId('members-list').hover();
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 2000);
      const { requests } = await app.world.control('received', {});
      return requests
        .filter(({ path }) => path.includes('community_members?page=2&'))
        .map(({ body }) => JSON.stringify(body))
        .at(-1);
    })
    .toContain('"value":"a"');
});

test('a list of members keeps its filters while another one is looked at', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  const openTab = (name: string) =>
    page.getByTestId(`tab-${name}`).filter({ visible: true }).click();
  await openTab('Members');
  await page.getByLabel('Name', { exact: true }).click();
  await page.getByLabel('Search Member').fill('hana');
  const directory = page.getByTestId('members-directory-flatlist').getByLabel('Full Name');
  await expect(directory).toHaveText(['Hana Sato']);

  await openTab('Spaces');
  await page.getByRole('button', { name: 'Who is who' }).click();
  await expect(person(page, 'Ana Duarte')).toBeVisible();
  await goBack(page);
  await openTab('Members');
  await expect(page.getByLabel(/^Filter name/)).toBeVisible();
  await expect(directory).toHaveText(['Hana Sato']);
});

test('home shows the posts of a space to those who belong to it', async ({ app, page }) => {
  await app.signIn(DEV);
  await app.open('/');
  const home = page.getByTestId('post-feed-flatlist');
  await home.getByText('Workbench', { exact: true }).first().click();
  await page.getByRole('button', { name: 'Space Details' }).click();
  await page.getByLabel('leave space').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(home).not.toContainText('Steam box, second attempt');
  await page.getByRole('button', { name: 'Join Space' }).click();
  await expect(page.getByRole('button', { name: 'Space Details' })).toBeVisible();
  await goBack(page);
  await expect(home).toContainText('Steam box, second attempt');
});

test('a private chat is closed to whoever leaves it, but for words that wait unsent', async ({
  app,
  page,
}) => {
  const { send, unsent } = chatControls(page);
  await app.signIn('ben@kovalo.example');
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
  const { id } = await getSpace(app.world, 'back-office', 'ben@kovalo.example');
  await openScreen(page, 'ChatSpaceScreen', { spaceId: id });
  const line = page.getByText('Boiler is fine.');
  await expect(line).toBeVisible();
  await app.world.control('fail', { method: 'POST', path: 'room_messages', status: 500 });
  await send('My keys are in the drawer');
  await expect(unsent('My keys')).toBeVisible();
  await page.getByLabel('Back office Details').click();
  await page.getByLabel('leave space').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByLabel('Private Space Title')).toBeVisible();
  await expect(line).toHaveCount(0);
  await expect(unsent('My keys')).toBeVisible();
  // The next start no longer knows the space.
  await app.open('/');
  await page.getByRole('alertdialog').getByText('Open').click();
  await expect(unsent('My keys')).toBeVisible();
  await page.getByText('Delete', { exact: true }).click();
  await page.getByText('Discard', { exact: true }).click();
  await expect(unsent('My keys')).toBeHidden();
  await expect(page.locator('iframe').filter({ visible: true })).toHaveCount(0);
});

test('a refused switch goes back; a space is left and joined again', async ({ app, page }) => {
  const { world } = app;
  await app.signIn(DEV);
  await world.control('fail', { path: '/notification_preferences/space_members', status: 503 });
  await app.open('/c/who-is-who');
  await page.getByLabel('Who is who Details').click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  const push = page.getByRole('switch', { name: 'Push notifications' });
  await expect(push).toBeChecked();
  await world.control('fail', {
    path: '/notification_preferences/push',
    method: 'PUT',
    delay: 300,
    status: 422,
    body: { message: 'Not today.' },
  });
  await push.click();
  await expect(push).not.toBeChecked();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(push).toBeChecked();
  await world.control('recover', {});
  await push.click();
  await expect(push).not.toBeChecked();

  await page.getByTestId('space-link-On the shelf').click();
  await expect(page.getByRole('heading', { name: 'On the shelf' })).toBeVisible();
  await goBack(page);

  // A failed request must not show the member as having left.
  await world.control('fail', { path: '/leave', status: 503 });
  await page.getByLabel('leave space').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Service unavailable.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await world.control('recover', {});
  expect((await getSpace(world, 'who-is-who', DEV)).is_member).toBe(true);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByLabel('Who is who Details').click();
  await page.getByLabel('join space').click();
  await page.getByLabel('Who is who Details').click();
  await expect(page.getByLabel('leave space')).toBeVisible();
  expect((await getSpace(world, 'who-is-who', DEV)).is_member).toBe(true);
});
