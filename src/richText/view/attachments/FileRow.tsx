/*
 * Picks the renderer for one attachment and rewrites its fields as the tag attributes that
 * renderer reads.
 */
import { AudioRenderer } from '@/richText/view/AudioRenderer';
import { FileBlockRenderer } from '@/richText/view/FileBlockRenderer';

import type { ShownAttachment } from './sortAttachments';

/** Sounds play where they stand; other files open or are saved. */
export function FileRow({ attachment }: { attachment: ShownAttachment }) {
  const { url, filename, content_type, byte_size, metadata } = attachment;
  const isVoice = Boolean(metadata?.voice_message);
  // The voice flag comes first because a voice message may have a video's content type, such as
  // video/mp4.
  if (isVoice || metadata?.audio || content_type.includes('audio')) {
    const attributes = { src: url, name: filename, voice_message: String(isVoice) };
    return <AudioRenderer tnode={{ attributes }} />;
  }
  // Attributes are texts, as in a parsed tag, so the size is turned into one.
  const attributes = { url, filename, content_type, byte_size: String(byte_size) };
  return <FileBlockRenderer tnode={{ attributes }} />;
}
