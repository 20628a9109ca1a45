/*
 * Walks through the sign-in from the e-mail address to the feed, with a wrong code on the way, and
 * checks the first screen's language. The code is read from the platform's control instead of a
 * mailbox.
 */
import { ANA, expect, test } from './app';

test('signs in with the e-mailed code, keeps the session, shows the feed', async ({
  app,
  page,
}) => {
  await app.open('/');
  await page.getByTestId('input-email').fill(ANA);
  await page.getByTestId('button-continue').click();

  const codeInput = page.getByTestId('code-input');
  await codeInput.waitFor();
  const { code } = await app.world.control('code', { email: ANA });
  // Sends a code that is wrong whatever the right one is: 123456 is answered with 654321, all
  // others with 123456.
  await codeInput.fill(code === '123456' ? '654321' : '123456');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Invalid credentials');
  await alert.getByRole('button').click();

  await codeInput.fill(code);
  const feed = page.getByTestId('post-feed-flatlist');
  await expect(feed).toContainText('Workbench');

  // A reload drops what the page holds in memory, so the session must have been stored.
  await page.reload();
  await expect(feed).toContainText('Workbench');
  await expect(page.getByTestId('input-email')).toHaveCount(0);
});

// Spanish stands for a language that gets the English words.
for (const [locale, title] of [
  ['pt-BR', 'Bem-vindo(a) ao Kovalo'],
  ['es-ES', 'Welcome to Kovalo'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });
    test(`a ${locale} browser reads "${title}"`, async ({ app, page }) => {
      await app.open('/');
      await expect(page.getByText(title)).toBeVisible();
    });
  });
}
