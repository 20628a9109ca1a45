/*
 * Builds the markup of the two kinds of chips, mentions and items, for the editor's text. The name
 * goes in twice, as an attribute and as escaped text, and a non-breaking space follows the closed
 * element, so that it is no part of the chip.
 */
import { ENTITY_CHIP_STYLE, MENTION_CHIP_STYLE } from '@/richText/document/editorChips';
import { escapeText, writeAttributes } from '@/richText/document/html';

import { renderIconEntity } from '../editorPage/entityIcons';
import type { EditorHtml } from '../editorTypes';

type MentionChip = { name: string; sgid: string; randomMentionKey: string };

export const getMentionElementForRichTextInput = ({
  name,
  sgid,
  randomMentionKey,
}: MentionChip): EditorHtml => {
  const id = `mention-${randomMentionKey}`;
  const attributes = writeAttributes({ id, sgid, name, style: MENTION_CHIP_STYLE });
  return `<mention${attributes}>@${escapeText(name)}</mention>&nbsp;`;
};

type EntityChip = { name: string; sgid: string; type: string; randomKey: string };

export const getEntityElementForRichTextInput = ({
  name,
  sgid,
  type,
  randomKey,
}: EntityChip): EditorHtml => {
  const id = `entity-${randomKey}`;
  const attributes = writeAttributes({ id, name, sgid, style: ENTITY_CHIP_STYLE });
  // The order matters: editedChips reads an item's name from the second child, behind the icon.
  const content = `${renderIconEntity(type)}&nbsp;${escapeText(name)}`;
  return `<entity${attributes}>${content}</entity>&nbsp;`;
};
