/** @jest-environment node */
import { createWorldClient, type WorldClient } from '../control/client';
import { MAIL_DOMAIN, regulars } from '../sample/people';
import { startLocalPlatform } from '../startLocalPlatform';

let platform: Awaited<ReturnType<typeof startLocalPlatform>>;
let world: WorldClient;

beforeAll(async () => {
  platform = await startLocalPlatform({ port: 0 });
});
afterAll(() => platform.close());
// A new client for each test: the same address signs up in two of them, which works only if it is
// unknown at the start of both.
beforeEach(() => {
  world = createWorldClient({ port: platform.port, seed: 'small', branded: true });
});

const ANA = `ana@${MAIL_DOMAIN}`;
const ZOE = `zoe@${MAIL_DOMAIN}`;

const deleteAccount = (email: string) =>
  world.as(email, 'DELETE', '/v3/communities/1/community_member/deactivate');

/**
 * Gives the status alone: 200 for a new account, 422 for an address that already has one.
 */
const signUp = async (email: string) => {
  const body = { email, name: 'Zoe' };
  return (await world.request('/pages/sign-up', { method: 'POST', body })).status;
};

const askForCode = async (email: string, appId = '') => {
  const headers = { 'X-App-Id': appId };
  const options = { method: 'POST', headers, body: { email } };
  return (await world.request('/api/mobile/v1/send_otp_code', options)).status;
};

it('keeps what deleted members wrote, under no name', async () => {
  for (const { key } of regulars) {
    // One member must remain to read the lists afterwards.
    if (key !== 'ana') await deleteAccount(`${key}@${MAIL_DOMAIN}`);
  }
  for (const path of [
    '/v1/community/1/home',
    '/v1/community/1/community_events',
    '/v1/community/1/posts/100001/comments',
    '/v3/community/1/messages',
    '/v3/community/1/chat_threads',
    '/v3/community/1/advanced_search?type=comments&query=a',
    '/v3/communities/1/search?query=a',
    '/v3/community/1/bookmarks?bookmark_type=comment',
  ]) {
    // The name sits at another depth in each answer, so the whole answer is searched as text.
    // Comparing pairs makes a failure show its path.
    const answer = JSON.stringify(await world.as(ANA, 'GET', path));
    expect([path, answer.includes('"name":"Deleted member"')]).toEqual([path, true]);
  }
});

it('takes new members into the chats of their spaces, with nothing to catch up on', async () => {
  await signUp(ZOE);
  const corner = '/v1/community/1/spaces/coffee-corner';
  const { chat_room_uuid: coffee } = await world.as<{ chat_room_uuid: string }>(ZOE, 'GET', corner);
  const path = '/v3/community/1/courses/107/sections';
  type Sections = { lessons: { chat_room_uuid: string }[] }[];
  const [section] = await world.as<Sections>(ZOE, 'GET', path);
  // One room belongs to the space itself, the other to a lesson of a course. Signing up must have
  // joined both, and the count of 0 comes from the read mark being set to the last message.
  for (const uuid of [coffee, section?.lessons[0]?.chat_room_uuid]) {
    expect(await world.as(ZOE, 'GET', `/v3/community/1/messages/${uuid}`)).toMatchObject({
      chat_room: { current_participant: { name: 'Zoe' }, unread_messages_count: 0 },
    });
  }
});

it('lets somebody who deleted their account sign up again', async () => {
  // The calls run one after the other: the first creates the account, the second finds it taken.
  expect([await signUp(ZOE), await signUp(ZOE)]).toEqual([200, 422]);
  await deleteAccount(ZOE);
  // A deleted account gets no code until the address has signed up again.
  expect(await askForCode(ZOE)).toBe(422);
  expect(await signUp(ZOE)).toBe(200);
  expect(await askForCode(ZOE)).toBe(200);
});

it('shows a community’s own app no other community', async () => {
  // The world is branded, so its build settings hold the id of an app that belongs to one
  // community.
  const { applicationId } = await world.control('build-settings', {});
  const { token } = await world.control('sign-in', { email: ANA });
  const headers = { 'X-App-Id': applicationId, Authorization: `Token ${token}` };
  const offered = await world.request('/api/mobile/v3/communities', { headers });
  expect(JSON.parse(offered.text)).toMatchObject({ count: 1, records: [{ slug: 'makers' }] });
  const foreign = await world.request('/api/mobile/v1/community/2/home', { headers });
  expect(foreign.status).toBe(404);
  // The same address is refused with the app's id and accepted without it, so the app makes the
  // difference and not the account.
  expect(await askForCode(`noor@${MAIL_DOMAIN}`, applicationId)).toBe(422);
  expect(await askForCode(`noor@${MAIL_DOMAIN}`)).toBe(200);
});
