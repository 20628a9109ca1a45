import type { Locator, Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, readPlace, test } from './app';
import { goBack } from './goBack';
import { skipPauses } from './skipPauses';

const open = (page: Page, tab: string) =>
  page.getByTestId(`tab-${tab}`).filter({ visible: true }).click();
const feed = (page: Page) => page.getByTestId('post-feed-flatlist');
const getOffset = (page: Page) => feed(page).evaluate((list) => list.scrollTop);
async function publishNews(world: WorldClient) {
  for (let count = 0; count < 12; count++) {
    const body = { name: `News ${count}`, body: '<div>Still warm.</div>' };
    await world.as(ANA, 'POST', '/v1/community/1/spaces/103/posts', body);
  }
}
async function scrollTo(page: Page, post: Locator) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(post).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
}

test('each tab shows its own list and what narrows it', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(feed(page)).toContainText('Steam box, second attempt');

  await open(page, 'Courses');
  const courses = page.getByTestId('courses-directory-flatlist');
  await expect(courses).toContainText('Your first chair');
  await expect(courses).toContainText('3 of 8 complete');
  await page.getByRole('button', { name: 'Chemistry' }).click();
  await expect(courses).not.toContainText('Your first chair');
  await expect(courses).toContainText('Glazes without tears');

  await open(page, 'Events');
  const events = page.getByTestId('events-directory');
  await expect(events).toContainText('Kiln opening, live');
  await page.getByRole('button', { name: 'Upcoming' }).click();
  await page.getByText('Past', { exact: true }).click();
  await expect(events).not.toContainText('Kiln opening, live');

  await open(page, 'Members');
  await expect(events.getByText(/./).filter({ visible: true })).toHaveCount(0);
  const members = page.getByTestId('members-directory-flatlist');
  await members.getByRole('button', { name: 'Ben Okafor' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
  await page.getByRole('link', { name: 'back' }).click();

  // The tab that was left is in view again.
  await expect(members).toContainText('Ben Okafor');
  await open(page, 'Spaces');
  await page.getByTestId('pinned-space-container').click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
});

test('a tab that was half in view comes into view when it is chosen', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 700 });
  await app.signIn();
  await app.open('/');
  const tabs = page.getByTestId(/^tab-/).filter({ visible: true });
  await expect(tabs.filter({ hasText: 'Feed' })).toBeInViewport({ ratio: 1 });
  const places = await tabs.evaluateAll((pills) =>
    pills.map((pill) => ({ id: pill.dataset.testid!, box: pill.getBoundingClientRect() })),
  );
  const cutOff = places.find(({ box }) => box.left < 315 && box.right > 320)!;
  await page.mouse.click(cutOff.box.left + 3, cutOff.box.top + 10);
  const chosen = page.getByTestId(cutOff.id).filter({ visible: true });
  await expect(chosen).toHaveAttribute('aria-pressed', 'true');
  await expect(chosen).toBeInViewport({ ratio: 1 });
});

test('on a phone held sideways a cover is as wide as its picture', async ({ app, page }) => {
  await page.setViewportSize({ width: 852, height: 393 });
  await app.signIn();
  await app.open('/');
  const cover = page.getByTestId('flexible-cover-image').first();
  const getRatio = () => cover.evaluate((frame) => frame.clientWidth / frame.clientHeight);
  await expect.poll(getRatio).toBeCloseTo(3 / 2, 1);
});

test('the other lists are ready before they are opened', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  for (const [tab, id, text] of [
    ['Courses', 'courses-directory-flatlist', 'Your first chair'],
    ['Events', 'events-directory', 'Kiln opening, live'],
    ['Members', 'members-directory-flatlist', 'Ben Okafor'],
    ['Spaces', 'spaces-list', 'Workbench'],
  ] as const) {
    const list = page.getByTestId(id);
    await expect(list).toContainText(text);
    await expect(list).toBeHidden();
    await open(page, tab);
    await expect(list).toBeVisible();
  }
});

test('a list that could not be had is asked for again when it is opened', async ({ app, page }) => {
  await app.signIn();
  await skipPauses(page);
  await app.world.control('fail', { path: '/search/spaces', status: 500 });
  await app.open('/');
  const courses = page.getByTestId('courses-directory-flatlist');
  await expect(courses).toContainText('Please try again');
  await app.world.control('recover', {});
  await open(page, 'Courses');
  await expect(courses).toContainText('Your first chair');
});

test('the last known feed shows at once and gives way to the new one', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(feed(page)).toContainText('Steam box, second attempt');

  await app.world.control('fail', { path: '/v1/community/1/home', hangs: true });
  await page.reload();
  await expect(feed(page)).toContainText('Steam box, second attempt');
});

test('who comes back to the feed finds what they were reading where it was', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  const post = feed(page).getByText('What is on your bench today?');
  await scrollTo(page, post);

  const tab = (name: string) => page.getByRole('tab', { name }).filter({ visible: true }).click();
  const getTop = async () => (await post.boundingBox())?.y;
  for (const [leave, comeBack] of [
    [() => tab('Messages'), () => tab('Home')],
    // The card's button lies over its title.
    [() => post.click({ force: true }), () => goBack(page)],
    [() => tab('Messages'), () => tab('Home')],
  ] as const) {
    const [top, offset] = [await getTop(), await getOffset(page)];
    await leave();
    await publishNews(app.world);
    // Until then the feed counts as fresh.
    await page.waitForTimeout(2000);
    await comeBack();
    await expect.poll(() => getOffset(page)).toBeGreaterThan(offset + 1000);
    expect(await getTop()).toBeCloseTo(top!, 0);
  }
  // The next start brings one page back, and not all that has come since.
  const kept = await page.evaluate(() => localStorage.getItem('home-feed'));
  expect(JSON.parse(kept!).page.records).toHaveLength(15);
});

