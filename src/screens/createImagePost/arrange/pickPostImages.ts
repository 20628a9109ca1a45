import { pickImages } from '@/device/filePicker/filePicker';

import type { PostImageAsset } from '../images';

/** None when the member thinks better of it, or the phone's library fails. */
export const pickPostImages = (limit: number): Promise<PostImageAsset[]> =>
  pickImages(limit).catch((error: unknown) => {
    console.warn('The media library failed:', error);
    return [];
  });
