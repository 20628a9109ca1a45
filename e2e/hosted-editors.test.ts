import type { Page } from '@playwright/test';

import type { Comment } from '../src/data/comments/records';
import type { Post } from '../src/data/posts/records';
import type { CommunityMember } from '../src/data/session/records';
import { ANA, expect, readPlace, test } from './app';

/** She writes in the editor pages of the community's site. */
const FREYA = 'freya@kovalo.example';

const editor = (page: Page) => page.frameLocator('iframe[src*=tiptap_webview]');
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

const startPost = async (page: Page) => {
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create a post', { exact: true }).click();
};

test('an edited post shows its new text in the details and in the feed', async ({ app, page }) => {
  await app.signIn(FREYA);
  await app.open('/c/workbench');
  await shown(page, 'Paper grain, or why').click();
  await page.getByRole('button', { name: 'post-action-three-dots' }).click();
  await page.getByText('Edit', { exact: true }).click();

  await editor(page).getByLabel('Title').fill('Which way the grain runs');
  const lines = editor(page).getByLabel('Text').locator('p');
  await lines.first().fill('Tear it both ways and look.');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await app.world.control('fail', { method: 'PUT', path: '/posts/', status: 503, times: 1 });
  await editor(page).getByRole('button', { name: 'Save' }).click();
  await expect(editor(page).getByRole('alert')).not.toBeEmpty();
  await editor(page).getByRole('button', { name: 'Save' }).click();
  await expect(shown(page, 'Post successfully edited.')).toBeVisible();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(shown(page, 'Tear it both ways and look.')).toBeVisible();
  await page.getByRole('link', { name: 'back' }).click();
  await expect(shown(page, 'Which way the grain runs')).toBeVisible();
});

test('the editor keeps nothing of the member who had the phone before', async ({ app, page }) => {
  await app.signIn(FREYA);
  await app.open('/c/workbench');
  await shown(page, 'Paper grain, or why').click();
  const openEditor = async () => {
    await page.getByRole('button', { name: 'post-action-three-dots' }).click();
    await page.getByText('Edit', { exact: true }).click();
    await expect(editor(page).getByLabel('Title')).toBeVisible();
    return editor(page).locator('body');
  };
  const readDraft = () => localStorage.getItem('draft');
  const first = await openEditor();
  await first.evaluate(() => localStorage.setItem('draft', 'Mine'));
  await page.getByRole('button', { name: 'Cancel' }).click();
  const second = await openEditor();
  expect(await second.evaluate(readDraft)).toBe('Mine');
  await second.evaluate(() => localStorage.setItem('app-user', '1'));
  await page.getByRole('button', { name: 'Cancel' }).click();
  await openEditor();
  await expect.poll(() => editor(page).locator('body').evaluate(readDraft)).toBeNull();
});

test('an edited comment and an edited reply show their new text', async ({ app, page }) => {
  const write = (path: string, text: string) =>
    app.world.as<Comment>(FREYA, 'POST', `/v1/community/1/${path}`, {
      comment: { tiptap_body: { body: { type: 'doc', content: [{ type: 'text', text }] } } },
    });
  const home = '/v1/community/1/home?page=1';
  const { records } = await app.world.as<{ records: Post[] }>(FREYA, 'GET', home);
  const post = records.find((one) => one.is_comments_enabled && one.comment_count === 0)!;
  const { id } = await write(`posts/${post.id}/comments`, 'First thought');
  await write(`comments/${id}/replies`, 'Second thought');
  await app.signIn(FREYA);
  await app.open(new URL(post.url!).pathname);

  for (const [kind, old, text] of [
    ['Comment', 'First thought', 'Better thought'],
    ['Reply', 'Second thought', 'Best thought'],
  ] as const) {
    const card = page.getByLabel(`${kind} Card`, { exact: true }).filter({ hasText: old });
    await card.getByRole('button', { name: 'Comment Options' }).click();
    await page.getByText('Edit comment', { exact: true }).click();
    await editor(page).getByLabel('Text').locator('p').fill(text);
    await editor(page).getByRole('button', { name: 'Save' }).click();
    await expect(shown(page, 'Comment successfully edited.')).toBeVisible();
    await expect(page.getByLabel(`${kind} Card`, { exact: true })).toContainText(text);
  }
});

