import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import type { NotificationPreferences } from '../src/data/notifications/records';
import { ANA, expect, readPlace, test } from './app';
import { BEN, countUnread, findFirstRoom, writeToAna } from './chat';
import { chatControls } from './chatWindow';
import { goBack } from './goBack';
import { openScreen } from './openScreen';
import { swipeAndPress } from './swipe';

const aMember = { notifiable_type: 'CommunityMember', notifiable_id: '5' };

async function tap(page: Page, data: object) {
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    { title: 'Ben Okafor', body: 'A private message', data },
  );
  await page.getByTestId('push-notification').click();
}

const openedPushes = async (world: WorldClient) => {
  const { events } = await world.control('received', {});
  return events.filter((event) => JSON.stringify(event).includes('PushNotificationOpened'));
};

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toBeVisible();
});

type Message = { id: number; body: string; replies_count: number };

/** A message of "Coffee corner" that others have answered. */
async function findThread(world: WorldClient) {
  const rooms = '/v3/community/1/messages';
  const { records } = await world.as<{
    records: { uuid: string; chat_room_name: string }[];
  }>(ANA, 'GET', `${rooms}?page=1&per_page=20`);
  const { uuid } = records.find(({ chat_room_name }) => chat_room_name === 'Coffee corner')!;
  const messages = `${rooms}/${uuid}/chat_room_messages`;
  const { records: latest } = await world.as<{ records: Message[] }>(
    ANA,
    'GET',
    `${messages}?per_page=50`,
  );
  return { uuid, messages, parent: latest.find(({ replies_count }) => replies_count > 0)! };
}

/** What a notification says of an answer in a thread. */
async function aThread(world: WorldClient) {
  const { uuid, parent } = await findThread(world);
  return { message_id: 9, parent_message_id: parent.id, chat_room_uuid: uuid, community_id: 1 };
}

test('a message opens its thread above its room, and counts as read', async ({ app, page }) => {
  const path = '/v1/community/1/notifications?page=1&per_page=20&notification_group=inbox';
  const inbox = await app.world.as<{ records: { id: number }[] }>(ANA, 'GET', path);
  const notifications = page.getByRole('tab', { name: 'Notifications' });
  await expect(notifications).toHaveText(/\d/);
  const unread = Number(await notifications.textContent());

  await tap(page, { ...(await aThread(app.world)), id: inbox.records[0]?.id });
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  const messages = page.getByRole('tab', { name: 'Messages' });
  await expect(messages).toHaveAttribute('aria-selected', 'true');
  await expect(notifications).toHaveText(String(unread - 1));
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');

  // What fails in the room leads back to the room.
  const { send, unsent } = chatControls(page);
  const refusal = { status: 422, body: {}, delay: 1000 };
  await app.world.control('fail', { method: 'POST', path: 'room_messages', ...refusal });
  await send('Who has the keys?');
  await goBack(page);
  await page.getByRole('alertdialog').getByText('Open').click();
  await expect(unsent('Who has the keys?')).toBeVisible();
  expect(await readPlace(page)).toBe('makers ChatRoomScreen');
});

test('the newest message is in sight when its notification opens the room, which is read by that', async ({
  app: { world },
  page,
}) => {
  let path = '';
  for (let line = 0; line < 30; line++) path = await writeToAna(world, `Line ${line}.`);
  const [, uuid, id] = /messages\/(.+)\/.+\/(.+)/.exec(path)!;
  await tap(page, {
    community_id: 1,
    notifiable_type: 'ChatRoomMessage',
    chat_room_uuid: uuid,
    message_id: id,
  });
  await expect(page.getByText('Line 29.').filter({ visible: true }).last()).toBeInViewport();
  await expect.poll(() => countUnread(world)).toBe(0);
});

test('what is gone leads to the notifications once, and out of the way', async ({ app, page }) => {
  const path = '/v1/community/1/home?page=1&per_page=1';
  const { records } = await app.world.as<{ records: Post[] }>(ANA, 'GET', path);
  const { id, space } = records[0]!;
  await app.world.control('received', {});
  const gone = { notifiable_type: 'Comment', notifiable_id: '999999', community_id: 1 };
  await tap(page, { ...gone, post_id: String(id), space_id: String(space.id) });
  await expect.poll(() => readPlace(page)).toBe('makers InboxNotificationsScreen');
  await page.waitForTimeout(1500);
  const { requests } = await app.world.control('received', {});
  expect(requests.filter((one) => one.path.includes('999999')).length).toBeLessThan(5);
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.waitForTimeout(1000);
  expect(await readPlace(page)).toBe('makers Home');
});

