import type { Page } from '@playwright/test';

import { expect, test } from './app';

/** Notes in each frame where a text stands, from the moment on in which it can be seen. */
function watch(text: string) {
  const places = new Set<number>();
  Object.assign(window, { places });
  const look = () => {
    // Another text is watched by now.
    if ((window as unknown as { places: unknown }).places !== places) return;
    for (const element of document.querySelectorAll('[dir="auto"]')) {
      if (element.textContent !== text) continue;
      if (!element.checkVisibility({ opacityProperty: true })) continue;
      const { top } = element.getBoundingClientRect();
      if (top > 0 && top < window.innerHeight) places.add(Math.round(top));
    }
    requestAnimationFrame(look);
  };
  look();
}

const getPlaces = (page: Page) =>
  page.evaluate(() => [...(window as unknown as { places: Set<number> }).places]);

const TITLE = 'Steam box, second attempt';

/** Where one begins, what one presses, what comes late, and a text that stands below it. */
const openings: [path: string, presses: string[], late: string, text: string][] = [
  ['/', [`text="${TITLE}"`], '/posts/', 'ash: a dream'],
  ['/', ['data-testid=tab-Spaces', 'text="Workbench"'], '/spaces/103', TITLE],
  ['/c/who-is-who', ['role=button[name="Who is who Details"]'], '/bookmarks', 'Leave Space'],
  [
    '/',
    ['data-testid=tab-Spaces', 'text="Coffee corner"'],
    '/messages/',
    'Open night on Friday, who cooks?',
  ],
  [
    '/c/your-first-chair',
    ['role=button[name=/^Splitting straight/]'],
    '/lessons/',
    'Let the wood decide where it opens. You only choose when.',
  ],
];

test('what a member reads stays where it first showed', async ({ app, page }) => {
  test.slow();
  await app.signIn();
  // At the very first start nobody knows how high the covers will be.
  await page.addInitScript(watch, TITLE);
  await app.open('/');
  await expectToStandStill(page, TITLE);
  // They have their own height from the second time on.
  const isCoverThere = () =>
    [...document.images].some((picture) => picture.naturalWidth && /bench-small/.test(picture.src));
  await page.waitForFunction(isCoverThere);
  for (const [path, presses, late, text] of openings) {
    await test.step(text, async () => {
      await app.open(path);
      for (const press of presses) {
        const part = page.locator(press).filter({ visible: true }).first();
        await part.waitFor();
        if (press === presses.at(-1)) {
          // Answers without delay, so that the content comes before what is late.
          for (const list of ['/posts?', '/chat_room_messages']) {
            await app.world.control('fail', { path: list });
          }
          await app.world.control('fail', { path: late, delay: 500 });
          await page.evaluate(watch, text);
        }
        await part.click();
      }
      await expectToStandStill(page, text);
      await app.world.control('recover', {});
    });
  }

  // The next start begins with the feed of the last, whose covers have their height at once.
  await app.open('/');
  await page.addInitScript(watch, TITLE);
  await page.reload();
  await expectToStandStill(page, TITLE);
});

async function expectToStandStill(page: Page, text: string) {
  await expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();
  // Whatever could still move it has come by then.
  await page.waitForTimeout(1000);
  const places = await getPlaces(page);
  // Sizes of one picture may differ by a part of a pixel.
  expect.soft(Math.max(...places) - Math.min(...places), places.join(', ')).toBeLessThan(3);
}
