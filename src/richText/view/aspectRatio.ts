type Side = string | number | undefined;

/** Width by height of a picture or video; a square when either is unknown. */
export const getAspectRatio = (width: Side, height: Side, otherwise = 1): number => {
  const ratio = Number(width) / Number(height);
  return Number.isFinite(ratio) && ratio > 0 ? ratio : otherwise;
};

const LOWEST_FRAME_RATIO = 1 / 5;

/** The same for a page of another site, which must not push what stands below it out of reach. */
export const getFrameRatio = (...sides: Parameters<typeof getAspectRatio>) =>
  Math.max(LOWEST_FRAME_RATIO, getAspectRatio(...sides));
