/** On a tablet a sheet from edge to edge is hard to take in. */
const LARGEST_WIDTH = 480;

export const getSheetMargin = (windowWidth: number) =>
  Math.max(0, (windowWidth - LARGEST_WIDTH) / 2);

export const topCorners = { borderTopLeftRadius: 24, borderTopRightRadius: 24 };
