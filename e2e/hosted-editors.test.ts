import type { Page } from '@playwright/test';

import type { Comment } from '../src/data/comments/records';
import type { Post } from '../src/data/posts/records';
import type { CommunityMember } from '../src/data/session/records';
import { ANA, expect, readPlace, test } from './app';
import { goBack } from './goBack';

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
  await app.world.control('fail', { method: 'PUT', path: '/posts/', delay: 1000, times: 1 });
  await editor(page).getByRole('button', { name: 'Save' }).click();
  // What is typed now would be in no request.
  await expect(editor(page).locator('body')).toHaveAttribute('inert', '');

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

test('a page that saves in its own way takes no words that would not be in it', async ({
  app,
  page,
}) => {
  await app.signIn(FREYA);
  await app.open('/');
  await startPost(page);
  await editor(page).getByLabel('Title').fill('Once');
  await editor(page).getByLabel('Text').fill('Hello');
  // By an older kind of request, and a moment after the form was sent.
  await editor(page)
    .locator('body')
    .evaluate(() => {
      window.fetch = (url, { method = '', headers, body } = {}) =>
        new Promise((resolve) => {
          const request = new XMLHttpRequest();
          request.open(method, String(url));
          new Headers(headers).forEach((value, name) => request.setRequestHeader(name, value));
          request.onload = () => resolve(new Response(request.responseText, request));
          setTimeout(() => request.send(body as string), 100);
        });
      // And it empties its editor afterwards, which nobody has typed.
      const { webview } = window as unknown as {
        webview: { onSavePost: (post: unknown) => void };
      };
      const tell = webview.onSavePost;
      webview.onSavePost = (post) => {
        tell(post);
        document.getElementById('text')?.replaceChildren();
      };
    });
  await app.world.control('fail', { method: 'POST', path: '/posts', delay: 1500, times: 1 });
  await editor(page).getByRole('button', { name: 'Save' }).click();
  await page.waitForTimeout(1000);
  expect(await editor(page).locator('body').getAttribute('inert')).toBe('');
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(shown(page, 'Hello')).toBeVisible();
});

test('who types on while the page sends something after a tap loses nothing', async ({
  app,
  page,
}) => {
  await app.signIn(FREYA);
  await app.open('/');
  await startPost(page);
  const title = editor(page).getByLabel('Title');
  await title.click();
  await page.keyboard.type('Once');
  const tool = editor(page).getByRole('button', { name: 'Save' });
  // It leaves the focus in the text. The request may save, or only count the tap.
  await tool.evaluate((button: HTMLButtonElement) => {
    const { webview } = window as unknown as { webview: { onSavePost: (post: object) => void } };
    button.type = 'button';
    button.onmousedown = (event) => event.preventDefault();
    button.onclick = () =>
      void fetch('/pages/none', { method: 'POST' }).then(() => webview.onSavePost({ id: 1 }));
  });
  await app.world.control('fail', { path: '/pages/none', delay: 1500, times: 1 });
  await tool.click();
  await page.keyboard.type(' more');
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await expect(title).toHaveValue('Once more');
});

test('what was written when the system ended the app can still be copied', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.signIn(FREYA);
  await app.open('/');
  await startPost(page);
  await editor(page).getByLabel('Title').fill('Steam box');
  await editor(page).getByLabel('Text').pressSequentially('Take a kettle.');
  const readStored = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(readStored).toContain('Take a kettle.');
  await app.open('/');
  await startPost(page);
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Steam box Take a kettle.');
  await question.getByRole('button', { name: 'Copy Text' }).click();
  await editor(page).getByLabel('Text').click();
  await page.keyboard.press('Control+V');
  await expect(editor(page).getByLabel('Text')).toContainText('Take a kettle.');

  // Given up by the member: nothing is offered again.
  await goBack(page);
  await page.getByRole('button', { name: 'Discard' }).click();
  await startPost(page);
  await expect(editor(page).getByLabel('Title')).toBeVisible();
  await expect(question).toBeHidden();
});

test('what was written on after a refused "Save" can still be copied', async ({ app, page }) => {
  await app.signIn(FREYA);
  await app.open('/');
  await startPost(page);
  const text = editor(page).getByLabel('Text');
  await text.pressSequentially('Take a kettle');
  const refusal = { method: 'POST', path: '/posts', status: 422, times: 1 };
  await app.world.control('fail', refusal);
  const answer = page.waitForResponse((response) => response.status() === 422);
  await editor(page).getByRole('button', { name: 'Save' }).click();
  await answer;
  await text.pressSequentially(' or two');
  const readStored = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(readStored).toContain('or two');
  // The system ends the page alone.
  await text.evaluate(() => location.reload());
  await expect(page.getByRole('alertdialog')).toContainText('or two');
});

test('of a profile, only what was changed when the system ended the app is offered', async ({
  app,
  page,
}) => {
  await app.signIn();
  const openProfile = async () => {
    await app.open('/');
    await page.getByRole('button', { name: 'Profile Image', exact: true }).click();
    await page.getByRole('button', { name: 'Edit profile' }).click();
  };
  await openProfile();
  await page.frameLocator('iframe').getByLabel('Headline').fill('Keeps the keys');
  const readStored = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(readStored).toContain('Keeps the keys');
  await openProfile();
  await expect(page.getByText('Keeps the keys', { exact: true })).toBeVisible();
});
