import type { Browser, Locator, Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, test as base } from './app';
import { BEN, findRoom, openInbox } from './chat';

/** A member's own window on the room "Back office", which Ana and Ben share. */
type Member = {
  page: Page;
  text: Locator;
  write: (text: string) => Promise<void>;
  send: (text: string) => Promise<void>;
  /** The texts of the messages from top to bottom. */
  read: () => Promise<string[]>;
  message: (text: string) => Locator;
  /** The sheet of what can be done with a message. */
  hold: (text: string) => Promise<void>;
};

async function openWindow(browser: Browser, world: WorldClient, email: string): Promise<Member> {
  const page = await openInbox(browser, world, email);
  await page.getByText('Back office').click();

  const texts = page.getByLabel(/^Message Text Sent By/).filter({ visible: true });
  const message = (text: string) => texts.filter({ hasText: text });
  const text = page.frameLocator('iframe').last().locator('#content[contenteditable]');
  const sendButton = page.getByRole('button', { name: 'Send Comment' }).last();
  const write = async (what: string) => {
    // A composer that is only just appearing lets the focus go once more.
    await expect(async () => {
      await text.click();
      await expect(sendButton).toBeVisible({ timeout: 1000 });
    }).toPass();
    await page.keyboard.type(what);
  };
  await expect(message('For now.')).toBeVisible();
  return {
    page,
    text,
    write,
    message,
    async send(what) {
      await write(what);
      await sendButton.click();
    },
    read: () =>
      texts.evaluateAll((all) =>
        all
          .map((one) => ({ top: one.getBoundingClientRect().top, text: one.textContent }))
          .toSorted((a, b) => a.top - b.top)
          .map((one) => one.text),
      ),
    async hold(what) {
      const box = (await message(what).boundingBox())!;
      await page.mouse.move(box.x + 5, box.y + 5);
      await page.mouse.down();
      await page.getByText('Copy Text').waitFor();
      await page.mouse.up();
    },
  };
}

const test = base.extend<{ ana: Member; ben: Member }>({
  ana: async ({ browser, app }, provide) => {
    const ana = await openWindow(browser, app.world, ANA);
    await provide(ana);
    await ana.page.context().close();
  },
  ben: async ({ browser, app }, provide) => {
    const ben = await openWindow(browser, app.world, BEN);
    await provide(ben);
    await ben.page.context().close();
  },
});

const MESSAGES = '/chat_room_messages';
const before = ['Boiler is fine.', 'For now.'];

test('two members talk, see each other type, and edit', async ({ ana, ben }) => {
  await ana.send('Is the kiln on?');
  await expect(ben.message('Is the kiln on?')).toBeVisible();
  await ben.write('Since');
  await expect(ana.page.getByLabel('Typing indicator')).toHaveText('Ben Okafor is typing...');
  await ben.send(' noon');
  await expect(ana.message('Since noon')).toBeVisible();
  await expect(ana.page.getByLabel('Typing indicator')).toBeHidden();

  await ana.hold('Is the kiln on?');
  await ana.page.getByText('Edit Message').click();
  await expect(ana.text).toHaveText('Is the kiln on?');
  await ana.send(' Or the oven?');
  await expect(ana.message('Is the kiln on? Or the oven?')).toContainText('(edited)');
  await expect(ana.text).toHaveText('');

  // The edit comes with the next message.
  await ana.send('Hm');
  await expect(ben.message('Or the oven?')).toBeVisible();
});

test('a reply stands in the thread and counts in the room', async ({ ana, ben }) => {
  await ben.message('For now.').click();
  await expect(ben.page.getByText('Thread', { exact: true })).toBeVisible();
  await ben.send('For how long?');
  await expect(ben.message('For how long?')).toBeVisible();
  await ana.page.getByText('1 reply').click();
  await expect(ana.message('For how long?')).toBeVisible();
  await ana.send('Until Friday');
  await expect(ben.message('Until Friday')).toBeVisible();
  await expect(ben.page.getByLabel('Reply Count')).toHaveText('2 replies');
});

