import { asList } from '@/api/query/asList';

import type { TipTapDoc, TipTapNode } from './records';

const BLOCKS = new Set(['embed', 'file', 'image', 'poll']);

/** Stands on its own in a document that was written on the web. The composer has no place for it. */
export const isBlock = ({ type }: TipTapNode) => BLOCKS.has(type);

const TEXT_BLOCKS = new Set(['codeBlock', 'heading', 'paragraph']);

export const isTextBlock = ({ type }: TipTapNode) => TEXT_BLOCKS.has(type);

/** A new text with what the composer could not show of the former one, which stays below it. */
export const keepBlocks = (text: TipTapDoc, former: TipTapDoc | null | undefined): TipTapDoc => ({
  ...text,
  content: [
    ...text.content,
    ...asList(former?.content)
      .filter(isBlock)
      .map(({ type, attrs }) => ({ type, attrs })),
  ],
});
