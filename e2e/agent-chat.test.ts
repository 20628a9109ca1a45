import type { Page } from '@playwright/test';

import { ANA, type App, expect, test } from './app';
import { chatControls } from './chatWindow';

const CHATS = '/v3/community/1/community_inbox/chats';

async function openChatWith(agent: string, { app, page }: { app: App; page: Page }) {
  await app.open('/');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByTestId('tab-Agents').click();
  await page.getByText(agent).click();
  await expect(page.getByText('This is the beginning of your conversation.')).toBeVisible();
}

test.beforeEach(async ({ app, page }) => {
  const { records } = await app.world.as<{ records: { id: number }[] }>(
    ANA,
    'GET',
    '/v3/community/1/search/community_bot/profiles?page=1&per_page=20',
  );
  await app.world.as(ANA, 'POST', CHATS, { community_bot_profile_id: records[0]?.id });
  await app.signIn();
  await openChatWith('Loft helper', { app, page });
});

/** The list of chats behind it shows the last message, too. */
const answerTo = (page: Page, question: string) =>
  page.getByTestId(/^agent-chat-card/).filter({ hasText: `You asked: “${question}”` });

/** Notes every state of a text that is drawn; gives the way to read them. */
async function watchTexts(page: Page, start: string) {
  const texts = await page.evaluateHandle((beginning) => {
    const seen = new Set<string>();
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        const text = target.textContent ?? '';
        if (text.startsWith(beginning)) seen.add(text);
      }
    }).observe(document, { childList: true, characterData: true, subtree: true });
    return seen;
  }, start);
  return () => texts.evaluate((seen) => [...seen]);
}

test('an answer is read while it is being written', async ({ app, page }) => {
  const chat = chatControls(page);
  const answer = page.getByTestId(/^agent-chat-card/).filter({ hasText: 'You asked' });
  const readStages = await watchTexts(page, 'You asked');
  await chat.send('Where are the good scissors?');
  await expect(page.getByLabel('Typing indicator')).toHaveText('Loft helper is typing...');

  await expect(answer).toContainText('ask Ana if it doesn’t.');
  expect((await readStages()).length).toBeGreaterThan(2);
  const source = answer.getByText('Notice board', { exact: true });
  await answer.getByRole('button', { name: '1 source' }).click();
  await expect(source).toBeVisible();
  const readUnread = () => app.world.as(ANA, 'GET', `${CHATS}/unread_member_chats_count`);
  await expect.poll(readUnread).toEqual({ count: 0 });
  await answer.getByRole('button', { name: 'Hide sources' }).click();
  await expect(source).toBeHidden();
});

test('an administrator pauses the agent and lets it go on', async ({ page }) => {
  const chat = chatControls(page);
  const choose = async (action: string) => {
    await page.getByRole('button', { name: /^(Pause|Resume) AI$/ }).click();
    await page.getByRole('menuitem', { name: action }).click();
  };
  await choose('Pause AI');
  await expect(page.getByText('AI paused')).toBeVisible();
  await chat.send('Anybody there?');
  await expect(page.getByText('Anybody there?', { exact: true })).toBeVisible();

  await choose('Resume AI');
  await expect(page.getByText('AI paused')).toBeHidden();
  await chat.send('And now?');
  await expect(answerTo(page, 'And now?')).toBeVisible();
  await expect(answerTo(page, 'Anybody there?')).toBeHidden();
});

test('a message that cannot be sent waits above the field', async ({ app, page }) => {
  const chat = chatControls(page);
  await app.world.control('fail', { method: 'POST', path: CHATS, status: 500, times: 1 });
  await chat.send('Is it lost?');
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(chat.text).toHaveText('Is it lost?');
  await chat.send(' No');
  await expect(answerTo(page, 'Is it lost? No')).toBeVisible();
});

test('a long conversation gives way to a new one', async ({ app, page }) => {
  const { world } = app;
  const { records } = await world.as<{ records: { id: number }[] }>(ANA, 'GET', CHATS);
  const path = `${CHATS}/${records[0]?.id}`;
  await world.as(ANA, 'PATCH', `${path}/pause_ai`);
  const content = [{ type: 'paragraph', content: [{ type: 'text', text: 'And then?' }] }];
  for (let index = 0; index < 30; index++) {
    await world.as(ANA, 'POST', `${path}/messages`, { body: { body: { type: 'doc', content } } });
  }
  await page.getByRole('button', { name: /back/i }).click();
  await page.getByText('Loft helper').click();
  await expect(page.getByText('This conversation is getting a bit long.')).toBeVisible();

  // More messages than a page holds.
  const beginning = page.getByText('This is the beginning of your conversation.');
  await expect(page.getByTestId(/^agent-chat-card/).last()).toBeVisible();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -2000);
    await expect(beginning).toBeVisible({ timeout: 300 });
  }).toPass();

  const chat = chatControls(page);
  await chat.text.click();
  await page.keyboard.type('A long question');
  await page.getByRole('button', { name: 'Start new conversation' }).click();
  await expect(page.getByTestId(/^agent-chat-card/)).toHaveCount(0);
  await expect(beginning).toBeVisible();
  await expect(chat.text).toHaveText('A long question');
});

test.describe('without rooms of their own', () => {
  test.use({ loose: true });

  test('each chat keeps its own question', async ({ app, page }) => {
    const chat = chatControls(page);
    await chat.write('Where are the good scissors?');
    const readStore = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
    await expect.poll(readStore).toContain('scissors?');
    await app.world.as(ANA, 'POST', CHATS, { community_bot_profile_id: 62 });
    await openChatWith('Glaze advisor', { app, page });
    await expect(chat.text).toHaveText('');
    await openChatWith('Loft helper', { app, page });
    await expect(chat.text).toHaveText('Where are the good scissors?');
  });
});
