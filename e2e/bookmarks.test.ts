import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, readPlace, test } from './app';
import { findRoom } from './chat';
import { goBack } from './goBack';
import { swipeAndPress } from './swipe';

type Listed = { records: { id: number }[] };
type Post = { id: number; post_type: string; comment_count: number; name: string };

/** Bookmarks a record of each kind, as its own screen would. */
async function bookmarkEachKind(world: WorldClient) {
  const get = <Answer>(path: string) => world.as<Answer>(ANA, 'GET', path);
  const home = await get<{ records: Post[] }>('/v1/community/1/home?page=1&per_page=50');
  const post = home.records.find((one) => one.post_type === 'basic' && one.comment_count > 0)!;
  const spaces = await get<{ id: number; slug: string }[]>('/v3/community/1/spaces');
  const idOf = (wanted: string) => spaces.find(({ slug }) => slug === wanted)!.id;
  const events = await get<Listed>(`/v1/community/1/spaces/${idOf('loft-nights')}/posts?page=1`);
  const comments = await get<Listed>(`/v1/community/1/posts/${post.id}/comments?page=1`);
  const sections = await get<{ lessons: { id: number }[] }[]>(
    `/v3/community/1/courses/${idOf('your-first-chair')}/sections`,
  );
  const { uuid } = await findRoom(world);
  const messages = await get<Listed>(`/v3/community/1/messages/${uuid}/chat_room_messages`);
  const records = {
    post: post.id,
    comment: comments.records[0]!.id,
    event: events.records[0]!.id,
    lesson: sections[0]!.lessons[0]!.id,
    message: messages.records[0]!.id,
  };
  for (const [bookmark_type, record_id] of Object.entries(records)) {
    const body = { bookmark_type, record_id };
    await world.as(ANA, 'POST', '/v3/community/1/bookmarks', body);
  }
}

/** The tabs stand side by side, also those that are out of sight. */
const cards = (page: Page, tab: string) =>
  page.getByTestId(`bookmarks-${tab}`).getByTestId(/^bookmark-\d/);
const openTab = (page: Page, tab: string) => page.getByTestId(`tab-Bookmarks${tab}Screen`).click();

test.beforeEach(async ({ app, page }) => {
  await bookmarkEachKind(app.world);
  await app.signIn();
  await app.open('/');
  await page.getByRole('button', { name: 'Profile Image' }).first().click();
  await page.getByText('Bookmarks', { exact: true }).click();
  await expect(cards(page, 'posts').first()).toBeVisible();
});

test('each bookmark opens what it stands for', async ({ page }) => {
  const kinds = [
    ['Posts', 'PostDetailsScreen'],
    ['Comments', 'SingleCommentScreen'],
    ['Events', 'PostDetailsScreen'],
    ['Courses', /lesson/i],
    ['Messages', /Chat(Space|Room)Screen/],
  ] as const;
  for (const [tab, screen] of kinds) {
    await openTab(page, tab);
    await cards(page, tab.toLowerCase()).first().click();
    await expect.poll(() => readPlace(page)).toMatch(screen);
    await goBack(page);
    await expect.poll(() => readPlace(page)).toMatch(/Bookmarks/);
  }
});

test('a bookmark leaves the list only when the server has removed it', async ({ app, page }) => {
  await openTab(page, 'Events');
  const events = cards(page, 'events');
  const before = await events.count();
  const event = events.first();
  const name = await event.textContent();
  await app.world.control('fail', {
    path: '/bookmarks/',
    method: 'DELETE',
    status: 422,
    body: { message: 'Not today.' },
  });
  await swipeAndPress(page, event);
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(events).toHaveCount(before);

  await app.world.control('recover', {});
  const { x, y, width, height } = (await event.boundingBox())!;
  await page.mouse.click(x + width + 45, y + height / 2);
  await expect(events.filter({ hasText: name! })).toHaveCount(0);
});

test('a bookmark of each other kind can be swiped away', async ({ page }) => {
  for (const tab of ['Posts', 'Comments', 'Courses', 'Messages']) {
    await openTab(page, tab);
    const bookmarks = cards(page, tab.toLowerCase());
    await expect(bookmarks.first()).toBeVisible();
    const before = await bookmarks.count();
    await swipeAndPress(page, bookmarks.first());
    await expect(bookmarks).toHaveCount(before - 1);
  }
});
