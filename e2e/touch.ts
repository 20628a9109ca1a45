import type { Page } from '@playwright/test';

export type Place = [x: number, y: number];

/** Puts fingers on the page, moves them and lifts them, one after the other. */
export async function createFingers(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: Place[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(([x, y], id) => ({ x, y, id })),
    });
  return {
    put: (...fingers: Place[]) => send('touchStart', fingers),
    /** In the steps of real fingers. */
    async move(from: Place[], to: Place[]) {
      for (let part = 0.1; part < 1.05; part += 0.1) {
        const between = from.map(([x, y], finger): Place => {
          const [endX, endY] = to[finger]!;
          return [x + (endX - x) * part, y + (endY - y) * part];
        });
        await send('touchMove', between);
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
    },
    /** Leaves the fingers that are named. */
    lift: (...left: Place[]) => send('touchEnd', left),
  };
}
