import { useEffect } from 'react';

import { sendDraft, takeBackLastRun } from './sending';
import { changeDraft, NOTHING, useDraft } from './store';

/** What forms send can't be looked up on the platform. */
const findNone = async () => undefined;

/**
 * A form whose text, choices and files are the draft of a place. While it is on its way it shows what
 * was sent, also to a member who has left and comes back.
 */
export function useDraftedForm<Form extends { text: string }>(place: string, untouched: Form) {
  const draft = useDraft(place, (held) => held);
  const isRead = draft !== undefined;
  useEffect(() => {
    if (isRead) void takeBackLastRun(place, findNone);
  }, [place, isRead]);

  const { text, choices, files } = draft?.sent[0] ?? draft ?? NOTHING;
  return {
    form: { ...untouched, ...choices, text },
    files,
    change: (changes: Partial<Form>) =>
      changeDraft(place, (held) => {
        const { text: newText, ...others } = { text: held.text, ...held.choices, ...changes };
        return { ...held, text: newText, choices: others };
      }),
    /** The form comes back when the request fails. */
    send: (request: () => Promise<void>) =>
      void sendDraft(place, async () => {
        await request();
        return null;
      }),
  };
}