test('both sides end with the same messages, whatever the line does meanwhile', async ({
  app: { world },
  ana,
  ben,
}) => {
  const said = [...before];
  const say = async (member: Member, text: string) => {
    await member.send(text);
    said.push(text);
  };
  await say(ana, 'one');
  await expect(ben.message('one')).toBeVisible();

  await world.control('fail', { path: '/cable' });
  await world.control('cut-sockets', {});
  await say(ana, 'two');
  await expect(ana.page.getByText('Sending...')).toBeHidden();
  await say(ben, 'three');
  await expect(ben.page.getByText('Sending...')).toBeHidden();
  expect(await ben.read()).not.toContain('two');

  await world.control('recover', {});
  await expect.poll(ana.read).toEqual(said);
  await expect.poll(ben.read).toEqual(said);
  await Promise.all([ana.send('four'), ben.send('five')]);
  await expect(ana.message('five')).toBeVisible();
  await expect(ben.message('four')).toBeVisible();
  await expect.poll(async () => (await ana.read()).length).toBe(said.length + 2);
  expect(await ben.read()).toEqual(await ana.read());
});

test('a message that is taken in without an answer stands in the room once', async ({
  app: { world },
  ana,
  ben,
}) => {
  await ana.page.route(`**${MESSAGES}`, async (route) => {
    const request = route.request();
    if (request.method() !== 'POST') return route.continue();
    const path = new URL(request.url()).pathname.replace('/api/mobile', '');
    await world.as(ANA, 'POST', path, request.postDataJSON());
    await route.abort();
  });
  await ana.send('Heard?');
  await expect(ben.message('Heard?')).toBeVisible();
  await expect(ana.page.getByText('Sending...')).toBeHidden();
  expect(await ana.read()).toEqual([...before, 'Heard?']);
  await expect(ana.text).toHaveText('');
});

test.describe('a message that is not taken comes back into the composer', () => {
  for (const fault of [{ status: 503 }, { status: 422, body: { message: 'No' } }, { cuts: true }]) {
    test(JSON.stringify(fault), async ({ app: { world }, ana }) => {
      await world.control('fail', { method: 'POST', path: MESSAGES, ...fault });
      await ana.send('Precious words');
      await ana.page.getByRole('button', { name: 'OK' }).click();
      await expect(ana.text).toHaveText('Precious words');
      expect(await ana.read()).toEqual(before);

      await world.control('recover', {});
      await ana.page.getByRole('button', { name: 'Send Comment' }).click();
      await expect(ana.message('Precious words')).toBeVisible();
    });
  }
});

test('quick messages arrive in their order, also on a slow line', async ({
  app: { world },
  ana,
  ben,
}) => {
  await world.control('fail', { method: 'POST', path: MESSAGES, delay: 400, times: 1 });
  const said = ['1', '2', '3', '2'];
  for (const text of said) await ana.send(text);
  expect(await ana.read()).toEqual([...before, ...said]);
  await expect.poll(ben.read).toEqual([...before, ...said]);
  await expect.poll(ana.read).toEqual([...before, ...said]);
});

test('the list opens at a message, and is left with a new one', async ({ app: { world }, ana }) => {
  const room = await findRoom(world);
  const ids: number[] = [];
  for (let number = 0; number < 100; number++) {
    const { id } = await world.as<{ id: number }>(
      BEN,
      'POST',
      `/v3/community/1/messages/${room.uuid}${MESSAGES}`,
      { rich_text_body: { body: { type: 'doc', content: [paragraph(`Board ${number}.`)] } } },
    );
    ids.push(id);
  }
  await ana.page.goto(`http://makers.${world.host}/messages/${room.uuid}#message_${ids[20]}`);
  await expect(ana.message('Board 20.')).toBeInViewport();
  await expect(ana.message('Board 99.')).toBeHidden();
  await ana.send('The newest');
  await expect(ana.message('The newest')).toBeInViewport();
  await expect(ana.message('Board 99.')).toBeInViewport();
});

const paragraph = (text: string) => ({ type: 'paragraph', content: [{ type: 'text', text }] });