test('a thread stays closed when the member has left its room', async ({ app, page }) => {
  const push = await aThread(app.world);
  await app.world.control('fail', { path: '/chat_room_messages?', delay: 2000 });
  await tap(page, push);
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  await page.getByRole('tab', { name: 'Search' }).click();
  await page.waitForTimeout(3000);
  expect(await readPlace(page)).toBe('makers Search');
});

test('an answer to a thread can not go to its room while the thread is on its way', async ({
  app,
  page,
}) => {
  const push = await aThread(app.world);
  const editor = page.locator('iframe').filter({ visible: true });
  await app.world.control('fail', { path: '/chat_room_messages?', delay: 3000 });
  await tap(page, push);
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  const field = page.getByText('Write something...').filter({ visible: true });
  await page.waitForTimeout(500);
  await field.click({ force: true });
  // On a slow line the composer comes before the messages.
  await page.waitForTimeout(1500);
  expect(await editor.count()).toBe(0);
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  await expect(editor).toHaveCount(1);
  await page.waitForTimeout(500);
  await page.keyboard.type('For Ben');
  await goBack(page);
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
  await expect(editor).toHaveCount(1);
  await expect(editor.contentFrame().locator('#content')).toHaveText('');
});

test('a thread whose room fails at first opens once that has come, and not its field', async ({
  app,
  page,
}) => {
  const push = await aThread(app.world);
  await app.world.control('fail', { path: '/chat_room_messages?', status: 404 });
  await tap(page, push);
  const again = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
  await again.waitFor();
  await page.waitForTimeout(1500);
  await expect(page.locator('iframe').filter({ visible: true })).toHaveCount(0);
  await app.world.control('recover', {});
  await again.click();
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
});

test('who comes for a thread that was deleted hears so, and answers nobody else', async ({
  app,
  page,
}) => {
  const push = await aThread(app.world);
  await tap(page, { ...push, parent_message_id: push.parent_message_id + 999_999 });
  await expect(page.getByRole('alertdialog')).toContainText('This message has been deleted');
  expect(await readPlace(page)).toBe('makers ChatRoomScreen');
});

test('a notification of another community leads there once', async ({ app, page }) => {
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');

  // Each change of community starts the app anew, and the system still names this tap as the last.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
  await page.waitForTimeout(1000);
  expect(await readPlace(page)).toBe('makers Home');
  expect(await openedPushes(app.world)).toHaveLength(1);
});

test('a message of another community opens among the messages, whatever was open', async ({
  app,
  page,
}) => {
  await openScreen(page, 'NotFound');
  await tap(page, {
    community_id: 2,
    notifiable_type: 'ChatRoomMessage',
    chat_room_uuid: await findFirstRoom(app.world, 2),
  });
  await expect.poll(() => readPlace(page)).toBe('growers ChatRoomScreen');
  const messages = page.getByRole('tab', { name: 'Messages' });
  await expect(messages).toHaveAttribute('aria-selected', 'true');
});

test('what was open in a community does not follow into another', async ({ page }) => {
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
  await page.getByRole('tab', { name: 'Search' }).click();
  await tap(page, { ...aMember, community_id: 2 });
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');

  // The member of this community is known already, so nothing has to load.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect.poll(() => readPlace(page)).toBe('makers Search');
});

test('no sheet and no menu stays above what a notification opens', async ({ page }) => {
  await page.getByTestId('community-switcher-button').click();
  const sheet = page.getByTestId('Makers Loft-community-card');
  await expect(sheet).toBeInViewport();
  await tap(page, { ...aMember, community_id: 1 });
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
  await expect(sheet).toHaveCount(0);

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('Steam box, second attempt').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'post-action-three-dots' }).click();
  const menu = page.getByRole('menuitem', { name: 'Share' });
  await expect(menu).toBeVisible();
  await tap(page, { ...aMember, community_id: 1 });
  await expect(menu).toHaveCount(0);

  await page.getByRole('tab', { name: 'Search' }).click();
  await page.getByRole('tab', { name: 'New Post' }).click();
  const choice = page.getByRole('button', { name: 'Create a post' });
  await expect(choice).toBeVisible();
  await tap(page, { ...aMember, community_id: 1 });
  await expect(choice).toHaveCount(0);
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
});

