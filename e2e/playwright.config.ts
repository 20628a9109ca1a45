import { defineConfig } from '@playwright/test';

const port = Number(process.env.E2E_PORT ?? 4321);

export default defineConfig({
  testDir: '.',
  outputDir: `../.cache/e2e-${port}`,
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list'], ['json']],
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM },
    viewport: { width: 393, height: 852 },
    locale: 'en-US',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: `npx tsx local-platform/main.ts --port ${port} --web "${process.env.WEB_BUNDLE ?? ''}"`,
    cwd: '..',
    port,
    reuseExistingServer: false,
  },
});
