/** What becomes of a text that was sent: it comes back, or it has arrived after all. */

import { isBlank } from '@/data/richText/editorText';

import { isFree, isSameTarget, isSentAlike, isUntouched, replace } from './changes';
import type { Draft, Outgoing, Written } from './records';
import { hasChoices, isEmpty, NOTHING } from './store';

/**
 * Gives back what wasn't sent, with what it was for. It stands above what has been written since, or
 * waits when that is for somebody else.
 */
export const giveBack =
  (returned: Written) =>
  (draft: Draft): Draft => {
    // A look at the message that is being edited.
    const isSameEdit = draft.edits?.message.id === returned.edits?.message.id;
    if (isFree(draft) || (isSameEdit && isUntouched(draft))) {
      return { ...replace(draft, returned), cameBack: returned.text };
    }
    if (!belongTogether(draft, returned)) {
      return { ...draft, aside: [...draft.aside, returned] };
    }
    const { text, cameBack = '' } = draft;
    // Several come back in the order in which they were sent.
    const above = text.startsWith(cameBack) ? cameBack : '';
    return {
      ...draft,
      text: above + returned.text + text.slice(above.length),
      cameBack: above + returned.text,
      files: [...returned.files, ...draft.files],
      tries: [...(draft.tries ?? []), ...(returned.tries ?? [])],
    };
  };

/** Whether one sending can take both texts to where they are meant to go. */
const belongTogether = (one: Written, other: Written) =>
  !(one.edits || other.edits || one.post || other.post) && isSameTarget(one.answers, other.answers);

/** A keyboard may add a blank to what it completes. */
const trimLines = (text: string) => text.replace(/(&nbsp;|\s)+(?=<\/div>|$)/g, '');

/**
 * What is left to send when an earlier sending has arrived after all. Gives nothing when that doesn't
 * stand there any more as it was: then something else is meant.
 */
export function leaveOut(written: Written, sent: Outgoing): Written | undefined {
  // The same words once more are meant anew.
  const tries = written.tries?.filter(({ key }) => key !== sent.key);
  if (sent.post || hasChoices(sent)) {
    const nothing = { ...NOTHING, post: undefined, choices: undefined, tries };
    return isSameForm(written, sent) ? nothing : undefined;
  }
  const [whole, part] = [written.text, sent.text].map(trimLines) as [string, string];
  // Lines of markup may stand among others, plain text may not.
  const canBePart = !part || part.startsWith('<');
  const hasText = whole === part || (canBePart && whole.includes(part));
  const isSent = ({ id }: { id: string }) => sent.files.some((file) => file.id === id);
  const hasFiles = written.files.filter(isSent).length === sent.files.length;
  if (!hasText || !hasFiles || !belongTogether(written, sent)) return undefined;
  const text = written.text.includes(sent.text)
    ? written.text.replace(sent.text, () => '')
    : whole.replace(part, () => '');
  return {
    ...written,
    tries,
    // A line break that has slipped in is nothing to send.
    text: isBlank(text) ? '' : text,
    files: written.files.filter((file) => !isSent(file)),
  };
}

/** Edits also wait beside the field. */
function removeArrivedEdit(draft: Draft, { edits, text }: Outgoing): Draft {
  const hasArrived = (one: Written) =>
    one.edits?.message.id === edits?.message.id && isSentAlike(one.text, text);
  if (hasArrived(draft)) return replace(draft, NOTHING);
  return draft.aside.some(hasArrived)
    ? { ...draft, aside: draft.aside.filter((one) => !hasArrived(one)) }
    : draft;
}

/** Takes out of the field what has arrived after all. Whom it was for is over with its last word. */
export function removeArrived(draft: Draft, sent: Outgoing): Draft {
  if (sent.edits) return removeArrivedEdit(draft, sent);
  const rest = leaveOut(draft, sent);
  if (!rest) return draft;
  return isEmpty(rest) ? replace(draft, { ...NOTHING, tries: rest.tries }) : { ...draft, ...rest };
}

const isSameForm = (one: Written, other: Written) => readForm(one) === readForm(other);

const readForm = ({ text, files, choices, post: { title, spaceId, topics = [] } = {} }: Written) =>
  JSON.stringify([
    [(title ?? '').trim(), trimLines(text), spaceId, choices],
    topics.map(({ id }) => String(id)).sort(),
    files.map(({ id }) => id),
  ]);
