import { createHash } from 'node:crypto';

import type { Locator, Page } from '@playwright/test';

import { expect, test as base } from './app';
import { findFirstRoom } from './chat';
import { smallGif } from './smallGif';

type Composer = {
  text: Locator;
  press: (label: string) => Promise<void>;
  pickFile: (button: string, name: string, content: string | Buffer) => Promise<void>;
  reopen: () => Promise<void>;
  /** The bodies of the messages that reached the platform. */
  readSent: () => Promise<{ body: { content: object[] }; attachments: string[] }[]>;
};

/** The composer of a chat room, which sends to the local platform. */
const test = base.extend<{ composer: Composer }>({
  async composer({ app, page }, provide) {
    const room = await findFirstRoom(app.world);
    await app.signIn();
    await page.addInitScript(() => {
      if (window !== window.top) return;
      const member = { id: 1, features: { voice_messages_enabled: true } };
      localStorage.setItem('current-community', '{"id":1}');
      localStorage.setItem('current-community-member', JSON.stringify(member));
    });
    const text = page.frameLocator('iframe').locator('#content[contenteditable]');
    const reopen = async () => {
      await app.open(`/?section=composer&theme=light&room=${room}`);
      await text.click();
    };
    await reopen();
    await provide({
      text,
      reopen,
      press: (label) => page.getByRole('button', { name: label, exact: true }).click(),
      async pickFile(button, name, content) {
        const choosing = page.waitForEvent('filechooser');
        await page.getByRole('button', { name: button }).first().click();
        const mimeType = name.endsWith('.gif') ? 'image/gif' : 'text/plain';
        await (await choosing).setFiles([{ name, mimeType, buffer: Buffer.from(content) }]);
      },
      async readSent() {
        const { requests } = await app.world.control('received', {});
        return requests
          .filter(
            ({ method, path: sentTo }) => method === 'POST' && sentTo.endsWith('room_messages'),
          )
          .map(({ body }) => (body as { rich_text_body: never }).rich_text_body);
      },
    });
  },
});
test.use({ kit: true, permissions: ['microphone'] });
test.skip(!process.env.KIT_BUNDLE, 'Needs the page of all components, which "npm test" builds.');

/** The list may still be that of the letter before, which no longer stands in the text. */
const choose = (page: Page, name: string, chip: Locator) =>
  expect(async () => {
    const suggestion = page.getByText(name).first();
    if (await suggestion.isVisible()) await suggestion.click({ timeout: 1000 });
    await expect(chip).toContainText(name, { timeout: 1000 });
  }).toPass();

test('a message with a bold word, a link, a member and an item arrives as written', async ({
  page,
  composer: { text, press, readSent },
}) => {
  const { keyboard } = page;
  await keyboard.type('Hi @be');
  await choose(page, 'Ben Okafor', text.locator('[data-mention]'));
  await keyboard.type('see #steam');
  await choose(page, 'Steam box, second attempt', text.locator('[data-entity]'));

  await press('open-text-composer');
  await press('Bold');
  await expect(text).toBeFocused();
  await keyboard.type('now');
  await expect(text.locator('b')).toHaveText('now');
  await press('Link');
  await page.getByPlaceholder('Title').fill('guide');
  await page.getByPlaceholder('Link').fill(' https://kovalo.org/Guide');
  await press('Save');
  await expect(text.locator('a')).toHaveText('guide');
  await press('Send Comment');

  await expect(text).toHaveText('');
  await expect.poll(readSent).toHaveLength(1);
  const [message] = await readSent();
  const sgid = expect.any(String);
  expect(message?.attachments).toEqual([]);
  expect(message?.body.content).toEqual([
    {
      type: 'paragraph',
      content: [
        { type: 'text', text: 'Hi ' },
        { type: 'mention', attrs: { sgid } },
        { type: 'text', text: ' see ' },
        { type: 'entity', attrs: { sgid } },
        { type: 'text', text: ' ' },
        { type: 'text', text: 'now ', marks: [{ type: 'bold' }] },
        expect.objectContaining({
          text: 'guide',
          marks: [
            { type: 'link', attrs: expect.objectContaining({ href: 'https://kovalo.org/Guide' }) },
          ],
        }),
      ],
    },
  ]);
});

