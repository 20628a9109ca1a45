import type { Browser, Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, type App, expect, readPlace, test as base } from './app';
import { expectCalmEnd } from './expectCalmEnd';
import { goBack } from './goBack';

const BEN = 'ben@kovalo.example';
const CHIARA = 'chiara@kovalo.example';
const DEV = 'dev@kovalo.example';

type Post = {
  id: number;
  url: string;
  space: { id: number };
  comment_count: number;
  is_comments_enabled: boolean;
};

/** A post that nobody has commented on yet. */
const test = base.extend<{ post: Post & { path: string } }>({
  async post({ app }, provide) {
    const path = '/v1/community/1/home?page=1';
    const { records } = await app.world.as<{ records: Post[] }>(ANA, 'GET', path);
    const post = records.find((one) => one.is_comments_enabled && one.comment_count === 0)!;
    await provide({ ...post, path: new URL(post.url).pathname });
  },
});

const text = (words: string) => ({
  comment: {
    tiptap_body: {
      attachments: [],
      body: { type: 'doc', content: [{ type: 'text', text: words }] },
    },
  },
});

/** The window of another member, on the same page. */
async function openWindowOf(email: string, world: WorldClient, browser: Browser, address: string) {
  const { token } = await world.control('sign-in', { email });
  const page = await browser.newPage({ viewport: { width: 393, height: 852 } });
  await page.addInitScript(
    (stored) => window.localStorage.setItem('secure:auth-token', stored),
    JSON.stringify(token),
  );
  await page.goto(address);
  return page;
}

const editorOf = (page: Page) =>
  page.frameLocator('iframe').first().locator('#content[contenteditable]');
/** Signs in, opens the address and writes there. */
async function begin({ app, page }: { app: App; page: Page }, address: string, words: string) {
  await app.signIn();
  await app.open(address, 'makers');
  await editorOf(page).click();
  await page.keyboard.type(words);
}
const send = (page: Page) => page.getByRole('button', { name: 'Send Comment' }).click();
/** What stands above the field because it wasn't sent. */
const unsent = (page: Page, words: string) =>
  page
    .getByText(new RegExp(`^(Not sent|May not have arrived).*${words}`))
    .filter({ visible: true });
const takeBack = (page: Page) =>
  page.getByRole('button', { name: 'Edit', exact: true }).filter({ visible: true }).click();
/** What the device has stored of the text below a post. */
const keptOf = (page: Page, postId: number) =>
  page.evaluate((id) => localStorage.getItem(`draft comment-1-${id}`), postId);
const card = (page: Page, kind: 'Comment' | 'Reply', words: string) =>
  page.getByLabel(`${kind} Card`, { exact: true }).filter({ hasText: words });
const choose = async (page: Page, words: string, option: string) => {
  await card(page, 'Comment', words).getByRole('button', { name: 'Comment Options' }).click();
  await page.getByText(option, { exact: true }).click();
};

test('two members talk below a post', async ({ app, page, post, browser }) => {
  await begin({ app, page }, post.path, 'Who has a spare clamp?');
  await send(page);
  const comment = card(page, 'Comment', 'Who has a spare clamp?');
  await expect(comment).toBeInViewport();
  await expect(page.getByText('1 comment', { exact: true })).toBeAttached();

  const other = await openWindowOf(BEN, app.world, browser, page.url());
  const seenByBen = card(other, 'Comment', 'Who has a spare clamp?');
  await seenByBen.getByRole('button', { name: 'Like Comment' }).click();
  await editorOf(other).click();
  await other.keyboard.type('Two of them.');
  await seenByBen.getByRole('button', { name: 'Reply' }).click();
  await expect(editorOf(other)).toHaveText(/^@Ana Duarte\sTwo of them\.$/);
  await send(other);
  await expect(card(other, 'Reply', 'Ana Duarte Two of them.')).toBeInViewport();
  await other.close();

  await page.reload();
  await expect(comment.getByLabel('Total Likes')).toHaveText('1 like');
  const reply = card(page, 'Reply', 'Two of them.');
  await expect(reply).toBeVisible();

  await choose(page, 'Who has a spare clamp?', 'Delete comment');
  await page.getByText('Delete comment', { exact: true }).click();
  await expect(page.getByText('Comment deleted')).toBeVisible();
  await expect(comment).toHaveCount(0);
  await expect(reply).toHaveCount(0);
  await expect(page.getByText('0 comments')).toBeAttached();
});

