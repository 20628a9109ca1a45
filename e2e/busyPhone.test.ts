import { ANA, expect } from './app';
import { BEN, findRoom, writeToAna } from './chat';
import { testInRoom } from './chatWindow';

const test = testInRoom('Back office');
// Longer than between two letters: some are always on their way to the app.
test.use({ webViewDelay: 250 });

const PAUSE = { delay: 60 };

test('nothing is lost when the thread is deleted in which a reply is being written', async ({
  app: { world },
  ana: { page, text, ...ana },
}) => {
  await ana.write('A draft for all');
  const path = await writeToAna(world, 'Shall we?');
  await ana.message('Shall we?').click();
  await expect(page.getByText('Thread', { exact: true })).toBeVisible();
  await ana.write('Yes');
  // Without blanks: one would press the button of the alert that opens.
  const typing = page.keyboard.type('-and-that-at-once'.repeat(3), PAUSE);
  await page.waitForTimeout(500);
  await world.as(BEN, 'DELETE', path);
  await typing;
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(text).toHaveText(/^Yes.+A draft for all$/);
});

test('what comes back while the next text is typed stands above it, and is stored once', async ({
  app: { world },
  ana: { page, text, ...ana },
}) => {
  const path = '/chat_room_messages';
  await ana.write('In doubt');
  await world.control('fail', { method: 'POST', path, losesAnswer: true, delay: 800, times: 1 });
  await world.control('fail', { method: 'GET', path, cuts: true });
  await page.getByRole('button', { name: 'Send Comment' }).last().click();
  const ok = page.getByRole('button', { name: 'OK', exact: true });
  while (!(await ok.isVisible())) {
    await page.keyboard.type('x', PAUSE);
    await page.keyboard.press('Backspace', PAUSE);
  }
  await ok.click();
  await expect(text).toContainText('In doubt');
  await world.control('recover', {});
  await page.getByRole('button', { name: 'Send Comment' }).last().click();
  await expect(text).toHaveText('');
  await ana.send('No doubt');
  const { uuid } = await findRoom(world);
  const readTexts = async () =>
    JSON.stringify(await world.as(ANA, 'GET', `/v3/community/1/messages/${uuid}${path}`));
  await expect.poll(readTexts).toContain('"No doubt"');
  expect((await readTexts()).split('"text":"In doubt"')).toHaveLength(2);
});
