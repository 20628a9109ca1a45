import type { TipTapNode } from '../../src/data/richText/records';

/** Ids of the members whom a document mentions, each once. */
export function mentionedIds(node: Pick<TipTapNode, 'content'> | undefined): number[] {
  const ids = (node?.content ?? []).flatMap((child) => {
    const id = child.type === 'mention' && /^member-(\d+)$/.exec(child.attrs?.sgid ?? '')?.[1];
    return id ? [Number(id)] : mentionedIds(child);
  });
  return [...new Set(ids)];
}
