import type { Page } from '@playwright/test';

import { ANA, expect, test } from './app';
import { BEN, openMessages } from './chat';
import { goBack } from './goBack';

const row = (page: Page, name: string) =>
  page.getByRole('button', { name: `Chat Room ${name} Card` });
const unreadDot = (page: Page, name: string) => row(page, name).getByLabel('Has Unread Messages');
const tab = (page: Page) => page.getByRole('tab', { name: 'Messages' });

/** The name above the open room; it leads to the room's details. */
const roomTitle = (page: Page) =>
  page.getByLabel('Header Chat Room Name').filter({ visible: true });

/** What the composer of the open room holds. */
const composer = (page: Page) =>
  page.frameLocator('iframe').last().locator('#content[contenteditable]');

async function send(page: Page, text: string) {
  const button = page.getByRole('button', { name: 'Send Comment' }).last();
  await expect(async () => {
    await composer(page).click();
    await expect(button).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.keyboard.type(text);
  await button.click();
}

/** A long press opens what can be done with the chat. */
async function choose(page: Page, name: string, action: string) {
  await row(page, name).click({ delay: 600 });
  await page.getByRole('button', { name: action, exact: true }).click();
}

test.beforeEach(async ({ app, page }) => {
  await app.signIn(ANA);
  await app.open('/');
  await tab(page).click();
  await expect(row(page, 'Back office')).toBeVisible();
});

test('a search finds rooms by their names', async ({ page }) => {
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('roof');
  await expect(row(page, 'Back office')).toBeHidden();
  await expect(row(page, 'Roof repair crew')).toBeVisible();
  await search.fill('nothing like it');
  await expect(page.getByText('No Results')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send message' })).toBeHidden();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(row(page, 'Back office')).toBeVisible();
  await expect(search).toHaveValue('');
});

test('a room that an outage kept closed opens with another try', async ({ app, page }) => {
  await app.world.control('fail', { method: 'GET', path: '/messages/', status: 503 });
  // Once it is there, the live line asks for the messages by itself.
  await page.routeWebSocket(/cable/, () => {});
  await row(page, 'Back office').click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await app.world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(roomTitle(page)).toHaveText('Back office');
  await expect(page.getByLabel(/^Message Text Sent By/).first()).toBeVisible();
});

test('a message goes out also when its room is left before it has loaded', async ({
  app,
  page,
}) => {
  await app.world.control('fail', { method: 'GET', path: '/messages/', delay: 3000 });
  await row(page, 'Back office').click();
  await send(page, 'On my way');
  await goBack(page);
  await expect(row(page, 'Back office')).toContainText('On my way');
});

test('a room is muted and marked unread', async ({ app, page }) => {
  const { world } = app;
  await expect(tab(page)).toHaveText('2');
  await choose(page, 'Print & paper', 'Mute room');
  await expect(page.getByText('Chat muted')).toBeVisible();
  await choose(page, 'Print & paper', 'Unmute room');
  await expect(page.getByText('Chat unmuted')).toBeVisible();

  await world.control('fail', { method: 'PUT', path: '/mark_as_unread', status: 422, times: 1 });
  await choose(page, 'Print & paper', 'Mark unread');
  await expect(page.getByText('Request failed.')).toBeVisible();
  await expect(unreadDot(page, 'Print & paper')).toBeHidden();
  await choose(page, 'Print & paper', 'Mark unread');
  await expect(unreadDot(page, 'Print & paper')).toBeVisible();
  await expect(tab(page)).toHaveText('3');

  // What is unread already can't be marked so.
  await row(page, 'Print & paper').click({ delay: 600 });
  await expect(page.getByText('Leave chat')).toBeVisible();
  await expect(page.getByText('Mark unread')).toBeHidden();
});

test('a room is left once the platform agrees', async ({ app, page }) => {
  await app.world.control('fail', { method: 'DELETE', path: '/chat_room', status: 503, times: 1 });
  await choose(page, 'Roof repair crew', 'Leave chat');
  await page.getByText('Leave', { exact: true }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('You left the chat')).toBeHidden();

  // The sheet has stayed open for another try.
  await page.getByText('Leave chat').click();
  await page.getByText('Leave', { exact: true }).click();
  await expect(page.getByText('You left the chat')).toBeVisible();
  await expect(row(page, 'Roof repair crew')).toBeHidden();
  await expect(tab(page)).toHaveText('1');
});

test('a chat is started with one member, and with several', async ({ app, page }) => {
  const { world } = app;
  const start = page.getByRole('button', { name: 'Create Message' });
  await page.getByRole('button', { name: 'New Message' }).click();
  await expect(start).toBeDisabled();
  await page.getByRole('textbox', { name: 'Search Member' }).fill('Elif');
  await page.getByLabel('Member Elif Kaya').check();
  await world.control('fail', {
    method: 'POST',
    path: '/v3/community/1/messages',
    times: 1,
    status: 422,
  });
  await start.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Remove Elif Kaya' })).toBeVisible();
  await start.click();
  await expect(roomTitle(page)).toHaveText('Elif Kaya');
  await send(page, 'Is the loom free?');
  await goBack(page);
  await expect(row(page, 'Elif Kaya')).toContainText('Is the loom free?');

  await page.getByRole('button', { name: 'New Message' }).click();
  for (const name of ['Kofi Mensah', 'Hana Sato', 'Ben Okafor']) {
    await page.getByLabel(`Select Member ${name}`).click();
  }
  await page.getByRole('button', { name: 'Remove Ben Okafor' }).click();
  const path = '/v3/community/1/messages';
  await world.control('fail', { method: 'POST', path, times: 1, delay: 1000 });
  await start.click();
  // Too late: the room would open without him.
  await page.getByLabel('Select Member Ben Okafor').click();
  await expect(page.getByRole('button', { name: 'Remove Ben Okafor' })).toHaveCount(0);
  await expect(roomTitle(page)).toHaveText('Kofi Mensah, Hana Sato');
  const { requests } = await world.control('received', {});
  expect(requests.findLast(({ path }) => path.endsWith('/1/messages'))?.body).toEqual({
    chat_room: {
      kind: 'group_chat',
      community_member_ids: [expect.any(Number), expect.any(Number)],
    },
  });
});

test('an agent answers also when the member is back in the list of chats', async ({
  app,
  page,
}) => {
  const { world } = app;
  await page.getByRole('button', { name: 'New Message' }).click();
  await page.getByTestId('tab-Agents').filter({ visible: true }).last().click();
  await page.getByRole('button', { name: 'Glaze advisor' }).click();
  await composer(page).click();
  await page.keyboard.type('How');
  await goBack(page);
  // Half a question is found again where its chat stands.
  await row(page, 'Glaze advisor').click();
  await expect(composer(page)).toHaveText('How');
  await goBack(page);
  await expect(row(page, 'Glaze advisor')).toBeVisible();

  const chats = '/v3/community/1/community_inbox/chats';
  const { records } = await world.as<{ records: { id: number }[] }>(ANA, 'GET', chats);
  const content = [{ type: 'paragraph', content: [{ type: 'text', text: 'How hot?' }] }];
  await world.as(ANA, 'POST', `${chats}/${records[0]?.id}/messages`, {
    body: { body: { type: 'doc', content } },
  });
  await expect(row(page, 'Glaze advisor')).toContainText('You asked: “How hot?”');
  await expect(page.getByTestId('tab-Agents')).toContainText('1');

  await page.getByTestId('tab-Agents').click();
  await choose(page, 'Glaze advisor', 'Delete chat');
  await page.getByRole('button', { name: 'Delete chat' }).filter({ visible: true }).last().click();
  await expect(page.getByText('Chat deleted')).toBeVisible();
  await expect(page.getByText('Agents only support text for now')).toBeVisible();
  await expect(page.getByTestId('tab-Agents')).not.toContainText('1');
});

test('a group room is renamed, muted and left from its details', async ({ app, page }) => {
  const { world } = app;
  await page.getByRole('button', { name: 'New Message' }).click();
  for (const name of ['Kofi Mensah', 'Hana Sato']) {
    await page.getByLabel(`Select Member ${name}`).click();
  }
  await page.getByRole('button', { name: 'Create Message' }).click();
  await roomTitle(page).click();
  await page.getByRole('button', { name: 'Chat Members' }).click();
  await expect(page.getByText('Letterpress and very small type')).toBeVisible();
  await goBack(page);

  await page.getByRole('button', { name: 'Edit Chat Details' }).click();
  const name = page.getByTestId('edit-chat-room-name');
  await name.fill('Paper and doors');
  await world.control('fail', {
    method: 'PATCH',
    path: '/messages/',
    status: 422,
    times: 1,
    body: { message: 'Not that' },
  });
  await page.getByTestId('edit-chat-room-save').click();
  await expect(page.getByText('Not that')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByTestId('edit-chat-room-save').click();
  await expect(page.getByText('Chat details updated successfully')).toBeVisible();
  await expect(roomTitle(page)).toHaveText('Paper and doors');

  await roomTitle(page).click();
  await page.getByRole('button', { name: 'Mute Room', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Unmute Room' })).toBeVisible();
  await page.getByRole('button', { name: 'Leave Room' }).dblclick();
  await page.getByText('Leave', { exact: true }).dblclick();
  await expect(row(page, 'Back office')).toBeVisible();
  const { requests } = await world.control('received', {});
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('what is unread counts the same everywhere, while another member writes', async ({
  app,
  browser,
  page,
}) => {
  const ben = await openMessages(browser, app.world, BEN);
  await row(ben, 'Back office').click();
  await send(ben, 'The kiln is hot');
  await expect(row(page, 'Back office')).toContainText('The kiln is hot');
  await expect(unreadDot(page, 'Back office')).toBeVisible();
  await expect(tab(page)).toHaveText('3');

  await row(page, 'Back office').click();
  await expect(tab(page)).toHaveText('2');
  // What comes in before the member's eyes is read, too.
  await send(ben, 'And so am I');
  await expect(page.getByText('And so am I').filter({ visible: true })).toBeVisible();
  await goBack(page);
  await expect(row(page, 'Back office')).toContainText('And so am I');
  await expect(unreadDot(page, 'Back office')).toBeHidden();
  await expect(tab(page)).toHaveText('2');

  // One's own message never counts as unread.
  await goBack(ben);
  await expect(row(ben, 'Back office')).toContainText('And so am I');
  await expect(unreadDot(ben, 'Back office')).toBeHidden();
  await ben.context().close();
});

test('a long press on a reaction tells who reacted', async ({ page }) => {
  await row(page, 'Coffee corner').click();
  const reaction = page
    .getByTestId(/reaction/i)
    .filter({ visible: true })
    .last();
  // A press ends when a message that comes in moves the others.
  await expect(async () => {
    await reaction.click({ delay: 600 });
    await expect(page.getByText(/^\d+ reactions?$/)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await expect(page.getByTestId('member-list-item-0')).toBeVisible();
});
