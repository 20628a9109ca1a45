import { mountTrixAttachmentLine } from '@/data/uploads/mountTrixAttachmentLine';
import { escapeText } from '@/richText/document/html';
import {
  replaceBodyMentionsWithTrixAttachments,
  replaceLineBreaksWithHTMLTags,
} from '@/richText/document/legacyText';

const toBlock = (markup: string) => `<div>${markup}</div>`;

/** Turns what was typed, and the ids of its uploads, into the markup that the platform expects. */
export function getPostMarkup(text: string, uploadIds: string[]): string {
  const typed = escapeText(text);
  const files = uploadIds.map((id) => toBlock(mountTrixAttachmentLine(id))).join(' ');
  const body = files ? toBlock(`${typed} ${files}`) : typed;
  return toBlock(replaceBodyMentionsWithTrixAttachments(replaceLineBreaksWithHTMLTags(body)));
}
