import { replace } from './changes';
import { toOutgoing } from './outbox';
import { changeDraft, EMPTY, getDraft, readDraft } from './store';
import { hasOwnWords, isFree, isSending } from './written';

const readBoth = (from: string, to: string) => Promise.all([readDraft(from), readDraft(to)]);

/**
 * A place is gone, such as a deleted comment: its words wait at another one, unsent. Tells whether
 * there were any.
 */
export async function leaveWords(from: string, to: string): Promise<boolean> {
  await readBoth(from, to);
  const draft = getDraft(from);
  if (!draft || isSending(draft)) return false;
  const { outbox, edit, ...written } = draft;
  const left = [...outbox, ...(edit ? [edit] : []), ...(hasOwnWords(written) ? [written] : [])];
  const moved = left.map(({ text, files }) => ({
    ...toOutgoing(to, { text, files }),
    isTargetGone: true,
  }));
  changeDraft(from, () => EMPTY);
  changeDraft(to, (held) => ({ ...held, outbox: [...held.outbox, ...moved] }));
  return moved.length > 0;
}

/** Takes what stands in a field along to where the member goes on, if that is free. */
export async function takeAlong(from: string, to: string) {
  await readBoth(from, to);
  const [left, there] = [getDraft(from), getDraft(to)];
  if (!left || !there || from === to || !isFree(there) || !hasOwnWords(left)) return;
  // An upload tells its place how it goes.
  if (left.files.some(({ isUploaded }) => !isUploaded)) return;
  const { edit, outbox: _outbox, newestId: _newestId, owners: _owners, ...written } = left;
  changeDraft(from, (draft) => ({ ...replace(draft), edit }));
  changeDraft(to, (draft) => replace(draft, written));
}
