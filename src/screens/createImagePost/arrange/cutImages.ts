import type { CroppedPostImage } from '@/data/uploads/records';
import { cropImage } from '@/device/imageEditing/imageEditing';

import {
  getCentredRectangle,
  getCropRectangle,
  type ImageCropState,
  toWholePixels,
} from '../cropper/cropGeometry';
import type { PostImageAsset } from '../images';

/** Where the member has left the images, by address; an untouched one has no entry. */
export type Placements = Partial<Record<string, ImageCropState>>;

/** Cuts all images to what their frame showed. One that fails lets all fail. */
export async function cutImages(
  images: PostImageAsset[],
  placements: Placements,
  ratio: number,
): Promise<CroppedPostImage[]> {
  const cut: CroppedPostImage[] = [];
  for (const { uri } of images) {
    const placement = placements[uri];
    // One after the other: ten open photos fill the memory of a modest phone.
    const part = await cropImage(uri, (size) =>
      toWholePixels(
        placement ? getCropRectangle(placement, size) : getCentredRectangle(size, ratio),
        size,
      ),
    );
    cut.push({ uri: part.uri, width: part.width, height: part.height });
  }
  return cut;
}
