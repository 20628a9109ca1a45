import type { ComposerAttachment } from '@/data/uploads/records';

import { getDraftText, setDraftText } from './drafts';
import type { EditorHtml } from './editorTypes';

export type UnsentMessage = { body: EditorHtml; attachments: ComposerAttachment[] };

/** The open composers by the key of their drafts. */
const composers = new Map<string, (message: UnsentMessage) => void>();

/** What can't be stored with a draft waits here until its composer opens. */
const waitingAttachments = new Map<string, ComposerAttachment[]>();

/** Gives a message back that wasn't taken, though the member may have left and come back since. */
export async function giveBack(draftKey: string, message: UnsentMessage) {
  const composer = composers.get(draftKey);
  if (composer) return composer(message);
  const waiting = waitingAttachments.get(draftKey) ?? [];
  waitingAttachments.set(draftKey, [...waiting, ...message.attachments]);
  const draft = await getDraftText(draftKey);
  await setDraftText(draftKey, message.body + (draft ?? ''));
}

/** Takes what comes back for a draft while its composer is open. Gives the way to stop. */
export function takeUnsent(draftKey: string, composer: (message: UnsentMessage) => void) {
  composers.set(draftKey, composer);
  const attachments = waitingAttachments.get(draftKey);
  waitingAttachments.delete(draftKey);
  if (attachments?.length) composer({ body: '', attachments });
  return () => {
    if (composers.get(draftKey) === composer) composers.delete(draftKey);
  };
}
