// Takes pictures of the app's screens and of the kit page's sections, in light and dark, and saves
// them to shots/. A new screen is one more line in the list below.
import { mkdirSync, rmSync } from 'node:fs';

import { findBrowser } from './lib/browser.mjs';
import { bundle } from './lib/build.mjs';
import { installDependencies } from './lib/install.mjs';
import { checkOptions } from './lib/options.mjs';
import { servePlatform } from './lib/platform.mjs';
import { root } from './lib/run.mjs';

/** A count may follow the name, or how far one is. */
const tab = (name) => `role=tab[name=/^${name}/]`;
const button = (name) => `role=button[name=/^${name}/]`;

const PROFILE = button('Profile Image');

/** The picture's name, the address, and what to press there, one after the other. */
const screens = [
  ['home', '/'],
  ['home-courses', '/', 'data-testid=tab-Courses'],
  ['home-events', '/', 'data-testid=tab-Events'],
  ['home-members', '/', 'data-testid=tab-Members'],
  ['home-leaderboard', '/', 'data-testid=tab-Leaderboard'],
  ['home-spaces', '/', 'data-testid=tab-Spaces'],
  ['community-switcher', '/', 'data-testid=community-switcher-button'],
  ['search', '/', tab('Search')],
  ['create', '/', tab('New Post')],
  ['image-post', '/', tab('New Post'), 'text=Create an image post'],
  ['go-live', '/', tab('New Post'), 'text="Go Live"'],
  ['live-room', '/', tab('New Post'), 'text="Go Live"', 'text=Start a live room'],
  ['new-post', '/', tab('New Post'), 'text=Create a post'],
  ['notifications', '/', tab('Notifications')],
  ['leaderboard', '/', 'text=Leaderboard'],
  ['notification-settings', '/', tab('Notifications'), button('Notification settings')],
  ['messages', '/', tab('Messages')],
  ['profile', '/', PROFILE],
  ['edit-profile', '/', PROFILE, button('Edit profile')],
  ['profile-level', '/', PROFILE, button('gamification-level')],
  ['profile-posts', '/', PROFILE, button('Posts')],
  ['support', '/', PROFILE, 'data-testid=contact-us'],
  ['space', '/c/workbench'],
  ['comment', '/c/workbench/steam-box-second-attempt#comment_wrapper_30017'],
  ['space-cards', '/c/field-notes'],
  ['space-images', '/c/show-your-work'],
  ['space-events', '/c/loft-nights'],
  ['members', '/c/who-is-who'],
  ['space-details', '/c/who-is-who', button('Who is who Details')],
  ['post', '/c/workbench/beatrice-opened-this-morning'],
  ['event', '/c/loft-nights/bind-your-first-book'],
  ['chat-space', '/c/coffee-corner'],
  ['chat-room', '/', tab('Messages'), 'text=Back office'],
  ['chat-details', '/', tab('Messages'), 'text=Roof repair crew', '[aria-label="Chat Options"]'],
  ['new-chat', '/', tab('Messages'), 'role=button[name="New Message"]'],
  ['chat-thread', '/c/coffee-corner', 'text=5 replies'],
  ['course', '/c/your-first-chair'],
  ['lesson', '/c/your-first-chair', button('The cutting list')],
  ['lesson-video', '/c/your-first-chair', button('Splitting straight')],
  ['lesson-quiz', '/c/your-first-chair', button('Check yourself')],
  ['quiz-question', '/c/your-first-chair', button('Check yourself'), button('Start quiz')],
  ['lesson-locked', '/c/your-first-chair', button('Carving for a real person')],
];

const EMAIL = 'ana@kovalo.example';
const APP_PORT = 4411;
const KIT_PORT = 4412;
const THEMES = ['light', 'dark'];

/** Runs in the page: whether all that can be seen has come. */
function isLoaded() {
  const signs = '#splash, [data-testid="skeleton"], [role="progressbar"][aria-label="Loading"]';
  // The kit page shows such signs for themselves.
  const isWaiting = (sign) =>
    !sign.closest('#kit-sections') && sign.checkVisibility({ visibilityProperty: true });
  return (
    ![...document.querySelectorAll(signs)].some(isWaiting) &&
    [...document.images].every((picture) => picture.complete)
  );
}

async function settle(page) {
  // A video that waits to be played may hold its connection for ever.
  await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
  do {
    await page.waitForFunction(isLoaded);
    // What has come fades or glides in, and may then ask for more.
    await page.waitForTimeout(800);
  } while (!(await page.evaluate(isLoaded)));
}

