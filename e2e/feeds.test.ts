/*
 * Drives the feeds of several spaces in a browser: scrolling, sorting, pulling, liking, joining
 * and what a feed does when answers fail. The tests work on two sides: `page` acts as the member
 * does, while `world` speaks to the platform directly. Expected posts are read there with `ask`,
 * so the checks follow the platform's data. Where a failure is needed, `control('fail', …)` is set
 * before the step that sends the request, and `control('recover', {})` lifts it before the step
 * that has to succeed.
 */
import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import type { PagedResponse } from '../src/api/query/paging';
import type { Post } from '../src/data/posts/records';
import type { TopicData } from '../src/data/spaces/lockScreenRecords';
import type { Space } from '../src/data/spaces/records';
import { ANA, expect, test } from './app';
import { expectCalmEnd } from './expectCalmEnd';
import { createFingers } from './touch';

const BEN = 'ben@kovalo.example';

/**
 * Reads a list as ANA without touching the page. The path goes on from the spaces' address, so it
 * starts with the space's name there, as in `workbench/posts?sort=oldest`.
 */
const ask = async <T>(world: WorldClient, path: string) =>
  (await world.as<PagedResponse<T>>(ANA, 'GET', `/v1/community/1/spaces/${path}`)).records;

const feed = (page: Page) => page.getByTestId('post-feed-list');
/**
 * The menu's button is found by the choice it shows now, so a caller has to name the current one
 * first: after `choose(page, 'Upcoming', 'Past')` the way back is `choose(page, 'Past',
 * 'Upcoming')`.
 */
const choose = async (page: Page, menu: string, item: string) => {
  await page.getByRole('button', { name: menu, exact: true }).first().click();
  await page.getByRole('menuitemcheckbox', { name: item }).click();
};

/** Rows are drawn as they come near, so the end of a list lies further away each time. */
async function scrollTo(page: Page, text: string) {
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 600);
  // A failed look leads to another turn of the wheel. The look waits 100 ms only, because waiting
  // longer can't bring a row near that still lies further down; the long limit is for all turns
  // together.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText(text, { exact: true }).first()).toBeInViewport({ timeout: 100 });
  }).toPass({ timeout: 40_000, intervals: [50] });
}

/** Drags the page with a finger. */
async function drag(page: Page, from: number, to: number) {
  // The finger stays at x = 200 and moves in height alone: from 600 to 250 it goes up by 350 and
  // the list moves on, from 300 to 460 it goes down by 160 and pulls the list.
  const finger = await createFingers(page);
  await finger.put([200, from]);
  await finger.move([[200, from]], [[200, to]]);
  await finger.lift();
}

/** Pulls the list down by its top. */
const pullDown = (page: Page) => drag(page, 300, 460);

test('a feed scrolls with a finger, wherever it meets the pictures', async ({ app, page }) => {
  await app.signIn();
  await app.open('/c/show-your-work');
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  await expect(text('Fresh out of Beatrice.').first()).toBeVisible();
  // Drags before it checks, and always from the same point. As the feed moves, that point comes to
  // lie on text at one time and on a picture at another.
  const dragUntil = (check: () => Promise<void>) =>
    expect(async () => {
      await drag(page, 600, 250);
      await check();
    }).toPass({ timeout: 20_000, intervals: [50] });

  // Several pictures stand above this one.
  const single = text('Passarinhos prontos para voar.').first();
  await dragUntil(() => expect(single).toBeInViewport({ timeout: 200 }));
  // Going on until the picture has left the view again shows that the feed doesn't get stuck once
  // it is there.
  await dragUntil(() => expect(single).not.toBeInViewport({ timeout: 200 }));
});

