/** Width over height of each picture that was drawn, by its address. */
const ratios = new Map<string, number>();

/** Of the first address that is known: sizes of one picture have an address each. */
export const findRatio = (...addresses: (string | undefined)[]): number | undefined =>
  addresses.map((address) => ratios.get(address ?? '')).find(Boolean);

/** The other size may be cut in another way, so what was measured of it itself stays. */
export function noteRatio(ratio: number, address: string, otherSize?: string) {
  ratios.delete(address);
  ratios.set(address, ratio);
  if (otherSize && !ratios.has(otherSize)) ratios.set(otherSize, ratio);
}

/** Those that were drawn last. */
export const getLastRatios = (count: number): [string, number][] => [...ratios].slice(-count);
