import { type CDPSession, expect, type Page, test as base } from '@playwright/test';

import { packPage } from '../scripts/lib/packPage.js';

const html = packPage('src/richText/composer/editorPage/page.html');

const chip = (name: string) =>
  `<mention id="mention-1" sgid="s1" name="${name}" style="color: #4262F0">@${name}</mention>&nbsp;`;

/** The page by itself, in place of the app the test listens to it. */
class EditorPage {
  private messages: { type: string; html: string }[] = [];

  constructor(
    readonly page: Page,
    private readonly keyboard: CDPSession,
  ) {}

  async open() {
    await this.page.exposeFunction('tellTest', (text: string) =>
      this.messages.push(JSON.parse(text)),
    );
    await this.page.addInitScript(() =>
      Object.assign(window, {
        ReactNativeWebView: { postMessage: Reflect.get(window, 'tellTest') },
      }),
    );
    await this.page.route('http://editor.localhost/', (route) =>
      route.fulfill({ contentType: 'text/html', body: html }),
    );
    await this.page.goto('http://editor.localhost/');
    await this.page.locator('#content').click();
  }

  run(name: string, ...values: unknown[]) {
    return this.page.evaluate(
      `kovaloPage.${name}(${values.map((value) => JSON.stringify(value))})`,
    );
  }

  /** Puts another text in place of the last one that the app knows. */
  put(text: string, known = this.latest?.html ?? '') {
    return this.run('changeText', known, text, 1);
  }

  get latest() {
    return this.messages.findLast(({ type }) => type === 'content');
  }

  expectHtml(expected: string) {
    return expect.poll(() => this.latest?.html).toBe(expected);
  }

  /** As keyboards of phones do: the word stays open until a blank ends it. */
  async composeWord(word: string) {
    for (let end = 1; end <= word.length; end++) {
      const text = word.slice(0, end);
      const selection = { selectionStart: end, selectionEnd: end };
      await this.keyboard.send('Input.imeSetComposition', { text, ...selection });
    }
  }

  commit(text: string) {
    return this.keyboard.send('Input.insertText', { text });
  }
}

const test = base.extend<{ editor: EditorPage }>({
  async editor({ page, context }, provide) {
    const editor = new EditorPage(page, await context.newCDPSession(page));
    await editor.open();
    await provide(editor);
  },
});

test('what is typed is written as plain markup, and read back the same', async ({
  editor,
  page,
}) => {
  const { keyboard } = page;
  await keyboard.type('Two  blanks, ');
  await keyboard.press('Control+b');
  await keyboard.type('bold');
  await keyboard.press('Control+b');
  await keyboard.press('Enter');
  await keyboard.press('Enter');
  // Pasted texts bring blanks of their own.
  await keyboard.type('<b>\u00a0& co');
  await keyboard.press('Shift+Enter');
  const written =
    '<div>Two&nbsp; blanks,&nbsp;<b>bold</b></div><div><br></div><div>&lt;b&gt; &amp; co<br><br></div>';
  await editor.expectHtml(written);

  await editor.put('');
  await editor.expectHtml('');
  await editor.put(written);
  await editor.expectHtml(written);
  // What the app puts in is nothing to take back.
  await keyboard.press('Control+z');
  await keyboard.type('!');
  await editor.expectHtml(written.replace('<br><br></div>', '<br>!</div>'));
});

test('markup from elsewhere arrives as text, and nothing in it runs', async ({ editor, page }) => {
  const paste = (copied: Record<string, string>) =>
    page.evaluate((data) => {
      const clipboardData = new DataTransfer();
      for (const [type, text] of Object.entries(data)) clipboardData.setData(type, text);
      const event = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true });
      document.getElementById('content')?.dispatchEvent(event);
    }, copied);
  await paste({
    'text/html': '<b onclick="alert(1)">bold</b>',
    'text/plain': '<b>bold</b>\n\nend',
  });
  // A copied picture has no words to put in the place of others.
  await page.keyboard.press('Control+a');
  await paste({ 'text/html': '<img src="x">' });
  await editor.expectHtml('<div>&lt;b&gt;bold&lt;/b&gt;</div><div><br></div><div>end</div>');

  await editor.put(
    '<div onclick="a()">a<script>b()</script><img src="x" onerror="c()"><a href="java\nscript:d()">d</a> <a href="kovalo.org">e</a></div>',
  );
  await editor.expectHtml('<div>ad&nbsp;<a href="kovalo.org">e</a></div>');
});

