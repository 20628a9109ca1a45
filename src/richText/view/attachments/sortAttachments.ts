import type { Attachment } from '@/data/richText/records';
import { asText } from '@/utils/asText';

export type ShownAttachment = Attachment & { content_type: string };

/** The server keeps what any program uploaded: names and types may be missing, or no texts. */
const readAttachment = (attachment: Attachment): ShownAttachment => ({
  ...attachment,
  url: asText(attachment.url),
  filename: asText(attachment.filename),
  content_type: asText(attachment.content_type),
});

/** Splits attachments by how they are shown; each list keeps their order. */
export const sortAttachments = (attachments: Attachment[]) => {
  const files: ShownAttachment[] = [];
  const videos: ShownAttachment[] = [];
  const images: ShownAttachment[] = [];
  for (const entry of attachments) {
    if (!entry) continue;
    const attachment = readAttachment(entry);
    const contentType = attachment.content_type;
    // Some devices record voices in the container of a video.
    if (attachment.metadata?.voice_message) files.push(attachment);
    else if (attachment.type !== 'file') continue;
    else if (contentType.includes('image')) images.push(attachment);
    else if (contentType.includes('video')) videos.push(attachment);
    else files.push(attachment);
  }
  return { files, videos, images };
};
