import { useEffect, useEffectEvent } from 'react';

import type { CroppedPostImage } from '@/data/uploads/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';

/** Uploads the images of a post while its caption is written. */
export function useImageUploads(images: CroppedPostImage[]) {
  const uploads = useUploadAttachments('signed', 'image-post');
  const { attachments } = uploads;
  const start = useEffectEvent(() => {
    uploads.reset();
    uploads.attachMultipleImagesForPostImage(images);
  });
  useEffect(() => start(), [images]);

  const failed = attachments.filter(({ hasFailed }) => hasFailed);
  const uploadedCount = attachments.filter(({ isUploaded }) => isUploaded).length;
  return {
    attachments,
    uploadedCount,
    /** False before the uploads have begun, too. */
    areUploaded: images.length > 0 && uploadedCount === images.length,
    hasFailed: failed.length > 0,
    retry: () => failed.forEach(({ id }) => uploads.retryUpload(id)),
  };
}
