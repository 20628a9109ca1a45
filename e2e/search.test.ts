/*
 * Checks the search from the typed text to the request and back to the results: types, filters,
 * further pages, and answers that are late or refused. Before each test a member signs in and
 * comes to the search tab with nothing typed yet. The helpers above the tests find the parts of
 * the screen, and `readAsked` takes the last search from the requests that the server received, so
 * that tests can compare what was sent as well as what is drawn. Faults are set through the
 * world's control and stay until `recover`, where a test calls it.
 */
import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { expect, readPlace, test } from './app';
import { expectCalmEnd } from './expectCalmEnd';
import { goBack } from './goBack';

const field = (page: Page) => page.getByTestId('search-input');
const results = (page: Page) => page.getByTestId(/^search-card-/).filter({ visible: true });
const noResults = (page: Page) => page.getByTestId('search-no-results');
/** What is found or chosen may follow the name. */
const pill = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}(,|$)`) });

/** What the last search asked for, beside the text and the page. */
async function readAsked(world: WorldClient) {
  const { requests } = await world.control('received', {});
  // Requests other than searches have no second part here; they become undefined and fall out.
  const asked = requests.map(({ path }) => path.split('/advanced_search?')[1]).filter(Boolean);
  // From `page=1&per_page=20&query=a&type=events&order=likes` this leaves
  // `type=events&order=likes`. Decoding comes last, so an encoded `&` in the text can't end the
  // match early. Before the first search the result is an empty string, which lets a poll go on.
  return decodeURIComponent((asked.at(-1) ?? '').replace(/^page=1&per_page=20&query=[^&]*&/, ''));
}

async function pick(page: Page, filter: string, option: string) {
  // The tab of the members has the name of their filter.
  await pill(page, filter).filter({ visible: true }).last().click();
  await pill(page, option).filter({ visible: true }).last().click();
  // Waits until the options have gone, so that the next step can't press one of them.
  await expect(pill(page, option)).toBeHidden();
}

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await page.getByRole('tab', { name: 'Search' }).click();
  await expect(page.getByTestId('search-description')).toBeVisible();
});

test('a result of each type opens, and the way back leads to the same results', async ({
  page,
}) => {
  await field(page).fill('ch');
  for (const [type, text, place] of [
    ['Filter Posts', 'Chair number seven', 'PostDetailsScreen'],
    ['Filter Comments', 'A chair that finally', 'SingleCommentScreen'],
    ['Filter Lessons', 'Check yourself', 'CourseLessonScreen'],
    ['Filter by Space', 'Your first chair', 'CourseScreen'],
    ['Filter Events', 'Chairs, a conversation', 'PostDetailsScreen'],
    ['Filter Members', 'Chiara Conti', 'MemberScreen'],
  ] as const) {
    await pill(page, type).click();
    await results(page).filter({ hasText: text }).first().click();
    await expect.poll(() => readPlace(page)).toBe(`makers ${place}`);
    // The next round builds on this return: it presses another type over the same text without
    // typing it again.
    await goBack(page);
    await expect(results(page).filter({ hasText: text }).first()).toBeVisible();
    await expect(field(page)).toHaveValue('ch');
    // The filter of the members has the name of their tab.
    await expect(pill(page, type).first()).toHaveAttribute('aria-pressed', 'true');
  }
});

test('a post that is deleted where its result led to leaves the results', async ({ page }) => {
  await field(page).fill('Beatrice opened');
  // A click needs a single match, so the text has to find one post alone. Once that is deleted,
  // nothing is left to show.
  const found = results(page).filter({ hasText: 'Beatrice opened' });
  await found.click();
  await pill(page, 'post-action-three-dots').click();
  await page.getByRole('menuitem', { name: 'Delete post' }).click();
  await page.getByText('Delete post').filter({ visible: true }).last().click();
  await expect(noResults(page)).toBeVisible();
  // The name and the badge stand in the text with nothing between them.
  await expect(pill(page, 'Filter Posts')).toHaveText('Posts0');
});

test('filters and the order reach the server, and go with the type or the text', async ({
  app,
  page,
}) => {
  // One object serves all steps, as each matcher called on it starts a new poll of the last
  // request.
  const asked = expect.poll(() => readAsked(app.world));
  await field(page).fill('a');
  await pick(page, 'Filter Posts by Space', 'Workbench');
  await expect(field(page)).toBeFocused();
  await pick(page, 'Filter Posts by Topics', 'Wood');
  await pick(page, 'Filter Members by Author', 'Member Ben Okafor');
  await pick(page, 'Filter by Order', 'Likes');
  await asked.toBe(
    'type=posts&order=likes&filters[space_ids]=103&filters[author_name]=Ben Okafor&filters[topic_ids]=21',
  );
  await expect(results(page)).toHaveCount(1);
  await pill(page, 'Selected Author Filter').click();
  // The author was between the space and the topic; taking it out has to leave the other two as
  // they were.
  await asked.toContain('order=likes&filters[space_ids]=103&filters[topic_ids]=21');

  await pill(page, 'Filter Events').click();
  // The exact match shows that the filters of the posts are gone with their type, while the order
  // stays.
  await asked.toBe('type=events&order=likes');
  await pick(page, 'Filter Events by Status', 'past');
  await asked.toContain('filters[status]=past');
  // A second tap takes it back.
  await pick(page, 'Filter Events by Status', 'past');
  await expect(pill(page, 'Selected Event Status Filter')).toBeHidden();

  await pill(page, 'Filter Members').click();
  await pick(page, 'Filter Members', 'Mentor');
  await asked.toContain('type=members&order=likes&filters[member_tag_ids]=');
  // Emptying the field drops the tag as well; the request after it has the type and the order
  // left.
  await field(page).fill('');
  await expect(page.getByTestId('search-description')).toBeVisible();
  await field(page).fill('e');
  await asked.toBe('type=members&order=likes');
});

test('more authors to pick from that are refused are asked for again by the member alone', async ({
  app,
  page,
}) => {
  // The refusal is for the second ten authors, so the first ones still come and can be seen.
  const further = '/community_members?per_page=10&page=2';
  await app.world.control('fail', { path: further, status: 422 });
  await field(page).fill('a');
  await pill(page, 'Filter Members by Author').click();
  await expect(pill(page, 'Member Ben Okafor')).toBeInViewport();
  await expectCalmEnd(app, page, further);
});

test('all pages come, each result once, and a result far down is found again', async ({ page }) => {
  await field(page).fill('th');
  await pill(page, 'Filter Comments').click();
  await expect(results(page).first()).toBeVisible();
  const count = await pill(page, 'Filter Comments').getByTestId('badge').innerText();
  const seen = new Set<string>();
  // The wheel turns whatever is under the mouse, so the mouse has to be over the list first.
  await results(page).first().hover();
  // The poll scrolls as well as reads: each round gathers the ids on view and moves on by 500
  // pixels. The set counts a result once however often it is seen, also when its row has left the
  // page. With a badge of 45 and 20 results to a page, it takes three pages to get there.
  await expect
    .poll(
      async () => {
        const ids = await results(page).evaluateAll((rows) =>
          rows.map((row) => row.dataset.testid!),
        );
        ids.forEach((id) => seen.add(id));
        await page.mouse.wheel(0, 500);
        return seen.size;
      },
      { intervals: [100], timeout: 30_000 },
    )
    .toBe(Number(count));
  await expect(page.getByTestId('infinite-scroll-spinner')).toBeHidden();

  // Held by its id from here on, since `last()` would mean another row if the list changed.
  const id = await results(page).last().getAttribute('data-testid');
  const last = page.getByTestId(id!);
  await last.scrollIntoViewIfNeeded();
  const place = await last.boundingBox();
  await last.click();
  await expect.poll(() => readPlace(page)).toBe('makers SingleCommentScreen');
  await goBack(page);
  await expect(last).toBeVisible();
  // An equal box means that the list came back to the very same scroll position.
  expect(await last.boundingBox()).toEqual(place);
});

test('what members wrote shows as it was written', async ({ app, page }) => {
  const { world } = app;
  const path = '/v3/communities/1/community_member';
  const name = '<iframe src="/mailbox"></iframe> 👩‍🌾 שלום & <b>Ana</b>';
  // The headline is 240 letters without a space, so it can't wrap between words. The difference of
  // the widths below is 0 as long as it doesn't push the row's content beyond its edge.
  await world.as('dev@kovalo.example', 'PUT', path, { name, headline: `${'long'.repeat(60)}` });
  await field(page).fill('שלום');
  await pill(page, 'Filter Members').click();
  await expect(results(page)).toContainText('<iframe src="/mailbox"></iframe> 👩‍🌾 שלום');
  await expect(results(page).locator('iframe')).toHaveCount(0);
  const width = await results(page).evaluate((row) => row.scrollWidth - row.clientWidth);
  expect(width).toBe(0);
});

test('a late answer never replaces a newer one; a failure is said and can be tried again', async ({
  app,
  page,
}) => {
  const { world } = app;
  // Holds the answer for "steam" back for 1.5 seconds, so that the one for "chair" can come first.
  await world.control('fail', { path: 'query=steam', delay: 1500 });
  await field(page).fill('steam');
  // The slow request has to be out before the text changes, or there would be no late answer at
  // all.
  await expect.poll(() => readAsked(world)).toContain('type=posts');
  await field(page).fill('chair');
  await expect(results(page).filter({ hasText: /chair/i }).first()).toBeVisible();
  await world.control('recover', {});

  await world.control('fail', { path: 'advanced_search', status: 422 });
  await field(page).fill('paper');
  await expect(noResults(page)).toBeHidden();
  // This try meets the same refusal, so the button has to serve once more after the recovery.
  await page.getByRole('button', { name: 'Try again' }).click();
  await world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(results(page).filter({ hasText: /paper/i }).first()).toBeVisible();
  await expect(pill(page, 'Filter Posts').getByTestId('badge')).toHaveText('2');
});
