/** @jest-environment node */
import { once } from 'node:events';
import { connect, type Socket } from 'node:net';

import WebSocket from 'ws';

import { createWorldClient, type WorldClient } from './control/client';
import { startLocalPlatform } from './startLocalPlatform';

let platform: Awaited<ReturnType<typeof startLocalPlatform>>;
let world: WorldClient;

beforeAll(async () => {
  // Port 0 takes a free port, so the client can be made only after the platform has told which.
  // All tests here share this one world: what one changes stays for those after it.
  platform = await startLocalPlatform({ port: 0 });
  world = createWorldClient({ port: platform.port, seed: 'small' });
});
afterAll(() => platform.close());

const ANA = 'ana@kovalo.example';
const BEN = 'ben@kovalo.example';

/**
 * Signs in through the control routes, without a code. With null as the email the request carries
 * no Authorization header at all.
 */
async function statusFor(email: string | null, path: string) {
  const token = email && (await world.control('sign-in', { email })).token;
  const headers = token ? { Authorization: `Token ${token}` } : undefined;
  return (await world.request(`/api/mobile${path}`, { headers })).status;
}

describe('signing in', () => {
  const send = (email: string) =>
    world.request('/api/mobile/v1/send_otp_code', { method: 'POST', body: { email } });
  // The email and the code travel as user name and password of Basic authentication, "email:code"
  // in base64.
  const login = (code: string) => {
    const Authorization = `Basic ${Buffer.from(`${BEN}:${code}`).toString('base64')}`;
    return world.request('/api/mobile/v1/get_api_key', { headers: { Authorization } });
  };

  it('takes the newest code once and nothing else', async () => {
    await send(BEN);
    const { code } = await world.control('code', { email: BEN });
    // The wrong code goes first, which also shows that a failed try does not use up the real one.
    // The repeat at the end fails because the success did.
    expect((await login('12345x')).status).toBe(401);
    const { token } = JSON.parse((await login(code)).text);
    const me = await world.request('/api/mobile/v1/me', {
      headers: { Authorization: `Token ${token}` },
    });
    expect(JSON.parse(me.text)).toMatchObject({ email: BEN });
    expect((await login(code)).status).toBe(401);
  });

  it.each([
    ['nobody@kovalo.example', 'not find a user with this email address'],
    ['invited@kovalo.example', 'accept your invitation'],
  ])('refuses %s in the words that the app knows', async (email, words) => {
    // Both cases answer 422, so only the message tells them apart. The check asks for a part of it
    // and leaves the other wording free.
    const { status, text } = await send(email);
    expect(status).toBe(422);
    expect(JSON.parse(text).message).toContain(words);
  });
});

// Someone outside a community gets 404, as if it did not exist. Space 101 is asked for under
// community 2, so an id that belongs elsewhere must not be found. The last two rows go together:
// the same member may open private space 111 itself (200) but not read its posts (403).
it.each([
  ['a request without a token', null, '/v1/community/2/home', 401],
  ['a member', 'noor@kovalo.example', '/v1/community/2/home', 200],
  ['a stranger to the community', 'noor@kovalo.example', '/v1/community/1/home', 404],
  ['a space of another community', ANA, '/v1/community/2/spaces/101', 404],
  ['the lock screen of a private space', 'dev@kovalo.example', '/v1/community/1/spaces/111', 200],
  ['its posts', 'dev@kovalo.example', '/v1/community/1/spaces/111/posts', 403],
])('knows who may see what: %s', async (_case, email, path, status) => {
  expect(await statusFor(email, path)).toBe(status);
});

it('pages a list to its end without gaps', async () => {
  type Page = { records: { id: number }[]; page: number; has_next_page: boolean };
  const seen: number[] = [];
  // The server decides when the loop ends: it goes on for as long as a page says that another
  // follows.
  for (let number = 1, more = true; more; number++) {
    const path = `/v1/community/1/spaces/workbench/posts?page=${number}&per_page=4`;
    const page = await world.as<Page>(ANA, 'GET', path);
    expect(page.page).toBe(number);
    seen.push(...page.records.map(({ id }) => id));
    more = page.has_next_page;
  }
  // At 4 rows a page, more than 8 ids mean at least three pages, so a middle page is covered too.
  // The Set then shows that no row came twice.
  expect(seen.length).toBeGreaterThan(8);
  expect(new Set(seen).size).toBe(seen.length);
});

