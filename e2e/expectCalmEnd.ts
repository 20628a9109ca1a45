import type { Page } from '@playwright/test';

import { type App, expect } from './app';

/** Scrolls to where a page of a list is refused: it is asked for once, and again by the member alone. */
export async function expectCalmEnd({ world }: App, page: Page, refusedPath: string) {
  const retry = page.getByRole('button', { name: 'Try again' });
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(retry).toBeInViewport({ timeout: 100 });
  }).toPass();
  // A list that asks without end does so many times a second.
  await page.waitForTimeout(1000);
  const { requests } = await world.control('received', {});
  expect(requests.filter(({ path }) => path.includes(refusedPath))).toHaveLength(1);
  await world.control('recover', {});
  await retry.click();
  await expect(retry).toBeHidden();
}
