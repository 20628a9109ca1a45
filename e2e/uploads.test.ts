import { createHash } from 'node:crypto';

import type { Page } from '@playwright/test';

import { expect, test as base } from './app';
import { smallGif } from './smallGif';

type Uploads = {
  /** Picks files behind a button, as the member does. */
  pick: (button: string, files: ReturnType<typeof document>[]) => Promise<void>;
  entry: (name: string) => ReturnType<Page['getByRole']>;
};

/** The page of all components shows a composer's attachments as they are. */
const test = base.extend<{ uploads: Uploads }>({
  async uploads({ app, page }, provide) {
    await app.signIn();
    await app.open('/?section=uploads&theme=light');
    await provide({
      async pick(button, files) {
        const choosing = page.waitForEvent('filechooser');
        await page.getByRole('button', { name: button }).click();
        await (await choosing).setFiles(files);
      },
      entry: (name) => page.getByRole('listitem').filter({ hasText: name }),
    });
  },
});
test.use({ kit: true });
test.skip(!process.env.KIT_BUNDLE, 'Needs the page of all components, which "npm test" builds.');

const document = (
  name: string,
  content: string | Buffer,
  mimeType = 'application/octet-stream',
) => {
  return { name, mimeType, buffer: Buffer.from(content) };
};

test('every kind of file arrives as it was, and the storage learns nothing of the member', async ({
  app: { world },
  page,
  uploads: { pick, entry },
}) => {
  const documents = [
    document('ação.json', '{"a": 1}\n', 'application/json'),
    document('empty.txt', '', 'text/plain'),
    document('large.bin', Buffer.alloc(5 * 1024 * 1024 + 7, 'kovalo')),
  ];
  for (const file of documents) {
    await pick('Document', [file]);
    await expect(entry(file.name)).toContainText('uploaded');
  }
  const animation = document('wave.gif', smallGif, 'image/gif');
  const unreadable = [
    document('notes.txt', 'Not an image', 'text/plain'),
    document('broken.png', 'Not an image', 'image/png'),
  ];
  await pick('Images', [unreadable[0]!, animation, unreadable[1]!]);
  await expect(page.getByText('Could not read notes.txt, broken.png.')).toBeVisible();
  await expect(entry('wave.gif')).toContainText('uploaded');
  await page.getByRole('button', { name: 'Voice note' }).click();
  await expect(entry('audio')).toContainText('uploaded');

  const { requests } = await world.control('received', {});
  const announced = requests.flatMap(({ path, body }) =>
    path.endsWith('/direct_uploads') ? (body as { blob: Record<string, unknown> }).blob : [],
  );
  const stored = requests.filter(({ method }) => method === 'PUT');
  expect(stored).toHaveLength(5);
  expect(announced[4]).toMatchObject({ metadata: { voice_message: true, duration: 7000 } });

  for (const [index, { buffer, mimeType, name }] of [...documents, animation].entries()) {
    const { host, path, headers } = stored[index]!;
    const { content } = await world.request(path, { headers: { host } });
    expect(content.equals(buffer)).toBe(true);
    const checksum = createHash('md5').update(buffer).digest('base64');
    const size = { byte_size: buffer.length, content_type: mimeType, checksum };
    expect(announced[index]).toEqual({ filename: name, ...size });
    const own = Object.keys(headers).filter((header) => !browserHeaders.test(header));
    expect(own.sort()).toEqual(['content-disposition', 'content-md5', 'content-type']);
  }
});

/** What a browser adds to every request by itself. */
const browserHeaders =
  /^(host|connection|content-length|user-agent|accept|accept-(encoding|language)|origin|referer|pragma|cache-control|sec-.*)$/;

const file = document('notes.txt', 'Notes', 'text/plain');

const failures = [
  ['refuses', { path: '/storage/', status: 500 }],
  ['cuts the line', { path: '/storage/', cuts: true }],
  ['was announced with nonsense', { path: '/direct_uploads', body: '<html>Please log in' }],
  ['was announced without an address', { path: '/direct_uploads', body: { signed_id: 'a' } }],
] as const;

for (const [name, fault] of failures) {
  test(`a storage that ${name}: the member is told and tries again`, async ({
    app: { world },
    page,
    uploads: { pick, entry },
  }) => {
    await world.control('fail', fault);
    await pick('Document', [file]);
    await expect(entry('notes.txt')).toContainText('failed');
    await expect(page.getByRole('status')).toContainText('could not be uploaded');
    await world.control('recover', {});
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(entry('notes.txt')).toContainText('uploaded');
  });
}

test('a slow upload can be taken out, and the others go on', async ({
  app: { world },
  page,
  uploads: { pick, entry },
}) => {
  await world.control('fail', { method: 'PUT', path: '/storage/', hangs: true, times: 1 });
  await pick('Document', [file]);
  await expect(entry('notes.txt')).toContainText('75 %');
  await pick('Document', [document('second.txt', 'Second', 'text/plain')]);
  await expect(entry('second.txt')).toContainText('uploaded');
  await expect(page.getByText('Uploading…')).toBeVisible();
  const stopped = page.waitForEvent('requestfailed');
  await entry('notes.txt').getByRole('button', { name: 'Remove' }).click();
  expect((await stopped).method()).toBe('PUT');
  await expect(page.getByText(/^Ready: upload-\d+$/)).toBeVisible();
});
