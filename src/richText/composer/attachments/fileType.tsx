/*
 * Picks the icon and the short label that stand for a file, going by its name alone and not by its
 * content. Both start from the text behind the last dot: the icon is looked up in a table of
 * extensions, while the label is that text in capitals.
 */
import { ArchiveFileIcon } from '@/components/icons/ArchiveFileIcon';
import { AudioFileIcon } from '@/components/icons/AudioFileIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { FileIcon } from '@/components/icons/FileIcon';
import { ImageFileIcon } from '@/components/icons/ImageFileIcon';
import { PdfFileIcon } from '@/components/icons/PdfFileIcon';
import { TextFileIcon } from '@/components/icons/TextFileIcon';
import { VideoFileIcon } from '@/components/icons/VideoFileIcon';

const ICONS = [
  { extensions: 'mp4 mov avi mkv webm', Icon: VideoFileIcon },
  { extensions: 'zip rar 7z', Icon: ArchiveFileIcon },
  { extensions: 'pdf', Icon: PdfFileIcon },
  { extensions: 'mp3 wav ogg m4a', Icon: AudioFileIcon },
  { extensions: 'jpg jpeg png gif bmp tiff ico webp', Icon: ImageFileIcon },
  {
    extensions: 'txt md csv json xml yaml toml ini conf log sh bash zsh',
    Icon: TextFileIcon,
  },
].map(({ extensions, Icon }) => ({ extensions: extensions.split(' '), Icon }));

/** A name without a dot is its own extension. */
const getExtension = (fileName: string) => fileName.slice(fileName.lastIndexOf('.') + 1);

export const getFileIcon = (fileName: string, props: IconProps) => {
  const entry = ICONS.find(({ extensions }) => extensions.includes(getExtension(fileName)));
  // An extension that the table lacks gets the general icon: "a.tar.gz" counts as "gz", which no
  // entry holds, and "notes." has an empty one.
  const Icon = entry?.Icon ?? FileIcon;
  return <Icon {...props} />;
};

/**
 * "report.pdf" gives "PDF", and "Makefile", which has no dot, gives "MAKEFILE".
 */
export const getFileTypeLabel = (fileName: string) => getExtension(fileName).toUpperCase();
