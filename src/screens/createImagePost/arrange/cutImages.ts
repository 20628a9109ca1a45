import type { Arrangement } from '@/data/posts/written';
import type { CroppedPostImage } from '@/data/uploads/records';
import { cropImage } from '@/device/imageEditing/imageEditing';

import { getCentredRectangle, getCropRectangle, toWholePixels } from '../cropper/cropGeometry';
import { getPlacementKey } from '../images';

/** Cuts all images to what their frame shows. Rejects when one of them fails. */
export async function cutImages({
  images,
  placements,
  ratio,
}: Arrangement): Promise<CroppedPostImage[]> {
  const cut: CroppedPostImage[] = [];
  for (const { uri } of images) {
    const placement = placements[getPlacementKey(ratio, uri)];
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