for (const [what, status, message] of [
  ['a deleted post', 404, 'Not found.'],
  ['closed comments', 422, 'Comments are closed.'],
] as const) {
  test(`what was written for ${what} stays where its writer can take it`, async ({
    app,
    page,
    post,
  }) => {
    await begin({ app, page }, post.path, 'Take my clamp.');
    const own = `/posts/${post.id}`;
    const isGone = status === 404;
    const answer = isGone ? { message } : { ...post, is_comments_closed: true };
    await app.world.control('fail', {
      method: 'GET',
      path: own,
      status: isGone ? 404 : 200,
      body: answer,
    });
    await app.world.control('fail', { method: 'POST', path: own, status, body: { message } });
    await send(page);
    if (isGone) await page.getByText('OK', { exact: true }).click();
    const notice = isGone ? 'Post not found' : 'Comments are closed';
    await expect(page.getByText(notice).filter({ visible: true }).first()).toBeVisible();
    await expect(unsent(page, 'Take my clamp.')).toBeVisible();
    await takeBack(page);
    await expect(editorOf(page)).toHaveText('Take my clamp.');
    await expect(editorOf(page)).toBeVisible();
  });
}

test('a link to a reply leads to it, however long the conversation', async ({
  app,
  page,
  post,
}) => {
  const ofPost = `/v1/community/1/posts/${post.id}/comments`;
  const { id } = await app.world.as<{ id: number }>(BEN, 'POST', ofPost, text('A clamp?'));
  const replies: { show_url: string }[] = [];
  for (let count = 1; count <= 25; count++) {
    const path = `/v1/community/1/comments/${id}/replies`;
    replies.push(await app.world.as(DEV, 'POST', path, text(`Answer ${count}.`)));
  }
  const { pathname, hash } = new URL(replies[22]!.show_url);
  await app.signIn();
  await app.open(pathname + hash, 'makers');
  await expect(card(page, 'Reply', 'Answer 23.')).toBeInViewport();
  await editorOf(page).click();
  await page.keyboard.type('Take mine.');
  await send(page);
  await expect(card(page, 'Reply', 'Take mine.')).toBeInViewport();
});

test('below a link to a comment nobody writes before it is known where the words go', async ({
  app,
  page,
  post,
}) => {
  const ofPost = `/v1/community/1/posts/${post.id}/comments`;
  const { id, show_url } = await app.world.as<{ id: number; show_url: string }>(
    BEN,
    'POST',
    ofPost,
    text('A clamp?'),
  );
  const { pathname, hash } = new URL(show_url);
  const fault = { method: 'GET', path: `/comments/${id}`, times: 1 };
  const single = page.getByRole('button', { name: 'View full post' });
  await app.signIn();
  for (const status of [200, 404]) {
    await app.world.control('fail', { ...fault, delay: 2000, ...(status === 404 && { status }) });
    // The same address wouldn't load the page again.
    await page.goto('about:blank');
    await app.open(pathname + hash, 'makers');
    await expect(card(page, 'Comment', 'A clamp?')).toBeVisible();
    await expect(single).toBeHidden();
    await expect(page.locator('iframe')).toHaveCount(0);
    await editorOf(page).click();
    await expect(single).toBeVisible({ visible: status === 200 });
  }
  // The comment can be had by now, but the member writes below the post.
  await page.keyboard.type('Take mine.');
  await page
    .getByRole('button', { name: /Ben Okafor/ })
    .first()
    .click();
  await expect.poll(() => readPlace(page)).toContain('MemberScreen');
  const asksAgain = page.waitForResponse((answer) => answer.url().endsWith(`/comments/${id}`));
  await goBack(page);
  await asksAgain;
  await page.waitForTimeout(300);
  await expect(editorOf(page)).toHaveText('Take mine.');
  await expect(single).toBeHidden();
});

