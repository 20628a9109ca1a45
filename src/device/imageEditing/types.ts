export type JpegOptions = {
  /** From 0 to 1. */
  quality: number;
  /** In whole pixels; without it the image keeps its size. */
  size?: { width: number; height: number };
};

/**
 * Writes a JPEG copy of an image and gives its address. An image takes many times its file's size
 * in memory, so ask for one copy at a time.
 */
export type SaveAsJpeg = (uri: string, options: JpegOptions) => Promise<string>;
