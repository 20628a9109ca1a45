/** What a member does to the text in a field. */

import type { ChatRoomMessage } from '@/data/chat/records';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isBlank } from '@/data/richText/editorText';

import { removeGreeting } from './greeting';
import type { Draft, Written } from './records';
import { NOTHING } from './written';

/** Puts something else into the field; what was sent from there stays. */
export const replace = (
  { outbox, newestId, owners }: Draft,
  written: Written = NOTHING,
): Draft => ({ ...written, outbox, newestId, owners });

const changeShown =
  (change: (written: Written) => Written) =>
  (draft: Draft): Draft =>
    draft.edit ? { ...draft, edit: change(draft.edit) } : { ...draft, ...change(draft) };

export const type = (text: string) => changeShown((written) => ({ ...written, text }));

/** The editor tells in its own markup what the app has put in. */
export const noteShown = (text: string) =>
  changeShown((written) => {
    const { edits } = written;
    return edits && written.text === edits.text
      ? { ...written, text, edits: { ...edits, shown: text } }
      : { ...written, text };
  });

/** The words stay, but for the name of whoever isn't answered after all. */
export function endReply({ answers, ...draft }: Draft): Draft {
  const text = removeGreeting(draft.text, answers?.greetedSgid);
  return { ...draft, text: isBlank(text) ? '' : text };
}

/** An edit that was begun goes on. */
export const startEdit =
  (message: ChatRoomMessage, text: string) =>
  (draft: Draft): Draft =>
    draft.edit?.edits?.message.id === message.id
      ? draft
      : { ...draft, edit: { ...NOTHING, text, edits: { message, text } } };

export const endEdit = ({ edit: _edit, ...draft }: Draft): Draft => draft;

/** The editor writes the lines of a message in markup of its own. */
const isSentAlike = (one: string, other: string) =>
  JSON.stringify(convertHtmlToTipTapContent(one)) ===
  JSON.stringify(convertHtmlToTipTapContent(other));

/** An edit in which nothing was changed: the message may have a newer text by now. */
export const isUntouched = ({ text, edits }: Written) =>
  edits !== undefined && (text === edits.shown || isSentAlike(text, edits.text));
