import { ANA, expect } from './app';
import { findRoom } from './chat';
import { testInRoom } from './chatWindow';

const test = testInRoom('Back office');
// Longer than between two letters: some are always on their way to the app.
test.use({ webViewDelay: 250 });

const PAUSE = { delay: 60 };

test('what fails while the next text is typed joins it not, and is stored once', async ({
  app: { world },
  ana: { page, text, ...ana },
}) => {
  const path = '/chat_room_messages';
  await ana.write('In doubt');
  await world.control('fail', { method: 'POST', path, losesAnswer: true, delay: 800, times: 1 });
  await world.control('fail', { method: 'GET', path, cuts: true });
  await page.getByRole('button', { name: 'Send Comment' }).last().click();
  const unsent = ana.unsent('In doubt');
  while (!(await unsent.isVisible())) {
    await page.keyboard.type('x', PAUSE);
    await page.keyboard.press('Backspace', PAUSE);
  }
  await expect(text).not.toContainText('In doubt');
  await text.focus();
  await page.keyboard.press('Control+a');
  await page.keyboard.type('No doubt');
  await world.control('recover', {});
  // The app looks for it from time to time.
  await expect(unsent).toBeHidden({ timeout: 20_000 });
  await ana.send('');
  const { uuid } = await findRoom(world);
  /** How often the platform has a text. */
  const count = async (words: string) => {
    const messages = await world.as(ANA, 'GET', `/v3/community/1/messages/${uuid}${path}`);
    return JSON.stringify(messages).split(`"text":"${words}"`).length - 1;
  };
  await expect.poll(() => count('No doubt')).toBe(1);
  expect(await count('In doubt')).toBe(1);
});

test('who shortens a mention and types on has their words in order, and can choose a name again', async ({
  ana: { page, text, ...ana },
}) => {
  const mention = text.locator('[data-mention]');
  const mentionBen = async (typed: string) => {
    // The app has all letters when the name is chosen.
    await page.keyboard.type(typed, { delay: 400 });
    await page.getByRole('button', { name: 'Ben Okafor', exact: true }).last().click();
    await expect(mention).toHaveText('@Ben Okafor');
  };
  await ana.write('Hi ');
  await mentionBen('@be');
  await page.keyboard.press('Backspace', PAUSE);
  await page.keyboard.press('Backspace', PAUSE);
  await expect(mention).toHaveCount(0);
  await mentionBen('be');

  await page.keyboard.press('Backspace', PAUSE);
  await page.keyboard.press('Backspace', PAUSE);
  await page.keyboard.type(', come at seven', PAUSE);
  await page.getByRole('button', { name: 'Send Comment' }).last().click();
  await expect(text).toHaveText('');
  await expect(ana.message('Hi @, come at seven')).toBeVisible();
});
