import { useEffect, useEffectEvent } from 'react';

import type { TextKey } from '@/i18n/translate';

import { sendForm } from './formSending';
import type { Written } from './records';
import { changeDraft, useDraft } from './store';
import { usePlaceInFront } from './usePlaceInFront';
import { isEmpty, isSending, NOTHING } from './written';

/**
 * A form for something new stays as it stands until the platform has it, also when the member leaves
 * and comes back. Whatever it asks for belongs into `untouched`, and nothing of it into other state.
 * Opened without a word it begins anew, or a choice from weeks ago would count unnoticed.
 */
export function useDraftedForm<Form extends object>(
  place: string,
  name: string,
  untouched: Form,
  /** For a form with words in other fields than `text`. */
  hasWords: (form: Form) => boolean = () => false,
) {
  const draft = useDraft(place, (held) => held);
  usePlaceInFront(place, name);
  const read = ({ text, choices }: Written): Form => ({
    ...untouched,
    ...choices,
    ...(text && { text }),
  });
  const open = useEffectEvent(() =>
    changeDraft(place, (held) =>
      isEmpty(held) && held.outbox.length === 0 && !hasWords(read(held))
        ? { ...held, choices: undefined }
        : held,
    ),
  );
  useEffect(() => open(), [place]);

  return {
    /** A form rests until then: what is typed into it would replace what was written before. */
    isRead: draft !== undefined,
    form: read(draft ?? NOTHING),
    /** Nobody can change it then. */
    isSending: draft !== undefined && isSending(draft),
    change: (getChanges: Partial<Form> | ((latest: Form) => Partial<Form>)) =>
      changeDraft(place, (held) => {
        if (isSending(held)) return held;
        const latest = read(held);
        const changes = typeof getChanges === 'function' ? getChanges(latest) : getChanges;
        const { text = '', ...choices }: { text?: string } = { ...latest, ...changes };
        return { ...held, text, choices };
      }),
    send: (request: () => Promise<unknown>, refusal?: TextKey) =>
      void sendForm(place, request, undefined, refusal),
  };
}