test('a feed is read to its end, sorted, narrowed to a topic and left as it was', async ({
  app,
  page,
}) => {
  const { world } = app;
  // The feed opens with the latest posts first, so the first record in this order is the last one
  // on the screen. Scrolling to it means reading the feed to its end.
  const oldest = await ask<Post>(world, 'workbench/posts?sort=oldest&per_page=100');
  await app.signIn();
  await app.open('/c/workbench');
  await expect(page.getByText('Steam box, second attempt').filter({ visible: true })).toBeVisible();
  await scrollTo(page, oldest[0]!.name!);

  await page.reload();
  await choose(page, 'Latest', 'Oldest');
  await expect(page.getByLabel('Post Title').filter({ visible: true }).first()).toHaveText(
    oldest[0]!.name!,
  );

  const [topic] = (
    await world.as<PagedResponse<TopicData>>(ANA, 'GET', '/v3/community/1/spaces/103/topics')
  ).records;
  // Asked for with the same order as on the screen: the first title matches only if choosing a
  // topic keeps "Oldest".
  const [first] = await ask<Post>(world, `workbench/posts?sort=oldest&topics=${topic!.id}`);
  await page.getByTestId(`topic-${topic!.id}`).click();
  await expect(page.getByLabel('Post Title').filter({ visible: true }).first()).toHaveText(
    first!.name!,
  );
  // This takes the topic off again. The oldest post of the whole space must be back on top, so the
  // order has outlived both changes.
  await page.getByTestId('topic-0').click();
  await expect(page.getByLabel('Post Title').filter({ visible: true }).first()).toHaveText(
    oldest[0]!.name!,
  );
});

test('a pulled feed shows what is new and keeps what it has while the platform fails', async ({
  app,
  page,
}) => {
  const { world } = app;
  await app.signIn();
  await app.open('/c/workbench');
  const known = page.getByText('Steam box, second attempt').filter({ visible: true });
  await expect(known).toBeVisible();
  const body = { name: 'Fresh from the lathe', body: '<div>Still warm.</div>' };
  // Written once the feed is on the screen, so the page can get it only by asking again.
  await world.as(BEN, 'POST', '/v1/community/1/spaces/103/posts', body);

  // Set after Ben's post has gone through, and before the pull, whose request is the one to fail.
  await world.control('fail', { path: '/posts?', status: 500 });
  await pullDown(page);
  await expect(page.getByTestId('refresh-indicator')).toBeVisible();
  await expect(known).toBeVisible();
  // Nobody pulls a second time: the new post has to come from the same pull, which goes on while
  // the platform fails.
  await world.control('recover', {});
  await expect(page.getByText('Fresh from the lathe')).toBeVisible();
  await expect(page.getByTestId('refresh-indicator')).toBeHidden();
});

test('a like in a feed shows at once and is taken back when it is refused', async ({
  app,
  page,
}) => {
  const [post] = await ask<Post>(app.world, 'field-notes/posts?sort=latest');
  await app.signIn();
  await app.open('/c/field-notes');
  const like = page.getByTestId(`like-button-${post!.id}`);
  // The post may be liked already, and then the click takes the like away. The labels are swapped
  // for that case, so the test holds for either start.
  const [before, after] = post!.is_liked ? [/^Unlike/, /^Like/] : [/^Like/, /^Unlike/];
  await expect(like).toHaveAttribute('aria-label', before!);

  // The refusal comes half a second late. Without the delay the label could change and change back
  // before the first check sees it.
  const refusal = { status: 422, delay: 500, body: { message: 'Not today.' } };
  await app.world.control('fail', { path: 'user_likes', ...refusal });
  await like.click();
  await expect(like).toHaveAttribute('aria-label', after!);
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(like).toHaveAttribute('aria-label', before!);
});

test('a space is joined from its feed', async ({ app, page }) => {
  const { world } = app;
  // Ben has to be outside the space, or its feed wouldn't offer him to join.
  await world.as(BEN, 'POST', '/v1/community/1/spaces/103/leave');
  await app.signIn(BEN);
  await app.open('/c/workbench');
  const join = page.getByRole('button', { name: 'Join Space' });
  await world.control('fail', { path: '/join', status: 422, body: { message: 'Not today.' } });
  await join.click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(join).toBeVisible();

  await world.control('recover', {});
  await join.click();
  await expect(page.getByRole('button', { name: 'Space Details' })).toBeVisible();
  // Asked as Ben, since `is_member` is about the one who asks. It is polled because the button may
  // change before the platform has noted the new member.
  const isMember = async () =>
    (await world.as<Space>(BEN, 'GET', '/v1/community/1/spaces/103')).is_member;
  await expect.poll(isMember).toBe(true);
});

