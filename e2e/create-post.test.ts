import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import type { PagedResponse } from '../src/api/query/paging';
import type { Post } from '../src/data/posts/records';
import type { SpaceNotificationDetail } from '../src/data/spaces/records';
import { ANA, expect, readPlace, test } from './app';
import { drawQuarters } from './quarters';

const visible = { visible: true };
const title = (page: Page) => page.getByLabel('Post Name Input');
const body = (page: Page) => page.getByLabel('Post Body Input');
const post = (page: Page) => page.getByRole('button', { name: 'Submit Post Button' });
const opened = (page: Page) => page.getByLabel('Post Body', { exact: true }).filter(visible);

const openForm = async (page: Page) => {
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create a post').filter(visible).click();
  await expect(body(page)).toBeVisible();
};

const pickSpace = async (page: Page, name: string) => {
  await page.getByRole('button', { name: 'Select Space' }).click();
  await page.getByRole('button', { name }).filter({ visible: true }).last().click();
  await expect(page.getByLabel(`${name} Selected Space`)).toBeVisible();
};

const pickFile = async (page: Page, name: string) => {
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Attach File' }).click();
  const buffer = Buffer.from('Twelve boards, two vices');
  await (await choosing).setFiles([{ name, mimeType: 'application/pdf', buffer }]);
};

const readNewest = async (world: WorldClient) => {
  const path = '/v1/community/1/home';
  const { records } = await world.as<PagedResponse<Post>>(ANA, 'GET', path);
  return records[0]!;
};

const countUnread = async (world: WorldClient, spaceId: number) => {
  const path = '/v3/community/1/space_notification_details';
  const details = await world.as<SpaceNotificationDetail[]>(ANA, 'GET', path);
  return details.find(({ id }) => id === spaceId)!.unread_notifications_count;
};

test.use({ permissions: ['microphone'] });
test.beforeEach(async ({ app }) => {
  await app.signIn();
  await app.open('/');
});

test('a post with a mention and a file arrives as written, its space and home behind it', async ({
  app,
  page,
}) => {
  await openForm(page);
  await expect(post(page)).toBeDisabled();
  await title(page).fill('Bench & vice');
  await body(page).click();
  await page.keyboard.type('Thanks, @oka');
  await page.getByRole('button', { name: 'Ben Okafor' }).click();
  await page.keyboard.type('and friends!\na <b c');
  await pickFile(page, 'list.pdf');
  await pickSpace(page, 'Workbench');
  await post(page).click();

  await expect(opened(page)).toContainText('Thanks, Ben Okafor and friends!');
  await expect(opened(page)).toContainText('a <b c');
  await expect(opened(page)).toContainText('list.pdf');
  expect(await readPlace(page)).toBe('makers PostDetailsScreen');
  const { body: written, ...created } = await readNewest(app.world);
  expect(created).toMatchObject({ name: 'Bench & vice', space: { name: 'Workbench' } });
  expect(written?.attachments_array).toMatchObject([
    { type: 'mention', name: 'Ben Okafor' },
    { type: 'file', filename: 'list.pdf' },
  ]);

  // The space was put below the post but not looked at, so its news stays unread.
  expect(await countUnread(app.world, created.space.id)).toBeGreaterThan(0);

  const back = page.getByLabel('Go back').filter(visible);
  await back.click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await expect.poll(() => countUnread(app.world, created.space.id)).toBe(0);
  await expect(page.getByText('Bench & vice').filter(visible)).toBeVisible();
  await back.click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  await expect(page.getByText('Bench & vice').filter(visible)).toBeVisible();

  await openForm(page);
  await expect(title(page)).toHaveValue('');
  await expect(body(page)).toHaveValue('');
});

const refusals = [
  [{ status: 503 }, 'Service unavailable'],
  [{ status: 422, body: { message: 'Not today.' } }, 'Not today.'],
  [{ body: '<html>Please log in' }, 'What you entered is kept.'],
  [{ body: {} }, 'Request failed.'],
  [{ cuts: true }, 'What you entered is kept.'],
] as const;

