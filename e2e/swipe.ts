import { expect, type Locator, type Page } from '@playwright/test';

/** Draws the finger over a row, to the left unless the distance says otherwise. */
export async function swipe(page: Page, row: Locator, distance = -150) {
  const { x, y, width, height } = (await row.boundingBox())!;
  const start = { x: x + width / 2, y: y + height / 2 };
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  // The row follows from drawing to drawing.
  for (let step = 1; step <= 10; step++) {
    await page.mouse.move(start.x + (distance * step) / 10, start.y);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
}

/** Swipes a row aside and presses what it uncovers. */
export async function swipeAndPress(page: Page, row: Locator) {
  const { x, y, width, height } = (await row.boundingBox())!;
  await swipe(page, row);
  await expect.poll(async () => Math.round((await row.boundingBox())!.x)).toBe(x - 90);
  await page.mouse.click(x + width - 45, y + height / 2);
}