test('what is copied within the text keeps its links and mentions', async ({ editor, page }) => {
  const mention = '<mention id="2" sgid="s" name="Ben" style="">@Ben</mention>';
  const lines = `<div><a href="https://kovalo.org">Plan</a>&nbsp;${mention}</div><div>for all</div>`;
  await editor.put(lines);
  for (const key of ['Control+a', 'Control+c', 'ArrowRight', 'Enter', 'Control+v']) {
    await page.keyboard.press(key);
  }
  await editor.expectHtml(lines + lines);
});

test('a link takes no selected words away, but for those that are its title', async ({
  editor,
  page,
}) => {
  const link = '<a href="https://kovalo.org">plan</a>';
  for (const [words, written] of [
    ['plan', link],
    ['Our week: ', `Our week:&nbsp;${link}`],
  ] as const) {
    await editor.put(`<div>${words}</div>`);
    await page.keyboard.press('Control+a');
    await editor.run('insertLink', 'plan', 'https://kovalo.org');
    await editor.expectHtml(`<div>${written}</div>`);
  }
});

test('each line begins on the side where its script does', async ({ editor, page }) => {
  await editor.put('<div>אני כאן!</div><div>Here</div>');
  const starts = await page.locator('#content > div').evaluateAll((lines) =>
    lines.map((line) => {
      const range = document.createRange();
      range.selectNodeContents(line);
      const side = line.getBoundingClientRect();
      return range.getBoundingClientRect().right === side.right ? 'right' : 'left';
    }),
  );
  expect(starts).toEqual(['right', 'left']);
});

test.describe('on a phone', () => {
  test.use({
    userAgent:
      'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Mobile Safari/537.36',
    isMobile: true,
    hasTouch: true,
  });

  test('a chip can be put in while a word is open, written behind, and edited', async ({
    editor,
    page,
  }) => {
    await editor.composeWord('Hi');
    await editor.commit('Hi ');
    await editor.commit('@');
    await editor.composeWord('an');
    await editor.expectHtml('<div>Hi @an</div>');

    await editor.run('replaceTyped', '@an', chip('Ann'));
    await editor.composeWord('there');
    await editor.commit('there');
    await editor.expectHtml(`<div>Hi&nbsp;${chip('Ann')}there</div>`);

    for (let letter = 0; letter < 7; letter++) await page.keyboard.press('Backspace');
    await editor.expectHtml(
      `<div>Hi&nbsp;${chip('Ann').replace('Ann<', 'An<').replace('&nbsp;', '')}</div>`,
    );
    await editor.run('changeStep', editor.latest?.html, '<div>Hi @</div>', 1);
    await editor.composeWord('be');
    await editor.expectHtml('<div>Hi @be</div>');
  });

  test('Enter right behind Backspace brings no letter back', async ({ editor, page }) => {
    await editor.composeWord('word');
    await editor.commit('word');
    await Promise.all([page.keyboard.press('Backspace'), page.keyboard.press('Enter')]);
    await editor.composeWord('next');
    await editor.expectHtml('<div>wor</div><div>next</div>');
  });
});

test('only the word that was typed for a chip gives way to it, and writing goes on there', async ({
  editor,
  page,
}) => {
  await page.keyboard.type('To me@kovalo.org or @, thanks');
  for (let letter = 0; letter < 8; letter++) await page.keyboard.press('ArrowLeft');
  await editor.run('replaceTyped', '@', chip('Ann'));
  await page.keyboard.type('too');
  await editor.expectHtml(`<div>To me@kovalo.org or&nbsp;${chip('Ann')}too, thanks</div>`);
});

test('the button of a search starts a word of its own', async ({ editor, page }) => {
  await page.keyboard.type('Thanks');
  await editor.run('insertText', '@');
  await editor.expectHtml('<div>Thanks @</div>');
  await page.keyboard.type(' and ');
  await editor.run('insertText', '@');
  await editor.expectHtml('<div>Thanks @ and @</div>');
  await page.keyboard.type(' (');
  await editor.run('insertText', '#');
  await editor.expectHtml('<div>Thanks @ and @ (#</div>');
});

