import { expect, readPlace, test } from './app';

test.beforeEach(async ({ app, page }) => {
  await app.signIn();
  await app.open('/');
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Workbench');
});

test('the switcher leads to another community, which the next start remembers', async ({
  page,
}) => {
  const makers = page.getByTestId('Makers Loft-community-card');
  const growers = page.getByTestId('Rooftop Growers-community-card');

  await page.getByTestId('community-switcher-button').click();
  await expect(makers).toHaveAttribute('aria-pressed', 'true');
  await growers.click();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Balcony talk');
  await expect(growers).toBeHidden();

  await page.reload();
  await expect(page.getByTestId('post-feed-flatlist')).toContainText('Balcony talk');
  await page.getByTestId('community-switcher-button').click();
  await expect(growers).toHaveAttribute('aria-pressed', 'true');
  await page.getByTestId('done-btn').click();
  await expect(makers).toBeHidden();
});

test('what narrows the lists of a community is left behind with it', async ({ page }) => {
  const open = (tab: string) => page.getByTestId(`tab-${tab}`).filter({ visible: true }).click();
  await open('Courses');
  await page.getByText('Beginners', { exact: true }).click();
  await expect(page.getByText('Glazes without tears').filter({ visible: true })).toBeHidden();
  await open('Members');
  await page.getByRole('button', { name: 'Name', exact: true }).click();
  await page.getByPlaceholder('Enter name...').fill('Ben');
  const members = page.getByTestId('members-directory-flatlist');
  await expect(members).not.toContainText('Chiara Conti');

  const goTo = async (community: string, space: string) => {
    await page.getByTestId('community-switcher-button').click();
    await page.getByTestId(`${community}-community-card`).click();
    await expect(page.getByTestId('post-feed-flatlist')).toContainText(space);
  };
  // The last tab: the bar moves to the side.
  await open('Spaces');
  await goTo('Rooftop Growers', 'Balcony talk');
  await expect(page.getByTestId('tab-Feed').filter({ visible: true })).toBeInViewport({ ratio: 1 });
  await open('Members');
  await expect(members).toContainText('Otto Brandt');
  await goTo('Makers Loft', 'Workbench');
  await open('Courses');
  await expect(page.getByText('Glazes without tears').filter({ visible: true })).toBeVisible();
});

test('a community shows a dot for as long as something in it is unread', async ({ app, page }) => {
  const badge = page.getByTestId('Rooftop Growers-community-card').getByTestId('badge');
  await page.getByTestId('community-switcher-button').click();
  await expect(badge).toBeVisible();
  await page.getByTestId('done-btn').click();
  await app.world.as(
    'ana@kovalo.example',
    'POST',
    '/v3/community/2/notifications/mark_all_as_read',
  );
  // Requests within two seconds share one answer.
  await expect(async () => {
    await page.getByTestId('community-switcher-button').click();
    await expect(page.getByTestId('Rooftop Growers-community-card')).toBeVisible();
    const isRead = await expect(badge)
      .toBeHidden({ timeout: 1000 })
      .then(
        () => true,
        () => false,
      );
    await page.getByTestId('done-btn').click();
    await expect(page.getByTestId('done-btn')).toBeHidden();
    expect(isRead).toBe(true);
  }).toPass();
});

test('the avatar leads to the own profile', async ({ page }) => {
  await page.getByRole('button', { name: 'Profile Image' }).first().click();
  await expect.poll(() => readPlace(page)).toBe('makers MemberScreen');
});

test('who is kept out of a community, or cannot reach it, goes on to another or asks again', async ({
  app,
  page,
}) => {
  const body = { message: 'Profile has been deactivated' };
  for (const path of ['/communities/1/', '/community/1/']) {
    await app.world.control('fail', { path, status: 403, body });
  }
  await page.reload();
  await expect(page.getByText('your account was deactivated')).toBeVisible();
  await expect(page.getByText(body.message)).toBeHidden();

  await app.world.control('fail', { path: '/communities/2/community_member', status: 500 });
  await page.getByRole('button', { name: 'Switch community' }).click();
  await page.getByTestId('Rooftop Growers-community-card').click();
  await expect(page.getByText('Community not available')).toBeHidden();
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await app.world.control('recover', {});
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.poll(() => readPlace(page)).toBe('growers Home');
});
