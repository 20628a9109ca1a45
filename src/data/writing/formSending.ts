/**
 * A form needs no outbox of its own: what is sent stays where it is, and can't be changed until the
 * platform has answered. The outbox only remembers that it was sent.
 */

import { discardCopies } from '@/data/uploads/discardCopies';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { endTry, isOfThisRun, startTry, type Submit, toOutgoing } from './outbox';
import type { Draft, Written } from './records';
import type { FindSent } from './sendOnce';
import { canBeSent, changeDraft, changeOutgoing, EMPTY, endUploads, getDraft } from './store';
import { isSending } from './written';

const getForm = ({ text, files, choices, post }: Written) => ({ text, files, choices, post });

/** Sends the form as it stands. It is empty once the platform has it. */
export async function sendForm(place: string, submit: Submit) {
  const draft = getDraft(place);
  if (!draft || isSending(draft)) return;
  if (!draft.files.every(canBeSent)) return changeDraft(place, endUploads);
  const [former] = draft.outbox;
  const { tries, after = draft.newestId } = former ?? {};
  const outgoing = startTry({ ...toOutgoing(place, getForm(draft)), tries, after });
  changeDraft(place, (held) => ({ ...held, outbox: [outgoing] }));
  try {
    const answer = await submit(outgoing);
    changeDraft(place, () => ({ ...EMPTY, newestId: answer?.id ?? draft.newestId }));
    discardCopies([...draft.files, ...(draft.post?.arrangement?.images ?? [])]);
  } catch (error) {
    changeOutgoing(outgoing, endTry(outgoing, error));
  }
}

const isSame = (draft: Draft, sent: Written) =>
  JSON.stringify(getForm(draft)) === JSON.stringify(getForm(sent));

/** What nobody has answered may have arrived all the same. Without that the member is told once. */
export async function lookForForm(place: string, find: FindSent) {
  const [sent] = getDraft(place)?.outbox ?? [];
  if (!sent?.tries?.length || sent.state === 'sending') return;
  const record = await find(sent).catch(() => undefined);
  if (getDraft(place)?.outbox[0]?.state !== 'unsent') return;
  if (record) {
    // Whoever has changed it meanwhile goes on with that.
    changeDraft(place, (draft) => (isSame(draft, sent) ? EMPTY : { ...draft, outbox: [] }));
    showToast(t('errors.hasArrived'));
  } else if (!sent.isTold && !isOfThisRun(sent)) {
    changeOutgoing(sent, { isTold: true });
    showToast(t('errors.noAnswer'));
  }
}
