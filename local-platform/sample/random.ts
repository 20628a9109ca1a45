/** Repeatable chance: the same seed gives the same sample world. */
export function createRandom(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const upTo = (limit: number) => Math.floor(next() * limit);
  return {
    /** A whole number from 0 below the limit. */
    upTo,
    between: (low: number, high: number) => low + upTo(high - low + 1),
    chance: (share: number) => next() < share,
    pick: <T>(list: readonly T[]) => list[upTo(list.length)]!,
    /** Some of the list, in its order, starting at a random place. */
    some<T>(list: readonly T[], count: number): T[] {
      const size = Math.min(count, list.length);
      const start = upTo(list.length || 1);
      return Array.from({ length: size }, (_, index) => list[(start + index) % list.length]!);
    },
    uuid() {
      const digits = Array.from({ length: 32 }, () => upTo(16).toString(16));
      digits[12] = '4';
      digits[16] = '89ab'[upTo(4)]!;
      const text = digits.join('');
      return [0, 8, 12, 16, 20]
        .map((start, index, starts) => text.slice(start, starts[index + 1] ?? 32))
        .join('-');
    },
  };
}