test('whatever goes wrong, the form keeps what was written, and then publishes it once', async ({
  app: { world },
  page,
}) => {
  await openForm(page);
  await title(page).fill('A title');
  await body(page).fill('A text');
  await pickFile(page, 'list.pdf');
  await pickSpace(page, 'Workbench');
  for (const [fault, words] of refusals) {
    await world.control('fail', { method: 'POST', path: '/posts', ...fault });
    await post(page).click();
    await expect(page.getByRole('alertdialog')).toContainText(words);
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await expect(title(page)).toHaveValue('A title');
    await expect(body(page)).toHaveValue('A text');
    await world.control('recover', {});
  }
  const before = await readNewest(world);
  await post(page).click();
  await expect(opened(page)).toContainText('list.pdf');
  const after = await readNewest(world);
  expect([before.name, after.name]).toEqual([expect.not.stringMatching('A title'), 'A title']);
});

test('a post that comes out late takes nobody away from where they are by then', async ({
  app: { world },
  page,
}) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await body(page).fill('Slow glue');
  await world.control('fail', { method: 'POST', path: '/posts', delay: 2000 });
  await post(page).click();
  const data = { notifiable_type: 'CommunityMember', notifiable_id: '10002', community_id: 1 };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Ben Okafor', body: 'Hello', data },
  );
  await page.getByTestId('push-notification').click();
  await expect(page.getByText('Post created successfully')).toBeVisible();
  expect(await readPlace(page)).toBe('makers MemberScreen');

  await page.getByRole('link', { name: 'Create a post, back' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(opened(page)).toContainText('Slow glue');
});

/** Leads to a screen of the growers' community, as a tapped notification does. */
const visitGrowers = async (page: Page) => {
  const data = { notifiable_type: 'CommunityMember', notifiable_id: '5', community_id: 2 };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Hi', data },
  );
  await page.getByTestId('push-notification').click();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
};

const returnToMakers = async (page: Page) => {
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
};

test('a post on a slow line holds nobody, and is neither sent twice nor in another community', async ({
  app: { world },
  page,
}) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await title(page).fill('Slow glue');
  await body(page).fill('It takes its time');
  await world.control('fail', { method: 'POST', path: '/posts', delay: 12_000 });
  await post(page).click();
  await expect(post(page)).toBeDisabled();
  // Who cancels would expect that the post doesn't come out.
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled();

  await visitGrowers(page);
  await openForm(page);
  await expect(title(page)).toHaveValue('');
  await expect(body(page)).toHaveValue('');
  await body(page).fill('For growers');

  await returnToMakers(page);
  await openForm(page);
  await expect(body(page)).toHaveValue('It takes its time');
  await expect(post(page)).toBeDisabled();
  await expect(page.getByText('Post created successfully')).toBeVisible({ timeout: 15_000 });
  await expect(body(page)).toHaveValue('');
  const { records } = await world.as<PagedResponse<Post>>(ANA, 'GET', '/v1/community/1/home');
  expect(records.filter(({ name }) => name === 'Slow glue')).toHaveLength(1);

  await visitGrowers(page);
  await openForm(page);
  await expect(body(page)).toHaveValue('For growers');
});

test('published words do not come back as a draft when the app ended before the answer', async ({
  app: { world },
  page,
}) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await body(page).fill('Out already');
  await world.control('fail', { method: 'POST', path: '/posts', losesAnswer: true });
  await world.control('fail', { path: '/community_members/', hangs: true });
  await post(page).click();
  await expect.poll(async () => (await readNewest(world)).body_plain_text).toBe('Out already');
  // A phone ends the app at once. A browser still lets the page hear that its requests have ended.
  const stored = await page.evaluate(() => window.localStorage.getItem('draft post-1')!);
  await page.reload();
  await page.evaluate((draft) => window.localStorage.setItem('draft post-1', draft), stored);
  await world.control('recover', {});
  await page.getByRole('alertdialog').getByRole('button', { name: 'Open' }).click();
  await expect(page.getByText('has arrived after all')).toBeVisible();
  await expect(body(page)).toHaveValue('');
  await expect(post(page)).toBeDisabled();
});

test('who starts the app again hears of a post that never arrived, and has it back', async ({
  app,
  page,
  context,
}) => {
  await openForm(page);
  await body(page).fill('We are closed on Friday');
  await pickSpace(page, 'Workbench');
  await app.world.control('fail', { method: 'POST', path: '/posts', hangs: true });
  await post(page).click();
  const readSent = () =>
    page.evaluate(() => JSON.parse(window.localStorage.getItem('draft post-1') ?? '{}').outbox);
  await expect.poll(readSent).toHaveLength(1);

  const nextRun = await context.newPage();
  await nextRun.goto(`http://${app.world.host}/`);
  const question = nextRun.getByRole('alertdialog');
  await expect(question).toHaveAccessibleName('May not have arrived');
  await expect(question).toContainText('Post in Workbench\n"We are closed on Friday"');
  await question.getByRole('button', { name: 'Open' }).click();
  await expect(body(nextRun)).toHaveValue('We are closed on Friday');
});