test('a comment that the platform refuses is still there to be sent', async ({
  app,
  page,
  post,
}) => {
  await begin({ app, page }, post.path, 'See the plan');
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'attach-outline' }).click();
  await (
    await choosing
  ).setFiles([{ name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.from('1. Saw') }]);
  await expect(page.getByText('plan.txt')).toBeVisible();

  await app.world.control('fail', { method: 'POST', path: '/comments', cuts: true });
  await send(page);
  await expect(unsent(page, 'See the plan')).toBeVisible();
  await expect(editorOf(page)).toHaveText('');
  await expect(page.getByText('0 comments')).toBeAttached();

  await app.world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  const comment = card(page, 'Comment', 'See the plan');
  await expect(comment.getByText('plan.txt')).toBeVisible();
  await expect(editorOf(page)).toHaveText('');
});

test('an unfinished reply is still there, also when the app ended while it was sent', async ({
  app,
  page,
  post,
}) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  await app.world.as(DEV, 'POST', path, text('Who has a clamp?'));
  await app.signIn();
  await app.open(post.path, 'makers');
  await card(page, 'Comment', 'clamp').getByRole('button', { name: 'Reply' }).click();
  await page.keyboard.type('Me');
  await expect.poll(() => keptOf(page, post.id)).toContain('Me');
  await page.reload();
  // The draft may not have come into the editor yet.
  await card(page, 'Comment', 'clamp').getByRole('button', { name: 'Reply' }).click();
  await expect(editorOf(page)).toHaveText(/^@Dev Patel\sMe$/);

  await app.world.control('fail', { method: 'POST', path: '/replies', hangs: true });
  await editorOf(page).click();
  await send(page);
  await expect(editorOf(page)).toHaveCount(0);
  await page.reload();
  await app.world.control('recover', {});
  await expect(unsent(page, '@Dev Patel Me')).toBeVisible();
  // Sent before the comments are there.
  await app.world.control('fail', { method: 'GET', path, hangs: true });
  await page.reload();
  await takeBack(page);
  await expect(editorOf(page)).toHaveText(/^@Dev Patel\sMe$/);
  await expect(page.getByText('Reply to Dev Patel')).toBeVisible();
  await send(page);
  await expect(editorOf(page)).toHaveText('');
  await app.world.control('recover', {});
  await page.reload();
  await expect(card(page, 'Reply', 'Dev Patel Me')).toBeAttached();
  await expect(editorOf(page)).toHaveText('');
});

test('a comment that had arrived when the app ended is not offered again', async ({
  app,
  page,
  post,
}) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  await begin({ app, page }, post.path, 'Once only');
  await app.world.control('fail', { method: 'POST', path, hangs: true });
  await send(page);
  await expect(editorOf(page)).toHaveCount(0);
  await app.world.control('recover', {});
  await app.world.as(ANA, 'POST', path, text('Once only'));
  await page.reload();
  await expect(card(page, 'Comment', 'Once only')).toBeVisible();
  await expect.poll(() => keptOf(page, post.id)).toContain('"outbox":[]');
  await expect(editorOf(page)).toHaveText('');
});

test('a reply ends with the comment button, or when its empty field is left', async ({
  app,
  page,
  post,
}) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  await app.world.as(DEV, 'POST', path, text('Who has a clamp?'));
  await app.signIn();
  await app.open(post.path, 'makers');
  await card(page, 'Comment', 'clamp').getByRole('button', { name: 'Reply' }).click();
  await expect(editorOf(page)).toHaveText(/^@Dev Patel/);
  await editorOf(page).click();
  await page.keyboard.press('Control+a');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('Yes, take mine');
  await send(page);
  await expect(card(page, 'Reply', 'Yes, take mine')).toBeVisible();

  await card(page, 'Comment', 'clamp').getByRole('button', { name: 'Reply' }).first().click();
  await page.getByRole('button', { name: /^Comment, / }).click();
  await expect(editorOf(page)).toHaveText('');
  await page.keyboard.type('To all of you');
  await send(page);
  const comment = card(page, 'Comment', 'To all of you');
  await expect(comment).toBeVisible();

  // Replying to one's own comment inserts no name, so the text is empty.
  await comment.getByRole('button', { name: 'Reply' }).click();
  await page.reload();
  await expect(comment).toBeVisible();
  await editorOf(page).click();
  await page.keyboard.type('To all again');
  await send(page);
  await expect(card(page, 'Comment', 'To all again')).toBeVisible();
});

