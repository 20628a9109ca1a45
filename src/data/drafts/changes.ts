import type { ChatRoomMessage } from '@/data/chat/records';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isBlank, removeHtmlTags } from '@/data/richText/editorText';

import { removeGreeting } from './greeting';
import type { Draft, Written } from './records';
import { isEmpty, NOTHING } from './store';

/** Enough to look something up, or for a picture, before the next word. */
export const MOMENT_MS = 15 * 60_000;

/** Nobody has typed there for a while. */
export const isOld = ({ writtenAt = Infinity }: Written) => Date.now() - writtenAt > MOMENT_MS;

/** Marks a text that is found again after a while. */
export const age = <T extends Written>(written: T): T =>
  isOld(written) ? { ...written, isFormer: true } : written;

/** Puts something else into the field; what is on its way or waits stays. */
export const replace = ({ sent, aside, newestId, missed }: Draft, written: Written): Draft => ({
  ...age(written),
  sent,
  aside,
  newestId,
  missed,
});

export const getWritten = ({
  sent: _sent,
  aside: _aside,
  newestId: _newestId,
  cameBack: _cameBack,
  missed: _missed,
  ...written
}: Draft): Written => written;

export const isFree = (draft: Draft) => isEmpty(draft) && !draft.edits;

/** Also what is on its way, or waits. */
export const hasWords = (draft: Draft) =>
  !isFree(draft) || draft.sent.length + draft.aside.length > 0;

/**
 * What comes next by itself. An edit waits until it is asked for: the next message would be written
 * into an old one.
 */
export const getNext = ({ aside }: Draft) => aside.find(({ edits }) => !edits);

/** Lets the next text that waits into a free field. */
export function letIn(draft: Draft): Draft {
  const next = getNext(draft);
  if (!next || !isFree(draft)) return draft;
  const aside = draft.aside.filter((one) => one !== next);
  return { ...replace({ ...draft, aside }, next), cameBack: next.text };
}

/** Shows what waits, and puts what stands there aside for it. */
export function exchange(draft: Draft): Draft {
  const [next, ...others] = draft.aside;
  if (!next) return draft;
  const aside = isFree(draft) || isOnlyBegun(draft) ? others : [...others, getWritten(draft)];
  return replace({ ...draft, aside }, next);
}

/**
 * The doubt whether a text has arrived ends when the member takes it back. A reply goes on: who
 * deletes the name in front means to write to the same person, unless "Reply" was tapped long ago.
 */
export const type =
  (text: string) =>
  (draft: Draft): Draft => {
    const { files, edits, answers, isFormer } = draft;
    const name = answers?.greetedSgid;
    const isNameGone = name && !text.includes(name);
    const isOver = isFormer && isNameGone && isTypedOver(removeGreeting(draft.text, name), text);
    if (text || files.length > 0 || edits) {
      const typed = { ...draft, text, writtenAt: Date.now() };
      return isOver ? { ...typed, answers: undefined, isFormer: undefined } : typed;
    }
    return replace(draft, { ...NOTHING, answers: isFormer ? undefined : answers });
  };

/**
 * Whether other words have taken the place of all, as when everything was selected. Whoever corrects
 * something leaves the beginning or the end.
 */
export function isTypedOver(former: string, text: string) {
  const [before, after] = [former, text].map((one) => removeHtmlTags(one).trim()) as [
    string,
    string,
  ];
  return Boolean(before && after) && before[0] !== after[0] && before.at(-1) !== after.at(-1);
}

/** Answers to several people can stand below one comment. Where nobody is greeted, that is all there is. */
export const isSameTarget = (one: Written['answers'], other: Written['answers']) =>
  one?.commentId === other?.commentId &&
  (!one?.greetedSgid || !other?.greetedSgid || one.greetedSgid === other.greetedSgid);

/**
 * Words that the member has just written go along to whom "Reply" is tapped for. Older ones were
 * written to somebody else, and wait.
 */
export const makeRoomFor =
  (answers: Written['answers']) =>
  (draft: Draft): Draft =>
    isOld(draft) && !isFree(draft) && !isSameTarget(draft.answers, answers)
      ? replace({ ...draft, aside: [...draft.aside, getWritten(draft)] }, NOTHING)
      : draft;