test('events to come and past ones; the welcome banner stays closed', async ({ app, page }) => {
  await app.signIn();
  await app.open('/c/loft-nights');
  const banner = page.getByText('Come as you are, leave with a spoon');
  await expect(banner).toBeVisible();
  await choose(page, 'Upcoming', 'Past');
  await expect(page.getByText('Chairs, a conversation')).toBeVisible();
  // Not closed yet, the banner is hidden among past events all the same.
  await expect(banner).toBeHidden();

  await choose(page, 'Past', 'Upcoming');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(banner).toBeHidden();
  // Going to the past events and back draws the list anew, which would bring the banner back if
  // closing it weren't remembered.
  await choose(page, 'Upcoming', 'Past');
  await choose(page, 'Past', 'Upcoming');
  // Waits for an event first: a banner also counts as hidden while nothing is drawn yet.
  await expect(page.getByText('Kiln opening, live')).toBeVisible();
  await expect(banner).toBeHidden();
});

test('on a phone held sideways the picture of a welcome banner fills the top of its card', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 852, height: 393 });
  await app.signIn();
  await app.open('/c/loft-nights');
  const top = page.getByLabel('Come as you are, leave with a spoon');
  // The first child is the picture and the element itself the card. Without a child the first
  // width is undefined, and the test fails.
  const getWidths = () =>
    top.evaluate((part) => [part.firstElementChild?.clientWidth, part.clientWidth]);
  const [picture, card] = await getWidths();
  // Equal widths alone would also pass if both were zero or narrow.
  expect(picture).toBeGreaterThan(600);
  expect(picture).toBe(card);
});

test('a stream whose address came after the event was loaded can be joined', async ({
  app,
  page,
}) => {
  const { world } = app;
  // Takes the stream's address out of the real records and leaves the rest as it is, so the event
  // looks like one whose address isn't set yet.
  const records = (await ask<Post>(world, 'loft-nights/posts')).map((post) => ({
    ...post,
    event_setting_attributes: { ...post.event_setting_attributes, virtual_location_url: null },
  }));
  const event = records.find(({ name }) => name === 'Kiln opening, live')!;
  // With status 200 these aren't failures but prepared answers, one for the event alone and one
  // for the list. Both have to lack the address, or the app could get it from the other.
  await world.control('fail', { path: `/posts/${event.id}`, status: 200, body: event });
  await world.control('fail', { path: '/posts?', status: 200, body: { records } });
  // Has to come before the app is opened, so that the app's timers run on this clock and a minute
  // can pass at once.
  await page.clock.install();
  await app.signIn('chiara@kovalo.example');
  await app.open('/c/loft-nights');
  const join = page.getByRole('button', { name: 'Join Live Event' }).filter({ visible: true });
  await expect(join).toBeVisible();

  await page.getByText('Kiln opening, live').click();
  const announcement = page.getByText('The link to join this live stream will be available');
  await expect(announcement).toBeVisible();
  await world.control('recover', {});
  await page.clock.runFor('01:00');
  await expect(announcement).toBeHidden();

  // `recover` has lifted both answers, and this puts back the list's alone. The button in the feed
  // thus starts from a record without an address, while the event itself is answered with one.
  await world.control('fail', { path: '/posts?', status: 200, body: { records } });
  await app.open('/c/loft-nights');
  await join.click();
  await expect(page.locator('iframe[src*="/live/kiln-opening"]')).toBeVisible();
});

test('a page that did not come is asked for again', async ({ app, page }) => {
  // The oldest post stands at the very end of the feed, so it is out of reach until the refused
  // page has come.
  const [last] = await ask<Post>(app.world, 'workbench/posts?sort=oldest');
  const further = '/posts?page=2';
  await app.world.control('fail', { path: further, status: 422 });
  await app.signIn();
  await app.open('/c/workbench');
  await expect(page.getByText('Steam box, second attempt').filter({ visible: true })).toBeVisible();
  await expectCalmEnd(app, page, further);
  await scrollTo(page, last!.name!);
});

for (const status of [422, 503]) {
  test(`a feed answered with ${status} is no empty one`, async ({ app, page }) => {
    await app.signIn();
    await app.world.control('fail', { path: '/posts?', status });
    await app.open('/c/workbench');
    // A 503 also brings up a message that has to be closed before the button below can be used; a
    // 422 doesn't.
    if (status === 503) await page.getByRole('button', { name: 'OK', exact: true }).click();
    const retry = page.getByRole('button', { name: 'Try again' });
    await expect(retry).toBeVisible();
    // Checked only after the retry button is there, since a feed that is still loading has no such
    // words either.
    await expect(feed(page)).not.toContainText('No posts');
    await app.world.control('recover', {});
    await retry.click();
    const known = page.getByText('Steam box, second attempt').filter({ visible: true });
    await expect(known).toBeVisible();
  });
}
