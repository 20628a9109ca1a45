import { expect, type Browser, type Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';

/** A member's own window on a chat of the messages tab. */
export async function openChatWindow(
  browser: Browser,
  world: WorldClient,
  email: string,
  chat: string,
) {
  const context = await browser.newContext();
  const { token } = await world.control('sign-in', { email });
  await context.addInitScript((stored) => {
    if (window === window.top) window.localStorage.setItem('secure:auth-token', stored);
  }, JSON.stringify(token));
  const page = await context.newPage();
  await page.goto(world.origin);
  await page.getByRole('tab', { name: 'Messages' }).click();
  const row = page.getByRole('button', { name: `Chat Room ${chat} Card`, exact: true });
  await row.click();
  return {
    ...chatControls(page),
    page,
    async openAgain() {
      await page.getByRole('button', { name: /back/i }).click();
      await row.click();
    },
    close: () => context.close(),
  };
}

/** The chat that the page shows. */
export function chatControls(page: Page) {
  const text = page.frameLocator('iframe').last().locator('#content[contenteditable]');
  const sendButton = page.getByRole('button', { name: 'Send Comment' }).last();
  /** The whole card of the message with the text. */
  const message = (what: string) =>
    page
      .getByTestId(/^chat-card-\d+$/)
      .filter({ hasText: what, visible: true })
      .first();
  return {
    text,
    message,
    async send(what: string) {
      // A composer that is only just appearing lets the focus go once more.
      await expect(async () => {
        await text.click();
        await expect(sendButton).toBeVisible({ timeout: 1000 });
      }).toPass();
      await page.keyboard.type(what);
      await sendButton.click();
    },
    /** Opens the sheet of what can be done with a message. */
    async hold(what: string) {
      // The sheet of another message may still glide away.
      await expect(page.getByText('Copy Text')).toBeHidden();
      const box = (await message(what)
        .getByLabel(/^Message Text/)
        .boundingBox())!;
      await page.mouse.move(box.x + 5, box.y + 5);
      await page.mouse.down();
      await page.getByText('Copy Text').waitFor();
      await page.mouse.up();
    },
  };
}
