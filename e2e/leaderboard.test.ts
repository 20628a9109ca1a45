import { expect, readPlace, test } from './app';

test('the ranking follows the period, scrolls below its pills and leads to members', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  await page.getByText('Leaderboard', { exact: true }).click();
  const board = page.getByTestId('leaderboard');
  const allTime = board.getByRole('button', { name: 'All time' });
  await expect(board.getByText(/^\+\d+$/).first()).toBeVisible();

  // Points are given all the time, so each visit asks again.
  await page.waitForTimeout(2500);
  await app.world.control('forget-received', {});
  for (const tab of ['Events', 'Leaderboard']) {
    await page.getByTestId(`tab-${tab}`).filter({ visible: true }).click();
  }
  const askedAgain = async () =>
    (await app.world.control('received', {})).requests.some(({ path }) => /period=/.test(path));
  await expect.poll(askedAgain).toBe(true);

  await app.world.control('fail', { path: 'period=all_time', delay: 500 });
  await allTime.click();
  await expect(board.getByTestId('ranking-placeholders')).toBeVisible();
  await expect(board.getByText(/^\+\d+$/)).toHaveCount(0);
  const rows = board.getByRole('button', { name: /^\d+, / });
  await expect(rows.first()).toBeVisible();

  await board.hover();
  await page.mouse.wheel(0, 5000);
  await expect(rows.last()).toBeInViewport({ ratio: 1 });
  await expect(allTime).toBeInViewport({ ratio: 1 });
  // A second press on the tab leads back up.
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(rows.first()).toBeInViewport();

  await rows.first().click();
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
});
