import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { goBack } from './goBack';

test.use({ branded: true });

const htmlBlock = (page: Page) => page.getByTestId('custom-html').locator('visible=true').last();

const html = (page: Page) => htmlBlock(page).locator('iframe').contentFrame();

const title = (page: Page, text: string) =>
  page.getByLabel('orphan-page-title').filter({ hasText: text }).locator('visible=true');

const heightOfHtml = async (page: Page) => (await htmlBlock(page).boundingBox())?.height ?? 0;

test.beforeEach(async ({ page, app }) => {
  await app.signIn();
  await page.goto(app.world.origin);
  await page.getByText('Opening hours').click();
  await expect(title(page, 'Opening hours')).toBeVisible();
  // Until then nothing reaches the page.
  await expect(htmlBlock(page).getByTestId('spinner')).toHaveCount(0);
});

test('a page draws each kind of block, and its links lead to other pages', async ({ page }) => {
  await expect(html(page).getByText('For Ana')).toBeVisible();
  await html(page).getByText('About us').click();
  await expect(title(page, 'About the Loft')).toBeVisible();

  const block = (name: string) => page.getByTestId(name).locator('visible=true').first();
  await expect(block('section-block-title')).toHaveText('This week in the Loft');
  await expect(block('feature-card-title')).toHaveText('Your first chair');
  await expect(block('image-block-image')).toBeVisible();
  await expect(block('primary-cta')).toHaveText('Read about us');
  await expect(html(page).getByText('Open every day but Monday.')).toBeVisible();
  await expect(
    block('embed-page').locator('iframe').contentFrame().getByText('Be kind.'),
  ).toBeVisible();

  await goBack(page);
  await expect(title(page, 'Opening hours')).toBeVisible();
});

test('odd and missing values leave the rest of a page alone', async ({ page }) => {
  await html(page).getByText('Odds and ends').click();
  await expect(page.getByText('Only a title')).toBeVisible();
  await expect(page.getByText('2026', { exact: true })).toBeVisible();
  await expect(page.getByText('No picture')).toHaveCount(0);
  const markup = page.getByTestId('embed-markup').locator('iframe').contentFrame();
  await expect(markup.getByText('From a service')).toBeVisible();
  await page.getByText('The last one').click();
  await expect(title(page, 'About the Loft')).toBeVisible();
});

test('custom HTML is as high as its content, also when that grows', async ({ page }) => {
  await expect.poll(() => heightOfHtml(page)).toBeLessThan(300);
  await html(page).getByText('More', { exact: true }).click();
  await expect.poll(() => heightOfHtml(page)).toBeGreaterThan(900);
});

test('a page that always fills its view does not grow for ever', async ({ page }) => {
  await html(page).getByText('Tall').click();
  await expect(html(page).getByText('A full screen')).toBeVisible();
  await html(page).getByText('And more').scrollIntoViewIfNeeded();
  await expect.poll(() => heightOfHtml(page)).toBeLessThan(852);
});
