import type { Locator, Page } from '@playwright/test';

import type { Post } from '../src/data/posts/records';
import { expect, readPlace, test } from './app';
import { drawQuarters, findQuarters } from './quarters';
import { createFingers } from './touch';

test.use({ hasTouch: true });
test.beforeEach(async ({ app }) => {
  await app.signIn();
  await app.open('/');
});

const next = (page: Page) => page.getByLabel('Submit Post Button').filter({ visible: true });
const image = (page: Page, number: number) => page.getByRole('button', { name: `Image ${number}` });

const sizes = {
  wide: { width: 800, height: 400 },
  upright: { width: 600, height: 900 },
  square: { width: 500, height: 500 },
};

async function pick(page: Page, button: Locator, names: (keyof typeof sizes)[]) {
  const files = await Promise.all(names.map((name) => drawQuarters(page, name, sizes[name])));
  const choosing = page.waitForEvent('filechooser');
  await button.click();
  await (await choosing).setFiles(files);
}

async function startPost(page: Page, names: (keyof typeof sizes)[]) {
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create an image post').click();
  await pick(page, page.getByText('Add images'), names);
}

async function chooseSpace(page: Page) {
  await page.getByRole('button', { name: 'Select Space' }).click();
  await page
    .getByRole('button', { name: 'Show your work' })
    .filter({ visible: true })
    .last()
    .click();
}

/** What the member sees of the selected image, once it has come to rest. */
async function lookAtFrame(page: Page) {
  const clip = (await page.getByTestId('crop-frame').boundingBox())!;
  let former: Buffer | undefined;
  let picture = await page.screenshot({ clip });
  while (!former?.equals(picture)) {
    await page.waitForTimeout(100);
    former = picture;
    picture = await page.screenshot({ clip });
  }
  return findQuarters(page, picture);
}

test('what the frames show is published, in the order of the strip', async ({ app, page }) => {
  await startPost(page, ['wide', 'upright', 'square']);
  const fingers = await createFingers(page);
  // Its place in the wide frame means nothing in the square one.
  await fingers.put([200, 400]);
  await fingers.move([[200, 400]], [[230, 400]]);
  await fingers.lift();
  const placed = await lookAtFrame(page);
  await page.getByRole('button', { name: '1:1' }).click();
  const untouched = await lookAtFrame(page);
  expect(untouched.x).toBeCloseTo(0.5, 2);
  await page.getByRole('button', { name: '16:9' }).click();
  // To a pixel, as the browser draws its parts.
  const getMove = async () => Math.abs((await lookAtFrame(page)).x - placed.x);
  await expect.poll(getMove).toBeLessThan(0.006);
  await page.getByRole('button', { name: '1:1' }).click();

  // Two fingers zoom, one of them goes on alone and leaves a gap at the top.
  await image(page, 2).tap();
  await fingers.put([150, 400]);
  await fingers.put([150, 400], [250, 400]);
  await fingers.move([[150, 400], [250, 400]], [[110, 390], [270, 410]]); // prettier-ignore
  await fingers.lift([110, 390]);
  await fingers.move([[110, 390]], [[130, 700]]);
  await fingers.lift();
  await expect(next(page)).toBeDisabled();
  await expect(next(page)).toBeEnabled();
  const moved = await lookAtFrame(page);
  expect(moved.y).toBeGreaterThan(0.8);

  const { x, y } = (await image(page, 3).boundingBox())!;
  await fingers.put([x + 30, y + 30]);
  await page.waitForTimeout(500);
  await fingers.move([[x + 30, y + 30]], [[40, y + 30]]);
  await fingers.lift();
  await expect(page.getByRole('button', { name: 'Image 3' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );

  await next(page).click();
  await chooseSpace(page);
  await page.getByRole('button', { name: 'Select Topic' }).click();
  await page.getByRole('checkbox', { name: 'Clay' }).click();
  await page.keyboard.press('Escape');
  // The sheet keeps the focus until it is gone, and the field can be reached.
  await page.getByLabel('Post Body Input').click();
  await page.keyboard.type('Made with @ben');
  await page.getByText('Ben Okafor').filter({ visible: true }).last().click();
  await next(page).click();
  await expect(page.getByText('Made with Ben Okafor').filter({ visible: true })).toBeVisible();

  const [post] = (await app.world.as<{ records: Post[] }>('ana@kovalo.example', 'GET', '/v1/community/1/home')).records; // prettier-ignore
  expect(post!.topics).toMatchObject([{ name: 'Clay' }]);
  const published = await Promise.all(
    post!.gallery!.images.map(async ({ url }) => {
      const { host, pathname } = new URL(url);
      const { content } = await app.world.request(pathname, { headers: { host } });
      return findQuarters(page, content);
    }),
  );
  const onePixel = 1.01 / 393;
  const expected = [{ x: 0.5, y: 0.5, width: 500, height: 500 }, untouched, moved];
  published.forEach((picture, index) => {
    expect(Math.abs(picture.width - picture.height)).toBeLessThanOrEqual(1);
    expect(Math.abs(picture.x - expected[index]!.x)).toBeLessThan(onePixel);
    expect(Math.abs(picture.y - expected[index]!.y)).toBeLessThan(onePixel);
  });
  expect(published[0]).toMatchObject({ width: 500 });
});

test('nothing is lost while the platform fails', async ({ app: { world }, page }) => {
  await world.control('fail', { path: '/storage/', status: 500 });
  await startPost(page, ['square', 'wide']);
  await next(page).click();
  await chooseSpace(page);
  const caption = page.getByLabel('Post Body Input');
  await caption.fill('Kept');

  const retry = page.getByRole('button', { name: 'Retry Upload' });
  await expect(retry).toBeVisible();
  await expect(next(page)).toBeDisabled();
  await world.control('recover', {});
  await retry.click();

  // The text is kept while the member goes back to the images.
  await page.getByRole('button', { name: 'Navigate Up' }).click();
  const { x, y } = (await next(page).boundingBox())!;
  // The second tap of a double tap publishes nothing.
  await page.mouse.dblclick(x + 5, y + 5, { delay: 80 });
  await expect(caption).toHaveValue('Kept');

  const path = '/images/posts';
  const faults = [
    { path, status: 422, body: { message: 'No' } },
    { path, status: 503 },
    { path, body: '<html>Please log in' },
    { path, body: {} },
    { path, cuts: true },
  ];
  for (const fault of faults) {
    await world.control('fail', fault);
    await next(page).click();
    await page.getByRole('alertdialog').getByRole('button').click();
    await expect(caption).toHaveValue('Kept');
    await world.control('recover', {});
  }
  await next(page).click();
  await expect(page.getByLabel('Post Body Input')).toHaveCount(0);
  await expect(page.getByText('Kept').filter({ visible: true })).toBeVisible();
});

test('a notification of another community takes nothing of an image post away', async ({
  page,
}) => {
  await startPost(page, ['wide', 'upright']);
  const square = page.getByRole('button', { name: '1:1' });
  await square.click();
  await next(page).click();
  const caption = page.getByLabel('Post Body Input');
  await caption.fill('Half a caption');
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('kovalo:push', { detail })),
    {
      title: 'Hi',
      data: { notifiable_type: 'CommunityMember', notifiable_id: '5', community_id: 2 },
    },
  );
  await page.getByTestId('push-notification').click();
  await expect.poll(() => readPlace(page)).toBe('growers MemberScreen');

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('community-switcher-button').click();
  await page.getByTestId('Makers Loft-community-card').click();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create an image post').click();
  await expect(image(page, 2)).toBeVisible();
  await expect(square).toHaveAttribute('aria-pressed', 'true');
  await next(page).click();
  await expect(caption).toHaveValue('Half a caption');

  // A reload loses a browser's pictures, but not the text.
  await page.reload();
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create an image post').click();
  await expect(page.getByText('Please add the images again.')).toBeVisible();
  await pick(page, page.getByText('Add images'), ['square']);
  await next(page).click();
  await expect(caption).toHaveValue('Half a caption');

  // Who gives the post up is asked, and begins anew.
  await page.getByRole('button', { name: 'Navigate Up' }).click();
  const cancel = page.getByText('Cancel').filter({ visible: true });
  await cancel.click();
  await expect(page.getByText('Discard the images and what you have written?')).toBeVisible();
  await cancel.last().click();
  await expect(image(page, 1)).toBeVisible();
  await cancel.click();
  await page.getByText('Discard', { exact: true }).click();
  await page.getByRole('tab', { name: 'New Post' }).click();
  await page.getByText('Create an image post').click();
  await pick(page, page.getByText('Add images'), ['wide']);
  await next(page).click();
  await expect(caption).toHaveValue('');
});

