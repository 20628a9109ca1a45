/** Width by height of a video; a square when either is unknown. */
export const getAspectRatio = (width: string | undefined, height: string | undefined): number => {
  const ratio = Number(width) / Number(height);
  return Number.isFinite(ratio) && ratio > 0 ? ratio : 1;
};