test('letters that are typed just before the message is sent go along', async ({
  page,
  composer: { text, readSent },
}) => {
  await page.keyboard.type('Hi');
  const button = page.getByRole('button', { name: 'Send Comment' }).first();
  let box = (await button.boundingBox())!;
  const isStill = async () => {
    const { y } = box;
    box = (await button.boundingBox())!;
    return box.y === y;
  };
  // The tools are still coming in.
  await expect.poll(isStill, { intervals: [100] }).toBe(true);
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  const click = { x: box.x + box.width / 2, y: box.y + box.height / 2, button: 'left' } as const;
  await Promise.all([
    ...[...' there, all of you'].map((key) =>
      device.send('Input.dispatchKeyEvent', { type: 'keyDown', key, text: key }),
    ),
    device.send('Input.dispatchMouseEvent', { ...click, type: 'mousePressed', clickCount: 1 }),
    device.send('Input.dispatchMouseEvent', { ...click, type: 'mouseReleased', clickCount: 1 }),
  ]);
  await expect.poll(readSent).toHaveLength(1);
  const [message] = await readSent();
  expect(JSON.stringify(message?.body)).toContain('Hi there, all of you');
  await expect(text).toHaveText('');
});

test('an edited chip becomes its first character, and the search begins anew', async ({
  page,
  composer: { text },
}) => {
  await page.keyboard.type('Hi @be');
  await choose(page, 'Ben Okafor', text.locator('[data-mention]'));
  await page.keyboard.type('!');
  for (let letter = 0; letter < 3; letter++) await page.keyboard.press('Backspace');
  await expect(text).toHaveText('Hi @');
  await page.keyboard.type('chi');
  await choose(page, 'Chiara Conti', text.locator('[data-mention]'));
});

test('a picture, a file, a GIF and a voice note go along; what was taken out does not', async ({
  app: { world },
  page,
  composer: { pickFile, press, readSent },
}) => {
  await world.control('fail', { method: 'PUT', path: '/storage/', hangs: true, times: 1 });
  await pickFile('Attach attach-outline', 'slow.txt', 'Slow');
  await expect(page.getByText('slow.txt')).toBeVisible();
  const send = page.getByRole('button', { name: 'Send Comment' });
  await expect(send).toBeDisabled();
  // A member who takes it for sent would leave.
  await send.click({ force: true });
  await expect(page.getByText('a file is still being uploaded')).toBeVisible();
  await page
    .getByRole('button', { name: /remove/i })
    .first()
    .click();
  await expect(page.getByText('slow.txt')).toBeHidden();

  await pickFile('Attach attach-outline', 'notes.txt', 'Notes');
  await expect(page.getByRole('button', { name: 'Attach image' })).toBeEnabled();
  await pickFile('Attach image', 'wave.gif', smallGif);
  await press('Attach gif');
  await page.getByTestId('gif-item').first().dblclick({ delay: 80 });
  await press('Attach mic');
  await expect(page.getByText(/^00:0[1-9]$/)).toBeVisible();
  await page.getByTestId('submit-button').click();
  await expect(page.getByRole('button', { name: /remove/i })).toHaveCount(4);
  await expect(page.getByRole('button', { name: 'Send Comment' })).toBeEnabled();
  await press('Send Comment');

  await expect.poll(readSent).toHaveLength(1);
  const [message] = await readSent();
  expect(new Set(message?.attachments).size).toBe(4);
  const { requests } = await world.control('received', {});
  const checksums = requests.flatMap(({ path, body }) =>
    path.endsWith('/direct_uploads') ? (body as { blob: { checksum: string } }).blob.checksum : [],
  );
  expect(checksums).toContain(createHash('md5').update('Notes').digest('base64'));
});

test('what was written survives a reload and a refused message', async ({
  app: { world },
  page,
  composer: { text, press, reopen, readSent },
}) => {
  await page.keyboard.type('Hi @be');
  await choose(page, 'Ben Okafor', text.locator('[data-mention]'));
  await page.keyboard.type('there');
  await expect(text).toHaveText('Hi @Ben Okafor there');
  await reopen();
  await expect(text).toHaveText('Hi @Ben Okafor there');
  await expect(text.locator('[data-mention]')).toHaveText('@Ben Okafor');

  await world.control('fail', { method: 'POST', path: 'room_messages', status: 500, times: 1 });
  await press('Send Comment');
  await press('Edit');
  await expect(text).toHaveText('Hi @Ben Okafor there');
  await press('Send Comment');
  await expect.poll(readSent).toHaveLength(2);
  await expect(text).toHaveText('');
});
