/*
 * Compares the browser's digest, built in slices, with Node's own, while a mocked `fetch` supplies
 * a blob of the chosen size.
 */
import { Blob } from 'node:buffer';
import { createHash } from 'node:crypto';

import { getFileMd5 } from './files.web';

const MIB = 1024 * 1024;

// Sizes around the 2 MiB slice: 2 * MIB fills one exactly, 5 * MIB + 3 takes three.
it.each([0, 1, 64, 2 * MIB - 1, 2 * MIB, 5 * MIB + 3])(
  'gives the standard digest of %i bytes',
  async (size) => {
    const content = Buffer.alloc(
      size,
      Uint8Array.from({ length: 251 }, (_, index) => index),
    );
    const answer = { blob: async () => new Blob([content], { type: 'text/plain' }) };
    jest.spyOn(global, 'fetch').mockResolvedValue(answer as unknown as Response);
    // The limit equals the size here, which still counts as within it.
    expect(await getFileMd5('blob:a', size)).toEqual({
      exists: true,
      size,
      md5: createHash('md5').update(content).digest('hex'),
      type: 'text/plain',
    });
  },
);
