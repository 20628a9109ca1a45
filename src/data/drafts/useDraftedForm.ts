import { useEffect, useEffectEvent, useState } from 'react';

import { replace } from './changes';
import type { Draft } from './records';
import { type FindSent, sendDraft, takeBackLastRun } from './sending';
import { changeDraft, getDraft, hasChoices, NOTHING, useDraft } from './store';

/** Most of what forms send can't be looked up on the platform. */
const findNone: FindSent = async () => undefined;

export type FormOptions<Form> = {
  find?: FindSent;
  /**
   * Whether a form that was left is a draft to be kept; unless it says so, one with a text is. Other
   * choices that were left without words must not pass to the next ones.
   */
  isBegun?: (form: Form) => boolean;
  /**
   * The form edits a record that others may change, too. What it was left with gives way to their
   * changes, or the next "Save" would undo them.
   */
  isOfRecord?: boolean;
};

/** What was left alone follows the record that the form is about. */
const getChanged = (fields: object, untouched: object) => {
  const former = new Map<string, unknown>(Object.entries(untouched));
  return Object.fromEntries(
    Object.entries(fields).filter(([name, value]) => value !== former.get(name)),
  );
};

/**
 * A form is the draft of a place, whole: whatever it asks for belongs into `untouched`, and nothing of
 * it into a state of its own. While it is on its way it shows what was sent and can't be changed, also
 * for a member who has left and comes back.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  untouched: Form,
  { find = findNone, isBegun, isOfRecord = false }: FormOptions<Form> = {},
) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  const isKept = ({ text, choices, files }: Draft) => {
    if (files.length > 0) return true;
    return isBegun ? isBegun({ ...untouched, ...choices }) : text !== '' || !('text' in untouched);
  };
  const open = useEffectEvent(() => {
    changeDraft(place, (held) => (isKept(held) ? held : replace(held, NOTHING)));
    void takeBackLastRun(place, find);
  });
  useEffect(() => {
    if (isRead) open();
  }, [place, isRead]);

  const [isTouched, setIsTouched] = useState(false);
  const record = isOfRecord ? JSON.stringify(untouched) : undefined;
  const giveWay = (held: Draft) =>
    isTouched || held.begunOn === record ? held : replace(held, NOTHING);

  const { text, choices, files } = draft?.sent[0] ?? (draft ? giveWay(draft) : NOTHING);
  const isSending = () => Boolean(getDraft(place)?.sent.length);
  return {
    /** A form rests until then: what is typed into it would replace what was written before. */
    isRead,
    form: { ...untouched, ...choices, ...(text && { text }) },
    /** What differs from the record. */
    changes: { ...choices } as Partial<Form>,
    files,
    isSending: Boolean(draft?.sent.length),
    change(changes: Partial<Form> | ((form: Form) => Partial<Form>)) {
      if (isSending()) return;
      setIsTouched(true);
      changeDraft(place, (latest) => {
        const held = giveWay(latest);
        const current = { ...untouched, ...held.choices, ...(held.text && { text: held.text }) };
        const changed = typeof changes === 'function' ? changes(current) : changes;
        const { text: newText = '', ...fields }: { text?: string } = { ...current, ...changed };
        const begunOn = hasChoices(held) ? held.begunOn : record;
        return { ...held, text: newText, choices: getChanged(fields, untouched), begunOn };
      });
    },
    /** The form comes back when the request fails. */
    send(request: () => Promise<unknown>) {
      if (isSending()) return;
      const send = async () => {
        await request();
        return null;
      };
      changeDraft(place, giveWay);
      void sendDraft(place, send, { isForm: true });
    },
  };
}