test('a long title shows whole while it is written', async ({ page }) => {
  await openForm(page);
  const { height } = (await title(page).boundingBox())!;
  await title(page).fill('Everything that I have learnt about sharpening old chisels');
  const { height: grown } = (await title(page).boundingBox())!;
  expect(grown).toBeGreaterThanOrEqual(2 * height);
});

test('what was written is there again after a closed app and after leaving the form', async ({
  page,
}) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await title(page).fill('Half a title');
  await body(page).click();
  await page.keyboard.type('Half a text');
  await pickFile(page, 'list.pdf');
  await expect(post(page)).toBeEnabled();
  await page.reload();
  await openForm(page);
  await expect(title(page)).toHaveValue('Half a title');
  await expect(body(page)).toHaveValue('Half a text');
  await expect(page.getByLabel('Workbench Selected Space')).toBeVisible();

  await body(page).click();
  await page.keyboard.press('End');
  await page.keyboard.type(' more');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(body(page)).toBeHidden();
  await openForm(page);
  await expect(body(page)).toHaveValue('Half a text more');
  await post(page).click();
  await expect(opened(page)).toContainText('list.pdf');
  await openForm(page);
  await expect(page.getByText('list.pdf').filter(visible)).toHaveCount(0);
});

test('a picture keeps its shape', async ({ page }) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await body(page).fill('Twice as wide');
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Attach Image' }).click();
  const picture = await drawQuarters(page, 'wide.png', { width: 800, height: 400 });
  await (await choosing).setFiles([picture]);
  await post(page).click();
  const image = opened(page).locator('img').last();
  await expect(image).toBeVisible();
  const { width, height } = (await image.boundingBox())!;
  expect(width / height).toBeCloseTo(2, 1);
});

test('a post waits for its files, also for one that has to be sent again or recorded', async ({
  app: { world },
  page,
}) => {
  await openForm(page);
  await pickSpace(page, 'Workbench');
  await body(page).fill('With a list');
  await expect(post(page)).toBeEnabled();
  await world.control('fail', { method: 'PUT', path: '/storage/', status: 500 });
  await pickFile(page, 'list.pdf');
  const retry = page.getByRole('button', { name: 'Retry Upload' });
  await expect(retry).toBeVisible();
  await expect(post(page)).toBeDisabled();
  await post(page).click({ force: true });
  await expect(page.getByText('A file could not be uploaded.')).toBeVisible();
  await world.control('recover', {});
  await retry.click();
  await expect(post(page)).toBeEnabled();
  await page.getByRole('button', { name: 'Attach Voice Message' }).click();
  await expect(post(page)).toBeDisabled();
  await page.getByTestId('submit-button').click();
  await post(page).click();
  await expect(opened(page).getByRole('button', { name: 'Play' })).toBeVisible();
  await expect(opened(page)).toContainText('list.pdf');
});

test('a post belongs to the space that its form shows, wherever that is opened', async ({
  page,
}) => {
  const leave = () => page.getByRole('button', { name: 'Cancel' }).filter(visible).click();
  const space = (name: string) => page.getByLabel(`${name} Selected Space`).filter(visible);
  await page
    .getByTestId('post-feed-flatlist')
    .getByText('Workbench', { exact: true })
    .first()
    .click();
  await openForm(page);
  await expect(space('Workbench')).toBeVisible();
  // An empty post that was given up takes its space along.
  await pickSpace(page, 'Pro studio');
  await leave();
  await openForm(page);
  await expect(space('Workbench')).toBeVisible();
  await pickSpace(page, 'Pro studio');
  await body(page).fill('For members only');
  await leave();
  await openForm(page);
  await expect(space('Pro studio')).toBeVisible();
  await leave();

  // The space lies open below another tab.
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await openForm(page);
  await expect(space('Pro studio')).toBeVisible();
  await body(page).fill('');
  await leave();
  await openForm(page);
  await expect(page.getByText('Select a space').filter(visible)).toBeVisible();
});
