import { useEffect, useEffectEvent } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { changeFields, followRecord, getClashes } from './fields';
import { lookForForm, sendForm } from './formSending';
import type { Draft } from './records';
import type { FindSent } from './sendOnce';
import { changeDraft, EMPTY, useDraft } from './store';
import { isEmpty, isSending, NOTHING } from './written';

/** Most of what forms send can't be looked up on the platform. */
const findNone: FindSent = async () => undefined;

export type FormOptions<Form> = {
  find?: FindSent;
  /**
   * Whether a form that was left is a draft to be kept; unless it says so, one with a text is. Other
   * choices that were left without words must not pass to the next ones.
   */
  isBegun?: (form: Form) => boolean;
  /** What others may change, too, while the form edits it; absent until the platform has told it. */
  record?: Record<string, string>;
};

/**
 * A form is the draft of a place, whole: whatever it asks for belongs into `untouched`, and nothing of
 * it into a state of its own. While it is on its way it can't be changed, also by a member who has left
 * and comes back.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  untouched: Form,
  { find = findNone, isBegun, record }: FormOptions<Form> = {},
) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  const isKept = ({ text, choices, files, outbox }: Draft) => {
    if (files.length + outbox.length > 0) return true;
    return isBegun ? isBegun({ ...untouched, ...choices }) : text !== '' || !('text' in untouched);
  };
  const open = useEffectEvent(() => {
    changeDraft(place, (held) => (isKept(held) ? held : EMPTY));
    void lookForForm(place, find);
  });
  useEffect(() => {
    if (isRead) open();
  }, [place, isRead]);

  const catchUp = useEffectEvent(() => {
    // Its early change of the record may be taken back.
    if (!record || !draft || isSending(draft)) return;
    const clashes = getClashes(draft, record);
    changeDraft(place, followRecord(record));
    if (clashes.length > 0) showAlert(t('errors.changedMeanwhile'), clashes.join('\n\n'));
  });
  const recordText = JSON.stringify(record);
  useEffect(() => catchUp(), [draft, recordText]);

  const { text, choices, files } = draft ?? NOTHING;
  return {
    /** A form rests until then: what is typed into it would replace what was written before. */
    isRead,
    form: { ...untouched, ...choices, ...(text && { text }) },
    /** What differs from the record. */
    changes: { ...choices } as Partial<Form>,
    /** Whether these changes would replace what others have written and the member hasn't seen. */
    hasClashes: (stored: Record<string, string>) =>
      draft !== undefined && getClashes(draft, stored).length > 0,
    files,
    isSending: draft !== undefined && isSending(draft),
    change(changes: Partial<Form> | ((form: Form) => Partial<Form>)) {
      changeDraft(place, (held) => {
        if (isSending(held)) return held;
        const current = { ...untouched, ...held.choices, ...(held.text && { text: held.text }) };
        const changed = typeof changes === 'function' ? changes(current) : changes;
        const { text: newText = '', ...fields }: { text?: string } = { ...current, ...changed };
        const written = changeFields({ ...held, text: newText }, fields, untouched);
        // Nobody needs to hear of an earlier try any more.
        return isEmpty(written) ? { ...written, outbox: [] } : written;
      });
    },
    /** The form stays as it is when the request fails. */
    send(request: () => Promise<unknown>) {
      void sendForm(place, async () => {
        await request();
        return null;
      });
    },
  };
}
