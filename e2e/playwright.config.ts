import { defineConfig } from '@playwright/test';

import { appPort, kitPort } from './ports';

const { WEB_BUNDLE = '', KIT_BUNDLE } = process.env;

const serve = (port: number, bundle: string) => ({
  command: `npx tsx local-platform/main.ts --port ${port} --web "${bundle}"`,
  cwd: '..',
  port,
  reuseExistingServer: false,
});

export default defineConfig({
  testDir: '.',
  outputDir: `../.cache/e2e-${appPort}`,
  fullyParallel: true,
  workers: process.env.CI ? '75%' : undefined,
  retries: process.env.CI ? 2 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list'], ['json']],
  use: {
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      // A microphone that beeps, for tests with the permission "microphone".
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
    viewport: { width: 393, height: 852 },
    locale: 'en-US',
    // Recording takes a fifth of a test's time, so where tests are tried again only that is recorded.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
  },
  webServer: [serve(appPort, WEB_BUNDLE), ...(KIT_BUNDLE ? [serve(kitPort, KIT_BUNDLE)] : [])],
});
