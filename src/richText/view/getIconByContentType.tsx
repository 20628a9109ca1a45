/*
 * Picks a file icon by looking for known words inside a content type. The table is searched from
 * the top and the first entry with a fitting word wins, so the order of the entries decides about
 * types that hold words of two of them. The chosen component is drawn with the caller's props
 * unchanged.
 */
import { ArchiveFileIcon } from '@/components/icons/ArchiveFileIcon';
import { AudioFileIcon } from '@/components/icons/AudioFileIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { FileIcon } from '@/components/icons/FileIcon';
import { ImageFileIcon } from '@/components/icons/ImageFileIcon';
import { PdfFileIcon } from '@/components/icons/PdfFileIcon';
import { TextFileIcon } from '@/components/icons/TextFileIcon';
import { VideoFileIcon } from '@/components/icons/VideoFileIcon';
import { asText } from '@/utils/asText';

/** The first that fits: "image/svg+xml" is a picture, "application/gzip" an archive. */
const ICONS = [
  { words: ['video'], Icon: VideoFileIcon },
  { words: ['zip'], Icon: ArchiveFileIcon },
  { words: ['pdf'], Icon: PdfFileIcon },
  { words: ['audio'], Icon: AudioFileIcon },
  { words: ['image'], Icon: ImageFileIcon },
  { words: ['text', 'json', 'xml', 'csv', 'yaml'], Icon: TextFileIcon },
];

export const getIconByContentType = (contentType: string, props: IconProps) => {
  // A word may stand anywhere in the type. "application/msword" holds none of them and gets
  // FileIcon.
  const entry = ICONS.find(({ words }) => words.some((word) => asText(contentType).includes(word)));
  const Icon = entry?.Icon ?? FileIcon;
  return <Icon {...props} />;
};