for (const [start, tries] of [
  ['slow', 0],
  ['failed', 3],
] as const) {
  test(`who reads in the last known feed after a ${start} start keeps their post when the new one comes`, async ({
    app,
    page,
  }) => {
    await app.signIn();
    await app.open('/');
    await expect(feed(page)).toContainText('Steam box, second attempt');
    await publishNews(app.world);
    let answer = () => {};
    const isScrolled = new Promise<void>((resolve) => (answer = resolve));
    let failures = 0;
    await page.route(/\/home\?/, async (route) => {
      if (failures < tries) {
        failures += 1;
        return route.abort();
      }
      await isScrolled;
      await route.continue();
    });
    await page.reload();
    await expect.poll(() => failures, { timeout: 15_000 }).toBe(tries);
    const post = feed(page).getByText('What is on your bench today?');
    await scrollTo(page, post);
    const [top, offset] = [(await post.boundingBox())?.y, await getOffset(page)];
    answer();
    // The live line comes back, and what has failed is asked for again.
    if (tries > 0) await app.world.control('cut-sockets', {});
    await expect.poll(() => getOffset(page)).toBeGreaterThan(offset + 1000);
    expect((await post.boundingBox())?.y).toBeCloseTo(top!, 0);
  });
}

test('a course is joined from its card', async ({ app, page }) => {
  const courses = '/v3/communities/1/search/spaces?page=1&space_type=course&per_page=30';
  const { records } = await app.world.as<{ records: { id: number }[] }>(ANA, 'GET', courses);
  await app.world.as(ANA, 'POST', `/v1/community/1/spaces/${records[0]?.id}/leave`);
  await app.signIn();
  await app.open('/');
  await open(page, 'Courses');
  const join = page.getByTestId('course-card-join-pressable').first();
  await app.world.control('fail', { path: '/join', status: 422, body: { message: 'Full.' } });
  await join.click();
  await expect(page.getByText('Full.')).toBeVisible();
  await expect(join).toBeEnabled();

  await app.world.control('recover', {});
  await join.click();
  await expect.poll(() => readPlace(page)).toBe('makers CourseScreen');
});

test('the live room calls until it is dragged away', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  const banner = page.getByTestId('live-banner');
  await expect(banner).toContainText('Kiln opening');
  const box = (await banner.boundingBox())!;
  const [x, y] = [box.x + 100, box.y + 20];
  const drag = async (distance: number) => {
    await page.mouse.move(x, y);
    await page.mouse.down();
    // A drag counts from where the page first notices it; a busy one sees only some of the moves.
    for (let moved = 0; moved <= distance; moved += 10) {
      await page.mouse.move(x, y + moved);
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await page.mouse.up();
  };
  await drag(30);
  // The banner comes back to where it was.
  await expect
    .poll(async () => Math.round((await banner.boundingBox())!.y))
    .toBe(Math.round(box.y));
  await drag(80);
  await expect(banner).toHaveCount(0);
});

test('who has no profile yet is led to where it is completed', async ({ app, page }) => {
  await app.signIn('newcomer@kovalo.example');
  await app.open('/');
  await expect.poll(() => readPlace(page)).toContain('CompleteProfileInAppScreen');
});

test.describe('in the app of one community', () => {
  test.use({ branded: true });

  test('the community chooses the tabs', async ({ app, page }) => {
    await app.signIn(ANA);
    await app.open('/');
    await expect(page.getByTestId('tab-Today').filter({ visible: true })).toBeVisible();
    await open(page, 'Feed');
    await expect(feed(page)).toContainText('Steam box, second attempt');
    const contents = {
      Courses: ['courses-directory-flatlist', 'Your first chair'],
      Events: ['events-directory', 'Kiln opening, live'],
      Members: ['members-directory-flatlist', 'Ben Okafor'],
      Leaderboard: ['leaderboard', 'Apprentice'],
      Spaces: ['spaces-list', 'Workbench'],
    };
    for (const [tab, [list = '', text = '']] of Object.entries(contents)) {
      await open(page, tab);
      await expect(page.getByTestId(list)).toContainText(text);
      await expect(page.getByTestId(list)).toBeVisible();
    }

    // The tabs of the last run show until new ones come.
    await app.world.control('fail', { path: 'home_tabs_settings', hangs: true });
    await page.reload();
    await expect(page.getByTestId('tab-Today').filter({ visible: true })).toBeVisible();
  });

  test('new members are welcomed once, and never kept from what they follow a link to', async ({
    app,
    page,
  }) => {
    await app.signIn();
    await app.open('/');
    const readStored = (key: string) => page.evaluate((name) => localStorage.getItem(name), key);
    // The first start has a welcome of its own, for members who return.
    await expect.poll(() => readStored('welcome_flow_completed')).toBe('true');
    await page.evaluate(() => localStorage.setItem('is_first_login', '"true"'));
    await app.open('/c/workbench');
    await expect(page.getByText('Steam box, second attempt')).toBeVisible();
    await page.waitForTimeout(1000);
    expect(await readPlace(page)).toBe('makers SpaceLinking');

    await app.open('/');
    await expect(page.getByText('How the Loft works').filter({ visible: true })).toBeVisible();
    await goBack(page);
    await expect(page.getByLabel('orphan-page-title')).toHaveText('About the Loft');
    await goBack(page);
    await expect.poll(() => readPlace(page)).toBe('makers Home');
    expect(await readStored('is_first_login')).toBe('"false"');
  });
});
