/*
 * Counts how often the app asks for the spaces, and how often it tells of their refusal. Both
 * halves pause for 1.5 seconds, so that a second request or alert has time to come.
 */
import { expect, test } from './app';

const SPACES = '/community/1/spaces';

test('at the start the spaces are fetched once, and a refusal is said once', async ({
  app,
  page,
}) => {
  const countSpaces = async () => {
    const { requests } = await app.world.control('received', {});
    return requests.filter(({ path }) => path.endsWith(SPACES)).length;
  };
  await app.signIn();
  await app.open('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  await expect.poll(countSpaces).toBe(1);
  await page.waitForTimeout(1500);
  // The poll ends at the first 1 it sees, so a later request shows up in this count alone.
  expect(await countSpaces()).toBe(1);

  await app.world.control('fail', { path: SPACES, status: 422, body: { message: 'No.' } });
  await page.reload();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Unable to fetch spaces');
  await page.waitForTimeout(1500);
  await alert.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(alert).toHaveCount(0);
});
