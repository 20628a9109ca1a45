/**
 * Computes an MD5 digest in one go from content held in memory. `md5` pads a copy to whole blocks
 * of 64 bytes, runs 64 steps over each with these tables, and adds the outcome to four running
 * words.
 */
const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const SINES = Array.from({ length: 64 }, (_, step) =>
  Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32),
);

/** The MD5 digest in hexadecimal. A browser's own digests leave this one out; storage asks for it. */
export function md5(content: Uint8Array): string {
  // Leaves room for the byte 0x80 and eight bytes of length: 55 bytes of content fit one block, 56
  // need two.
  const length = Math.ceil((content.length + 9) / 64) * 64;
  const padded = new DataView(new ArrayBuffer(length));
  new Uint8Array(padded.buffer).set(content);
  padded.setUint8(content.length, 0x80);
  padded.setBigUint64(length - 8, BigInt(content.length) * 8n, true);

  const digest = new Uint32Array([0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]);
  for (let block = 0; block < length; block += 64) {
    let [a, b, c, d] = digest as unknown as [number, number, number, number];
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const [mixed, word] =
        round === 0
          ? [(b & c) | (~b & d), step]
          : round === 1
            ? [(d & b) | (~d & c), 5 * step + 1]
            : round === 2
              ? [b ^ c ^ d, 3 * step + 5]
              : [c ^ (b | ~d), 7 * step];
      const sum = a + mixed + SINES[step]! + padded.getUint32(block + (word % 16) * 4, true);
      // Step 21 lies in round 1: it takes the shift at index 1 * 4 + 1, which is 9, and the word
      // (5 * 21 + 1) % 16 = 10.
      const shift = SHIFTS[round * 4 + (step % 4)]!;
      [a, d, c, b] = [d, c, b, b + ((sum << shift) | ((sum | 0) >>> (32 - shift)))];
    }
    // The typed array cuts each sum to 32 bits; the steps above let their values grow beyond that.
    digest[0]! += a;
    digest[1]! += b;
    digest[2]! += c;
    digest[3]! += d;
  }
  return Array.from(new Uint8Array(digest.buffer), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
}