test('a reply outlives the comment that it is for', async ({ app, page, post }) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  const write = () =>
    app.world.as<{ id: number; show_url: string }>(DEV, 'POST', path, text('A clamp?'));
  const remove = ({ id }: { id: number }) => app.world.as(DEV, 'DELETE', `${path}/${id}`);
  const close = () => page.getByRole('alertdialog').getByRole('button').click();
  const alone = await write();
  const { pathname, hash } = new URL(alone.show_url);
  await begin({ app, page }, pathname + hash, 'Take mine');
  await remove(alone);
  await send(page);
  await close();
  await app.open(post.path, 'makers');
  await takeBack(page);
  await expect(editorOf(page)).toHaveText('Take mine');

  const below = await write();
  await page.reload();
  await card(page, 'Comment', 'A clamp?').getByRole('button', { name: 'Reply' }).click();
  await expect(editorOf(page)).toHaveText(/^@Dev Patel\sTake mine$/);
  await remove(below);
  await send(page);
  await close();
  await takeBack(page);
  await send(page);
  await expect(card(page, 'Comment', 'Dev Patel Take mine')).toBeVisible();
});

test('a reply stays in sight when the whole post is gone by the time it is sent', async ({
  app,
  page,
  post,
}) => {
  const { space } = post;
  const path = `/v1/community/1/posts/${post.id}/comments`;
  const comment = await app.world.as<{ show_url: string }>(DEV, 'POST', path, text('A clamp?'));
  const { pathname, hash } = new URL(comment.show_url);
  await begin({ app, page }, pathname + hash, 'Take mine');
  await app.world.as(ANA, 'DELETE', `/v1/community/1/spaces/${space.id}/posts/${post.id}`);
  await send(page);
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('Comment not found')).toBeVisible();
  await takeBack(page);
  await expect(editorOf(page)).toHaveText('Take mine');
  await expect(editorOf(page)).toBeVisible();
});

test('on a low phone the keyboard leaves every part of the composer within reach', async ({
  app,
  page,
  post,
}) => {
  await app.signIn();
  await page.setViewportSize({ width: 320, height: 260 });
  await app.open(post.path, 'makers');
  await editorOf(page).click();
  await page.keyboard.type('@');
  await page.getByLabel('Ben Okafor', { exact: true }).click();
  await expect(editorOf(page)).toHaveText(/^@Ben Okafor/);

  await page.getByRole('button', { name: 'open-text-composer' }).click();
  await page.getByRole('button', { name: 'Link', exact: true }).click();
  // The sheet gives it the focus once it is open.
  await expect(page.getByPlaceholder('Title')).toBeFocused();
  await page.getByPlaceholder('Title').fill('The plan');
  await page.getByPlaceholder('Link').fill('https://kovalo.org/plan');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(editorOf(page).locator('a')).toHaveText('The plan');
  await send(page);
  await expect(card(page, 'Comment', 'Ben Okafor The plan')).toBeInViewport();
});

test('a reported comment is kept once, then removed', async ({ app, page, post, browser }) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  await app.world.as(DEV, 'POST', path, text('Buy my clamps'));
  await app.signIn(CHIARA);
  await app.open(post.path, 'makers');
  const report = async (reason: string) => {
    await choose(page, 'Buy my clamps', 'Report comment');
    await page.getByText(reason, { exact: true }).click();
    const notice = page.getByRole('alertdialog', { name: 'Content reported' });
    await notice.getByRole('button').click();
  };
  await report('Spam');

  const moderator = await openWindowOf(BEN, app.world, browser, page.url());
  const comment = card(moderator, 'Comment', 'Buy my clamps');
  await comment.getByRole('button', { name: 'Review' }).click();
  await expect(moderator.getByText(/Reported for Spam/)).toBeVisible();
  await moderator.getByRole('button', { name: 'Keep' }).click();
  await expect(moderator.getByText('This comment has been approved')).toBeVisible();
  await expect(comment.getByText('Flagged for review')).toHaveCount(0);

  await report('Other');
  await moderator.reload();
  await comment.getByRole('button', { name: 'Review' }).click();
  await moderator.getByRole('button', { name: 'Remove' }).click();
  await moderator.getByRole('button', { name: 'Delete comment' }).click();
  await expect(moderator.getByText('This comment has been removed')).toBeVisible();
  await expect.poll(() => readPlace(moderator)).toBe('makers InboxNotificationsScreen');
  await page.reload();
  await expect(page.getByText('0 comments')).toBeAttached();
  await moderator.close();
});

