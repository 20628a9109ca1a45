import { expect, type Browser, type Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, test } from './app';
import { BEN, openMessages } from './chat';

export type ChatWindow = Awaited<ReturnType<typeof openChatWindow>>;

/** Ana, who is an administrator, and Ben, each with a window of their own on one room. */
export const testInRoom = (room: string) =>
  test.extend<{ ana: ChatWindow; ben: ChatWindow }>({
    ana: async ({ browser, app, webViewDelay }, provide, testInfo) => {
      // The app starts twice.
      testInfo.slow();
      const ana = await openChatWindow(browser, app.world, ANA, room, webViewDelay);
      await provide(ana);
      await ana.page.context().close();
    },
    ben: async ({ browser, app, webViewDelay }, provide) => {
      const ben = await openChatWindow(browser, app.world, BEN, room, webViewDelay);
      await provide(ben);
      await ben.page.context().close();
    },
  });

async function openChatWindow(
  browser: Browser,
  world: WorldClient,
  email: string,
  room: string,
  webViewDelay: number,
) {
  const page = await openMessages(browser, world, email, webViewDelay);
  const row = page.getByRole('button', { name: `Chat Room ${room} Card` });
  await row.click();
  const controls = chatControls(page);
  await expect(controls.texts.first()).toBeVisible();
  return {
    ...controls,
    page,
    async openAgain() {
      await page.getByRole('button', { name: 'Go back' }).click();
      await row.click();
    },
  };
}

/** The chat that the page shows. */
export function chatControls(page: Page) {
  const texts = page.getByLabel(/^Message Text Sent By/).filter({ visible: true });
  const message = (what: string) => texts.filter({ hasText: what });
  const text = page.frameLocator('iframe').last().locator('#content[contenteditable]');
  const sendButton = page.getByRole('button', { name: 'Send Comment' }).last();
  const write = async (what: string) => {
    // A composer that is only just appearing lets the focus go once more.
    await expect(async () => {
      // Not a click: the buttons that come up below the text may just be where it was.
      await text.focus();
      await expect(sendButton).toBeVisible({ timeout: 1000 });
    }).toPass();
    // Sooner than any hand the test would write before the editor has set its cursor.
    await page.keyboard.press('End');
    await page.keyboard.type(what);
  };
  return {
    text,
    texts,
    message,
    /** The message with all that stands around its text. */
    card: (what: string) =>
      page.getByTestId(/^chat-card-\d+$/).filter({ hasText: what, visible: true }),
    write,
    /** What stands above the field because it wasn't sent. The list behind shows it, too. */
    unsent: (what: string) =>
      page
        .getByText(new RegExp(`^(Not sent|May not have arrived).*${what}`))
        .filter({ visible: true }),
    async send(what: string) {
      await write(what);
      await sendButton.click();
    },
    /** The texts of the messages from top to bottom. */
    read: () =>
      texts.evaluateAll((all) =>
        all
          .map((one) => ({ top: one.getBoundingClientRect().top, text: one.textContent }))
          .toSorted((a, b) => a.top - b.top)
          .map((one) => one.text),
      ),
    /** Opens the sheet of what can be done with a message. */
    async hold(what: string) {
      // The sheet of another message may still glide away.
      await expect(page.getByText('Copy Text')).toBeHidden();
      // A press ends when a message that comes in moves the others.
      await expect(async () => {
        const box = (await message(what).boundingBox())!;
        await page.mouse.move(box.x + 5, box.y + 5);
        await page.mouse.down();
        try {
          await page.getByText('Copy Text').waitFor({ timeout: 3000 });
        } catch (error) {
          // A press that ends on the message would count as a tap and open the thread.
          await page.mouse.move(0, 0);
          throw error;
        } finally {
          await page.mouse.up();
        }
      }).toPass();
    },
  };
}