async function takePicture(page, theme, name) {
  await settle(page);
  await page.screenshot({ path: `${root}shots/${name}-${theme}.png` });
  console.log(`shots/${name}-${theme}.png`);
}

async function signIn(page, theme) {
  await takePicture(page, theme, 'sign-in');
  await page.getByTestId('input-email').fill(EMAIL);
  await page.getByTestId('button-continue').click();
  await page.getByTestId('code-input').waitFor();
  await takePicture(page, theme, 'code');
  const { code } = await page.evaluate(async (email) => {
    const headers = { 'Content-Type': 'application/json' };
    const body = JSON.stringify({ email });
    return (await fetch('/control/code', { method: 'POST', headers, body })).json();
  }, EMAIL);
  await page.getByTestId('code-input').fill(code);
  await page.getByRole('tab').first().waitFor();
}

async function showScreens(page, theme) {
  // Each theme has a platform of its own: what one reads stays unread in the other.
  const origin = `http://${theme}.localhost:${APP_PORT}`;
  await page.goto(origin);
  await signIn(page, theme);
  for (const [name, address, ...presses] of screens) {
    await page.goto(origin + address);
    for (const selector of presses) await page.click(selector);
    await takePicture(page, theme, name);
  }
}

/** Doubles the text as a phone's setting does, also of what is drawn later. */
function doubleText() {
  const grown = new WeakSet();
  const grow = () => {
    const texts = [...document.querySelectorAll('[dir="auto"], [dir="auto"] span, input, textarea')]
      .filter((text) => !grown.has(text))
      // Initials keep their size: they are part of a picture.
      .filter((text) => !text.closest('[aria-label="Profile Image"]'))
      .map((text) => ({ text, ...pick(getComputedStyle(text)) }));
    for (const { text, fontSize, lineHeight } of texts) {
      grown.add(text);
      const growth = Math.min(2, text.closest('[data-growth]')?.dataset.growth ?? 2);
      text.style.fontSize = `${growth * parseFloat(fontSize)}px`;
      if (lineHeight !== 'normal') text.style.lineHeight = `${growth * parseFloat(lineHeight)}px`;
    }
  };
  const pick = ({ fontSize, lineHeight }) => ({ fontSize, lineHeight });
  new MutationObserver(grow).observe(document, { childList: true, subtree: true });
}

async function showKit(page, theme, look = '') {
  const address = `http://localhost:${KIT_PORT}/?theme=${theme}`;
  const sections = page.locator('#kit-sections > *');
  await page.goto(address);
  await sections.first().waitFor();
  for (const text of await sections.allInnerTexts()) {
    const [name] = text.split('\n');
    await page.goto(`${address}&section=${name}`);
    // Below its name a section shows what it has once that is loaded.
    await sections.locator('> :nth-child(2)').first().waitFor();
    await settle(page);
    const { height } = await page.locator('#kit-sections').boundingBox();
    await page.setViewportSize({ ...page.viewportSize(), height: Math.ceil(height) });
    await takePicture(page, theme, `kit${look}-${name}`);
  }
}

checkOptions('npm run shots');
await installDependencies();
const { chromium } = await import('@playwright/test');
console.log('Building the app…');
const app = await bundle('web');
const kit = await bundle('web', { APP_ENTRY: 'kit' });
const stops = await Promise.all([servePlatform(APP_PORT, app), servePlatform(KIT_PORT, kit)]);
const browser = await chromium.launch({ executablePath: await findBrowser() });
rmSync(`${root}shots`, { recursive: true, force: true });
mkdirSync(`${root}shots`);

async function open(theme, width = 393) {
  const page = await browser.newPage({ viewport: { width, height: 852 }, colorScheme: theme });
  // A busy machine takes its time.
  page.setDefaultTimeout(300_000);
  return page;
}

async function showKitInOtherSizes() {
  await showKit(await open('light', 900), 'light', '-wide');
  const page = await open('light');
  await page.addInitScript(doubleText);
  // What leaves room for larger texts asks the device for their scale.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const body = (await response.text())
      .replaceAll('fontScale:1,', 'fontScale:2,')
      // Browsers don't know the largest growth of a text: it is handed to the function above.
      .replace(/maxFontSizeMultiplier:([\w$.]+)/g, 'dataSet:{growth:$1}');
    await route.fulfill({ response, body });
  });
  await showKit(page, 'light', '-large-text');
}

try {
  await Promise.all([
    ...THEMES.map(async (theme) => showScreens(await open(theme), theme)),
    ...THEMES.map(async (theme) => showKit(await open(theme), theme)),
    showKitInOtherSizes(),
  ]);
  console.log('The pictures are in shots/.');
} finally {
  await browser.close();
  stops.forEach((stop) => stop());
}
