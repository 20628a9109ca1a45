import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { goBack } from './goBack';
import { findScreens, SESSION, TABS } from './mainScreens';
import { openScreen } from './openScreen';
import { skipPauses } from './skipPauses';

/** What a line leaves that breaks in the middle of an answer, and a gateway that has none. */
const BROKEN = ['', '{}', '{"records":[{"id":1'];

/** Each address gives them in turn: the app asks several times before it calls an answer missing. */
async function breakAnswers(page: Page) {
  const counts = new Map<string, number>();
  // No list of lives means that there is none.
  const isWhole = (path: string) => SESSION.test(path) || path.endsWith('/live/banners');
  const isOfCommunity = ({ pathname }: URL) =>
    pathname.startsWith('/api/mobile/') && !isWhole(pathname);
  await page.route(isOfCommunity, async (route) => {
    const url = route.request().url();
    const count = counts.get(url) ?? 0;
    counts.set(url, count + 1);
    await route.fulfill({ body: BROKEN[count % BROKEN.length], contentType: 'application/json' });
  });
}

/** Gives what stands on the screen once nothing is asked for any more. */
async function startReading(page: Page) {
  await skipPauses(page);
  page.setDefaultTimeout(10_000);
  // The home screen also says in an alert that it misses something.
  const alert = page.getByRole('alertdialog');
  await page.addLocatorHandler(alert, () => alert.getByRole('button').click());
  let askedAt = 0;
  page.on('request', () => (askedAt = Date.now()));
  return async () => {
    await page.waitForTimeout(200);
    await expect.poll(() => Date.now() - askedAt, { intervals: [100] }).toBeGreaterThan(300);
    // The writing bar's first words go when its page draws them.
    return page.locator('#root').evaluate((root: HTMLElement) => {
      const hidden = [...root.querySelectorAll<HTMLElement>('[aria-hidden="true"]')];
      const passing = new Set(hidden.map(({ innerText }) => innerText));
      const lines = root.innerText.split('\n');
      return lines.filter((line) => !passing.has(line)).join('\n');
    });
  };
}

const ALL_TABS = [...TABS, 'Courses', 'Events', 'Members', 'Leaderboard', 'Spaces', 'Feed'];

const openTab = (page: Page, name: string) =>
  page
    .getByRole('tab', { name })
    .or(page.getByTestId(`tab-${name}`))
    .filter({ visible: true })
    .first()
    .click();

type Screens = Awaited<ReturnType<typeof findScreens>>;
type Look = (name: string) => Promise<unknown>;

/** Opens each tab, then each screen: all above one another, unless `leave` closes it. */
async function visitAll(page: Page, screens: Screens, look: Look, leave?: typeof goBack) {
  for (const tab of ALL_TABS) {
    await openTab(page, tab);
    await look(tab);
  }
  for (const { screen, params } of screens) {
    await openScreen(page, screen, params);
    await look(screen);
    await leave?.(page);
  }
}

test('what a screen shows stays when the line breaks in the middle of answers', async ({
  app,
  page,
}) => {
  test.slow();
  const readScreen = await startReading(page);
  const screens = await findScreens(app.world);
  await app.signIn();
  await app.open('/');
  const texts = new Map<string, string>();
  await visitAll(page, screens, async (name) => texts.set(name, await readScreen()));

  await breakAnswers(page);
  const findLost = async (name: string) => {
    const now = await readScreen();
    // Ages change by themselves, and so do the tabs' counts as the screens above are read; initials
    // and "0:00" give way to a picture or a sound.
    const isLost = (line: string) =>
      !now.includes(line) && !/^(\d+|0:00|Just now|[A-Z]{2})$|\d\s?(m|.*\sago)$/.test(line);
    return texts.get(name)!.split('\n').filter(isLost);
  };
  // A slow machine may still be drawing. What is really lost doesn't come back.
  const compare = (name: string) =>
    expect
      .configure({ soft: true })
      .poll(() => findLost(name), name)
      .toEqual([]);
  for (const { screen } of screens.toReversed()) {
    await compare(screen);
    await goBack(page);
  }
  for (const tab of ALL_TABS) {
    await openTab(page, tab);
    await compare(tab);
  }
});

/** Texts that only an answer of the platform may lead to. */
const CLAIM = /\b(no|nothing|not found|private|disabled|locked|0) .*/i;

test('a line that breaks in the middle of first answers leaves no community without anything', async ({
  app,
  page,
}) => {
  test.slow();
  const readScreen = await startReading(page);
  const screens = await findScreens(app.world);
  await app.signIn();
  await breakAnswers(page);
  await app.open('/');
  const look = async (name: string) => expect.soft(await readScreen(), name).not.toMatch(CLAIM);
  await visitAll(page, screens, look, goBack);
});
