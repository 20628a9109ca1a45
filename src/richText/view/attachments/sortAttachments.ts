import type { Attachment } from '@/data/richText/records';

/** Splits attachments by how they are shown; each list keeps their order. */
export const sortAttachments = (attachments: Attachment[]) => {
  const files: Attachment[] = [];
  const videos: Attachment[] = [];
  const images: Attachment[] = [];
  for (const attachment of attachments) {
    const contentType = attachment.content_type ?? '';
    // Some devices record voices in the container of a video.
    if (attachment.metadata?.voice_message) files.push(attachment);
    else if (attachment.type !== 'file') continue;
    else if (contentType.includes('image')) images.push(attachment);
    else if (contentType.includes('video')) videos.push(attachment);
    else files.push(attachment);
  }
  return { files, videos, images };
};
