import { expect, test } from './app';

test.use({ kit: true, permissions: ['microphone'] });
test.skip(!process.env.KIT_BUNDLE, 'Needs the page of all components, which "npm test" builds.');

test('a voice note can be heard before it is sent', async ({ app, page }) => {
  await app.open('/?section=voiceNote');
  await page.getByRole('button', { name: 'Record' }).click();
  await expect(page.getByText(/^00:0[2-9]$/)).toBeVisible();
  await page.getByTestId('submit-button').click();
  await page.getByRole('button', { name: 'Play' }).click();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play' })).toBeVisible();
});

test('a GIF is found and picked; the next search begins anew', async ({ app, page }) => {
  await app.open('/?section=gifs');
  const gifs = page.getByTestId('gif-item');
  const search = page.getByPlaceholder('Search GIPHY');
  await page.getByRole('button', { name: 'Open' }).click();
  await expect(gifs.nth(3)).toBeVisible();
  await search.fill('harb');
  await expect(gifs).toHaveCount(1);
  await gifs.click();
  await expect(page.getByRole('img', { name: 'harbour' })).toBeVisible();
  await page.getByRole('button', { name: 'Open' }).click();
  await expect(search).toHaveValue('');
  await expect(gifs.nth(3)).toBeVisible();

  // The service is not the platform's own.
  const { requests } = await app.world.control('received', {});
  const toGifService = requests.filter(({ path }) => path.startsWith('/v1/gifs'));
  expect(toGifService.length).toBeGreaterThan(1);
  for (const { headers } of toGifService) expect(headers).not.toHaveProperty('x-app-id');
});
