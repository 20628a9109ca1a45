import type { EditorHtml } from '../editorTypes';
import { type HtmlElement, type HtmlNode, isElement, writeHtml } from './htmlTree';

type ChipType = 'mention' | 'entity';

type FoundChip = { attrs: { sgid: string }; type: ChipType; name: string };

const triggerCharacters = { mention: '@', entity: '#' } as const;

const isChip = (node: HtmlNode): node is HtmlElement & { tagName: ChipType } =>
  isElement(node) && Object.hasOwn(triggerCharacters, node.tagName);

/** An item's name stands behind its icon. */
const nameIn = ({ tagName, children }: HtmlElement) => {
  const name = children[tagName === 'mention' ? 0 : 1];
  return name && !isElement(name) ? name.content : '';
};

/** The chips that stand directly in a line; the editor writes no others. */
export const findMentions = (tree: HtmlNode[]): FoundChip[] =>
  tree
    .flatMap((line) => (isElement(line) ? line.children.filter(isChip) : []))
    .flatMap((chip) => {
      const sgid = chip.attributes.find(({ key }) => key === 'sgid');
      return sgid ? [{ attrs: { sgid: sgid.value }, type: chip.tagName, name: nameIn(chip) }] : [];
    });

/** Which chip's text differs from before; a chip that came or went is no edit. */
export function getMentionIndexModified(
  tree: HtmlNode[],
  previousTree: HtmlNode[],
): { index: number; type: ChipType | '' } {
  const chips = findMentions(tree);
  const previous = findMentions(previousTree);
  const index =
    chips.length === previous.length
      ? chips.findLastIndex(({ name }, position) => name !== previous[position]?.name)
      : -1;
  return { index, type: previous[index]?.type ?? '' };
}

/** Whether the chips at a position stand for the same: a pasted one may have taken another's place. */
export const isSameChip = (tree: HtmlNode[], previousTree: HtmlNode[], index: number) =>
  findMentions(tree)[index]?.attrs.sgid === findMentions(previousTree)[index]?.attrs.sgid;

/** The markup with one chip turned back into the character that it began with. */
export function removeMentionAtIndexInHtml(tree: HtmlNode[], index: number): EditorHtml {
  let position = -1;
  const withoutChip = (nodes: HtmlNode[]): HtmlNode[] =>
    nodes.map((node) => {
      if (isChip(node)) position += 1;
      if (isChip(node) && position === index) return { content: triggerCharacters[node.tagName] };
      return isElement(node) ? { ...node, children: withoutChip(node.children) } : node;
    });
  return writeHtml(withoutChip(tree));
}