it('fails as told, as often as told', async () => {
  // The first request uses up the single failure and gets 503, the next one 200. The path is given
  // without the "/api/mobile" that statusFor puts before it.
  await world.control('fail', { path: '/v1/me', status: 503, times: 1 });
  expect(await statusFor(ANA, '/v1/me')).toBe(503);
  expect(await statusFor(ANA, '/v1/me')).toBe(200);
});

it('counts nobody as coming to a paid event who has not paid', async () => {
  type Event = { id: number; rsvp_status: string | null; paywall_attributes?: object };
  const events = '/v1/community/1/community_events';
  const readPaid = async () => {
    const { records } = await world.as<{ records: Event[] }>(ANA, 'GET', events);
    // Only a paid event carries paywall_attributes. The "!" relies on the small seed having such
    // an event.
    return records.find((event) => event.paywall_attributes)!;
  };
  const { id } = await readPaid();
  const attendees = `/v1/community/1/events/${id}/event_attendees`;
  // Before the payment the attempt to attend is answered, but with null. Reading the event again
  // shows that nothing was stored behind that answer either.
  expect(await world.as(ANA, 'POST', attendees)).toEqual({ rsvp_status: null });
  expect(await readPaid()).toMatchObject({ rsvp_status: null });

  const { token } = await world.control('sign-in', { email: ANA });
  // The page for paying learns from this path what is bought, here the event by its id.
  const body = { path: `event-${id}` };
  await world.request(`/pages/pay?token=${token}`, { method: 'POST', body });
  expect(await readPaid()).toMatchObject({ rsvp_status: 'yes' });
  // A ticket stays valid for those who change their mind twice.
  await world.as(ANA, 'DELETE', attendees);
  expect(await world.as(ANA, 'POST', attendees)).toEqual({ rsvp_status: 'yes' });
});

it('keeps a welcome banner closed for the one who closed it', async () => {
  const path = '/v1/community/1/spaces/loft-nights';
  type Events = { space_member_id: number; logged_in_space_welcome_banner: object | null };
  const read = (email: string) => world.as<Events>(email, 'GET', path);
  // The id is that of one member's place in this space, not of the space. Closing the banner
  // through it must therefore leave it open for the second member, which the last check proves.
  const { space_member_id: id } = await read(ANA);
  const closed = { display_space_welcome_banner: false };
  await world.as(ANA, 'PUT', `/v3/community/1/space_members/${id}`, closed);
  expect((await read(ANA)).logged_in_space_welcome_banner).toBeNull();
  expect((await read(BEN)).logged_in_space_welcome_banner).not.toBeNull();
});

it('names in a notification who wrote the comment that it opens', async () => {
  type News = { actor_name: string; notifiable: { id: number; post_id: number } };
  const inbox = '/v1/community/1/notifications?per_page=40';
  const { records } = await world.as<{ records: (News & { notifiable_type: string })[] }>(
    ANA,
    'GET',
    inbox,
  );
  const comments = records.filter((one) => one.notifiable_type === 'Comment');
  // Without this the loop below could pass on an empty list, having checked nothing.
  expect(comments.length).toBeGreaterThan(5);
  for (const { actor_name: name, notifiable } of comments) {
    // The notification gives both ids, and the comment is fetched with them as the app would do on
    // opening it. Its author must bear the name that the notification showed.
    const path = `/v1/community/1/posts/${notifiable.post_id}/comments/${notifiable.id}`;
    expect(await world.as(ANA, 'GET', path)).toMatchObject({ author: { name } });
  }
});

it('gives the page of the app at any address, but not for a missing script', async () => {
  // Browsers send this header when they navigate to a page, and with it an address that is no file
  // gets the app. The script is asked for without it and must get 404, as a page of HTML in its
  // place could not run.
  const page = await world.request('/c/workbench', { headers: { 'Sec-Fetch-Dest': 'document' } });
  expect(page).toMatchObject({ status: 200, headers: { 'cache-control': 'no-store' } });
  expect((await world.request('/_expo/missing.js')).status).toBe(404);
});

