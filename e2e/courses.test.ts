import type { Locator, Page } from '@playwright/test';

import { ANA, expect, readPlace, test } from './app';
import { goBack } from './goBack';

const COURSE = '/c/your-first-chair';
const COURSE_RECORD = '/v1/community/1/spaces/your-first-chair';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** In the list of a course; its button also says how far one is. */
const lessonButton = (page: Page, name: string) => page.getByRole('button', { name });
const lessonNamed = (page: Page, name: string) =>
  page.getByLabel('Lesson Name').filter({ hasText: name });
/** A lesson that has only just taken the place of another takes no notice. */
const completeUntil = (page: Page, next: Locator) =>
  expect(async () => {
    await button(page, 'Complete Lesson').click({ timeout: 1000 });
    await expect(next).toBeVisible({ timeout: 1000 });
  }).toPass();
/** Closes the sheet around the content. A sheet that is only just opening takes no notice. */
async function closeSheet(page: Page, content: Locator) {
  await content.waitFor();
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(content).toBeHidden({ timeout: 1500 });
  }).toPass();
}
test.beforeEach(({ app }) => app.signIn());

test('lessons are completed one after the other, and opened again', async ({ app, page }) => {
  await app.open(COURSE);
  await expect(page.getByLabel('Completed Lessons')).toHaveText('Completed 3 of 8 lessons');
  await page.getByRole('button', { name: 'Start Course' }).click();
  await expect(lessonNamed(page, 'Choosing the tree')).toBeVisible();

  // A refused completion leaves the lesson as it was.
  await app.world.control('fail', { path: '/progress', status: 422, body: { message: 'Not yet' } });
  await button(page, 'Complete Lesson').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await expect(button(page, 'Complete Lesson')).toBeVisible();
  await app.world.control('recover', {});

  // The answer gets lost.
  await app.world.control('fail', { path: '/progress', losesAnswer: true, times: 1 });
  await button(page, 'Complete Lesson').click();
  await expect(lessonNamed(page, 'The cutting list')).toBeVisible();
  await expect(page.getByText('Lesson 3 of 8')).toBeVisible();
  // The next one is the first of another section.
  await completeUntil(page, lessonNamed(page, 'Splitting straight'));

  await goBack(page);
  await expect(page.getByLabel('Completed Lessons')).toHaveText('Completed 5 of 8 lessons');
  await lessonButton(page, 'The cutting list').click();
  await button(page, 'Completed').click();
  await page.getByText('Mark as incomplete').click();
  await expect(button(page, 'Complete Lesson')).toBeVisible();
  await goBack(page);
  await expect(page.getByLabel('Completed Lessons')).toHaveText('Completed 4 of 8 lessons');

  // Meanwhile the member completes lessons on another device.
  await lessonButton(page, 'Splitting straight').click();
  await expect(lessonNamed(page, 'Splitting straight')).toBeVisible();
  const { id } = await app.world.as<{ id: number }>(ANA, 'GET', COURSE_RECORD);
  const progress = `/v3/community/1/courses/${id}/lessons/${id * 1000 + 4}/progress`;
  await app.world.as(ANA, 'PATCH', `${progress}?status=completed`);
  await goBack(page);
  await expect(page.getByLabel('Completed Lessons')).toHaveText('Completed 5 of 8 lessons');
});

test('a lesson whose video has to be watched completes itself at its end, once', async ({
  app,
  page,
}) => {
  await app.open(COURSE);
  await lessonButton(page, 'Splitting straight').click();
  await button(page, 'Complete Lesson').click();
  await page.getByText('Finish watching to continue').waitFor();
  await page.getByText('OK', { exact: true }).click();

  const video = page.frameLocator('iframe').first().locator('video');
  await video.evaluate((player: HTMLVideoElement) => {
    player.muted = true;
    player.playbackRate = 2;
    return player.play();
  });
  await expect(lessonNamed(page, 'What the radio taught me')).toBeVisible({ timeout: 20_000 });
  const { requests } = await app.world.control('received', {});
  const completions = requests.filter(({ path }) => path.includes('/progress?'));
  expect(completions.map(({ path }) => path.split('?')[1])).toEqual(['status=completed']);
});

