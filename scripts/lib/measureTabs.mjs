import { openLargeWorld } from './largeWorld.mjs';

/** The name of each tab, its list, and what the first row is called. */
const FEED = ['Feed', 'post-feed-flatlist', 'Steam box, second attempt'];
const OTHERS = [
  ['Courses', 'courses-directory-flatlist', 'Your first chair'],
  ['Events', 'events-directory', 'Kiln opening, live'],
  ['Members', 'members-directory-flatlist', 'Ben Okafor'],
];

/** Runs in the page: gives the milliseconds from the tap on each tab until its first row stands. */
async function openTabs(tabs) {
  const isSeen = (element) => element.checkVisibility({ visibilityProperty: true });
  // Rows fade in.
  const isSolid = (element) =>
    element === null ||
    (getComputedStyle(element).opacity === '1' && isSolid(element.parentElement));
  const stands = (list, row) =>
    [...document.querySelectorAll(`[data-testid="${list}"] [dir]`)].some(
      (element) => element.textContent === row && isSeen(element) && isSolid(element),
    );
  const times = [];
  for (const [tab, list, row] of tabs) {
    const tapped = performance.now();
    [...document.querySelectorAll(`[data-testid="tab-${tab}"]`)].find(isSeen).click();
    while (!stands(list, row)) {
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    }
    times.push(performance.now() - tapped);
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  return times;
}

/** How soon the home tabs show after a tap, when they are opened first and when they were open. */
export const measureTabs = (browser, port) =>
  openLargeWorld(browser, port, async ({ run }) => ({
    firstVisits: await run(openTabs, OTHERS),
    laterVisits: await run(openTabs, [FEED, ...OTHERS, ...OTHERS, FEED]),
  }));
