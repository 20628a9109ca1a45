import type { Page } from '@playwright/test';

import type { Post } from '../src/data/posts/records';
import { expect, readPlace, test } from './app';

/** She writes in the editor pages of the community's site. */
const FREYA = 'freya@kovalo.example';

const editor = (page: Page) => page.frameLocator('iframe[src*=tiptap_webview]');
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

async function push(page: Page, data: object) {
  const detail = { title: 'Hi', data: { community_id: 1, ...data } };
  await page.evaluate(
    (message) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail: message })),
    detail,
  );
  await page.getByTestId('push-notification').click();
}

test('what an editor puts in by itself counts as written, a touch alone does not', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // A page that has loaded stays, even when the line breaks right after.
  await page.route(/tiptap_webview/, (route) =>
    route.request().method() === 'HEAD' ? route.abort() : route.continue(),
  );
  await app.signIn(FREYA);
  await app.open('/c/workbench');
  await page.getByText('Paper grain, or why').filter({ visible: true }).first().click();
  const text = editor(page).getByLabel('Text');
  const openEditor = async () => {
    await button(page, 'post-action-three-dots').click();
    await page.getByText('Edit', { exact: true }).click();
    // As most editors do, so that the browser itself changes nothing and tells of nothing.
    await text.evaluate((element) => {
      const change = (type: string, run: () => void) =>
        element.addEventListener(type, (event) => {
          event.preventDefault();
          run();
        });
      change('paste', () => element.append('Pasted'));
      change('cut', () => element.replaceChildren());
    });
    await text.locator('p').first().click();
  };

  await openEditor();
  await page.keyboard.press('ArrowLeft');
  await button(page, 'Cancel').click();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');

  for (const act of [
    () => page.keyboard.press('Control+V'),
    () => page.keyboard.press('Control+A').then(() => page.keyboard.press('Control+X')),
  ]) {
    await openEditor();
    await act();
    await button(page, 'Cancel').click();
    await button(page, 'Discard').click();
    await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  }
});

test('nothing that closes all screens takes an edited comment along unasked', async ({
  app,
  page,
}) => {
  const home = '/v1/community/1/home?page=1';
  const { records } = await app.world.as<{ records: Post[] }>(FREYA, 'GET', home);
  const post = records.find((one) => one.is_comments_enabled && one.comment_count === 0)!;
  await app.world.as(FREYA, 'POST', `/v1/community/1/posts/${post.id}/comments`, {
    comment: { tiptap_body: { body: { type: 'doc', content: [{ type: 'text', text: 'Hm.' }] } } },
  });
  await page.clock.install();
  await app.signIn(FREYA);
  await app.open('/');
  await page.getByRole('tab', { name: /^Notifications/ }).click();
  const aPost = { notifiable_type: 'Post', space_id: String(post.space!.id) };
  await push(page, { ...aPost, post_id: String(post.id) });
  await button(page, 'Comment Options').click();
  await page.getByText('Edit comment', { exact: true }).click();
  const text = editor(page).getByLabel('Text');
  await text.click();
  await page.keyboard.type('A long correction. ');

  // Leads to the list of notifications, in the tab that the comment was opened in.
  await push(page, { ...aPost, post_id: '999999' });
  await button(page, 'Keep writing').click();
  await expect(text).toContainText('A long correction.');

  await page.route(
    ({ pathname }) => pathname === '/',
    (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: '<body><script src="/newer.js"></script></body>',
      }),
    { times: 1 },
  );
  await page.clock.runFor('15:00');
  await page.getByText('Tap to install update').click();
  await button(page, 'Keep writing').click();
  await expect(text).toContainText('A long correction.');
  await page.getByText('Tap to install update').click();
  await button(page, 'Discard').click();
  await expect(page.getByText('Updating...')).toBeVisible();
});
