import { openLargeWorld } from './largeWorld.mjs';

const FEED = '[data-testid="post-feed-list"]';

/** Runs in the page: gives the milliseconds from the tap on a space until its first post stands. */
async function openSpace(name, feed) {
  const frame = () => new Promise(requestAnimationFrame);
  const find = () =>
    [...document.querySelectorAll('[dir]')].find(({ textContent }) => textContent === name);
  const getTab = () => document.querySelector('[data-testid="tab-Spaces"]');
  while (!getTab()) await frame();
  getTab().click();
  while (!find()) await frame();
  const tapped = performance.now();
  find().click();
  // Only inside this feed: the page still holds the home feed behind it.
  while (!document.querySelector(`${feed} [aria-label="Post Title"]`)) await frame();
  return performance.now() - tapped;
}

/** Runs in the page: scrolls the feed at 1,200 points a second and watches the frames. */
async function scroll(seconds, selector) {
  const feed = document.querySelector(selector);
  const tasks = [0];
  new PerformanceObserver((list) => {
    tasks.push(...list.getEntries().map(({ duration }) => duration));
  }).observe({ entryTypes: ['longtask'] });

  const start = performance.now();
  const top = feed.scrollTop;
  let now = start;
  let dropped = 0;
  let rows = 0;
  while (now - start < seconds * 1000) {
    const next = await new Promise(requestAnimationFrame);
    dropped += Math.max(0, Math.round((next - now) / (1000 / 60)) - 1);
    now = next;
    feed.scrollTop = top + (now - start) * 1.2;
    rows = Math.max(rows, feed.querySelectorAll('[aria-label="Post Title"]').length);
  }
  return {
    droppedFrames: dropped / ((seconds * 1000) / (1000 / 60)),
    longestTask: Math.max(...tasks),
    rows,
  };
}

/** How a feed of thousands of posts opens and scrolls with the processor slowed. */
export const measureFeed = (browser, port) =>
  openLargeWorld(browser, port, async ({ run, pause }) => {
    const firstPosts = await run(openSpace, 'Workbench', FEED);
    await pause(2000);
    return { firstPosts, ...(await run(scroll, 15, FEED)) };
  });
