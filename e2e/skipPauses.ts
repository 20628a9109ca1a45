import type { Page } from '@playwright/test';

/** The pauses between the tries of a read that fails. */
const PAUSES_MS = [1000, 2000, 4000];

/** Lets the app give up a failing read after all its tries, but without the pauses between them. */
export const skipPauses = (page: Page) =>
  page.addInitScript((pauses) => {
    const { setTimeout: wait } = window;
    const hurry = (work: () => void, pause = 0) => wait(work, pauses.includes(pause) ? 20 : pause);
    Object.assign(window, { setTimeout: hurry });
  }, PAUSES_MS);
