/**
 * A form stays as it stands until the platform has it: nobody can change it while it is on its way. Its
 * outbox only remembers what was sent.
 */

import { lookFirst } from '@/api/lostAnswer';
import { alertUnsent } from '@/api/sayRefusal';
import { discardCopies } from '@/data/uploads/discardCopies';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';

import type { Submit } from './outbox';
import { inFront, startTry, toOutgoing } from './outgoing';
import type { Outgoing, Written } from './records';
import type { FindSent } from './sendOnce';
import { canBeSent, changeDraft, EMPTY, endUploads, getDraft } from './store';
import { noteTold } from './untold';
import { getShown, isSending } from './written';

/** What nobody has answered may have arrived all the same. */
const isInDoubt = ({ state, since }: Outgoing) => state === 'unsent' && since !== undefined;

/** Sends the form as it stands. It is empty once the platform has it. `refusal`: the title for one. */
export async function sendForm(place: string, submit: Submit, find?: FindSent, refusal?: TextKey) {
  const draft = getDraft(place);
  if (!draft || isSending(draft)) return;
  if (!draft.files.every(canBeSent)) return changeDraft(place, endUploads);
  const outgoing = toOutgoing(place, getShown(draft));
  changeDraft(place, (held) => ({ ...held, outbox: [...held.outbox.filter(isInDoubt), outgoing] }));
  const fail = startTry(outgoing);
  try {
    if (await lookFirst(() => lookForForm(place, find))) return;
    await submit(outgoing);
    forgetForm(place);
  } catch (error) {
    fail(error);
    if (inFront.current?.place !== place) return;
    const outbox = getDraft(place)?.outbox ?? [];
    noteTold(outbox);
    // What the platform can't be asked about may be sent twice.
    const unanswered = find || !outbox.some(isInDoubt) ? 'errors.isKept' : 'errors.noAnswer';
    alertUnsent(error as Error, unanswered, refusal);
  }
}

/** Empties the form. */
export function forgetForm(place: string) {
  const { files = [], post } = getDraft(place) ?? {};
  changeDraft(place, () => EMPTY);
  discardCopies([...files, ...(post?.arrangement?.images ?? [])]);
}

const toText = ({ text, files, choices, post }: Written) =>
  JSON.stringify([text, files, choices, post]);

/** Tells whether something has arrived after all, and says so. What was changed since stays. */
export async function lookForForm(place: string, find?: FindSent): Promise<boolean> {
  for (const sent of getDraft(place)?.outbox.filter(isInDoubt) ?? []) {
    if (!(await find?.(sent))) continue;
    const draft = getDraft(place);
    // Another look has told it already.
    if (!draft?.outbox.some(({ key }) => key === sent.key)) return true;
    if (toText(draft) !== toText(sent)) {
      changeDraft(place, (held) => ({ ...held, outbox: [] }));
      showAlert(t('errors.hasArrived'), t('errors.changesAreUnsent'));
    } else {
      forgetForm(place);
      showToast(t('errors.hasArrived'));
    }
    return true;
  }
  return false;
}