test('a notification that starts the app leads to its screen, whatever the statistics do', async ({
  app,
  page,
}) => {
  await app.world.control('fail', { path: 'track_events', hangs: true });
  await page.addInitScript((data) => Object.assign(window, { kovaloLaunchPush: { data } }), {
    ...aMember,
    community_id: '2',
  });
  await page.reload();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');
});

test('a notification of a community that the member has left opens nothing', async ({ page }) => {
  await tap(page, { ...aMember, community_id: 99 });
  await page.waitForTimeout(1500);
  expect(await readPlace(page)).toBe('makers Home');
});

type Post = { id: number; space: { id: number }; comment_count?: number };

const notificationsTab = (page: Page) => page.getByRole('tab', { name: 'Notifications' });
const pill = (page: Page, list: string) => page.getByTestId(`tab-${list}NotificationsScreen`);

/** The lists stand side by side, also those that are out of sight. */
const cards = (page: Page, list: 'Inbox' | 'Mentions' | 'Following' | 'Archived') =>
  page
    .getByTestId('notifications-list')
    .nth(['Inbox', 'Mentions', 'Following', 'Archived'].indexOf(list))
    .getByTestId(/^notification-card/);

test('lists, pills and tabs tell the same, whatever is read or archived', async ({ app, page }) => {
  await notificationsTab(page).click();
  await pill(page, 'Mentions').click();
  const text = /mentioned .* about 22\shours\sago/;
  const mention = cards(page, 'Mentions').filter({ hasText: text });
  await expect(mention).toBeVisible();
  const unread = Number(await notificationsTab(page).textContent());
  const showsUnread = async (count: number) => {
    await expect(notificationsTab(page)).toHaveText(String(count || ''));
    await expect(pill(page, 'Inbox')).toHaveText(`Inbox${count || ''}`);
  };
  await showsUnread(unread);
  await expect(pill(page, 'Mentions')).toHaveText('Mentions1');

  await app.world.control('fail', { path: '/archive', method: 'POST', status: 422 });
  await swipeAndPress(page, mention);
  await expect(page.getByText('Unable to archive notification.')).toBeVisible();
  await expect(page.getByText(/contact support/)).toHaveCount(1);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(mention).toBeVisible();

  await app.world.control('recover', {});
  await swipeAndPress(page, mention);
  await expect(mention).toBeHidden();
  await showsUnread(unread - 1);
  await expect(pill(page, 'Mentions')).toHaveText('Mentions');
  await expect(cards(page, 'Inbox').filter({ hasText: text })).toHaveCount(0);
  await pill(page, 'Archived').click();
  await expect(cards(page, 'Archived').filter({ hasText: text })).toBeVisible();

  await page.getByRole('button', { name: 'Mark notifications as read' }).click();
  await showsUnread(0);
});

test('once an alert is closed, its second tap opens nothing below it, and a swipe moves its row', async ({
  app,
  page,
}) => {
  await notificationsTab(page).click();
  const row = cards(page, 'Inbox').nth(1);
  await expect(row).toBeVisible();
  await app.world.control('fail', { path: '/archive', method: 'POST', status: 422, times: 1 });
  await swipeAndPress(page, row);
  await page.getByRole('button', { name: 'OK', exact: true }).dblclick();
  await swipeAndPress(page, row);
});

test('a notification arrives in the open list and leads to its post', async ({ app, page }) => {
  await notificationsTab(page).click();
  await expect(cards(page, 'Inbox').first()).toBeVisible();
  const unread = Number(await notificationsTab(page).textContent());
  const { records: posts } = await app.world.as<{
    records: { id: number; name: string; author: { name: string } }[];
  }>(ANA, 'GET', '/v1/community/1/home?page=1&per_page=50');
  const own = posts.find((post) => post.author.name === 'Ana Duarte')!;
  await app.world.as(BEN, 'POST', `/v1/community/1/posts/${own.id}/user_likes`);

  const news = cards(page, 'Inbox').filter({ hasText: `Ben Okafor liked ${own.name}` });
  await expect(news).toContainText('less than a minute ago');
  await expect(notificationsTab(page)).toHaveText(String(unread + 1));
  await news.click();
  await expect.poll(() => readPlace(page)).toBe('makers PostDetailsScreen');
  await expect(page.getByText(own.name).last()).toBeVisible();
  await expect(notificationsTab(page)).toHaveText(String(unread));
});

