import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect } from './app';
import { BEN, countUnread, findRoom, writeToAna } from './chat';
import { type ChatWindow, testInRoom } from './chatWindow';
import { expectCalmEnd } from './expectCalmEnd';

const test = testInRoom('Back office');

const MESSAGES = '/chat_room_messages';
const before = ['Boiler is fine.', 'For now.'];

test('two members talk, see each other type, and edit', async ({ ana, ben }) => {
  await ana.send('Is the kiln on?');
  await expect(ben.message('Is the kiln on?')).toBeVisible();
  const place = await ana.message('Is the kiln on?').boundingBox();
  await ben.write('Since');
  await expect(ana.page.getByLabel('Typing indicator')).toHaveText('Ben Okafor is typing...');
  // A tap would open the neighbour.
  expect(await ana.message('Is the kiln on?').boundingBox()).toEqual(place);
  await ben.send(' noon');
  await expect(ana.message('Since noon')).toBeVisible();
  await expect(ana.page.getByLabel('Typing indicator')).toBeHidden();

  await ana.hold('Is the kiln on?');
  await ana.page.getByText('Edit Message').click();
  await expect(ana.text).toHaveText('Is the kiln on?');
  // The keyboard comes once the sheet has gone.
  await expect(ana.text).toBeFocused();
  await ana.send(' Or the oven?');
  await expect(ana.message('Is the kiln on? Or the oven?')).toContainText('(edited)');
  await expect(ana.text).toHaveText('');

  // The edit comes with the next message.
  await ana.send('Hm');
  await expect(ben.message('Or the oven?')).toBeVisible();

  // Sent as it was, it would undo what has been changed elsewhere meanwhile.
  await ana.hold('Hm');
  await ana.page.getByText('Edit Message').click();
  await expect(ana.text).toHaveText('Hm');
  await ana.send('');
  await expect(ana.text).toHaveText('');
  await expect(ana.message('Hm')).not.toContainText('(edited)');
});

test('words stay in sight when their writer may not write in the room any more', async ({
  app: { world },
  ben,
}) => {
  const path = `/v3/community/1/messages/${(await findRoom(world)).uuid}`;
  type Room = { chat_room: { current_participant: object } };
  const { chat_room: room } = await world.as<Room>(BEN, 'GET', path);
  const current_participant = { ...room.current_participant, can_send_message_in_room: false };
  await ben.write('I was about to say');
  await ben.page.route(
    ({ pathname }) => pathname.endsWith(path),
    (route) => route.fulfill({ json: { chat_room: { ...room, current_participant } } }),
  );
  await writeToAna(world, 'Nothing more from you');
  await expect(ben.page.getByText('Messaging disabled')).toBeVisible();
  await expect(ben.text).toHaveText('I was about to say');
  await expect(ben.text).toBeVisible();
});

test('who was removed from a room finds there what was written', async ({
  app: { world },
  ben,
}) => {
  const { uuid } = await findRoom(world);
  await ben.write('I was about to say');
  await expect
    .poll(() => ben.page.evaluate((room) => localStorage.getItem(`draft ${room}`), uuid))
    .toContain('about to say');
  type Members = { records: { id: number; name: string }[] };
  const members = `/v1/community/1/messages/${uuid}/chat_room_participants`;
  const { records } = await world.as<Members>(ANA, 'GET', `${members.replace('v1', 'v3')}?page=1`);
  const { id } = records.find(({ name }) => name === 'Ben Okafor')!;
  await world.as(ANA, 'DELETE', `${members}/${id}`);
  // A notification still leads there.
  await ben.page.goto(`${world.origin}/messages/${uuid}#message_1`);
  await expect(ben.text).toHaveText('I was about to say');
  await expect(ben.text).toBeVisible();
});

test('an edit leaves the draft and its files alone, given up, refused or sent', async ({
  app: { world },
  ana,
}) => {
  await ana.send('Is the kiln on?');
  await ana.write('A plan');
  const choosing = ana.page.waitForEvent('filechooser');
  await ana.page
    .getByRole('button', { name: 'attach-outline' })
    .filter({ visible: true })
    .last()
    .click();
  const name = 'plan.pdf';
  const buffer = Buffer.from('%PDF-1.4');
  await (await choosing).setFiles({ name, mimeType: 'application/pdf', buffer });
  const file = ana.page.getByText(name);
  await expect(file).toBeVisible();

  const edit = async () => {
    await ana.hold('Is the kiln on?');
    await ana.page.getByText('Edit Message').click();
    await expect(ana.text).toHaveText('Is the kiln on?');
    await expect(ana.text).toBeFocused();
    await expect(file).toBeHidden();
  };
  const expectDraft = async () => {
    await expect(ana.text).toHaveText('A plan');
    await expect(file).toBeVisible();
  };
  const giveUp = () => ana.page.getByRole('button', { name: 'Cancel' }).first().click();
  await edit();
  await giveUp();
  await expectDraft();
  await edit();
  await ana.write(' And hot?');
  await giveUp();
  await expect(ana.text).toHaveText('Is the kiln on? And hot?');
  await ana.page.getByText('Discard', { exact: true }).click();
  await expectDraft();
  await edit();
  const refusal = { method: 'PATCH', path: MESSAGES, status: 422, body: { message: 'Too late' } };
  await world.control('fail', { ...refusal, times: 1 });
  await ana.send(' Or the oven?');
  await expect(ana.page.getByText('Too late')).toBeVisible();
  await expect(ana.message('Is the kiln on?')).toHaveText('Is the kiln on?');
  await expectDraft();
  await world.control('fail', { method: 'PATCH', path: MESSAGES, cuts: true });
  await ana.page.getByRole('button', { name: 'Try again' }).click();
  await expect(ana.page.getByText('Too late')).toBeHidden();
  await expect(ana.unsent('Or the oven?')).toBeVisible();
  await world.control('recover', {});
  await ana.page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(ana.text).toHaveText('Is the kiln on? Or the oven?');
  // The second tap doesn't publish the draft.
  await ana.page.getByRole('button', { name: 'Send Comment' }).last().dblclick({ delay: 80 });
  await expect(ana.message('Or the oven?')).toContainText('(edited)');
  await expectDraft();
});

