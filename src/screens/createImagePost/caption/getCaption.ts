import type { Post } from '@/data/posts/records';
import type { TipTapNode } from '@/data/richText/records';

/** What was written below the images, with a token for each mention, so that editing keeps them. */
export function getCaption({ tiptap_body, body_plain_text }: Post): string {
  const lines = tiptap_body?.body?.content;
  // Lists and the like, which other editors write, have no place in a plain text.
  if (!lines?.every(({ type }) => type === 'paragraph')) return body_plain_text ?? '';
  const names = tiptap_body?.sgids_to_object_map;
  const write = (node: TipTapNode): string => {
    if (node.type === 'hardBreak') return '\n';
    const sgid = node.type === 'mention' && node.attrs?.sgid;
    const name = sgid && names?.[sgid]?.name;
    if (name) return `{@}[${name}](${sgid})`;
    return node.text ?? node.content?.map(write).join('') ?? node.kovalo_ios_fallback_text ?? '';
  };
  return lines.map(write).join('\n');
}
