import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { expect, test } from './app';

const ROOMS = '/live_streams/rooms';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const findRooms = async (world: WorldClient) => {
  const { requests } = await world.control('received', {});
  return requests.filter(({ method, path }) => method === 'POST' && path.endsWith(ROOMS));
};
const start = (page: Page) => button(page, 'Test your Video');

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Go Live', { exact: true }).click();
  await expect(page.getByText('Go live with Kovalo')).toBeVisible();
});

test('a private room invites whom the member has chosen, and opens once', async ({ app, page }) => {
  await button(page, /Start a live room/).click();
  await button(page, /Room access/).click();
  await page.getByRole('menuitemcheckbox', { name: 'Private' }).click();
  await button(page, /Manage access/).click();
  await button(page, 'Add members').filter({ visible: true }).last().click();

  const search = page.getByRole('textbox', { name: 'Search' }).last();
  await expect(search).toBeFocused();
  const result = page.getByRole('checkbox').first();
  await search.fill('Notice board');
  await expect(result).toContainText('Notice board');
  for (const name of ['Ben Okafor', 'Chiara Conti', 'Elif Kaya', 'Workbench']) {
    await search.fill(name);
    await expect(result).toContainText(name);
    await result.check();
  }
  await button(page, 'Remove Elif Kaya').click();
  await button(page, 'Done').click();
  const space = page.getByRole('button', { name: 'Space Search Result' });
  await space.click();
  await page.getByText('Remove', { exact: true }).click();
  await expect(space).toHaveCount(0);
  await page.getByRole('link', { name: 'back' }).filter({ visible: true }).click();
  await expect(page.getByText('2 members').filter({ visible: true })).toBeVisible();
  await page.getByLabel('Title (optional)').fill('Glaze clinic');

  // On a slow phone the second tap waits until the first has been worked off.
  await start(page).evaluate((element: HTMLElement) => [element.click(), element.click()]);
  const live = page.frameLocator('iframe');
  await expect(live.getByText('Glaze clinic').first()).toBeVisible();
  const rooms = await findRooms(app.world);
  expect(rooms).toHaveLength(1);
  expect(rooms[0]?.body).toMatchObject({ name: 'Glaze clinic', access_type: 'secret' });
  const news = await app.world.as<{ records: object[] }>(
    'ben@kovalo.example',
    'GET',
    '/v1/community/1/notifications?page=1',
  );
  expect(JSON.stringify(news.records[0])).toContain('Glaze clinic');
  await live.getByRole('button', { name: 'Leave' }).click();
  // Not to the form: the next press would start another room.
  await expect(page.getByRole('tab', { name: 'New Post' })).toBeVisible();
});

test('a live that starts slowly is one live, in sight for whoever has left its form', async ({
  app,
  page,
}) => {
  await app.world.control('fail', { method: 'POST', path: ROOMS, delay: 3000 });
  await button(page, /Start a live stream/).click();
  await page.getByLabel('Title (optional)').fill('Open kiln');
  await start(page).click();
  await page.getByRole('link', { name: 'back' }).filter({ visible: true }).click();
  await button(page, /Start a live stream/).click();
  await expect(start(page)).toBeDisabled();
  await expect(page.getByLabel('Title (optional)')).toHaveValue('');
  await page.getByRole('link', { name: 'back' }).filter({ visible: true }).click();
  await button(page, 'Cancel').click();
  await expect(page.getByText('Open kiln').filter({ visible: true })).toBeVisible();
  expect(await findRooms(app.world)).toHaveLength(1);
});

test('a stream without a word begins anew, for members alone', async ({ page }) => {
  await button(page, /Start a live stream/).click();
  await button(page, /access/).click();
  await page.getByRole('menuitemcheckbox', { name: 'Public' }).click();
  await expect(button(page, /access: Public/)).toBeVisible();
  await page.getByRole('link', { name: 'back' }).filter({ visible: true }).click();
  await button(page, /Start a live stream/).click();
  await expect(button(page, /access: Community/)).toBeVisible();
});

test('a room that is refused keeps its form, and says so', async ({ app, page }) => {
  await button(page, /Start a live stream/).click();
  await expect(page.getByText('Start a live stream').filter({ visible: true })).toBeVisible();
  await page.getByLabel('Title (optional)').fill('Open kiln');
  for (const [fault, said] of [
    [{ status: 503 }, 'Service'],
    [{ status: 422, body: { message: 'No rooms today.' } }, 'No rooms today.'],
    [{ status: 200, body: {} }, 'Something went wrong'],
    [{ status: 200, body: '<html>' }, 'No answer came.'],
  ] as const) {
    await app.world.control('fail', { method: 'POST', path: ROOMS, times: 1, ...fault });
    await start(page).click();
    await expect(page.getByText(said).first()).toBeVisible();
    await button(page, 'OK').click();
    await expect(page.getByLabel('Title (optional)')).toHaveValue('Open kiln');
  }
  await button(page, /access/).click();
  await page.getByRole('menuitemcheckbox', { name: 'Private' }).click();
  await page.getByRole('link', { name: 'back' }).filter({ visible: true }).click();
  await button(page, /Start a live stream/).click();
  await expect(page.getByLabel('Title (optional)')).toHaveValue('Open kiln');
  await expect(button(page, /access: Private/)).toBeVisible();
});
