import type { ImageCropState } from '@/data/posts/written';

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

type CropRectangle = { originX: number; originY: number; width: number; height: number };

/** The smallest size of the picture's ratio that covers the frame. */
export function getScale(image: Size, frame: Size): Size {
  'worklet';
  const factor = Math.max(frame.width / image.width, frame.height / image.height);
  return { width: Math.ceil(image.width * factor), height: Math.ceil(image.height * factor) };
}

/** What brings the edge that shows a gap onto the frame's edge. */
export function getCorrections({ width, height }: Size, { x, y }: Point, frame: Size) {
  'worklet';
  const right = frame.width - (x + width);
  const bottom = frame.height - (y + height);
  return {
    correctionX: right > 0 ? right : x > 0 ? -x : 0,
    correctionY: bottom > 0 ? bottom : y > 0 ? -y : 0,
  };
}

/** Where a picture lies that was never moved: centred, and covering the frame. */
export function cover(image: Size, frame: Size): ImageCropState {
  'worklet';
  const { width, height } = getScale(image, frame);
  const position = { x: (frame.width - width) / 2, y: (frame.height - height) / 2 };
  return { width, height, position, frame };
}

/** Where a picture comes to rest once the fingers have left it: it always covers the frame. */
export function settle(state: ImageCropState, image: Size): ImageCropState {
  'worklet';
  const { width, height, position, frame } = state;
  if (width < frame.width || height < frame.height) return cover(image, frame);
  const { correctionX, correctionY } = getCorrections(state, position, frame);
  return { ...state, position: { x: position.x + correctionX, y: position.y + correctionY } };
}

/** The same part of the picture in a frame of the same ratio and another size. */
export function fitIntoFrame(state: ImageCropState, frame: Size): ImageCropState {
  const factor = frame.width / state.frame.width;
  return {
    width: state.width * factor,
    height: state.height * factor,
    position: { x: state.position.x * factor, y: state.position.y * factor },
    frame,
  };
}

/** The part of the picture that the frame shows, in the picture's pixels. */
export function getCropRectangle(
  { width, height, position, frame }: ImageCropState,
  picture: Size,
): CropRectangle {
  return {
    originX: (picture.width * -position.x) / width,
    originY: (picture.height * -position.y) / height,
    width: (picture.width * frame.width) / width,
    height: (picture.height * frame.height) / height,
  };
}

/** The largest part of the ratio from the picture's middle. */
export function getCentredRectangle({ width, height }: Size, ratio: number): CropRectangle {
  const part =
    width / height > ratio ? { width: height * ratio, height } : { width, height: width / ratio };
  return { originX: (width - part.width) / 2, originY: (height - part.height) / 2, ...part };
}

/** Rounds to whole pixels within the picture. */
export function toWholePixels(part: CropRectangle, picture: Size): CropRectangle {
  const width = between(1, Math.round(part.width), picture.width);
  const height = between(1, Math.round(part.height), picture.height);
  return {
    originX: between(0, Math.round(part.originX), picture.width - width),
    originY: between(0, Math.round(part.originY), picture.height - height),
    width,
    height,
  };
}

const between = (least: number, value: number, most: number) =>
  Math.max(least, Math.min(value, most));
