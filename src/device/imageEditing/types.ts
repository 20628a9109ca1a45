type JpegOptions = {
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

type ImageSize = { width: number; height: number };

/** In whole pixels, within the image. */
export type ImagePart = ImageSize & { originX: number; originY: number };

/**
 * Writes a part of an image as a JPEG file of the best quality. The part is chosen by the size that
 * the image really has: what a library or a server says of it may be another.
 */
export type CropImage = (
  uri: string,
  choosePart: (image: ImageSize) => ImagePart,
) => Promise<ImageSize & { uri: string }>;
