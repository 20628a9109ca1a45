import { ANA, expect, readPlace, test } from './app';
import { findFirstRoom } from './chat';
import { goBack } from './goBack';
import { skipPauses } from './skipPauses';

const ROOM = '/messages/room';
const POST = '/c/workbench/post';
const LESSON = '/lessons/first';

const links: [community: string, path: string, place: string][] = [
  ['makers', '/c/workbench', 'makers SpaceLinking'],
  ['growers', '/c/balcony-talk', 'growers SpaceLinking'],
  ['makers', '/c/coffee-corner#message_3', 'makers ChatSpaceLinking'],
  ['makers', POST, 'makers PostLinking'],
  ['makers', `${POST}#comment_wrapper_1`, 'makers PostCommentLinking'],
  ['makers', '/c/your-first-chair/sections/1', 'makers CourseSectionLinking'],
  ['makers', `/c/your-first-chair/sections/1${LESSON}`, 'makers CourseLessonScreen'],
  ['growers', '/u/5', 'makers ProfileLinking'],
  ['growers', `${ROOM}#message_8`, 'makers ChatRoomScreen'],
  ['makers', '/messages/R8#message_8', 'makers ChatRoomScreen'],
  ['growers', '/home/', 'growers Home'],
  ['makers', '/live/3?url=https://evil.example', 'makers LiveStreamWebViewScreen'],
  ['makers', '/join?invitation_token=unknown', 'makers Home'],
  ['makers', '/u/5/posts', 'makers NotFound'],
  ['makers', '/about', 'makers Home'],
];

for (const [community, path, place] of links) {
  test(`${community} ${path} leads to ${place}`, async ({ app, page }) => {
    const room = await findFirstRoom(app.world);
    const posts = await app.world.as<{ records: { url: string }[] }>(
      ANA,
      'GET',
      '/v1/community/1/home?page=1',
    );
    const sections = await app.world.as<{ lessons: { id: number }[] }[]>(
      ANA,
      'GET',
      '/v3/community/1/courses/your-first-chair/sections',
    );
    const post = new URL(posts.records[0]!.url).pathname;
    await app.signIn();
    await app.open(
      path
        .replace(ROOM, `/messages/${room}`)
        .replace(POST, post)
        .replace(LESSON, `/lessons/${sections[0]?.lessons[0]?.id}`),
      community,
    );
    await expect.poll(() => readPlace(page)).toBe(place);
    // A change of community builds the screens anew; the target has to survive that.
    await page.waitForTimeout(1000);
    expect(await readPlace(page)).toBe(place);
  });
}

test('a linked member of another community opens from the current one', async ({ app, page }) => {
  const { records } = await app.world.as<{ records: { id: number; name: string }[] }>(
    ANA,
    'GET',
    '/v3/communities/2/community_members?page=1',
  );
  await app.signIn();
  await app.open(`/u/${records[0]!.id}`, 'growers');
  await expect(page.getByLabel('Full Name')).toHaveText(records[0]!.name);
  expect(await readPlace(page)).toBe('makers ProfileLinking');
});

test('what is written in the linked room of another community is known there', async ({
  app,
  page,
}) => {
  const room = await findFirstRoom(app.world, 2);
  await app.signIn();
  await app.open(`/messages/${room}#message_8`, 'growers');
  const editor = page.frameLocator('iframe').locator('#content').filter({ visible: true });
  await editor.click();
  const asksForMembers = page.waitForRequest(/type=mentions/);
  await page.keyboard.type('Hi @b');
  expect((await asksForMembers).url()).toContain('/community/2/');

  await app.world.control('fail', {
    method: 'POST',
    path: '/chat_room_messages',
    losesAnswer: true,
  });
  await page.getByRole('button', { name: 'Send Comment' }).click();
  await expect(editor).toHaveText('');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a linked thread of another community opens above its room, and from the room again', async ({
  app,
  page,
}) => {
  const room = await findFirstRoom(app.world, 2);
  const url = `/v3/community/2/messages/${room}`;
  const write = (text: string, answered?: number) =>
    app.world.as<{ id: number }>(ANA, 'POST', `${url}/chat_room_messages`, {
      parent_message_id: answered,
      rich_text_body: {
        body: { type: 'doc', content: [{ type: 'paragraph', content: [{ type: 'text', text }] }] },
      },
    });
  const { id } = await write('Who has seeds?');
  const reply = await write('Mint again', id);
  await app.world.as(ANA, 'PUT', `${url}/pin_message`, { pinned_message_id: reply.id });
  await app.signIn();
  await app.open(`/messages/${room}?message_id=${reply.id}#message_${id}`, 'growers');
  const answer = page.getByText('Mint again').filter({ visible: true });
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  await expect(answer).toBeVisible();
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  await page.getByTestId('pinned-message').click();
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  await expect(answer).toBeVisible();
});

test('a link that could not be followed is tried again, with a way back', async ({ app, page }) => {
  await app.signIn();
  await app.world.control('fail', { path: '/spaces/workbench', status: 503 });
  await app.open('/c/workbench', 'makers');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByLabel(/back$/)).toBeVisible();
  await app.world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  const post = page.getByText('Steam box, second attempt');
  await expect(post.filter({ visible: true })).toHaveCount(1);
});

test('behind a link that leads nowhere are the tabs', async ({ app, page }) => {
  await app.signIn();
  await app.open('/c/unknown/sections/1', 'makers');
  await expect.poll(() => readPlace(page)).toBe('makers CommunityNotFound');
  await page.getByRole('link', { name: 'back' }).click();
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
});

test('an invitation is accepted in its own community', async ({ app, page }) => {
  await skipPauses(page);
  await app.signIn();
  await app.open('/home/', 'growers');
  await expect.poll(() => readPlace(page)).toBe('growers Home');
  await app.world.control('fail', { path: '/invitation_links/', status: 500 });
  await app.open('/join?invitation_token=welcome-to-the-loft', 'makers');
  await page.getByRole('button', { name: 'Try again' }).click();
  await app.world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers BasicSpaceScreen');
  await app.open('/join?invitation_token=unknown', 'makers');
  await expect(page.getByText('This invitation is no longer valid.')).toBeVisible();
});

test('a link waits for nobody to sign in', async ({ app, page }) => {
  await app.open('/c/workbench', 'makers');
  await expect.poll(() => readPlace(page)).toBe('undefined Authentication');
});
