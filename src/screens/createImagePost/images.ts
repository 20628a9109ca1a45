import type { GalleryImage } from '@/data/posts/records';
import type { Arrangement } from '@/data/posts/written';
import type { PickedMedia } from '@/device/filePicker/filePicker';

import { aspectRatios, findClosestAspectRatioIndex } from './cropper/aspectRatios';

export const MOST_IMAGES = 10;

/** A picture of the post before it is cut. */
export type PostImageAsset = PickedMedia;

export const transformPostImageToImagePickerAsset = ({
  url,
  signed_id,
  width,
  height,
  filename,
}: GalleryImage): PostImageAsset => ({
  uri: url,
  assetId: signed_id,
  type: 'image',
  width,
  height,
  fileName: filename,
});

/** The first image decides the ratio. */
export const arrangeImages = (images: PostImageAsset[]): Arrangement | undefined =>
  images[0] && {
    images,
    ratio: aspectRatios[findClosestAspectRatioIndex(images[0])] ?? aspectRatios[0],
    placements: {},
  };

/** Phones hand over a new copy at each pick, under another address. */
const isSamePicture = (one: PostImageAsset, other: PostImageAsset) =>
  one.uri === other.uri || Boolean(one.assetId && one.assetId === other.assetId);

/** Puts the picked pictures at the end, also those that were there before. */
export function addPicked(images: PostImageAsset[], picked: PostImageAsset[]): PostImageAsset[] {
  const others = images.filter((image) => !picked.some((pick) => isSamePicture(image, pick)));
  const added = picked.map((pick) => images.find((image) => isSamePicture(image, pick)) ?? pick);
  return [...others, ...added];
}

/** Where an image lies in a frame of one ratio means nothing in another. */
export const getPlacementKey = (ratio: number, uri = '') => `${ratio} ${uri}`;
