/*
 * Starts the packed phone script in Node against the test's world and judges it by the text on its
 * screen, its native calls and the requests that the world received. Where a member is needed, the
 * world hands out a token before the start, as the phone takes it at launch. The script works on
 * by timers, so the checks poll. Errors in those timers are gathered instead of thrown, which is
 * why a test stops the phone and then expects an empty list.
 */
import { ANA, expect, test } from './app';
import { findScreens } from './mainScreens';
import { startPhone } from './phone/startPhone';

const { PHONE_BUNDLE = '' } = process.env;

/** A topic, which stands in its space and not in the feed at home. */
const IN_SPACE = 'Loft news';

// Called outside a test, this skips the whole file.
test.skip(
  !PHONE_BUNDLE,
  'Only `npm test` packs the script for phones in a form that Node can run.',
);

test('a phone asks strangers to sign in', async ({ app }) => {
  const phone = startPhone({ bundle: PHONE_BUNDLE, origin: `http://${app.world.host}` });
  await expect.poll(phone.readScreen).toContain('Enter the email');
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('a phone shows the feed, a post and a chat', async ({ app }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const phone = startPhone({ bundle: PHONE_BUNDLE, origin: `http://${app.world.host}`, token });
  await expect.poll(phone.readScreen).toContain('Steam box, second attempt');
  phone.tap('Steam box, second attempt');
  await expect.poll(phone.readScreen).toContain('What do you seal the joints with?');
  await expect.poll(phone.readScreen).toContain('Back office');
  phone.tap('Back office');
  await expect.poll(phone.readScreen).toContain('Boiler is fine.');
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('every main screen opens on a phone', async ({ app }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const phone = startPhone({ bundle: PHONE_BUNDLE, origin: `http://${app.world.host}`, token });
  await expect.poll(phone.readScreen).toContain('Steam box, second attempt');
  for (const target of await findScreens(app.world)) {
    // Read anew for each target, as the phone stays on the screen opened last. Any change of text
    // will do below, so two targets in a row that read the same would fail.
    const before = phone.readScreen();
    phone.navigate(target);
    await expect.poll(phone.readScreen, target.screen).not.toBe(before);
  }
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('a window that was closed opens again, at the link that is tapped then', async ({ app }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const phone = startPhone({ bundle: PHONE_BUNDLE, origin: `http://${app.world.host}`, token });
  await expect.poll(phone.readScreen).toContain('Steam box, second attempt');
  phone.close();
  // The wait for an empty screen makes sure that the text found later belongs to the window opened
  // next, not to the one just closed.
  await expect.poll(phone.readScreen).toBe('');
  phone.open(`http://makers.${app.world.host}/c/workbench`);
  await expect.poll(phone.readScreen).toContain(IN_SPACE);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

/** Native calls that delete something, open something or ask the owner a question. */
const HARSH = /^(clear|delete|dismiss|multiRemove|open|request|set.*Badge|unregister)/;

test('a start takes nothing from the phone, and sets its badge once all is counted', async ({
  app,
}) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  // Holds back one of the answers, so that a badge set without waiting for it would show up as a
  // call of its own.
  await app.world.control('fail', { path: 'unread_chat_rooms', delay: 1000 });
  const phone = startPhone({ bundle: PHONE_BUNDLE, origin: `http://${app.world.host}`, token });
  // Calls are only ever added, and the filtered list has to match as a whole. A badge set to 3 and
  // later to 7 would leave two entries, which can never equal the single one expected.
  await expect
    .poll(() => phone.calls.filter(([method]) => HARSH.test(method)))
    .toEqual([['setBadgeCountAsync', 7]]);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('a tapped link starts the phone at its page', async ({ app }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const phone = startPhone({
    bundle: PHONE_BUNDLE,
    origin: `http://${app.world.host}`,
    token,
    link: `http://makers.${app.world.host}/c/workbench`,
  });
  await expect.poll(phone.readScreen).toContain(IN_SPACE);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('what a member left who signed out without a network ends before the next one is registered', async ({
  app,
}) => {
  // The former member gets a separate token, by which the request at the end can be told from
  // those of the new member.
  const former = await app.world.control('sign-in', { email: 'ben@kovalo.example' });
  const { token } = await app.world.control('sign-in', { email: ANA });
  const headers = { Authorization: `Token ${former.token}` };
  // The traces go into the secure store beside the new member's token, so the script finds both at
  // its start.
  const phone = startPhone({
    bundle: PHONE_BUNDLE,
    origin: `http://${app.world.host}`,
    token,
    traces: { headers, deviceId: '9', sites: [] },
  });
  // The order counts: the names are compared as a list, so fetching a push token before
  // unregistering would fail.
  const ofPushes = ['unregisterForNotificationsAsync', 'getDevicePushTokenAsync'];
  const called = () =>
    phone.calls.map(([method]) => method).filter((one) => ofPushes.includes(one));
  await expect.poll(called).toEqual(ofPushes);
  phone.stop();

  const { requests } = await app.world.control('received', {});
  const ofDevices = requests.filter(({ path }) => path.includes('/mobile_devices'));
  // The first request about devices has to be the logout, with the former member's token; its 9 is
  // the `deviceId` from the traces.
  expect(ofDevices[0]).toMatchObject({
    path: expect.stringContaining('/mobile_devices/9/logout'),
    headers: { authorization: headers.Authorization },
  });
  expect(phone.errors).toEqual([]);
});

test('a live room keeps the screen on and the microphone', async ({ app }) => {
  const { token } = await app.world.control('sign-in', { email: ANA });
  const phone = startPhone({
    bundle: PHONE_BUNDLE,
    origin: `http://${app.world.host}`,
    token,
    link: `http://makers.${app.world.host}/live/evening-session`,
  });
  await expect.poll(() => phone.calls).toContainEqual(['activate', 'live-room']);
  // Other fields of the service are free, but `start` must have been given just this one argument,
  // since a recorded call is its name followed by all its arguments.
  const service = expect.objectContaining({ foregroundServiceType: ['microphone'] });
  await expect.poll(() => phone.calls).toContainEqual(['start', service]);
  phone.stop();
  expect(phone.errors).toEqual([]);
});
