import type { TipTapDoc, TipTapNode } from '@/data/richText/records';

export const convertTipTapContentToPlainText = (nodes: TipTapNode[] | null | undefined): string =>
  (nodes ?? [])
    .map(({ type, text }) => (type === 'hardBreak' ? '\n' : (type === 'text' && text) || ''))
    .join('');

/** What a message says, as older records hold it. */
export const getPlainText = (document: TipTapDoc | null | undefined): string =>
  (document?.content ?? [])
    .map((node) =>
      node.type === 'paragraph'
        ? convertTipTapContentToPlainText(node.content)
        : convertTipTapContentToPlainText([node]),
    )
    .join('');
