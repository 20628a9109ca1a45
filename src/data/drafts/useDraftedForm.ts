import { useEffect, useEffectEvent } from 'react';

import { replace } from './changes';
import type { Draft } from './records';
import { type FindSent, sendDraft, takeBackLastRun } from './sending';
import { changeDraft, getDraft, NOTHING, useDraft } from './store';

/** Most of what forms send can't be looked up on the platform. */
const findNone: FindSent = async () => undefined;

/** Where a text is asked for, all else was chosen for that, and must not pass to the next one. */
const dropWithoutText = (held: Draft): Draft =>
  held.text || held.files.length > 0 ? held : replace(held, { ...NOTHING });

/**
 * A form is the draft of a place, whole: whatever it asks for belongs into `untouched`, and nothing of
 * it into a state of its own. While it is on its way it shows what was sent and can't be changed, also
 * for a member who has left and comes back.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  untouched: Form,
  find = findNone,
) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  const open = useEffectEvent(() => {
    if ('text' in untouched) changeDraft(place, dropWithoutText);
    void takeBackLastRun(place, find);
  });
  useEffect(() => {
    if (isRead) open();
  }, [place, isRead]);

  const { text, choices, files } = draft?.sent[0] ?? draft ?? NOTHING;
  const isSending = () => Boolean(getDraft(place)?.sent.length);
  const write = (getFields: (form: Form) => object) =>
    changeDraft(place, (held) => {
      const written = { ...held.choices, ...(held.text && { text: held.text }) };
      const fields = { ...written, ...getFields({ ...untouched, ...written }) };
      const { text: newText = '', ...others }: { text?: string } = fields;
      return { ...held, text: newText, choices: others };
    });

  return {
    form: { ...untouched, ...choices, ...(text && { text }) },
    files,
    isSending: Boolean(draft?.sent.length),
    change(changes: Partial<Form> | ((form: Form) => Partial<Form>)) {
      if (isSending()) return;
      write(typeof changes === 'function' ? changes : () => changes);
    },
    /** The form comes back when the request fails. */
    send(request: () => Promise<unknown>) {
      if (isSending()) return;
      // Also what nobody has touched: it comes back as it was sent.
      write((form) => form);
      void sendDraft(place, async () => {
        await request();
        return null;
      });
    },
  };
}