test('a field that the app empties calls for no keyboard', async ({ ana }) => {
  await ana.send('Is the kiln on?');
  await ana.hold('Is the kiln on?');
  await ana.page.getByText('Edit Message').click();
  await expect(ana.text).toBeFocused();
  await ana.text.blur();
  await ana.page.getByRole('button', { name: 'Cancel' }).first().click();
  await expect(ana.text).toHaveText('');
  await ana.page.waitForTimeout(1000);
  await expect(ana.text).not.toBeFocused();
});

test('who taps the field before the messages have come writes there', async ({
  app: { world },
  ana: { page, text },
}) => {
  await page.getByRole('button', { name: 'Go back' }).click();
  await world.control('fail', { method: 'GET', path: MESSAGES, delay: 5000 });
  await page.getByRole('button', { name: 'Chat Room Back office Card' }).click();
  const place = page.getByText('Write something...').filter({ visible: true });
  // Presses rest for a moment when a screen has opened.
  await page.waitForTimeout(400);
  await place.click({ force: true });
  await expect(text).toBeFocused();
  await page.keyboard.type('Is the kiln on?');
  await expect(text).toHaveText('Is the kiln on?');
});

test('a composer that the browser loads anew goes on with its text', async ({ ana }) => {
  await ana.write('Half a thought');
  const readStore = () => ana.page.evaluate(() => JSON.stringify({ ...localStorage }));
  await expect.poll(readStore).toContain('Half a thought');
  // As when its screen moves to the top of the stack.
  const loadAnew = () =>
    ana.page.evaluate(() => {
      const frame = [...document.querySelectorAll('iframe')].at(-1)!;
      frame.parentElement!.append(frame);
      return new Promise<void>((resolve) => {
        const end = () => {
          // A script that was meant for the former page.
          frame.contentWindow!.postMessage({ kovaloWebView: true, script: '' }, '*');
          resolve();
        };
        frame.addEventListener('load', end, { once: true });
      });
    });
  await loadAnew();
  await expect(ana.text).toHaveText('Half a thought');
  await ana.write('!');
  await expect(ana.text).toHaveText('Half a thought!');
  await expect.poll(readStore).toContain('Half a thought!');

  // This time before the page has told what it shows.
  await ana.page.evaluate(() => {
    const holdBack = (event: MessageEvent) => {
      if (JSON.stringify(event.data).includes('isFromApp')) event.stopImmediatePropagation();
    };
    window.addEventListener('message', holdBack, true);
  });
  await ana.openAgain();
  await expect(ana.text).toHaveText('Half a thought!');
  await loadAnew();
  await expect(ana.text).toHaveText('Half a thought!');
});

test('a reply stands in the thread and counts in the room', async ({ app, ana, ben }) => {
  const readNews = () =>
    app.world.as(BEN, 'GET', '/v3/community/1/chat_threads/unread_chat_threads');
  const news = await readNews();
  await ben.message('For now.').click();
  await expect(ben.page.getByText('Thread', { exact: true })).toBeVisible();
  await ben.send('For how long?');
  await expect(ben.message('For how long?')).toBeVisible();
  await ana.page.getByText('1 reply').click();
  await expect(ana.message('For how long?')).toBeVisible();
  await ana.send('Until Friday');
  await expect(ben.message('Until Friday')).toBeVisible();
  await expect(ben.page.getByLabel('Reply Count')).toHaveText('2 replies');
  // Ben has seen it come in.
  await expect.poll(readNews).toEqual(news);
});

/** The longer the line is cut, the longer are the pauses between the attempts. */
const RETURNS = { timeout: 40_000 };

