import { openLargeWorld } from './largeWorld.mjs';

const MESSAGES = 18;

/** Runs in the page: opens a room from the list of chats. */
async function openRoom(name) {
  for (const label of ['Messages', `Chat Room ${name} Card`]) {
    const find = () => document.querySelector(`[aria-label^="${label}"]`);
    while (!find()) await new Promise(requestAnimationFrame);
    find().click();
  }
}

/** Runs in the page: gives the middle of the last element of the kind, once it can be pressed. */
async function find(selector) {
  const getLast = () => [...document.querySelectorAll(selector)].at(-1);
  while (!getLast() || getLast().disabled || getLast().ariaDisabled === 'true') {
    await new Promise(requestAnimationFrame);
  }
  const { x, y, width, height } = getLast().getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
}

/** Runs in the page: begins to wait for the next press, and for the text in the list. */
function watch(text) {
  let pressed;
  addEventListener('click', ({ timeStamp }) => (pressed = timeStamp), {
    capture: true,
    once: true,
  });
  const isThere = () =>
    [...document.querySelectorAll('[aria-label^="Message Text"]')].some(
      ({ textContent }) => textContent === text,
    );
  window.shown = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!pressed || !isThere()) return;
      observer.disconnect();
      resolve(performance.now() - pressed);
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
}

/** The milliseconds from each press on "send" until one's own message stands in the list. */
export const measureSending = (browser, port) =>
  openLargeWorld(browser, port, async ({ send, run, pause }) => {
    const press = async (selector) => {
      const place = await run(find, selector);
      for (const type of ['mousePressed', 'mouseReleased']) {
        await send('Input.dispatchMouseEvent', { ...place, type, button: 'left', clickCount: 1 });
      }
    };
    await run(openRoom, 'Roof repair crew');
    // The editor appears last, and glides in from the side.
    while (!(await run(() => document.querySelector('[aria-label="Send Comment"]') !== null))) {
      await press('iframe');
      await pause(1000);
    }

    const times = [];
    for (let number = 1; number <= MESSAGES; number += 1) {
      const text = `Plank ${number}`;
      await pause(700);
      await send('Input.insertText', { text });
      await pause(300);
      await run(watch, text);
      await press('[aria-label="Send Comment"]');
      times.push(await run(() => window.shown));
    }
    return times;
  });
