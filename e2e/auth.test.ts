import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { version } from '../package.json';
import { ANA, expect, readPlace, test } from './app';

const alert = (page: Page) => page.getByRole('alertdialog');

async function askForCode(page: Page, email: string) {
  // The screens beneath stay in the page.
  await page.getByTestId('input-email').filter({ visible: true }).fill(email);
  await page.getByTestId('button-continue').filter({ visible: true }).click();
}

async function typeNewestCode(page: Page, world: WorldClient, email: string) {
  await page.getByTestId('code-input').waitFor();
  const { code } = await world.control('code', { email });
  await page.keyboard.type(code);
}

const expectSignedIn = (page: Page) =>
  expect.poll(() => readPlace(page).catch(() => '')).toBe('makers Home');

const requestsTo = async (world: WorldClient, path: string) => {
  const { requests } = await world.control('received', {});
  return requests.filter((request) => request.path.includes(path));
};

test('an unknown address is refused and stays in its field', async ({ app, page }) => {
  await app.open('/');
  await askForCode(page, 'nobody@kovalo.example');
  await expect(alert(page)).toContainText('This email does not have a community account');
  await alert(page).getByRole('button').click();
  await expect(page.getByTestId('input-email')).toHaveValue('nobody@kovalo.example');
});

test('a wrong code, one resend, the right code', async ({ app, page }) => {
  await app.open('/');
  await askForCode(page, ANA);
  await page.getByTestId('code-input').waitFor();
  await page.keyboard.type('00000');
  expect(await requestsTo(app.world, 'get_api_key')).toHaveLength(0);
  await page.keyboard.type('x');
  await expect(alert(page)).toContainText('Invalid credentials');
  await alert(page).getByRole('button').click();
  await expect(page.getByTestId('code-input')).toHaveValue('');

  const resend = page.getByTestId('resend-code-button');
  await app.world.control('fail', { path: 'send_otp_code', status: 500, times: 1 });
  await resend.click();
  await alert(page).getByRole('button').click();
  await expect(resend).toHaveText('Resend code');
  await resend.click();
  await expect(resend).toHaveText('Code resent!');
  await resend.click({ force: true });
  expect(await requestsTo(app.world, 'send_otp_code')).toHaveLength(3);

  await page.getByTestId('code-input').click();
  const { code } = await app.world.control('code', { email: ANA });
  // As the mail shows it.
  await page.keyboard.insertText(`${code.slice(0, 3)} ${code.slice(3)}`);
  await expectSignedIn(page);
  const login = (await requestsTo(app.world, 'get_api_key')).at(-1);
  expect(login?.headers['app-version']).toBe('3.38.0');
});

for (const [answer, fault] of [
  ['no answer', { cuts: true }],
  ['an answer of a platform that is down', { status: 503 }],
  ['an empty answer', { status: 200, body: {} }],
] as const) {
  test(`${answer} to a code never looks like a sign-in`, async ({ app, page }) => {
    await app.open('/');
    await askForCode(page, ANA);
    await page.getByTestId('code-input').waitFor();
    await app.world.control('fail', { path: 'get_api_key', ...fault });
    await typeNewestCode(page, app.world, ANA);
    await expect(alert(page)).toBeVisible();
    while (await alert(page).isVisible()) await alert(page).getByRole('button').click();
    await expect(page.getByTestId('code-input')).toHaveValue('');
    await page.reload();
    await expect(page.getByTestId('input-email')).toBeVisible();
  });
}

test('somebody invited completes the profile, confirms the address and is in', async ({
  app,
  page,
}) => {
  const email = 'invited@kovalo.example';
  await app.open('/');
  await askForCode(page, email);
  const profile = page.frameLocator('iframe');
  await expect(profile.getByLabel('E-mail')).toHaveValue(email);
  await profile.getByLabel('Name').fill('Iris Invited');
  await profile.getByRole('button', { name: 'Save' }).click();

  await expect(page.getByText('Confirm your email')).toBeVisible();
  await askForCode(page, email);
  await typeNewestCode(page, app.world, email);
  await expectSignedIn(page);
});

test.describe('in the app of one community', () => {
  test.use({ branded: true });

  test('the pages of the community come first, once', async ({ app, page }) => {
    await app.open('/');
    const next = page.getByRole('button', { name: /next|let’s go/i });
    await expect(page.getByText('Make things, meet people')).toBeVisible();
    const { requests } = await app.world.control('received', {});
    const asked = requests.find(({ path }) => path.includes('onboarding_settings'));
    expect(asked?.headers).toMatchObject({ 'app-language': 'en', 'app-version': version });
    await next.dblclick();
    await expect(page.getByText('Learn by doing')).toBeVisible();
    await next.click();
    await expect(page.getByText('Come to a Loft night')).toBeVisible();
    await next.click();
    await expect(page.getByTestId('button-log-in')).toBeVisible();

    await page.reload();
    await expect(page.getByTestId('button-log-in')).toBeVisible();
    await expect(page.getByText('Make things, meet people')).toHaveCount(0);
  });

  test('closing the pages early counts as having seen them', async ({ app, page }) => {
    await app.open('/');
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByTestId('button-log-in')).toBeVisible();
    await page.reload();
    await expect(page.getByTestId('button-log-in')).toBeVisible();
  });

  test('a new account leads to its first code and into the app', async ({ app, page }) => {
    const signup = await openSignup(page, app.open);
    await signup.getByLabel('Name').fill('Nina New');
    await signup.getByLabel('E-mail').fill('nina@example.org');
    await signup.getByRole('button', { name: 'Sign up' }).click();
    await typeNewestCode(page, app.world, 'nina@example.org');
    await expectSignedIn(page);
  });

  test('the registration page sends members back to the sign-in', async ({ app, page }) => {
    const signup = await openSignup(page, app.open);
    await expect(signup.getByText('Been here before?')).toBeHidden();
    await signup.getByLabel('Name').fill('Ana Duarte');
    await signup.getByLabel('E-mail').fill(ANA);
    await signup.getByRole('button', { name: 'Sign up' }).click();
    const link = signup.locator('#existing-account-error-link:not([href])');
    await link.click();
    await expect(page.getByTestId('button-log-in')).toBeVisible();
    await expect(page.getByText('Confirm your email')).toBeHidden();
  });

  test('a page without an origin can register nobody', async ({ app, page }) => {
    const signup = await openSignup(page, app.open);
    await signup.getByLabel('Name').waitFor();
    const message = `{ kovaloWebView: true, url: location.href, text: '{"email":"${ANA}"}' }`;
    const script = `parent.postMessage(${message}, '*'); document.title = 'sent'`;
    const [, frame] = page.frames();
    await frame!.evaluate((html) => {
      window.location.href = `data:text/html,${encodeURIComponent(html)}`;
    }, `<script>${script}</script>`);
    await expect.poll(() => frame!.title().catch(() => '')).toBe('sent');
    await page.waitForTimeout(300);
    expect(await requestsTo(app.world, 'send_otp_code')).toHaveLength(0);
  });

  test('an end of the registration leaves the way to sign in', async ({ app, page }) => {
    // The answer comes late, and without the field that allows registration.
    const fault = { path: 'branded_mobile_app', delay: 5000, status: 200, body: {} };
    await app.world.control('fail', fault);
    await app.open('/');
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByTestId('button-log-in')).toBeVisible();
    await expect(page.getByTestId('input-email')).toBeVisible();
  });
});

async function openSignup(page: Page, open: (path: string) => Promise<void>) {
  await open('/');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByTestId('button-sign-up').click();
  return page.frameLocator('iframe');
}
