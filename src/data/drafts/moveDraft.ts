import { isBlank } from '@/data/richText/editorText';

import { giveBack } from './afterSending';
import { hasWords, isFree, isOnlyBegun, letIn, replace } from './changes';
import { removeGreeting } from './greeting';
import type { Draft, Written } from './records';
import { changeDraft, getDraft, isEmpty, NOTHING, readDraft, setHeir } from './store';

/**
 * Takes what is written at a place that is gone to another one, with what is still on its way from
 * there. Tells whether there was anything.
 */
export async function moveDraft(from: string, to: string): Promise<boolean> {
  await readDraft(from);
  const left = getDraft(from);
  // Has been moved already: both are one.
  if (!left || left === getDraft(to) || !hasWords(left)) return false;
  const { sent, aside } = left;
  const written = [...aside, left].filter((one) => !isEmpty(one) && !isOnlyBegun(one));
  changeDraft(from, () => ({ ...NOTHING, sent: [], aside: [] }));
  if (written.length + sent.length === 0) return false;
  setHeir(from, to);
  const moved = written.map(({ text, files, writtenAt }) => ({ text, files, writtenAt }));
  changeDraft(to, (draft) => ({
    // It was written to somebody else, and must not slip into what is being written.
    ...(isFree(draft)
      ? moved.reduce<Draft>((held, one) => giveBack(one)(held), draft)
      : { ...draft, aside: [...draft.aside, ...moved] }),
    sent: [...draft.sent, ...sent],
  }));
  return true;
}

/**
 * A comment can be answered on a screen of its own and below its post: who has begun there goes on here.
 * Takes out what is written there, but for what is still uploaded.
 */
export function takeReply(from: string, commentId: number): Written | undefined {
  const draft = getDraft(from);
  if (!draft) return undefined;
  const { text, files, answers, tries, writtenAt } = draft;
  const answer = <T extends Written>(one: T): T => ({
    ...one,
    answers: { ...one.answers, commentId },
  });
  const hasOwnWords = !isBlank(removeGreeting(text, answers?.greetedSgid)) || files.length > 0;
  if (!hasOwnWords || files.some(({ isUploaded }) => !isUploaded)) return undefined;
  changeDraft(from, (held) => letIn(replace(held, NOTHING)));
  return answer({ text, files, answers, writtenAt, tries: tries?.map(answer) });
}

/** Takes the text in the field along to where the member goes on; what was sent stays where it is. */
export function takeTextAlong(from: string, to: string) {
  const { text } = getDraft(from) ?? NOTHING;
  if (isBlank(text) || from === to) return;
  changeDraft(from, (draft) => letIn(replace(draft, NOTHING)));
  changeDraft(to, giveBack({ ...NOTHING, text }));
}