test('both sides end with the same messages, whatever the line does meanwhile', async ({
  app: { world },
  ana,
  ben,
}) => {
  test.slow();
  const said = [...before];
  const say = async (member: ChatWindow, text: string) => {
    await member.send(text);
    said.push(text);
  };
  /** Within a second after an event the room is asked for once more. */
  const settle = () => ana.page.waitForTimeout(1500);
  await say(ana, 'one');
  await expect(ben.message('one')).toBeVisible();
  await settle();

  await world.control('fail', { path: '/cable' });
  await world.control('cut-sockets', {});
  await say(ana, 'two');
  await expect(ana.page.getByText('Sending...')).toBeHidden();
  await settle();
  expect(await ben.read()).not.toContain('two');
  await say(ben, 'three');
  await expect.poll(ben.read).toEqual(said);
  expect(await ana.read()).not.toContain('three');

  await world.control('recover', {});
  await expect.poll(ana.read, RETURNS).toEqual(said);
  await Promise.all([ana.send('four'), ben.send('five')]);
  for (const { read } of [ana, ben]) {
    await expect.poll(async () => (await read()).length, RETURNS).toBe(said.length + 2);
  }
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

test.describe('a message that is not taken waits above the field', () => {
  for (const fault of [{ status: 503 }, { status: 422, body: { message: 'No' } }, { cuts: true }]) {
    test(JSON.stringify(fault), async ({ app: { world }, ana }) => {
      await world.control('fail', { method: 'POST', path: MESSAGES, ...fault });
      await ana.send('Precious words');
      await expect(ana.unsent('Precious words')).toBeVisible();
      // The strip is enough, also in an outage.
      await expect(ana.page.getByRole('alertdialog')).toHaveCount(0);
      expect(await ana.read()).toEqual(before);

      await world.control('recover', {});
      await ana.page.getByRole('button', { name: 'Try again' }).click();
      await expect(ana.message('Precious words')).toBeVisible();
    });
  }
});

test('who has left the room when a message fails hears which one, and is led back', async ({
  app: { world },
  ana,
}) => {
  const refusal = { status: 422, body: { message: 'No' }, delay: 1000 };
  await world.control('fail', { method: 'POST', path: MESSAGES, ...refusal });
  await ana.send('The meeting is at five');
  await ana.page.getByRole('button', { name: 'Go back' }).click();
  const notice = ana.page.getByRole('alertdialog');
  await expect(notice).toHaveAccessibleName('Not sent');
  await expect(notice).toContainText('To Back office\n"The meeting is at five"\nNo');
  const row = ana.page.getByLabel('Last Message Back office');
  await expect(row).toHaveText(/^Not sent.*The meeting is at five$/);
  await notice.getByRole('button', { name: 'Open' }).click();
  await expect(ana.text).toBeVisible();
  await expect(ana.unsent('The meeting is at five')).toBeVisible();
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

/** Ben writes a hundred messages. Gives the way to each of them, and its id. */
async function writeBoards(world: WorldClient) {
  const { uuid } = await findRoom(world);
  const ids: string[] = [];
  for (let number = 0; number < 100; number++) {
    ids.push((await writeToAna(world, `Board ${number}.`)).split('/').at(-1)!);
  }
  const getLink = (number: number) =>
    `http://makers.${world.host}/messages/${uuid}#message_${ids[number]}`;
  return { ids, getLink };
}

test('the list opens at a message, and is left with a new one', async ({ app: { world }, ana }) => {
  await ana.page.goto('about:blank');
  const { getLink } = await writeBoards(world);
  await ana.page.goto(getLink(20));
  await expect(ana.message('Board 20.')).toBeInViewport();
  await expect(ana.message('Board 99.')).toBeHidden();
  // What she was led past is still unread.
  await ana.page.waitForTimeout(1000);
  expect(await countUnread(world)).toBe(100);
  await ana.send('The newest');
  await expect(ana.message('The newest')).toBeInViewport();
  await expect(ana.message('Board 99.')).toBeInViewport();
  await expect.poll(() => countUnread(world)).toBe(0);

  await ana.message('The newest').hover();
  await ana.page.mouse.wheel(0, -1500);
  await expect(ana.message('The newest')).not.toBeInViewport();
  await writeToAna(world, 'Below');
  await ana.page.waitForTimeout(1000);
  expect(await countUnread(world)).toBe(1);
  await ana.page.mouse.wheel(0, 3000);
  await expect.poll(() => countUnread(world)).toBe(0);
  await ana.send('Newer still');
  await expect(ana.message('Newer still')).toBeInViewport();
});

test('newer messages that are refused are asked for again by the member alone', async ({
  app,
  ana,
}) => {
  await ana.page.goto('about:blank');
  const { ids, getLink } = await writeBoards(app.world);
  // A page brings 30 messages to each side.
  const further = `&id=${ids[80]}`;
  await app.world.control('fail', { path: further, status: 422 });
  await ana.page.goto(getLink(50));
  await expect(ana.message('Board 50.')).toBeInViewport();
  await expectCalmEnd(app, ana.page, further);
  // She goes on where she was, although the newest message has come.
  await expect(ana.message('Board 81.')).toBeInViewport();
  await ana.page.waitForTimeout(1000);
  expect(await countUnread(app.world)).toBe(100);
});
