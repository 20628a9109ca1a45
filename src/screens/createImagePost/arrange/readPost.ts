import type { Post } from '@/data/posts/records';
import type { Written } from '@/data/writing/records';

import { getCaption } from '../caption/getCaption';
import { arrangeImages, transformPostImageToImagePickerAsset } from '../images';

/** What an edited post begins with. */
export const readPost = (edited: Post): Partial<Written> => ({
  text: getCaption(edited),
  post: {
    topics: edited.topics ?? [],
    arrangement: arrangeImages(
      edited.gallery?.images?.map(transformPostImageToImagePickerAsset) ?? [],
    ),
  },
});
