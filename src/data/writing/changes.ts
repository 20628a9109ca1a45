/** What a member does to the text in a field. */

import type { ChatRoomMessage } from '@/data/chat/records';
import { isBlank } from '@/data/richText/editorText';

import type { Draft, Written } from './records';
import { hasOwnWords, isUntouched, NOTHING, removeGreeting } from './written';

/** Puts something else into the field; what was sent from there stays. */
export const replace = ({ outbox }: Draft, written = NOTHING): Draft => ({ ...written, outbox });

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

/** An edit that was begun goes on, and so does one that wasn't taken. */
export const startEdit =
  (message: ChatRoomMessage, text: string) =>
  (draft: Draft): Draft => {
    const isOfMessage = ({ edits }: Written) => edits?.message.id === message.id;
    if (draft.edit && isOfMessage(draft.edit)) return draft;
    const unsent = draft.outbox.findLast((one) => one.state === 'unsent' && isOfMessage(one));
    return {
      ...draft,
      edit: { ...NOTHING, text: unsent?.text ?? text, edits: { message, text } },
      outbox: draft.outbox.filter((one) => one !== unsent),
    };
  };

export const endEdit = ({ edit: _edit, ...draft }: Draft): Draft => draft;

/** The message was deleted: what was typed for it is a new text, unless half of another one waits. */
export const endEditOf =
  (messageId: number) =>
  (draft: Draft): Draft => {
    const { edit } = draft;
    if (edit?.edits?.message.id !== messageId) return draft;
    if (isUntouched(edit)) return endEdit(draft);
    return hasOwnWords(draft) ? draft : replace(draft, { ...NOTHING, text: edit.text });
  };