test('an edited comment of another community leads back to its post', async ({ app, page }) => {
  const { world } = app;
  const ofGrowers = '/v1/community/2';
  const { records } = await world.as<{ records: Post[] }>(ANA, 'GET', `${ofGrowers}/home?page=1`);
  const { id, url } = records.find((one) => one.is_comments_enabled)!;
  await world.as<Comment>(ANA, 'POST', `${ofGrowers}/posts/${id}/comments`, {
    comment: { tiptap_body: { body: { type: 'doc', content: [{ type: 'text', text: 'Hm.' }] } } },
  });
  const path = '/v3/communities/2/community_member';
  const member = await world.as<CommunityMember>(ANA, 'GET', path);
  const body = { ...member, features: { tiptap_webview_editor_enabled: true } };
  await world.control('fail', { path, status: 200, body });

  await app.signIn(ANA);
  await app.open(new URL(url!).pathname, 'growers');
  const card = page.getByLabel('Comment Card', { exact: true }).filter({ hasText: 'Hm.' });
  await card.getByRole('button', { name: 'Comment Options' }).click();
  await page.getByText('Edit comment', { exact: true }).click();
  await editor(page).getByLabel('Text').locator('p').fill('Aha!');
  await editor(page).getByRole('button', { name: 'Save' }).click();
  await expect(shown(page, 'Aha!')).toBeVisible();
  expect(await readPlace(page)).toBe('makers PostLinking');
});

test('an edited profile leads back to itself, and is not lost unasked', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await page.getByRole('button', { name: 'Profile Image', exact: true }).click();
  await page.getByRole('button', { name: 'Edit profile' }).click();
  const account = page.frameLocator('iframe');
  await account.getByLabel('Headline').fill('Loses the keys');
  // Another community would close all screens.
  const data = { notifiable_type: 'CommunityMember', notifiable_id: '5', community_id: 2 };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Hi', data },
  );
  await page.getByTestId('push-notification').click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  // The page has a way out of its own.
  await account.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await expect(account.getByLabel('Headline')).toHaveValue('Loses the keys');
  const done = page.getByRole('button', { name: 'Done' });
  await done.click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');

  await page.getByRole('button', { name: 'Edit profile' }).click();
  await account.getByLabel('Headline').fill('Keeps the keys');
  await done.click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await account.getByRole('button', { name: 'Save' }).click();
  await expect(shown(page, 'Profile updated successfully.')).toBeVisible();
  await expect(shown(page, 'Keeps the keys')).toBeVisible();
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
});

test('a new post opens with its space behind it', async ({ app, page }) => {
  await app.signIn(FREYA);
  await app.open('/');
  await page.getByTestId('tab-Spaces').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Workbench' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await startPost(page);
  await editor(page).getByLabel('Title').fill('Free offcuts');
  await editor(page).getByLabel('Text').fill('Oak and ash, by the door.');
  const save = editor(page).getByRole('button', { name: 'Save' });
  await app.world.control('fail', { method: 'GET', path: '/home', delay: 1500, times: 1 });
  await save.click();
  await expect(save).toBeEnabled();
  // The post is saved, and the feeds are still on their way.
  await save.click({ timeout: 500 }).catch(() => {});
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(shown(page, 'Oak and ash, by the door.')).toBeVisible();
  await page.getByRole('link', { name: 'back' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await expect(shown(page, 'Free offcuts')).toBeVisible();
  const { requests } = await app.world.control('received', {});
  const isPost = ({ method, path }: { method: string; path: string }) =>
    method === 'POST' && path.endsWith('/posts');
  expect(requests.filter(isPost)).toHaveLength(1);
});
