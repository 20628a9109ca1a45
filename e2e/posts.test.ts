import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import type { Post } from '../src/data/posts/records';
import { ANA, expect, readPlace, test } from './app';
import { goBack } from './goBack';

const BEATRICE = '/c/workbench/beatrice-opened-this-morning';

/** The post of an address, as the platform holds it. */
async function readPost(world: WorldClient, address: string) {
  const [, , space, post] = address.split('/');
  const path = `/v1/community/1/spaces/${space}/posts/${post}`;
  return world.as<Post>(ANA, 'GET', path);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const chooseFromMenu = async (page: Page, item: string) => {
  await button(page, 'post-action-three-dots').click();
  await page.getByRole('menuitem', { name: item }).click();
};

test.beforeEach(async ({ app }) => app.signIn());

test('a linked post is liked, followed and bookmarked; what is refused is taken back', async ({
  app,
  page,
}) => {
  const before = await readPost(app.world, BEATRICE);
  await app.open(BEATRICE);
  const like = page.getByTestId(`like-button-${before.id}`).filter({ visible: true });
  const wasLiked = Boolean(before.is_liked);
  await expect(like).toHaveText(String(before.user_likes_count));

  const refusal = { status: 422, body: { message: 'Not today.' } };
  await app.world.control('fail', { path: 'user_likes', ...refusal });
  await like.click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(like).toHaveText(String(before.user_likes_count));
  await expect(like).toHaveAttribute('aria-label', wasLiked ? /^Unlike/ : /^Like/);

  await app.world.control('recover', {});
  await like.click();
  await expect(like).toHaveAttribute('aria-label', wasLiked ? /^Like/ : /^Unlike/);
  await button(page, 'Follow').click();
  await expect(button(page, 'Unfollow')).toBeVisible();
  await button(page, 'Bookmark').click();
  await expect(button(page, 'Remove Bookmark')).toBeVisible();

  await page.reload();
  await expect(button(page, 'Unfollow')).toBeVisible();
  await expect(button(page, 'Remove Bookmark')).toBeVisible();
  const after = await readPost(app.world, BEATRICE);
  expect(after.user_likes_count).toBe((before.user_likes_count ?? 0) + (wasLiked ? -1 : 1));
});

test('a notification leads to a post, which an administrator deletes', async ({ app, page }) => {
  const post = await readPost(app.world, BEATRICE);
  await app.open('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  const data = {
    notifiable_type: 'Post',
    post_id: String(post.id),
    space_id: post.space.id,
    community_id: 1,
  };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Chiara', body: 'A new post', data },
  );
  await page.getByTestId('push-notification').click();
  await expect(
    page
      .getByText(post.name ?? '')
      .filter({ visible: true })
      .first(),
  ).toBeVisible();

  await app.world.control('fail', { method: 'DELETE', path: '/posts/', status: 503, times: 1 });
  await chooseFromMenu(page, 'Delete post');
  await page.getByText('Delete post').filter({ visible: true }).last().click();
  await expect(page.getByRole('alertdialog').or(page.getByRole('dialog')).last()).toBeVisible();
  await page
    .getByRole('button', { name: 'OK', exact: true })
    .filter({ visible: true })
    .last()
    .click();
  await expect(
    page
      .getByText(post.name ?? '')
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
});

test('a post that a moderator removes is gone from all that led to it', async ({ app, page }) => {
  const { id } = await readPost(app.world, BEATRICE);
  const report = () =>
    app.world.as('chiara@kovalo.example', 'POST', '/v1/community/1/flagged_contents', {
      flagged_content: {
        flagged_contentable_type: 'Post',
        flagged_contentable_id: id,
        reported_reason_type: 'spam',
        reported_reason_body: 'Spam',
      },
    });
  await report();
  await app.open('/');
  const inFeed = page.getByTestId('post-feed-flatlist').getByText('Beatrice opened this morning');
  await inFeed.click();
  await button(page, 'Review').click();
  await expect(page.getByText('Reported for Spam')).toBeVisible();

  // A colleague is faster.
  const reports = '/v3/community/1/flagged_contents';
  const { records } = await app.world.as<{ records: { id: number }[] }>(
    'ben@kovalo.example',
    'GET',
    `${reports}?post_id=${id}`,
  );
  await app.world.as('ben@kovalo.example', 'PATCH', `${reports}/${records[0]?.id}/approve`);
  await button(page, 'Remove').click();
  await button(page, 'Delete post').click();
  await expect(page.getByText('Already settled')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Review')).toHaveCount(0);

  await report();
  await page.reload();
  await inFeed.click();
  await button(page, 'Review').click();
  await button(page, 'Remove').click();
  await button(page, 'Delete post').click();
  await expect.poll(() => readPlace(page)).toBe('makers InboxNotificationsScreen');
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  await expect(inFeed).toHaveCount(0);
});

test('a post that others have deleted leaves the feed when it does not open', async ({
  app,
  page,
}) => {
  const { id, space } = await readPost(app.world, BEATRICE);
  await app.open('/');
  const inFeed = page.getByTestId('post-feed-flatlist').getByText('Beatrice opened this morning');
  await expect(inFeed).toBeVisible();
  await app.world.as(ANA, 'DELETE', `/v1/community/1/spaces/${space.id}/posts/${id}`);
  await inFeed.click();
  await button(page, 'Go back').click();
  await expect.poll(() => readPlace(page)).toBe('makers Home');
  await expect(inFeed).toHaveCount(0);
});

test('whoever attends an event is thanked and can note it down', async ({ app, page }) => {
  const address = '/c/loft-nights/soldering-for-the-nervous';
  await app.open(address);
  const answer = page.getByTestId('post-event-card-rsvp-button');

  await app.world.control('fail', {
    path: 'event_attendees',
    status: 422,
    body: { message: 'Too late.' },
  });
  await answer.click();
  await expect(page.getByText('Too late.')).toBeVisible();
  await expect(button(page, 'Add to Calendar')).toBeHidden();
  await expect(answer).toHaveText('RSVP');

  await app.world.control('recover', {});
  await answer.click();
  const downloading = page.waitForEvent('download');
  await button(page, 'Add to Calendar').click();
  expect((await downloading).suggestedFilename()).toBe('Soldering for the nervous.ics');
  await expect(page.getByText('Event added to calendar')).toBeVisible();
  await expect(answer).toHaveText('Going');
  expect((await readPost(app.world, address)).rsvp_status).toBe('yes');
});

test('a ticket of another community whose payment is answered late is not offered again', async ({
  app,
  page,
}) => {
  await page.addInitScript(() =>
    window.localStorage.setItem('current-community', JSON.stringify({ id: 2, slug: 'growers' })),
  );
  await app.open('/c/loft-nights/bind-your-first-book', 'makers');
  const answer = page.getByTestId('post-event-card-rsvp-button').filter({ visible: true });
  await expect(answer).toHaveText('Buy ticket');
  await answer.click();
  const pay = page
    .frameLocator('iframe[title="Embedded page"]')
    .getByRole('button', { name: 'Pay €25.00' });
  await app.world.control('fail', { path: '/pages/pay', delay: 4000 });
  const paying = page.waitForRequest(/pages\/pay/);
  await pay.click();
  await paying;
  await goBack(page);
  await expect(answer).toHaveText('Buy ticket');

  // The checkout leads back as soon as the ticket is there.
  await answer.click();
  await expect(pay).toBeVisible();
  await expect(page.getByText('this page closes by itself')).toBeVisible();
  await expect(answer).toHaveText('Going', { timeout: 15_000 });
  await expect(pay).toHaveCount(0);
  // Where the event stood already.
  await expect.poll(() => readPlace(page)).toBe('growers PostLinking');
});

test('an event whose place is not told says at least that there is one', async ({ app, page }) => {
  await app.open('/c/loft-nights/tool-swap');
  await expect(page.getByText('In person').filter({ visible: true })).toBeVisible();
});

test('the HTML of a post works in a sheet of its own', async ({ app, page }) => {
  await app.open('/c/field-notes/strap-length-worked-out-for-you');
  await button(page, 'View attachment').click();
  const content = page.frameLocator('iframe').last();
  await content.getByRole('spinbutton').fill('200');
  await expect(content.locator('output')).toHaveText('136 cm');

  // At dusk the page takes the other colours, with what has been typed.
  const getColour = () => content.locator('html').evaluate((root) => getComputedStyle(root).color);
  const colourByDay = await getColour();
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(getColour).not.toBe(colourByDay);
  await expect(content.locator('output')).toHaveText('136 cm');

  // So does a page that loads itself again.
  const colourByNight = await getColour();
  await content.locator('html').evaluate(() => location.reload());
  await expect(content.getByRole('spinbutton')).not.toHaveValue('200');
  await expect.poll(getColour).toBe(colourByNight);
  await button(page, 'Done').click();
  await expect(content.locator('output')).toBeHidden();
});

test('a post of another community opens from the current one, who liked it in their own', async ({
  app,
  page,
}) => {
  await app.open('/c/balcony-talk/mint-is-not-a-plant-it-is-a-landlord', 'growers');
  const like = page.getByRole('button', { name: /^(Unl|L)ike(,|$)/ }).first();
  await expect(like).toBeVisible();
  await like.click();
  await expect
    .poll(async () => {
      const { requests } = await app.world.control('received', {});
      return requests.filter(({ path }) => path.includes('/community/2/posts/')).length;
    })
    .toBeGreaterThan(0);
  await page.getByTestId('face-pile-container').filter({ visible: true }).first().click();
  await expect.poll(() => readPlace(page)).toBe('makers LikedByScreen');
  const liker = page.getByTestId('members-list').getByRole('button', { name: 'Priya Nair' });
  await liker.click();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
  await expect(page.getByLabel('Full Name').filter({ visible: true })).toHaveText('Priya Nair');
  await goBack(page);
  await expect(liker.filter({ visible: true })).toBeVisible();
  await goBack(page);
  await expect(like.filter({ visible: true })).toBeVisible();
  expect(await readPlace(page)).toBe('growers PostLinking');
});

test('a comment of another community leads to its post, and that to where both belong', async ({
  app,
  page,
}) => {
  const path = '/c/balcony-talk/mint-is-not-a-plant-it-is-a-landlord';
  const [, , space, slug] = path.split('/');
  const read = <Answer>(url: string) => app.world.as<Answer>(ANA, 'GET', url);
  const post = await read<{ id: number }>(`/v1/community/2/spaces/${space}/posts/${slug}`);
  const { records } = await read<{ records: { id: number }[] }>(
    `/v1/community/2/posts/${post.id}/comments`,
  );
  await app.open(`${path}#comment_wrapper_${records[0]!.id}`, 'growers');
  await page.getByRole('button', { name: 'View full post' }).click();
  const author = page.getByRole('button', { name: /^Noor Haddad, / }).filter({ visible: true });
  await author.first().click();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
  await expect(page.getByText('Noor Haddad').filter({ visible: true }).first()).toBeVisible();
});
