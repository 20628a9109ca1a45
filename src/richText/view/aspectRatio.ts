type Side = string | number | undefined;

/** Width by height of a picture or video; a square when either is unknown. */
export const getAspectRatio = (width: Side, height: Side, otherwise = 1): number => {
  const ratio = Number(width) / Number(height);
  return Number.isFinite(ratio) && ratio > 0 ? ratio : otherwise;
};