test('nothing is typed into a name: a tap leads behind it, an arrow key across, and a part is all', async ({
  editor,
  page,
}) => {
  const shown = `<div>Hi&nbsp;${chip('Ben')}</div>`;
  for (const [keys, left] of [
    [[], shown.replace('&nbsp;</div>', '&nbsp;yes</div>')],
    [['End', 'ArrowLeft', 'ArrowLeft'], shown.replace('Hi&nbsp;<', 'Hi yes<')],
    [['End', 'ArrowLeft', 'Shift+ArrowLeft'], '<div>Hi yes&nbsp;</div>'],
    // Back again: only the letter in front of the name is selected.
    [
      ['Home', 'ArrowRight', 'ArrowRight', ...Array(2).fill('Shift+ArrowRight'), 'Shift+ArrowLeft'],
      shown.replace('Hi&nbsp;<', 'Hiyes<'),
    ],
    ['a double tap', '<div>Hi yes&nbsp;</div>'],
  ] as const) {
    await editor.put('');
    await editor.put(shown);
    if (keys === 'a double tap') await page.getByText('@Ben').dblclick();
    else await page.getByText('@Ben').click();
    for (const key of keys === 'a double tap' ? [] : keys) await page.keyboard.press(key);
    // The browser tells of a selection a moment later.
    await page.waitForTimeout(100);
    await page.keyboard.insertText('yes');
    await editor.expectHtml(left);
  }
});

test('an edited chip is opened where it stands by now', async ({ editor, page }) => {
  const shown = `<div>Hi&nbsp;${chip('Ben')}</div>`;
  const known = shown.replace('@Ben<', '@Be<');
  // What the member does until the page hears of it, beginning behind the chip.
  for (const [keys, left] of [
    [[], '<div>Hi @!&nbsp;</div>'],
    [['Backspace', 'Backspace'], '<div>Hi @!&nbsp;</div>'],
    [[',', ' '], '<div>Hi @, !&nbsp;</div>'],
    // All of the name, and the blank before it.
    [Array(4).fill('Backspace'), '<div>Hi!&nbsp;</div>'],
  ] as const) {
    await editor.put('');
    await editor.put(shown);
    for (const key of ['ArrowLeft', 'Backspace', ...keys]) await page.keyboard.press(key);
    await editor.run('changeStep', known, '<div>Hi @&nbsp;</div>', 2);
    await page.keyboard.type('!');
    await editor.expectHtml(left);
  }
});

test('what the app puts in takes away none of the letters that it has not heard of', async ({
  editor,
  page,
}) => {
  const greeting = `<div>${chip('Ben')}`;
  // Each "<" takes the cursor one letter back, "~" selects the last word.
  for (const [known, typed, put, left] of [
    // Sent.
    ['One', 'Two', '', '<div>Two</div>'],
    ['One', '\nTwo', '', '<div>Two</div>'],
    ['One', '\nTone', '', '<div>Tone</div>'],
    ['12\u00a0€', ' or', '', '<div>&nbsp;or</div>'],
    ['Fine', ' ', '', ''],
    ['Fine', '<<Ask', '', '<div>Ask</div>'],
    ['At seven', '~Ask', '', '<div>Ask</div>'],
    // Come back.
    ['', 'Two', '<div>One</div>', '<div>One</div><div>Two</div>'],
    ['T', 'wo', '<div>One</div><div>T</div>', '<div>One</div><div>Two</div>'],
    ['T', 'wo', '<div>T</div><div>T</div>', '<div>T</div><div>Two</div>'],
    // Answers somebody.
    ['T', 'wo', `${greeting}T</div>`, `${greeting}Two</div>`],
  ] as const) {
    await page.keyboard.insertText(known);
    const html = known && `<div>${known.replace('\u00a0', ' ')}</div>`;
    await editor.expectHtml(html);
    for (const _step of typed.match(/</g) ?? []) await page.keyboard.press('ArrowLeft');
    if (typed.startsWith('~')) await page.keyboard.press('Control+Shift+ArrowLeft');
    await page.keyboard.type(typed.replace(/[<~]/g, ''));
    await editor.put(put, html);
    await editor.expectHtml(left);
    await editor.put('');
    await editor.expectHtml('');
  }
});

test('lines come in above what is being written', async ({ editor, page }) => {
  await editor.put('<div>First</div>');
  await editor.expectHtml('<div>First</div>');
  await editor.put('');
  await page.keyboard.type('Thi');
  await editor.expectHtml('<div>Thi</div>');
  await editor.put('<div>First</div><div>Thi</div>');
  await editor.expectHtml('<div>First</div><div>Thi</div>');
  await editor.put('<div>First</div><div>Second</div><div>Thi</div>');
  await page.keyboard.type('rd');
  await editor.expectHtml('<div>First</div><div>Second</div><div>Third</div>');
  for (let step = 0; step < 3; step++) await page.keyboard.press('Control+z');
  await editor.expectHtml('<div>First</div><div>Second</div><div><br></div>');
});
