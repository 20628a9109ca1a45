/*
 * Visits the app's screens and tabs while the answers of the mobile API are spoilt, in one way per
 * test. The feed first loads from unspoilt answers; from then on a route handler asks the test's
 * world, spoils what it says and passes it on with its status. A counter of open requests lets one
 * visit settle before the next begins.
 */
import { expect, test } from './app';
import { goBack } from './goBack';
import { findScreens, SESSION, TABS } from './mainScreens';
import { openScreen } from './openScreen';

/** Fields that are left alone: a spoilt one would only lead to other content or another page. */
const SIGNPOST = /^(|records|id|page|has_.*|.*type)$/;

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Booleans, null and records pass unchanged. Entries of a list come with their index as the field,
 * so `{ tags: ['a'] }` ends as `{ tags: { list: [{ text: 'a' }] } }`.
 */
function toOtherType(value: unknown) {
  if (typeof value === 'string') return { text: value };
  if (typeof value === 'number') return `${value} or so`;
  return Array.isArray(value) ? { list: value } : value;
}

/** Ways to spoil an answer, each called like a reviver of `JSON.parse`: from the inside out. */
const spoils: [kind: string, spoil: (field: string, value: unknown) => unknown][] = [
  ['records that are null', (field, value) => (field && isRecord(value) ? null : value)],
  ['lists of null', (_, value) => (Array.isArray(value) ? value.map(() => null) : value)],
  ['fields of another type', (field, value) => (SIGNPOST.test(field) ? value : toOtherType(value))],
];

for (const [kind, spoil] of spoils) {
  test(`${kind} leave each screen its header, the tabs and the way back`, async ({ app, page }) => {
    // One screen after the other.
    test.slow();
    const { world } = app;
    const screens = await findScreens(world);
    await app.signIn();
    await app.open('/');
    const inSight = { visible: true };
    const feed = page.getByTestId('post-feed-flatlist').filter(inSight);
    await expect(feed).toBeVisible();

    let awaited = 0;
    await page.route('**/api/mobile/**', async (route) => {
      awaited += 1;
      const request = route.request();
      const { pathname, search } = new URL(request.url());
      const { status, text } = await world.request(pathname + search, {
        method: request.method(),
        headers: await request.allHeaders(),
        body: request.postDataJSON() ?? undefined,
      });
      // The whole answer comes last and without a field name, so it stays a record: `{ records: [{
      // id: 1 }] }` turns into `{ records: [null] }`.
      const body = SESSION.test(pathname) ? text : JSON.stringify(JSON.parse(text, spoil));
      await route.fulfill({ status, body, contentType: 'application/json' });
      awaited -= 1;
    });
    // The pause gives a screen time to send its requests; without it the counter could read 0
    // before the first one starts.
    const settle = async () => {
      await page.waitForTimeout(300);
      await expect.poll(() => awaited).toBe(0);
    };

    for (const { screen, params } of screens) {
      await openScreen(page, screen, params);
      await settle();
      await goBack(page);
      await expect(feed, screen).toBeVisible();
    }
    for (const tab of TABS) {
      await page.getByRole('tab', { name: tab }).filter(inSight).click();
      await settle();
    }
    await expect(feed).toBeVisible();
  });
}
