import { createRequire } from 'node:module';

import type { Page } from '@playwright/test';

import { expect, test } from './app';

const checker = createRequire(__filename).resolve('axe-core/axe.min.js');

/** What keeps members from hearing or pressing something, with the elements that it is about. */
async function findFaults(page: Page) {
  // A dialog gets its role once it has slid in.
  await expect(page.locator('[aria-modal]:not([role])')).toHaveCount(0);
  await page.addScriptTag({ path: checker });
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof import('axe-core') }).axe.run(document, {
      resultTypes: ['violations'],
      // This rule wants a label to hold the texts in the order of the page, but a card's label
      // begins with its title.
      rules: { 'label-content-name-mismatch': { enabled: false } },
    }),
  );
  return violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

const tab = (name: string) => `role=tab[name=/^${name}/]`;
const homeTab = (name: string) => `data-testid=tab-${name}`;

type Screen = { path?: string; press?: string[]; shows: string };

const screens: Record<string, Screen[]> = {
  home: [
    { shows: 'Workbench' },
    { press: [homeTab('Courses')], shows: 'Your first chair' },
    { press: [homeTab('Events')], shows: 'Bind your first book' },
    { press: [homeTab('Members')], shows: 'Ben Okafor' },
    { press: ['data-testid=community-switcher-button'], shows: 'Rooftop Growers' },
  ],
  tabs: [
    { press: [tab('Search')], shows: 'Search' },
    { press: [tab('New Post')], shows: 'Create a post' },
    { press: [tab('Notifications')], shows: 'Ben Okafor' },
    { press: [tab('Messages')], shows: 'Roof repair crew' },
    { press: [tab('Messages'), 'text=Back office'], shows: 'Back office' },
  ],
  spaces: [
    { path: '/c/workbench', shows: 'Steam box, second attempt' },
    { path: '/c/workbench/beatrice-opened-this-morning', shows: 'Beatrice opened this morning' },
    { path: '/c/loft-nights', shows: 'Bind your first book' },
    { path: '/c/loft-nights/bind-your-first-book', shows: 'Bind your first book' },
    { path: '/c/your-first-chair', shows: 'The cutting list' },
  ],
};

for (const [name, group] of Object.entries(screens)) {
  test(`screen readers get all of ${name}`, async ({ app, page }) => {
    // The checker looks at each element of five screens.
    test.slow();
    await app.signIn();
    for (const { path = '/', press = [], shows } of group) {
      await app.open(path);
      for (const selector of press) await page.click(selector);
      await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
      expect.soft(await findFaults(page), [path, ...press].join(' ')).toEqual([]);
    }
  });
}