test('who leaves a post while a comment is sent finds it on its way', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  const open = () =>
    page
      .getByTestId('post-feed-flatlist')
      .getByRole('button', { name: /^Comment/ })
      .first()
      .click();
  await open();
  await editorOf(page).click();
  await page.keyboard.type('Thanks, Ben!');
  await app.world.control('fail', { method: 'POST', path: '/comments', delay: 3000, times: 1 });
  await send(page);
  await goBack(page);
  await open();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  // An empty field would ask for the words once more.
  await expect(editorOf(page)).toHaveCount(0);
  await expect(card(page, 'Comment', 'Thanks, Ben!')).toBeVisible();
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('who taps above the words writes on behind them', async ({ app, page, post }) => {
    await begin({ app, page }, post.path, 'I like');
    const { width } = (await editorOf(page).boundingBox())!;
    await editorOf(page).tap({ position: { x: width - 30, y: 5 } });
    await page.keyboard.type(' this');
    await expect(editorOf(page)).toHaveText('I like this');
  });

  test('the keyboard leaves the answered comment in view', async ({ app, page, post }) => {
    const path = `/v1/community/1/posts/${post.id}/comments`;
    for (const note of ['First', '2nd', '3rd', '4th', '5th', '6th']) {
      await app.world.as(DEV, 'POST', path, text(note));
    }
    await app.signIn();
    await app.open(post.path, 'makers');
    const answered = card(page, 'Comment', 'First');
    await answered.getByRole('button', { name: 'Reply' }).tap();
    await expect(editorOf(page)).toHaveText(/^@Dev Patel/);
    const { width, height } = page.viewportSize()!;
    // Once more after a look at the post.
    for (const wait of [0, 1500]) {
      await page.setViewportSize({ width, height });
      await page.waitForTimeout(wait);
      await page.setViewportSize({ width, height: height - 310 });
      await expect(answered.getByText('First')).toBeInViewport();
    }
    // Who has scrolled on stays there while the field grows, however little that was.
    await page.waitForTimeout(1000);
    await page.mouse.move(width / 2, 200);
    for (const distance of [-100, -2000]) {
      await page.mouse.wheel(0, distance);
      await page.waitForTimeout(500);
      const place = await answered.boundingBox();
      for (const word of ['one', 'two']) {
        await page.keyboard.type(word);
        await page.keyboard.press('Shift+Enter');
      }
      await page.waitForTimeout(500);
      expect(await answered.boundingBox()).toEqual(place);
    }
  });

  test('a sent reply is in sight, also below what came meanwhile', async ({ app, page, post }) => {
    const path = `/v1/community/1/posts/${post.id}/comments`;
    const comment = (name: string) =>
      app.world.as(DEV, 'POST', path, text(`${name}: ${'many words, '.repeat(30)}`));
    for (const name of ['1st', '2nd', '3rd', '4th', '5th', '6th', '7th', '8th'])
      await comment(name);
    await app.signIn();
    await app.open(post.path, 'makers');
    await card(page, 'Comment', '5th').getByRole('button', { name: 'Reply' }).tap();
    await expect(editorOf(page)).toHaveText(/^@Dev Patel/);
    await page.waitForTimeout(1000);
    await page.keyboard.type('Found it');
    for (const name of ['9th', '10th', '11th', '12th']) await comment(name);
    await page.getByRole('button', { name: 'Send Comment' }).tap();
    const reply = card(page, 'Reply', 'Found it').getByText('Found it');
    await expect(reply).toBeVisible();
    // It may also pass by while the list scrolls.
    await page.waitForTimeout(1500);
    await expect(reply).toBeInViewport();
  });
});

