import { replace } from './changes';
import type { Written } from './records';
import { changeDraft, endUploads, getDraft, readDraft } from './store';
import { hasOwnWords, isFreeFor } from './written';

/** Takes what stands in one field along to another, if that is free. `answers`: whom it answers there. */
export async function moveWords(from: string, to: string, answers?: Written['answers']) {
  await readDraft(to);
  const { outbox: _outbox, edit, ...written } = getDraft(from)!;
  if (from === to || edit || !hasOwnWords(written) || !isFreeFor(written, getDraft(to)!)) return;
  changeDraft(to, (held) => replace(held, endUploads({ answers, ...written })));
  changeDraft(from, (held) => replace(held));
}
