import { defineConfig } from '@playwright/test';

/** The port 0 takes any free one, so that several clones can be tested at once. */
const { WEB_BUNDLE = '', KIT_BUNDLE, E2E_PORT = '0' } = process.env;

/** Tests read from the variable `name` which port the server has taken. */
const serve = (name: string, port: string, bundle: string) => ({
  command: `npx tsx local-platform/main.ts --port ${port} --web "${bundle}"`,
  cwd: '..',
  wait: { stdout: new RegExp(`http://localhost:(?<${name}>\\d+)`) },
});

export default defineConfig({
  testDir: '.',
  outputDir: `../.cache/e2e-${E2E_PORT}`,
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
  webServer: [
    serve('APP_PORT', E2E_PORT, WEB_BUNDLE),
    ...(KIT_BUNDLE ? [serve('KIT_PORT', '0', KIT_BUNDLE)] : []),
  ],
});