/** Posts with images have no "Edit" in their menu, so this goes there as a screen of the app would. */
const openEditor = (page: Page, post: Post) =>
  page.getByRole('tab', { name: 'Home' }).evaluate((tab, edited) => {
    type Fiber = { return?: Fiber; memoizedProps?: { navigation?: { navigate?: Function } } };
    const key = Object.keys(tab).find((name) => name.startsWith('__reactFiber'))!;
    let fiber = (tab as unknown as Record<string, Fiber>)[key];
    while (fiber && !fiber.memoizedProps?.navigation?.navigate) fiber = fiber.return;
    fiber!.memoizedProps!.navigation!.navigate!('FullScreenModalNavigator', {
      screen: 'CreatePostImageScreen',
      params: { post: edited },
    });
  }, post);

test('an edited post has the images that were kept and added, in their order', async ({
  app: { world },
  page,
}) => {
  const readPosts = () =>
    world.as<{ records: Post[] }>('ana@kovalo.example', 'GET', '/v1/community/1/home?per_page=50');
  const post = (await readPosts()).records.find(({ gallery }) => gallery?.images.length === 4)!;
  await openEditor(page, post);
  await expect(page.getByText('Edit post')).toBeVisible();
  await page.getByRole('button', { name: 'Image Options' }).click();
  await page.getByText('Remove').click();
  await pick(page, page.getByRole('button', { name: 'Add images' }), ['square']);
  await expect(image(page, 4)).toBeVisible();
  await next(page).click();

  const caption = page.getByLabel('Post Body Input');
  await caption.fill('Sorted out');
  await expect(page.getByRole('button', { name: 'Select Space' })).toHaveCount(0);
  await next(page).click();
  await expect(caption).toBeHidden();
  await expect(page.getByText('Sorted out').filter({ visible: true })).toBeVisible();

  const { gallery } = (await readPosts()).records.find(({ id }) => id === post.id)!;
  const widths = gallery!.images.map(({ width }) => width);
  const kept = post.gallery!.images.slice(1).map(({ width }) => width);
  expect(widths).toEqual([...kept, sizes.square.width]);
});