describe('the websocket', () => {
  /** Subscribes as a member and collects the events as they come. */
  async function listen(email: string, identifier: string) {
    const { token } = await world.control('sign-in', { email });
    // The connection goes to localhost, while the Host header names the world, since worlds are
    // told apart by host name.
    const socket = new WebSocket(`ws://localhost:${platform.port}/cable`, {
      headers: { Host: world.host, Authorization: `Token ${token}` },
    });
    const events: { event: string; [field: string]: unknown }[] = [];
    // Resolves with the first frame whose type ends in "_subscription", be it a confirmation or a
    // rejection. The listener stays on afterwards, so the returned events array keeps filling
    // while the test runs.
    const answer = await new Promise<string>((resolve) => {
      socket.on('open', () => socket.send(JSON.stringify({ command: 'subscribe', identifier })));
      socket.on('message', (data) => {
        const frame = JSON.parse(String(data));
        if (frame.type?.endsWith('_subscription')) resolve(frame.type);
        if (frame.message?.event) events.push(frame.message);
      });
    });
    return { events, socket, answer };
  }

  const until = async (isDone: () => boolean) => {
    // Looks every 5 ms and has no limit of its own; an event that never comes ends in the timeout
    // of Jest.
    while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
  };

  it('carries messages and typing between two members', async () => {
    const path = '/v1/community/1/spaces/coffee-corner';
    const { chat_room_uuid: uuid } = await world.as<{ chat_room_uuid: string }>(ANA, 'GET', path);
    const room = `{"channel": "Chats::RoomChannel","chat_room_uuid": "${uuid}"}`;
    // Each listen waits for its answer, so both members are subscribed before the first event is
    // sent.
    const ana = await listen(ANA, room);
    const ben = await listen(BEN, room);

    const data = JSON.stringify({ action: 'typing', chat_room_uuid: uuid });
    ben.socket.send(JSON.stringify({ command: 'message', identifier: room, data }));
    // Waiting for the typing event before the message is posted fixes the order that is checked
    // below.
    await until(() => ana.events.length === 1);
    const body = { type: 'doc', content: [{ type: 'text', text: 'Kettle’s on' }] };
    await world.as(BEN, 'POST', `/v3/community/1/messages/${uuid}/chat_room_messages`, {
      rich_text_body: { body },
    });
    await until(() => ana.events.length === 2);

    expect(ana.events).toMatchObject([
      { event: 'typing', chat_room_participant_name: 'Ben Okafor' },
      { event: 'newMessage', json_message: { body: 'Kettle’s on', chat_room_uuid: uuid } },
    ]);
    // The sender gets his own message back, but not his own typing.
    expect(ben.events.map(({ event }) => event)).toEqual(['newMessage']);
  });

  it('refuses the channel of another member', async () => {
    const foreign = '{"channel":"NotificationChannel","community_member_id": 10001}';
    expect((await listen(BEN, foreign)).answer).toBe('reject_subscription');
  });

  it('outlives clients that hang up while they are refused, or send nonsense', async () => {
    // An upgrade without a token, written by hand on a bare socket. The two empty strings at the
    // end of the list make the blank line that closes the headers.
    const upgrade = ['GET /cable HTTP/1.1', `Host: ${world.host}`, 'Connection: Upgrade'];
    const refused = connect(platform.port, 'localhost');
    // The reset follows as soon as the request is written, so the refusal meets a connection that
    // is already gone.
    refused.write([...upgrade, 'Upgrade: websocket', '', ''].join('\r\n'), () =>
      refused.resetAndDestroy(),
    );
    await once(refused, 'close');

    const { socket } = await listen(BEN, '{}');
    socket.on('error', () => {});
    // Writes past the WebSocket library straight to its TCP socket, so the server receives bytes
    // that form no proper frame.
    (socket as unknown as { _socket: Socket })._socket.write('nonsense');
    await once(socket, 'close');

    // An ordinary request still succeeds, so neither client took the server down.
    expect(await statusFor(BEN, '/v1/me')).toBe(200);
  });
});
