import type { Page } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA, expect, readPlace, test } from './app';
import { BEN } from './chat';
import { goBack } from './goBack';
import { smallGif } from './smallGif';

const BEN_ID = 10002;

const alert = (page: Page) => page.getByRole('alertdialog');
/** It also says how many there are. */
const row = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}, `) })
    .filter({ visible: true })
    .last();

const fullName = (page: Page) => page.getByLabel('Full Name').filter({ visible: true });

const openOwnPage = async (page: Page) => {
  await page.getByRole('button', { name: 'Profile Image' }).first().click();
  await expect(fullName(page)).toBeVisible();
};

const findRequests = async (world: WorldClient, path: string, method = 'POST') =>
  (await world.control('received', {})).requests.filter(
    (request) => request.path.includes(path) && request.method === method,
  );

/** What can go wrong with a write. */
const faults = [
  ['an outage', { status: 503 }],
  ['a refusal', { status: 422, body: { message: 'Not today.' } }],
  ['a broken answer', { status: 200, body: '<html>' }],
  ['no answer', { cuts: true }],
] as const;

test('the own page leads to everything that the member has written and joined', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  await openOwnPage(page);
  await expect(page.getByLabel('Email')).toHaveText(ANA);
  await expect(page.getByText('Here for')).toBeVisible();

  await row(page, 'Posts').click();
  await expect(page.getByText('The big saw is out until Thursday').last()).toBeVisible();
  await goBack(page);

  const written = Number((await row(page, 'Comments').textContent())?.replace(/\D/g, ''));
  await row(page, 'Comments').click();
  const comment = page.getByLabel('Comment Card').filter({ hasText: 'Can we see the friends?' });
  await comment.getByRole('button', { name: 'Comment Options' }).click();
  await page.getByText('Bookmark comment').click();
  await expect(page.getByText('Saved to bookmarks')).toBeVisible();
  await comment.getByRole('button', { name: 'Comment Options' }).click();
  await expect(page.getByText('Remove bookmark')).toBeVisible();
  await page.getByText('Cancel', { exact: true }).click();
  await comment.getByText('Beatrice opened this morning').click();
  await expect.poll(() => readPlace(page)).toBe('makers SingleCommentScreen');
  await comment.last().getByRole('button', { name: 'Comment Options' }).click();
  await page.getByText('Delete comment').click();
  await page.getByText('Delete comment').filter({ visible: true }).last().click();
  await expect.poll(() => readPlace(page)).toBe('makers AccountCommentListScreen');
  await expect(comment).toHaveCount(0);
  await goBack(page);
  await expect(row(page, 'Comments')).toContainText(String(written - 1));

  await row(page, 'Spaces').click();
  await page.getByText('Your first chair').filter({ visible: true }).last().click();
  await expect.poll(() => readPlace(page)).toBe('makers CourseScreen');
});

test('a new level is celebrated once the ring has shown it', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await openOwnPage(page);
  const level = () => page.evaluate(() => window.localStorage.getItem('current-level'));
  await expect.poll(level).toBe('"1"');
  await goBack(page);

  const own = '/v3/communities/1/community_members/10001/public_profile';
  const profile = await app.world.as<{ gamification_stats: object }>(ANA, 'GET', own);
  const gamification_stats = { ...profile.gamification_stats, current_level: 2 };
  await app.world.control('fail', {
    path: own,
    status: 200,
    body: { ...profile, gamification_stats },
  });
  await page.reload();
  await openOwnPage(page);
  await expect(page.getByTestId('level-up-animation')).toBeVisible();
  expect(await level()).toBe('"2"');
  await expect(page.getByTestId('level-up-animation')).toBeHidden();
});

test("another member's page offers a chat, and what only they may see stays away", async ({
  app,
  page,
}) => {
  await app.signIn('dev@kovalo.example');
  await app.open(`/u/${BEN_ID}`);
  await expect(fullName(page)).toHaveText('Ben Okafor');
  await expect(page.getByLabel('Email')).toBeHidden();
  await expect(page.getByText('Bookmarks')).toBeHidden();
  await expect(page.getByLabel('Settings Gear Icon')).toBeHidden();

  await app.world.control('fail', { method: 'POST', path: '/messages', status: 422, times: 1 });
  await page.getByTestId('message-button').click();
  await expect(page.getByText('Request failed.')).toBeVisible();
  await page.getByTestId('message-button').click();
  await expect.poll(() => readPlace(page)).toBe('makers ChatRoomScreen');
});

const signInByCode = async (page: Page, world: WorldClient, email: string) => {
  await page.getByTestId('input-email').fill(email);
  await page.getByTestId('button-continue').click();
  await page.getByTestId('code-input').waitFor();
  await page.keyboard.type((await world.control('code', { email })).code);
  await expect.poll(() => readPlace(page).catch(() => '')).toBe('makers Home');
};

test('a draft outlives a session that the platform has ended, but only for its member', async ({
  app,
  page,
}) => {
  const readDraft = () => page.evaluate(() => window.localStorage.getItem('draft'));
  const endSession = async () => {
    await app.world.control('fail', { path: '/v1/me', status: 401 });
    await page.reload();
    await expect(page.getByTestId('input-email')).toBeVisible();
    await app.world.control('recover', {});
  };
  await app.open('/');
  await signInByCode(page, app.world, ANA);
  await page.evaluate(() => window.localStorage.setItem('draft', '"A secret of mine"'));
  await endSession();
  await signInByCode(page, app.world, ANA);
  expect(await readDraft()).toBe('"A secret of mine"');

  await endSession();
  await signInByCode(page, app.world, BEN);
  await openOwnPage(page);
  await expect(fullName(page)).toHaveText('Ben Okafor');
  expect(await readDraft()).toBeNull();
});

test('a session that ends while the member writes leads to the sign-in, and the words wait', async ({
  app,
  page,
}) => {
  const comment = page.frameLocator('iframe').first().locator('#content[contenteditable]');
  const openPost = () => page.getByText('Steam box, second attempt').first().click();
  await app.open('/');
  await signInByCode(page, app.world, ANA);
  await openPost();
  await comment.click();
  await page.keyboard.type('A long and careful answer');
  await app.world.control('fail', { path: '/api/mobile/', status: 401 });
  // A read in the background may meet the end of the session first, and close the post.
  const send = page.getByRole('button', { name: 'Send Comment' });
  await send.click({ timeout: 3000 }).catch(() => {});
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId('input-email')).toBeVisible();

  await app.world.control('recover', {});
  await signInByCode(page, app.world, ANA);
  await openPost();
  const words = 'A long and careful answer';
  const unsent = page.getByText(new RegExp(`^(Not sent|May not have arrived).*${words}`));
  const count = async () => (await unsent.count()) + (await comment.getByText(words).count());
  await expect.poll(count).toBe(1);
});

test('signing out leaves nothing behind for the next member', async ({ app, page, context }) => {
  const { world } = app;
  const signIn = (email: string) => signInByCode(page, world, email);
  const readEverything = async () => {
    const stored = await page.evaluate(async () => ({
      local: { ...window.localStorage },
      session: { ...window.sessionStorage },
      databases: await window.indexedDB.databases(),
      caches: await window.caches?.keys(),
    }));
    return JSON.stringify([stored, await context.cookies()]);
  };

  await app.open('/');
  await signIn(ANA);
  await page.evaluate(() => window.localStorage.setItem('draft', '"A secret of mine"'));
  // A page that is left by any other way than its own keeps its session.
  await app.open('/live/evening-session');
  const livePage = page.frameLocator('iframe').locator('body');
  await expect(livePage).toContainText('Signed in as Ana Duarte');
  await livePage.evaluate(() => window.localStorage.setItem('draft', 'Written in a page'));
  await app.open('/');
  await openOwnPage(page);
  const signedIn = await readEverything();
  for (const trace of [ANA, 'A secret of mine', 'kovalo_session']) {
    expect(signedIn).toContain(trace);
  }

  await page.getByLabel('Settings Gear Icon').click();
  await page.getByText('Sign out').click();
  await expect(page.getByTestId('input-email')).toBeVisible();
  const [logout] = await findRequests(world, '/logout');
  expect(logout?.headers.authorization).toBeTruthy();
  const token = String(logout?.headers.authorization).slice('Token '.length);
  const traces = [ANA, 'A secret of mine', 'kovalo_session', token];
  const signedOut = await readEverything();
  // Ana's name is looked for only now: the next member may know her, and find her name again.
  for (const trace of [...traces, 'Ana Duarte']) expect(signedOut).not.toContain(trace);

  await signIn(BEN);
  const ofBen = await readEverything();
  expect(ofBen).toContain(BEN);
  for (const trace of traces) expect(ofBen).not.toContain(trace);
  await openOwnPage(page);
  await expect(fullName(page)).toHaveText('Ben Okafor');
  await app.open('/live/evening-session');
  await expect(livePage).toContainText('Signed in as Ben Okafor');
  expect(await livePage.evaluate(() => window.localStorage.getItem('draft'))).toBeNull();
});

test('what a member leaves who signs out without a network ends with the next connection', async ({
  app,
  page,
}) => {
  const { world } = app;
  await app.open('/');
  await signInByCode(page, world, ANA);
  await openOwnPage(page);
  await world.control('fail', { path: '/logout', cuts: true });
  await page.getByLabel('Settings Gear Icon').click();
  await page.getByText('Sign out').click();
  await expect(page.getByTestId('input-email')).toBeVisible();
  const readTraces = () => page.evaluate(() => localStorage.getItem('secure:former-member'));
  expect(await readTraces()).toBeTruthy();

  await world.control('recover', {});
  await world.control('forget-received', {});
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect.poll(() => findRequests(world, '/logout')).toHaveLength(1);
  await expect.poll(readTraces).toBeNull();
});

test('signing out names what would be lost, and asks', async ({ app, page }) => {
  await app.open('/');
  await signInByCode(page, app.world, ANA);
  await openOwnPage(page);
  await page.getByTestId('contact-us').click();
  await page.getByLabel('What did you find?').fill('A button that');
  await goBack(page);

  const signOut = async () => {
    await page.getByLabel('Settings Gear Icon').click();
    await page.getByText('Sign out', { exact: true }).click();
    await expect(page.getByText('haven’t finished: 1 support request.')).toBeVisible();
  };
  await signOut();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(fullName(page)).toBeVisible();
  await signOut();
  await page
    .getByRole('button', { name: 'Sign out', exact: true })
    .filter({ visible: true })
    .last()
    .click();
  await expect(page.getByTestId('input-email')).toBeVisible();
});

test('the support gets the message with its picture, whatever went wrong before', async ({
  app,
  page,
}) => {
  await app.signIn();
  await app.open('/');
  await openOwnPage(page);
  await page.getByTestId('contact-us').click();
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await expect(send).toBeDisabled();

  const choose = async (label: string, option: string) => {
    await page.getByRole('button', { name: label }).click();
    await page.getByRole('menuitemcheckbox', { name: option }).click();
  };
  await choose('What do you need help with?', 'Report a bug');
  await choose('What is your message about?', 'Courses');
  const text = page.getByLabel('What did you find?');
  await text.fill('The lesson hums.');

  const attach = async (...names: string[]) => {
    const choosing = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Add attachment' }).click();
    const files = names.map((name) => ({ name, mimeType: 'image/gif', buffer: smallGif }));
    await (await choosing).setFiles(files);
  };
  await attach('one.gif', 'two.gif');
  const remove = page.getByRole('button', { name: 'Remove Attachment' });
  await expect(remove).toHaveCount(2);
  await expect(send).toBeEnabled();
  await remove.first().click();

  for (const [name, fault] of faults) {
    await test.step(name, async () => {
      await app.world.control('fail', { path: '/support_tickets', ...fault });
      await send.click();
      await alert(page).getByRole('button').click();
      await expect(send).toBeEnabled();
      await app.world.control('recover', {});
      await expect(text).toHaveValue('The lesson hums.');
    });
  }
  // The form keeps its text when the member leaves it.
  await app.open('/');
  await openOwnPage(page);
  await page.getByTestId('contact-us').click();
  await expect(remove).toHaveCount(1);
  await send.click();
  await expect(page.getByText('Message sent successfully')).toBeVisible();
  await expect(fullName(page)).toBeVisible();

  const [ticket] = (await findRequests(app.world, '/support_tickets')).slice(-1);
  expect(ticket?.body).toMatchObject({
    type: 'bug',
    area: 'courses',
    text: 'The lesson hums.',
    app_name: 'Kovalo',
    app_version: 'LATEST',
    isImportant: false,
    // The id of the picture which was taken out again is not among them.
    attachment_signed_ids: [expect.any(String)],
  });
});

test('people are invited once all addresses are right', async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await openOwnPage(page);
  await page.getByLabel('Settings Gear Icon').click();
  await page.getByText('Invite members').click();
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const emails = page.getByPlaceholder('Enter emails...');

  await emails.fill('eva@new.example, nobody');
  await send.click();
  await expect(page.getByText('Please enter valid emails')).toBeVisible();
  expect(await findRequests(app.world, 'bulk_invitations')).toHaveLength(0);

  await emails.fill('eva@new.example , leo@new.example');
  // Left on, it would make the next people administrators unnoticed.
  const privileges = page.getByRole('switch').last();
  await privileges.click();
  await expect(privileges).toBeChecked();
  await goBack(page);
  await page.getByLabel('Settings Gear Icon').click();
  await page.getByText('Invite members').click();
  await expect(emails).toHaveValue('eva@new.example , leo@new.example');
  await expect(privileges).not.toBeChecked();
  for (const [name, fault] of faults) {
    await test.step(name, async () => {
      await app.world.control('fail', { path: 'bulk_invitations', ...fault });
      await send.click();
      await alert(page).getByRole('button').click();
      await app.world.control('recover', {});
      await expect(emails).toHaveValue('eva@new.example , leo@new.example');
    });
  }
  await page.getByText('Tap to add tags').click();
  await page.getByText('Mentor').click();
  await page.keyboard.press('Escape');
  await send.click();
  await expect(page.getByText('Invites sent')).toBeVisible();
  expect((await findRequests(app.world, 'bulk_invitations')).at(-1)?.body).toEqual({
    community_members: [{ email: 'eva@new.example' }, { email: 'leo@new.example' }],
    notify_in_email: true,
    give_admin_privileges: false,
    member_tag_ids: [expect.any(Number)],
  });
});

test('a form that is left on its way is found there, until it has arrived', async ({
  app,
  page,
}) => {
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const choose = async (label: string, option: string) => {
    await page.getByRole('button', { name: label }).click();
    await page.getByRole('menuitemcheckbox', { name: option }).click();
  };
  const forms = [
    {
      path: '/support_tickets',
      open: () => page.getByTestId('contact-us').click(),
      field: page.getByLabel('What did you find?'),
      words: 'The lesson hums.',
      success: 'Message sent successfully',
      async fill() {
        await choose('What do you need help with?', 'Report a bug');
        await choose('What is your message about?', 'Courses');
      },
    },
    {
      path: 'bulk_invitations',
      async open() {
        await page.getByLabel('Settings Gear Icon').click();
        await page.getByText('Invite members').click();
      },
      field: page.getByPlaceholder('Enter emails...'),
      words: 'eva@new.example',
      success: 'Invite sent',
      fill: async () => {},
    },
  ];
  await app.signIn();
  await app.open('/');
  await openOwnPage(page);
  for (const { path, open, field, words, success, fill } of forms) {
    await test.step(path, async () => {
      await open();
      await fill();
      await field.fill(words);
      await app.world.control('fail', { path, delay: 3000 });
      await send.click();
      await goBack(page);
      await expect(field).toHaveCount(0);
      await open();
      await expect(field).toHaveValue(words);
      await expect(field).not.toBeEditable();
      await expect(page.getByText(success)).toBeVisible();
      await expect(field).toHaveValue('');
      await goBack(page);
      expect(await findRequests(app.world, path)).toHaveLength(1);
    });
  }
});

test.describe('in a branded build', () => {
  test.use({ branded: true });

  test('an account is deleted only on the word of the server', async ({ app, page }) => {
    await app.open('/');
    await page.evaluate(
      (token) => window.localStorage.setItem('secure:auth-token', JSON.stringify(token)),
      (await app.world.control('sign-in', { email: ANA })).token,
    );
    await page.reload();
    await openOwnPage(page);
    await page.getByText('Delete account').click();
    const confirm = page.getByRole('button', { name: 'Confirm' });
    for (const [name, fault] of faults) {
      await test.step(name, async () => {
        await app.world.control('fail', { path: '/deactivate', ...fault });
        await confirm.click();
        await alert(page).getByRole('button').click();
        await app.world.control('recover', {});
        await expect(confirm).toBeEnabled();
      });
    }
    // The account is gone, though nobody has said so: another try finds out.
    await app.world.control('fail', { path: '/deactivate', losesAnswer: true, times: 1 });
    await confirm.click();
    await alert(page).getByRole('button').click();
    await confirm.click();
    await expect(page.getByText('Make things, meet people')).toBeVisible();
    expect(await page.evaluate(() => window.localStorage.getItem('secure:auth-token'))).toBeNull();
  });

  test('a member can be reported and blocked', async ({ app, page }) => {
    await app.signIn();
    await app.open(`/u/${BEN_ID}`);
    const report = async () => {
      await page.getByText('Report', { exact: true }).click();
      await expect(page.getByText('Report Ben Okafor to the administrators?')).toBeVisible();
      await page
        .getByRole('button', { name: 'Report', exact: true })
        .filter({ visible: true })
        .last()
        .click();
    };
    await app.world.control('fail', { path: '/flagged_contents', status: 422, times: 1 });
    await report();
    await expect(page.getByText(/Something went wrong|No answer came/).first()).toBeVisible();
    await report();
    await expect(alert(page)).toContainText('User was successfully reported to the admin.');
    await alert(page).getByRole('button').click();
    expect((await findRequests(app.world, '/flagged_contents')).at(-1)?.body).toMatchObject({
      flagged_content: { flagged_contentable_id: BEN_ID, reported_reason_type: 'other' },
    });

    await page.getByText('Block', { exact: true }).click();
    await expect(page.getByText('Unblock', { exact: true })).toBeVisible();
  });
});
