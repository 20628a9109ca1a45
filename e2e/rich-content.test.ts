/*
 * Drives posts with sound, video and a poll, and the section with files and raw markup, and
 * compares what a member sees with what the server holds. `openPost` signs in, chooses the
 * community in local storage and then opens the post by its slugs; tests of the section open it
 * directly. Whether a view or a vote has arrived is asked of the world, not of the page.
 */
import { readFile } from 'node:fs/promises';

import { ANA, expect, test as base } from './app';

type Stage = {
  /** Draws a post of the sample, named by its space and itself, for the member who is signed in. */
  openPost: (slugs: string) => Promise<void>;
};

const test = base.extend<Stage>({
  async openPost({ app, page }, provide) {
    await provide(async (slugs) => {
      await app.signIn();
      // Init scripts run before the page's own, so this has to be registered before the app is
      // opened.
      await page.addInitScript(() => localStorage.setItem('current-community', '{"id":1}'));
      await app.open(`/?post=${slugs}`);
    });
  },
});
test.use({ kit: true });
test.skip(!process.env.KIT_BUNDLE, 'Needs the page of all components, which "npm test" builds.');

test('a sound plays to its end and can be played again', async ({ openPost, page }) => {
  await openPost('field-notes/how-to-write-a-field-note');
  const play = page.getByRole('button', { name: 'Play' });
  await expect(page.getByText('0:07')).toBeVisible();
  // One call clicks four times where it found 1x, since the text is another after the first
  // clicks. At 2x the seven seconds pass in about three and a half.
  await page.getByText('1x').click({ clickCount: 4 });
  await expect(page.getByText('2x')).toBeVisible();
  await play.click();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
  await expect(page.getByText(/^0:0[1-5]$/)).toBeVisible();
  await expect(play).toBeVisible();
  await expect(page.getByText('0:07')).toBeVisible();
});

const videos = [
  ['as a file', 'workbench/old-files-new-knives', 'video'],
  ['as a stream', 'field-notes/how-to-write-a-field-note', '.vjs-big-play-button'],
] as const;

for (const [form, post, button] of videos) {
  test(`a video plays ${form} and is counted as seen`, async ({ app, openPost, page }) => {
    await openPost(post);
    const player = page.frameLocator('iframe[src^="data:"]');
    await player.locator(button).click();
    // `Reflect.get` spares a cast, as Playwright types the element without the properties of a
    // video.
    const readTime = () =>
      player.locator('video').evaluate((video) => Reflect.get(video, 'currentTime'));
    await expect.poll(readTime).toBeGreaterThan(5);
    const readEvents = async () => (await app.world.control('received', {})).events;
    await expect
      .poll(readEvents)
      .toContainEqual(expect.objectContaining({ event_name: 'VideoView' }));
  });
}

test('a file is saved under its own name', async ({ app, page }) => {
  await app.open('/?section=richContent');
  // Pictures above the file push it down while they load.
  await page.waitForLoadState('networkidle');
  const saving = page.waitForEvent('download');
  await page.getByText('patterns.zip').click();
  const file = await saving;
  expect(file.suggestedFilename()).toBe('patterns.zip');
  expect(await readFile(await file.path(), 'utf8')).toContain('<svg');
  await expect(page.getByText('Download completed.')).toBeVisible();
});

test('a vote counts once and can be undone', async ({ app, openPost, page }) => {
  type Poll = { results: { total_responses: number } };
  const countVotes = async () => {
    const path = '/v3/community/1/polls/sgid/poll-jar';
    return (await app.world.as<Poll>(ANA, 'GET', path)).results.total_responses;
  };
  // Taken before the vote, so the test holds for any number in the sample: with 4 votes it expects
  // 5, and 4 again after the undo.
  const votes = await countVotes();

  await openPost('notice-board/vote-what-do-we-buy-with-the-jar-money');
  const kettle = page.getByRole('radio', { name: 'A second kettle' });
  await kettle.dblclick();
  await expect(kettle).toBeChecked();
  await expect(page.getByRole('radio', { name: 'More clamps' })).toBeDisabled();
  await expect(page.getByText(`${votes + 1} votes`)).toBeVisible();
  expect(await countVotes()).toBe(votes + 1);

  await page.getByText('Undo').click();
  await expect(page.getByText(`${votes} votes`)).toBeVisible();
  await expect(kettle).not.toBeChecked();
  await expect(kettle).toBeEnabled();
  expect(await countVotes()).toBe(votes);
});

test('a hostile body is text or nothing, and its links open nothing', async ({ app, page }) => {
  const surprises: string[] = [];
  // A page with a listener for dialogs waits until they are closed, so each one is noted and
  // dismissed.
  page.on('dialog', (dialog) => {
    surprises.push(dialog.message());
    void dialog.dismiss();
  });
  page.on('popup', (popup) => surprises.push(popup.url()));
  await app.open('/?section=richContent');
  await expect(page.getByText('<script>alert(1)</script>')).toBeVisible();
  for (const link of ['An odd address', 'a link']) {
    await page.getByText(link, { exact: true }).filter({ visible: true }).last().click();
    await page.getByText('Open link').click();
    await expect(page.getByText('Could not open the URL.')).toBeVisible();
    // The message has to go first, or the next link could pass on the message of this one.
    await expect(page.getByText('Could not open the URL.')).toBeHidden();
  }
  // The title leads the list, so a script that changed it would fail the test just as a dialog or
  // a popup would.
  expect([await page.title(), ...surprises]).toEqual(['Kovalo']);
});