test('answers of a quiz are kept until they are handed in', async ({ app, page }) => {
  await app.open(COURSE);
  await lessonButton(page, 'Check yourself').click();
  await button(page, 'Start quiz').click();
  await page.getByRole('radio', { name: 'Across the grain' }).click();
  await button(page, 'Submit').click();
  await expect(page.getByText('2 / 3')).toBeVisible();

  // The app closes in the middle.
  await app.open(COURSE);
  await lessonButton(page, 'Check yourself').click();
  await button(page, 'Start over').click();
  await button(page, 'Cancel').click();
  await button(page, 'Continue').click();
  await page.getByRole('checkbox', { name: 'The cutting list' }).click();
  await page.getByRole('checkbox', { name: 'A pencil' }).click();
  await button(page, 'Submit').click();
  await page.getByRole('radio', { name: 'It depends on Ben' }).click();

  const refusal = { message: 'The quiz is resting' };
  await app.world.control('fail', { path: '/attempts', status: 422, body: refusal, times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(page.getByRole('radio', { name: 'It depends on Ben' })).toBeChecked();
  await button(page, 'Submit').click();
  await closeSheet(page, page.getByText('😔 You failed the quiz'));

  // A second try starts from nothing.
  await button(page, 'Retake quiz').click();
  await page.getByRole('radio', { name: 'Along the grain' }).click();
  await button(page, 'Submit').click();
  await page.getByRole('checkbox', { name: 'The cutting list' }).click();
  await page.getByRole('checkbox', { name: 'A pencil' }).click();
  await button(page, 'Submit').click();
  await page.getByRole('radio', { name: 'Four' }).click();
  await button(page, 'Submit').click();
  await expect(page.getByText('🎉 You passed the quiz', { exact: true })).toBeVisible();
});

test('a course of texts, an embed and a reviewed quiz is taken to its end', async ({
  app,
  page,
}) => {
  await app.open('/c/glazes-without-tears');
  // The sample has them read this one already.
  await lessonButton(page, 'When to fire').click();
  await button(page, 'Completed').click();
  await page.getByText('Mark as incomplete').click();
  await expect(button(page, 'Complete Lesson')).toBeVisible();
  await goBack(page);
  await expect(page.getByLabel('Completed Lessons')).toHaveText('Completed 0 of 4 lessons');

  await page.getByRole('button', { name: 'Start Course' }).click();
  await expect(lessonNamed(page, 'Glass, flux, glue')).toBeVisible();
  await button(page, 'Complete Lesson').dblclick();
  await expect(lessonNamed(page, 'Your first test tile')).toBeVisible();
  // An impatient second tap completes nothing unseen.
  await button(page, 'Complete Lesson').click();
  await page.waitForTimeout(1000);
  await expect(lessonNamed(page, 'Your first test tile')).toBeVisible();
  await button(page, 'Complete Lesson').click();

  // The lesson has to be watched, but nobody can tell how far somebody has watched an embed.
  const embed = page.frameLocator('iframe').first().frameLocator('iframe');
  await expect(embed.getByText('Kiln timetable')).toBeVisible();
  await completeUntil(page, button(page, 'Start quiz'));
  await button(page, 'Start quiz').click();
  await page.getByRole('checkbox', { name: 'Glass' }).click();
  await button(page, 'Submit').click();
  await expect(page.getByText(/will share your grade after review/)).toBeVisible();
  await expect(page.getByText('You passed')).toBeHidden();
  await expect(page.getByText('Incorrect')).toBeHidden();
  await closeSheet(page, page.getByText('What is a glaze?'));
  await button(page, 'Complete Lesson').click();
  await expect(button(page, 'Completed')).toBeVisible();
  await goBack(page);
  await expect(page.getByLabel('Course Completed')).toBeVisible();
  await expect(page.getByLabel('Percentage Completed')).toHaveText('100%');
  await expect(page.getByRole('button', { name: 'Start Course' })).toBeHidden();
});

test('the Tab key passes over what stands in the other tabs of a lesson', async ({ app, page }) => {
  await app.open(COURSE);
  await lessonButton(page, 'The cutting list').click();
  await expect(page.getByText('cutting-list.pdf')).toBeAttached();
  for (let press = 0; press < 10; press += 1) {
    await page.keyboard.press('Tab');
    await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
  }
});

test('a file of a lesson is saved under its own name', async ({ app, page }) => {
  await app.open(COURSE);
  await lessonButton(page, 'The cutting list').click();
  await page.getByTestId('tab-CourseFilesScreen').click();
  const download = page.waitForEvent('download');
  await button(page, 'chair.webp').click();
  expect((await download).suggestedFilename()).toBe('chair.webp');
});

test('what is not released yet says when it opens', async ({ app, page }) => {
  await app.open(COURSE);
  const chapter = page.getByRole('button', { name: /^The seat, Available at \d+\s[AP]M on / });
  await chapter.click();
  const release = page.getByText(/^This content will be accessible on .* You will/);
  await closeSheet(page, release);
  await expect(lessonButton(page, 'Carving for a real person')).toBeHidden();

  await chapter.click();
  await closeSheet(page, release);

  // The lesson's own time comes while its notice is on the screen.
  const { id } = await app.world.as<{ id: number }>(ANA, 'GET', COURSE_RECORD);
  const path = `/v3/community/1/courses/${id}/lessons/${id * 1000 + 10}`;
  const lesson = await app.world.as<object>(ANA, 'GET', path);
  const dripped_at = new Date(Date.now() + 8000).toISOString();
  await app.world.control('fail', { path, status: 200, body: { ...lesson, dripped_at } });
  await lessonButton(page, 'Carving for a real person').click();
  await expect(page.getByText(/^Available at \w+ \d+ \d+ at \d+\s[AP]M\.$/)).toBeVisible();
  await expect(lessonNamed(page, 'Carving for a real person')).toBeVisible({ timeout: 15_000 });
});

test('a notification about a comment leads to the comments, also from within the lesson', async ({
  app,
  page,
}) => {
  const { id: space_id } = await app.world.as<{ id: number }>(ANA, 'GET', COURSE_RECORD);
  const message = { notifiable_type: 'ChatRoomMessage', space_id, community_id: 1 };
  const tapNotification = async (about?: object) => {
    await page.evaluate(
      (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
      {
        title: 'Ben',
        body: 'About the list',
        data: { ...message, lesson_id: space_id * 1000 + 4, ...about },
      },
    );
    await page.getByTestId('push-notification').click();
  };
  const editor = page.frameLocator('iframe').locator('[contenteditable=true]');

  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
  await tapNotification();
  await editor.click();
  await page.keyboard.type('Which saw?');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByTestId('tab-CourseCommentsScreen')).toContainText('1');

  await page.getByTestId('tab-CourseLessonScreen').click();
  await expect(lessonNamed(page, 'The cutting list')).toBeVisible();
  await tapNotification();
  await expect(editor).toBeVisible();

  // An answer opens the thread, or what is written back would go to everybody, and does so each time.
  const { requests } = await app.world.control('received', {});
  const sent = requests.find(
    ({ method, path }) => method === 'POST' && path.endsWith('_messages'),
  )!;
  const { records } = await app.world.as<{ records: { id: number }[] }>(
    ANA,
    'GET',
    sent.path.replace('/api/mobile', ''),
  );
  for (const _answer of [1, 2]) {
    await tapNotification({ parent_message_id: records[0]!.id });
    await expect.poll(() => readPlace(page)).toContain('ChatThreadScreen');
    await goBack(page);
    await expect.poll(() => readPlace(page)).toContain('CourseCommentsScreen');
  }

  await page.getByTestId('tab-CourseFilesScreen').click();
  await page.getByTestId('tab-CourseLessonScreen').click();
  // The next lesson starts with itself.
  await button(page, 'Complete Lesson').click();
  await expect(lessonNamed(page, 'Splitting straight')).toBeVisible();
});
