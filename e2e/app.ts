import { test as base, type Page } from '@playwright/test';

import { createWorldClient, type WorldClient } from '../local-platform/control/client';
import { delayWebViews, usualDelay } from './webViewDelay';

const { APP_PORT, KIT_PORT } = process.env;

export type App = {
  world: WorldClient;
  /** Signs the member in before the app opens, on whatever host of the world. */
  signIn: (email?: string) => Promise<void>;
  /** Opens the app at an address, as a tapped link does; `community` is the address's sub-host. */
  open: (path: string, community?: string) => Promise<void>;
};

export const ANA = 'ana@kovalo.example';

type Options = {
  /** Opens the branded build of one community: `test.use({ branded: true })`. */
  branded: boolean;
  /** The platform answers as loosely as it may: `test.use({ loose: true })`. */
  loose: boolean;
  /** Opens the page of all components in place of the app: `test.use({ kit: true })`. */
  kit: boolean;
  /** How many milliseconds later the app hears of its web views: `test.use({ webViewDelay: 80 })`. */
  webViewDelay: number;
};

/** Every test has a world of its own, so tests can change anything. */
export const test = base.extend<{ app: App } & Options>({
  branded: [false, { option: true }],
  loose: [false, { option: true }],
  kit: [false, { option: true }],
  webViewDelay: [usualDelay, { option: true }],
  async app({ page, context, branded, loose, kit, webViewDelay }, provide) {
    await delayWebViews(context, webViewDelay);
    const world = createWorldClient({ port: Number(kit ? KIT_PORT : APP_PORT), branded, loose });
    await provide({
      world,
      async signIn(email = ANA) {
        const { token } = await world.control('sign-in', { email });
        await context.addInitScript(
          (stored) => window.localStorage.setItem('secure:auth-token', stored),
          JSON.stringify(token),
        );
      },
      async open(path, community) {
        await page.goto(`http://${community ? `${community}.` : ''}${world.host}${path}`);
      },
    });
    await world.control('close', {});
  },
});

export { expect } from '@playwright/test';

/** The focused screen's route and the current community, as the app keeps them for its next start. */
export const readPlace = (page: Page) =>
  page.evaluate(() => {
    const read = (key: string) => JSON.parse(window.localStorage.getItem(key) ?? 'null');
    return `${read('current-community')?.slug} ${read('current-route')}`;
  });
