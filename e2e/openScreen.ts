/*
 * Reaches into the running page for React's tree, which hangs on the `root` element, and calls
 * `navigate` on the first navigation container that is ready. It needs the app to be rendered
 * already, and throws otherwise.
 */
import type { Page } from '@playwright/test';

import type { RootRoutes } from '../src/routes/routes';

/** Opens a screen to which no link leads, as the app itself does. */
export const openScreen = <Name extends keyof RootRoutes>(
  page: Page,
  name: Name,
  params?: RootRoutes[Name],
) =>
  page.evaluate(
    (target) => {
      type Fiber = { child?: Fiber; sibling?: Fiber; ref?: { isReady?: () => boolean } };
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const key = Object.keys(root).find((one) => one.startsWith('__reactContainer'))!;
      const waiting = [root[key]];
      // The sibling is pushed before the child, so the child is popped first and the walk goes
      // down before it goes sideways.
      for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
        if (fiber.ref?.isReady?.()) {
          const container = fiber.ref as unknown as { navigate: (...to: unknown[]) => void };
          return container.navigate(...target);
        }
        waiting.push(
          ...[fiber.sibling, fiber.child].filter((one) => one !== undefined && one !== null),
        );
      }
      throw new Error('The app has no navigation yet');
    },
    [name, params] as const,
  );