test('an answer in a thread is told where the threads are, until it is read', async ({
  app,
  page,
}) => {
  const { messages, parent } = await findThread(app.world);
  const threads = page.getByTestId('tab-AllChatThreadScreen');
  await notificationsTab(page).click();
  await threads.click();
  await expect(page.getByRole('button', { name: 'Reply' }).last()).toBeVisible();
  await expect(threads).toHaveText('Threads');

  const content = [{ type: 'paragraph', content: [{ type: 'text', text: 'So am I' }] }];
  await app.world.as(BEN, 'POST', messages, {
    rich_text_body: { body: { type: 'doc', content } },
    parent_message_id: parent.id,
  });
  await expect(threads).toHaveText('Threads1');
  await page.getByText('So am I').filter({ visible: true }).click();
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  await expect(threads).toHaveText('Threads');
});

test('a thread that only mentions the member is read by reading it', async ({ app, page }) => {
  const { messages } = await findThread(app.world);
  const say = (node: object, parent_message_id?: number) =>
    app.world.as<Message>(BEN, 'POST', messages, {
      rich_text_body: { body: { type: 'doc', content: [{ type: 'paragraph', content: [node] }] } },
      parent_message_id,
    });
  const { id } = await say({ type: 'text', text: 'Who has the key?' });
  await say({ type: 'mention', attrs: { sgid: 'member-10001' } }, id);
  await notificationsTab(page).click();
  const threads = page.getByTestId('tab-AllChatThreadScreen');
  await expect(threads).toHaveText('Threads1');

  await page.getByRole('tab', { name: 'Messages' }).click();
  // The lists of rooms and of threads show the message, too, until the room covers them.
  const replies = page.getByRole('button', { name: 'Replies Count For Ben Okafor' });
  await page.getByRole('button', { name: 'Chat Room Coffee corner Card' }).click();
  await expect(replies).toBeVisible();
  const marked = page.waitForRequest(/mark_as_read/);
  await replies.click();
  await expect.poll(() => readPlace(page)).toBe('makers ChatThreadScreen');
  await marked;
  await notificationsTab(page).click();
  await expect(threads).toHaveText('Threads');
});

test('each kind of notification leads to what it is about', async ({ app, page }) => {
  const ofAna = <Answer>(path: string) => app.world.as<Answer>(ANA, 'GET', path);
  const spaces = await ofAna<{ id: number; slug: string }[]>('/v3/community/1/spaces');
  const idOf = (wanted: string) => spaces.find(({ slug }) => slug === wanted)!.id;
  const feed = '/v1/community/1/home?page=1&per_page=50';
  const { records: posts } = await ofAna<{ records: Post[] }>(feed);
  const { id: post_id, space } = posts.find(({ comment_count }) => comment_count)!;
  const space_id = space.id;
  const comments = `/v1/community/1/posts/${post_id}/comments?page=1&per_page=20`;
  const { records } = await ofAna<{ records: { id: number }[] }>(comments);
  const comment_id = records[0]!.id;
  const course = idOf('your-first-chair');
  const path = `/v3/community/1/courses/${course}/sections`;
  const [section] = await ofAna<{ lessons: { id: number }[] }[]>(path);
  const lesson_id = section!.lessons[0]!.id;
  const chat = idOf('coffee-corner');
  const site = `http://makers.${app.world.host}`;

  const kinds: [type: string, about: object, screen: string][] = [
    ['Post', { notifiable: { id: post_id, space_id } }, 'PostDetailsScreen'],
    ['Event', { notifiable: { post_id }, space_id }, 'PostDetailsScreen'],
    ['Comment', { notifiable: { id: comment_id, post_id, space_id } }, 'SingleCommentScreen'],
    ['FlaggedContent', { notifiable: { post_id, space_id } }, 'PostDetailsScreen'],
    ['FlaggedContent', { notifiable: { comment_id, post_id, space_id } }, 'SingleCommentScreen'],
    ['Courses::Lesson', { space_id: course }, 'CourseScreen'],
    ['SpaceMember', { notifiable: { space_id: chat } }, 'ChatSpaceScreen'],
    ['Contact', { notifiable: { id: 5 } }, 'MemberScreen'],
    ['ChatRoomMessage', { space_id: chat, notifiable: {} }, 'ChatSpaceScreen'],
    ['ChatRoomMessage', { space_id: course, notifiable: { lesson_id } }, 'CourseCommentsScreen'],
    ['CommunityInbox::Message', { notifiable: { chat_id: 1 } }, 'ChatRoomScreen'],
    [
      'Poll',
      {
        notifiable: { community_id: 1 },
        action_web_url: `${site}/c/workbench/beatrice-opened-this-morning`,
      },
      'PollLinking',
    ],
    // Records may be incomplete, and that leads nowhere.
    ['Poll', { notifiable: null, action_web_url: null }, 'InboxNotificationsScreen'],
    // A live room covers the tabs.
    ['Live::Room', { action_web_url: `${site}/live/kiln` }, 'LiveStreamWebViewScreen'],
  ];
  const notifications = kinds.map(([notifiable_type, about], index) => ({
    id: index + 1,
    actor_name: 'Ben Okafor',
    display_action: `sent ${notifiable_type}`,
    notifiable_type,
    ...about,
  }));
  const body = { records: notifications, page: 1, has_next_page: false };
  await app.world.control('fail', { path: 'notification_group=inbox', status: 200, body });
  await page.reload();

  await notificationsTab(page).click();
  for (const [index, [, , screen]] of kinds.entries()) {
    await page.getByTestId(`notification-card-${index + 1}`).click();
    await expect.poll(() => readPlace(page)).toBe(`makers ${screen}`);
    if (index === kinds.length - 1) return;
    // A second press on the tab leads back to its first screen.
    await notificationsTab(page).click();
    await expect.poll(() => readPlace(page)).toBe('makers InboxNotificationsScreen');
  }
});

