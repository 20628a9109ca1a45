import { openLargeWorld } from './largeWorld.mjs';

const FEED = ['Feed', 'post-feed-flatlist'];
const OTHERS = [
  ['Courses', 'courses-directory-flatlist'],
  ['Events', 'events-directory'],
  ['Members', 'members-directory-flatlist'],
];

/** Runs in the page: gives the milliseconds from the tap on each tab until its list is painted. */
async function openTabs(tabs) {
  const find = (id) =>
    [...document.querySelectorAll(`[data-testid="${id}"]`)].find((element) =>
      element.checkVisibility({ visibilityProperty: true }),
    );
  const times = [];
  for (const [tab, list] of tabs) {
    const tapped = performance.now();
    find(`tab-${tab}`).click();
    while (!find(list)) {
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
