import { useEffect, useEffectEvent } from 'react';

import { lookForForm, sendForm } from './formSending';
import type { FindSent } from './sendOnce';
import { changeDraft, useDraft } from './store';
import { isSending, NOTHING } from './written';

/**
 * A form for something new is the draft of a place, whole: whatever it asks for belongs into
 * `untouched`. It stays as it stands until the platform has it, also when the member leaves and comes
 * back, and can't be changed while it is on its way.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  untouched: Form,
  /** Most of what forms send can't be looked up on the platform. */
  find?: FindSent,
) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  const look = useEffectEvent(() => lookForForm(place, find).catch(() => {}));
  useEffect(() => {
    if (isRead) void look();
  }, [place, isRead]);

  const { text, choices, files } = draft ?? NOTHING;
  return {
    /** A form rests until then: what is typed into it would replace what was written before. */
    isRead,
    form: { ...untouched, ...choices, ...(text && { text }) },
    files,
    isSending: draft !== undefined && isSending(draft),
    change(changes: Partial<Form> | ((form: Form) => Partial<Form>)) {
      changeDraft(place, (held) => {
        if (isSending(held)) return held;
        const current = { ...untouched, ...held.choices, ...(held.text && { text: held.text }) };
        const changed = typeof changes === 'function' ? changes(current) : changes;
        const { text: newText = '', ...fields }: { text?: string } = { ...current, ...changed };
        return { ...held, text: newText, choices: fields };
      });
    },
    send(request: () => Promise<unknown>) {
      void sendForm(place, async () => void (await request()), find);
    },
  };
}
