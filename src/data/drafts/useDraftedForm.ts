import { useEffect, useEffectEvent } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { age, isTypedOver, replace } from './changes';
import { changeFields, followRecord, getClashes } from './fields';
import type { Draft } from './records';
import { type FindSent, sendDraft, takeBackLastRun } from './sending';
import { changeDraft, getDraft, NOTHING, useDraft } from './store';
import { useSeen } from './useSeen';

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
 * it into a state of its own. While it is on its way it shows what was sent and can't be changed, also
 * for a member who has left and comes back.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  untouched: Form,
  { find = findNone, isBegun, record }: FormOptions<Form> = {},
) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  const isKept = ({ text, choices, files }: Draft) => {
    if (files.length > 0) return true;
    return isBegun ? isBegun({ ...untouched, ...choices }) : text !== '' || !('text' in untouched);
  };
  useSeen(place);
  const open = useEffectEvent(() => {
    changeDraft(place, (held) => (isKept(held) ? age(held) : replace(held, NOTHING)));
    void takeBackLastRun(place, find);
  });
  useEffect(() => {
    if (isRead) open();
  }, [place, isRead]);

  const catchUp = useEffectEvent(() => {
    if (!record || !draft) return;
    const clashes = getClashes(draft, record);
    changeDraft(place, followRecord(record));
    if (clashes.length > 0) showAlert(t('errors.changedMeanwhile'), clashes.join('\n\n'));
  });
  const recordText = JSON.stringify(record);
  useEffect(() => catchUp(), [draft, recordText]);

  const { text, choices, files } = draft?.sent[0] ?? draft ?? NOTHING;
  const isSending = () => Boolean(getDraft(place)?.sent.length);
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
    isSending: Boolean(draft?.sent.length),
    change(changes: Partial<Form> | ((form: Form) => Partial<Form>)) {
      if (isSending()) return;
      changeDraft(place, (held) => {
        const current = { ...untouched, ...held.choices, ...(held.text && { text: held.text }) };
        const changed = typeof changes === 'function' ? changes(current) : changes;
        const { text: newText = '' }: { text?: string } = { ...current, ...changed };
        // Choices made for others, such as whom to invite as an administrator, go with the old words.
        const isOther = held.isFormer && held.text && (!newText || isTypedOver(held.text, newText));
        const { text: _text, ...fields }: { text?: string } = {
          ...(isOther ? untouched : current),
          ...changed,
        };
        // Who chooses something has seen the others.
        const isFormer = newText === held.text || isOther ? undefined : held.isFormer;
        const written = { ...held, text: newText, isFormer, writtenAt: Date.now() };
        return changeFields(written, fields, untouched);
      });
    },
    /** The form comes back when the request fails. */
    send(request: () => Promise<unknown>) {
      if (isSending()) return;
      const send = async () => {
        await request();
        return null;
      };
      void sendDraft(place, send, { isForm: true });
    },
  };
}