test('each medium has its own preferences', async ({ app, page }) => {
  const media = {
    email: ['email', 'Notification settings'],
    push: ['push', 'Push notifications'],
    'in-app': ['in_app', 'In-app notifications'],
  };
  await notificationsTab(page).click();
  for (const [name, [medium = '', title = '']] of Object.entries(media)) {
    await page.getByRole('button', { name: 'Notification settings' }).click();
    await page.getByTestId(`${name}-notification-pressable`).click();
    await expect(page.getByRole('heading', { name: title }).last()).toBeVisible();
    const toggled = ['Mentions', 'Workbench'];
    for (const one of toggled) await page.getByRole('switch', { name: one }).click();

    await expect
      .poll(async () => {
        const path = `/v3/community/1/notification_preferences/${medium}`;
        const saved = await app.world.as<NotificationPreferences>(ANA, 'GET', path);
        return [
          saved.notification_preferences?.find(({ type }) => type === 'mention')?.enabled,
          saved.space_preferences?.find(({ space_name }) => space_name === 'Workbench')?.choice,
        ];
      })
      .toEqual([false, 'never']);
    await page.getByRole('button', { name: 'Done' }).filter({ visible: true }).last().click();
  }
});

test('preferences are kept, and a refused one goes back', async ({ app, page }) => {
  await notificationsTab(page).click();
  await page.getByRole('button', { name: 'Notification settings' }).click();
  await page.getByTestId('push-notification-pressable').click();
  const likes = page.getByRole('switch', { name: 'Likes on my posts' });
  await expect(likes).toBeChecked();

  await app.world.control('fail', { path: 'preferences/push', method: 'PUT', status: 422 });
  await likes.click();
  await expect(page.getByText('Request failed')).toBeVisible();
  await expect(likes).toBeChecked();
  await app.world.control('recover', {});
  await likes.click();
  await expect(likes).not.toBeChecked();

  await page.getByRole('button', { name: /^Coffee corner/ }).click();
  await page.getByRole('radio', { name: '@Mentions' }).click();
  await expect(page.getByRole('radio', { name: '@Mentions' })).toBeChecked();
  await goBack(page);
  await expect(page.getByRole('button', { name: /^Coffee corner/ })).toContainText('@Mentions');

  await page.getByRole('button', { name: 'Done' }).filter({ visible: true }).last().click();
  await page.getByRole('button', { name: 'Notification settings' }).click();
  await page.getByTestId('push-notification-pressable').click();
  await expect(likes).not.toBeChecked();
});
