/*
 * Compares `md5` with Node's digest for lengths 0 to 199, including 55 and 56, where the padding
 * starts to need another block.
 */
import { createHash } from 'node:crypto';

import { md5 } from './md5';

it('gives the standard digest for every length around the block size', () => {
  for (let length = 0; length < 200; length++) {
    const content = Uint8Array.from({ length }, (_, index) => (index * 31 + length) % 256);
    expect(md5(content)).toBe(createHash('md5').update(content).digest('hex'));
  }
});
