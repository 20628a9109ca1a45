/** Width over height of each picture that was drawn, by its address. */
const ratios = new Map<string, number>();

/** The ratio of the first address that is known; a picture has one for each size. */
export const findRatio = (...addresses: (string | undefined)[]): number | undefined =>
  addresses.map((address) => ratios.get(address ?? '')).find(Boolean);

/** Also stores the ratio for the picture's other size, unless that was measured itself. */
export function noteRatio(ratio: number, address: string, otherSize?: string) {
  ratios.delete(address);
  ratios.set(address, ratio);
  if (otherSize && !ratios.has(otherSize)) ratios.set(otherSize, ratio);
}

/** The ratios of the pictures that were drawn last. */
export const getLastRatios = (count: number): [string, number][] => [...ratios].slice(-count);
