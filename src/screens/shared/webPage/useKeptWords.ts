import { setStringAsync } from 'expo-clipboard';
import { useEffect, useRef } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { getPagePlace } from '@/data/writing/places';
import { changeDraft, EMPTY, getDraft, readDraft } from '@/data/writing/store';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { getBeginning } from '@/utils/getBeginning';

import type { PageMessage } from './pageMessage';
import { OPENED, SENT, TYPED } from './pageScripts';
import { WORDS } from './reportWords';

const forget = (place: string) => changeDraft(place, (held) => (held.text ? EMPTY : held));

/**
 * A copy of what is being written in a page that runs `reportWords`. The system may end the app, or the
 * page, while the member looks something up: then nothing else has the words.
 */
export function useKeptWords(page: string) {
  const place = getPagePlace(useCommunityId(), page);
  // Whoever closes the page has saved, or has been asked.
  useEffect(() => () => forget(place), [place]);

  const keep = (text: string) => changeDraft(place, (held) => ({ ...held, text }));
  /** Only the page knows how to fill its fields, so the member pastes them. */
  const offer = async () => {
    await readDraft(place);
    const { text = '' } = getDraft(place) ?? {};
    if (!text) return;
    const copy = () =>
      void setStringAsync(text).then(
        () => forget(place),
        () => {},
      );
    showAlert(t('modal.unsavedWords'), getBeginning(text), [
      { text: t('modal.discard'), style: 'destructive', onPress: () => forget(place) },
      { text: t('chatThread.copy'), onPress: copy },
    ]);
  };

  const isSent = useRef(false);
  const isSaved = useRef(false);
  /** Gives true when the message is one of `reportWords`. */
  const hear = ({ type, text }: PageMessage) => {
    // Where a form leads on to another page, the platform has it.
    if (type === OPENED && isSent.current) forget(place);
    else if (type === OPENED) void offer();
    // A page that has saved still changes, and would hand the same words over again.
    if (type === WORDS && typeof text === 'string' && !isSaved.current) keep(text);
    // Whoever types on was refused.
    if (type === OPENED || type === SENT || type === TYPED) isSent.current = type === SENT;
    return type === WORDS;
  };
  const noteSaved = () => {
    isSaved.current = true;
    forget(place);
  };
  return { hear, noteSaved };
}
