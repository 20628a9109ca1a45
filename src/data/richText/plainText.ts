import { asList } from '@/api/query/asList';
import type { TipTapDoc, TipTapNode } from '@/data/richText/records';
import { asText } from '@/utils/asText';

export const convertTipTapContentToPlainText = (nodes: TipTapNode[] | null | undefined): string =>
  asList(nodes)
    .map(({ type, text }) => {
      if (type === 'hardBreak') return '\n';
      return type === 'text' ? asText(text) : '';
    })
    .join('');

/** What a message says, as older records hold it. */
export const getPlainText = (document: TipTapDoc | null | undefined): string =>
  asList(document?.content)
    .map((node) =>
      convertTipTapContentToPlainText(node.type === 'paragraph' ? node.content : [node]),
    )
    .join('');
