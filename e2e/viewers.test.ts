import type { Locator, Page } from '@playwright/test';

import { expect, readPlace, test } from './app';
import { createFingers, type Place } from './touch';

test.use({ hasTouch: true });
test.beforeEach(({ app }) => app.signIn());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function swipe(page: Page, from: Place, to: Place) {
  const fingers = await createFingers(page);
  await fingers.put(from);
  await fingers.move([from], [to]);
  await fingers.lift();
}

test('the pictures of a post open in a gallery that pages and closes', async ({ app, page }) => {
  await app.open('/c/show-your-work');
  await page.getByText('Six months of evenings').filter({ visible: true }).last().click();
  await page.getByAltText('carousel image').filter({ visible: true }).first().click();
  await expect(page.getByText('1/2')).toBeVisible();
  await expect(button(page, 'Previous')).toHaveCount(0);

  await button(page, 'Next').click();
  await expect(page.getByText('2/2')).toBeVisible();
  // It has come to rest.
  const second = page.getByTestId('gallery').locator('img').last();
  await expect(second).toBeInViewport({ ratio: 0.99 });
  await swipe(page, [60, 600], [340, 600]);
  await expect(page.getByText('1/2')).toBeVisible();

  // A tap clears the view, another brings the buttons back.
  await page.touchscreen.tap(196, 600);
  await expect(page.getByText('1/2')).toHaveCount(0);
  await page.touchscreen.tap(196, 600);
  await expect(page.getByText('1/2')).toBeVisible();

  await swipe(page, [196, 250], [196, 650]);
  await expect(page.getByText('1/2')).toHaveCount(0);
  await expect(page.getByText('Six months of evenings').filter({ visible: true })).toBeVisible();
});

test('a picture that does not come in says so, and comes with the line', async ({ app, page }) => {
  await app.open('/c/show-your-work');
  await page.getByText('Six months of evenings').filter({ visible: true }).last().click();
  const picture = page.getByAltText('carousel image').filter({ visible: true }).first();
  await expect(picture).toBeVisible();
  await page.route('**/media/**', (route) => route.abort());
  await picture.click();
  await expect(page.getByText('Request failed.').first()).toBeInViewport();
  await expect(page.getByText('1/2')).toBeVisible();

  await page.unroute('**/media/**');
  await button(page, 'Try again').first().click();
  await expect(page.getByTestId('gallery').locator('img')).toBeInViewport();
});

test('a picture that cannot be saved for a dead line is given up, and said', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.open('/c/show-your-work');
  await page.getByText('Six months of evenings').filter({ visible: true }).last().click();
  await page.getByAltText('carousel image').filter({ visible: true }).first().click();
  await app.world.control('fail', { path: '/media/', hangs: true });
  await button(page, 'Share').click();
  await expect(page.getByText('Download started.')).toBeVisible();
  await page.clock.runFor(30_000);
  await expect(page.getByText('Failed to download file.')).toBeVisible();
});

test('a document of a lesson is drawn, once it comes in', async ({ app, page }) => {
  await app.open('/c/your-first-chair');
  await page.getByText('The cutting list').filter({ visible: true }).first().click();
  await page.getByText('Files').filter({ visible: true }).first().click();
  await app.world.control('fail', { path: '/documents/', body: 'Please log in', times: 1 });
  await page.getByText('cutting-list.pdf').click();
  await button(page, 'Try again').click();
  const sheet = page.locator('canvas').first();
  await expect(sheet).toBeVisible();
  /** Some of the page is ink. */
  const isWritten = () =>
    sheet.evaluate((canvas: HTMLCanvasElement) => {
      const { width, height } = canvas;
      const pixels = canvas.getContext('2d')!.getImageData(0, 0, width, height).data;
      return pixels.some(
        (value, index) => index % 4 === 0 && pixels[index + 3] === 255 && value < 60,
      );
    });
  await expect.poll(isWritten).toBe(true);
  await button(page, 'Done').click();
  await expect(sheet).toHaveCount(0);
});

test('a video of a chat plays in the gallery', async ({ app, page }) => {
  await app.open('/');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByRole('button', { name: 'Chat Room Roof repair crew Card' }).click();
  await page.getByLabel('bench-tour.mp4').click();
  const video = page.getByTestId('gallery').locator('video');
  await expect
    .poll(() => video.evaluate((one: HTMLVideoElement) => one.currentTime))
    .toBeGreaterThan(0);
  await button(page, 'Done').click();
  await expect(video).toHaveCount(0);
});

const isPaused = (video: Locator) => video.evaluate((player: HTMLVideoElement) => player.paused);
async function play(video: Locator) {
  await video.evaluate((player: HTMLVideoElement) => {
    player.muted = true;
    return player.play();
  });
  expect(await isPaused(video)).toBe(false);
}

test('a film of a post stops when another screen covers it', async ({ app, page }) => {
  await app.open('/c/workbench/old-files-new-knives');
  const video = page.frameLocator('iframe[title="Video"]').locator('video');
  await play(video);
  await page.getByRole('button', { name: /Idris/ }).first().click();
  await expect.poll(() => readPlace(page)).toContain('MemberScreen');
  await expect.poll(() => isPaused(video)).toBe(true);
});

for (const player of ['page', 'system']) {
  test(`a film of a lesson goes on beside its comments, and stops behind another tab: ${player}`, async ({
    app,
    page,
  }) => {
    const isPage = player === 'page';
    // The system's player takes over from a page that fails.
    if (!isPage) await page.route('**/bench-tour.mp4', (route) => route.abort(), { times: 1 });
    await app.open('/');
    await page.getByTestId('tab-Courses').click();
    await page.getByText('Your first chair').filter({ visible: true }).first().click();
    await page.getByRole('button', { name: 'A tour of the bench' }).click();
    const video = (isPage ? page.frameLocator('iframe[title="Video"]') : page).locator('video');
    await play(video);
    await page.getByTestId('tab-CourseCommentsScreen').click();
    await expect.poll(() => readPlace(page)).toContain('CourseCommentsScreen');
    await page.waitForTimeout(300);
    expect(await isPaused(video)).toBe(false);
    await page.getByRole('tab', { name: 'Notifications' }).click();
    await expect.poll(() => isPaused(video)).toBe(true);
  });
}

test('the gallery opens at the tapped picture, and each quick swipe turns a page', async ({
  app,
  page,
}) => {
  await app.open('/c/show-your-work');
  await page.getByText('Six months of evenings').filter({ visible: true }).last().click();
  const pictures = page.getByAltText('carousel image').filter({ visible: true });
  await pictures.first().scrollIntoViewIfNeeded();
  await swipe(page, [340, 250], [40, 250]);
  await expect(pictures.nth(1)).toBeInViewport({ ratio: 0.9 });
  await pictures.nth(1).click();
  await expect(page.getByText('2/2')).toBeVisible();

  await app.open('/');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByRole('button', { name: 'Chat Room Roof repair crew Card' }).click();
  await page.getByLabel('night.webp').click();
  await expect(page.getByText('3/3')).toBeVisible();
  await expect(page.getByTestId('gallery').locator('img')).not.toHaveCount(0);
  await swipe(page, [60, 600], [340, 600]);
  await swipe(page, [60, 600], [340, 600]);
  await expect(page.getByText('1/3')).toBeVisible();
});