/** The editor writes the lines of a message in markup of its own. */
export const isSentAlike = (one: string, other: string) =>
  JSON.stringify(convertHtmlToTipTapContent(one)) ===
  JSON.stringify(convertHtmlToTipTapContent(other));

/**
 * An edit in which nothing was changed: the message may have a newer text by now. An earlier try may
 * have changed it, though, and then this one takes that back.
 */
export const isUntouched = ({ text, edits, tries = [] }: Written) =>
  edits !== undefined &&
  tries.length === 0 &&
  (text === edits.shown || isSentAlike(text, edits.text));

/** A reply or an edit without a word of the member's own. */
export function isOnlyBegun(draft: Written & Pick<Draft, 'cameBack'>) {
  const { text, files, edits, answers, tries = [], cameBack } = draft;
  // Nobody empties a message to leave it so.
  if (edits && isBlank(text)) return true;
  if (files.length + tries.length > 0 || cameBack) return false;
  if (edits) return isUntouched(draft);
  return answers !== undefined && isBlank(removeGreeting(text, answers.greetedSgid));
}

/**
 * Who comes back doesn't know any more that "Reply" or "Edit" was tapped, and would write the next
 * message below somebody's comment, or into an old one. A half-written edit waits until it is asked for.
 */
export function reopen(draft: Draft): Draft {
  if (isOnlyBegun(draft)) return letIn(replace(draft, NOTHING));
  if (!draft.edits) return letIn(age(draft));
  const aside = [...draft.aside, getWritten(draft)];
  return letIn(replace({ ...draft, aside }, NOTHING));
}

/** The editor tells in its own markup what the app has put in. */
export const noteShown =
  (text: string) =>
  (draft: Draft): Draft => {
    const { edits } = draft;
    return edits && draft.text === edits.text
      ? { ...draft, text, edits: { ...edits, shown: text } }
      : { ...draft, text };
  };

/**
 * An edit ends no draft: that waits until the new text is sent or given up. One that was begun goes
 * on, unless the message has changed since.
 */
export const startEdit =
  (message: ChatRoomMessage, text: string) =>
  (draft: Draft): Draft => {
    const isBegun = ({ edits }: Written) =>
      edits?.message.id === message.id && isSentAlike(edits.text, text);
    if (isBegun(draft)) return draft;
    const begun = draft.aside.find(isBegun);
    const others = draft.aside.filter((one) => one !== begun);
    const hasWords = !isEmpty(draft) && !isUntouched(draft);
    const aside = hasWords ? [getWritten(draft), ...others] : others;
    return replace({ ...draft, aside }, begun ?? { ...NOTHING, text, edits: { message, text } });
  };

/**
 * An edit that began with the text of an earlier one takes that along, whatever becomes of it; but not
 * when nothing was changed, as then it isn't sent.
 */
export const endFormerEdits = (draft: Draft, written: Written): Draft => {
  const { edits } = written;
  if (!edits || isUntouched(written)) return draft;
  const isOther = (one: Written) =>
    one.edits?.message.id !== edits.message.id || !isSentAlike(one.text, edits.shown ?? edits.text);
  return { ...draft, sent: draft.sent.filter(isOther), aside: draft.aside.filter(isOther) };
};

/** A second tap finds the draft back that waited behind the edit, and leaves it. */
export const endEdit = (draft: Draft): Draft =>
  draft.edits ? letIn(replace(draft, NOTHING)) : draft;

/** A message is gone: what its new text was to be may be sent as another one. */
export const endEditsOf = (messageId: number) => (draft: Draft) => {
  const isOfMessage = ({ edits }: Written) => edits?.message.id === messageId;
  if (![draft, ...draft.aside].some(isOfMessage)) return draft;
  const release = ({ edits: _edits, ...written }: Written): Written => written;
  const aside = draft.aside.map((one) => (isOfMessage(one) ? release(one) : one));
  if (!isOfMessage(draft)) return { ...draft, aside };
  const isKept = !isBlank(draft.text) && !isUntouched(draft);
  return letIn(replace({ ...draft, aside }, isKept ? release(getWritten(draft)) : NOTHING));
};