test("a reply that wasn't sent from its comment's own screen waits below the post, too", async ({
  app,
  page,
  post,
}) => {
  const path = `/v1/community/1/posts/${post.id}/comments`;
  const { id } = await app.world.as<{ id: number }>(DEV, 'POST', path, text('Which size?'));
  await app.signIn();
  await app.open(post.path, 'makers');
  await expect(card(page, 'Comment', 'Which size?')).toBeVisible();
  await expect(editorOf(page)).toBeVisible();
  const data = { notifiable_type: 'Comment', notifiable_id: id, post_id: post.id, community_id: 1 };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Dev', data: { ...data, space_id: post.space.id } },
  );
  await page.getByTestId('push-notification').click();
  await expect.poll(() => readPlace(page)).toBe('makers SingleCommentScreen');
  const field = page.locator('iframe').filter({ visible: true }).last().contentFrame();
  const content = field.locator('#content');
  await content.click();
  await page.keyboard.type('The large one');
  // What is half written goes along to the post, where it still answers the comment.
  await page.getByText('View full post').click();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(page.getByText('Reply to Dev Patel').filter({ visible: true })).toBeVisible();
  await expect(content).toHaveText('The large one');
  await goBack(page);
  await expect(content).toHaveText('The large one');
  // Nobody can tell whether it has arrived.
  await app.world.control('fail', { method: 'POST', path: '/replies', losesAnswer: true });
  await app.world.control('fail', { method: 'GET', path: '/v', cuts: true });
  await send(page);
  await expect(unsent(page, 'The large one')).toBeVisible();
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers PostLinking');
  await expect(unsent(page, 'Reply to Dev Patel: The large one')).toBeVisible();
  await takeBack(page);
  await expect(page.getByText('Edit it all the same?')).toBeVisible();
  await page.getByText('Edit', { exact: true }).last().click();
  await expect(editorOf(page)).toHaveText('The large one');
  await expect(page.getByText('Reply to Dev Patel')).toBeVisible();
});

test('a reply that has arrived after all shows once, also below many others', async ({
  app,
  page,
  post,
}) => {
  const { world } = app;
  const path = `/v1/community/1/posts/${post.id}/comments`;
  const { id } = await world.as<{ id: number }>(DEV, 'POST', path, text('Which size?'));
  for (const words of ['S', 'M', 'L', 'XL', 'XXL']) {
    await world.as(DEV, 'POST', `/v1/community/1/comments/${id}/replies`, text(words));
  }
  await app.signIn();
  await app.open(post.path, 'makers');
  await card(page, 'Comment', 'Which size?').getByRole('button', { name: 'Reply' }).click();
  await expect(editorOf(page)).toHaveText(/^@Dev Patel/);
  await page.keyboard.type('The large one');
  await world.control('fail', { method: 'POST', path: '/replies', losesAnswer: true });
  await world.control('fail', { method: 'GET', path: '/v', cuts: true });
  await send(page);
  await expect(unsent(page, 'The large one')).toBeVisible();
  await world.control('recover', {});
  // Others may read it, so the app looks first.
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(unsent(page, 'The large one')).toBeHidden();
  await expect(card(page, 'Reply', 'The large one')).toHaveCount(1);
  const showMore = page.getByText('Show more replies');
  await showMore.click();
  await expect(card(page, 'Reply', 'XXL')).toBeVisible();
  await expect(showMore).toBeHidden();
  await expect(card(page, 'Reply', 'The large one')).toHaveCount(1);
});

test('more comments that are refused are asked for again by the member alone', async ({
  app,
  page,
  post,
}) => {
  const comments = `/v1/community/1/posts/${post.id}/comments`;
  for (let count = 1; count <= 25; count++) {
    await app.world.as(BEN, 'POST', comments, text(`Idea ${count}`));
  }
  const further = `${comments}?page=2`;
  await app.world.control('fail', { path: further, status: 422 });
  await app.signIn();
  await app.open(post.path);
  await expect(card(page, 'Comment', 'Idea').first()).toBeVisible();
  await expectCalmEnd(app, page, further);
});
