import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { noteOpenPage } from '@/routes/unsavedPages';

import type { PageMessage } from './pageMessage';
import { ANSWERED, OPENED, SENT, TYPED } from './pageScripts';

/**
 * What would be lost with the page: "sending" is something without words, such as a payment, "sent"
 * are words that the page has sent, and "typed on" is when not all of them were in that.
 */
type Unsaved = 'nothing' | 'typed' | 'sending' | 'sent' | 'typed on';

/** What each message of `reportTyping` makes of it. */
const changes = new Map<string, Partial<Record<Unsaved, Unsaved>>>([
  [OPENED, { typed: 'nothing', sending: 'nothing', sent: 'nothing', 'typed on': 'nothing' }],
  [TYPED, { nothing: 'typed', sending: 'typed on', sent: 'typed on' }],
  [SENT, { nothing: 'sending', typed: 'sent', 'typed on': 'sent' }],
  [ANSWERED, { sending: 'nothing', sent: 'typed' }],
]);

/** Asks before a page closes in which the member has typed since it was saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  const unsaved = useRef<Unsaved>('nothing');
  const [isHeld, setIsHeld] = useState(false);
  const [isSaved, setIsSaved] = useState(false);

  const note = (now: Unsaved) => {
    unsaved.current = now;
    setIsHeld(now !== 'nothing');
  };
  const hasWords = () => unsaved.current !== 'nothing';
  /** Gives true when the message is one of `reportTyping`. */
  const hear = ({ type }: PageMessage) => {
    const change = changes.get(type);
    if (change) note(change[unsaved.current] ?? unsaved.current);
    return change !== undefined;
  };
  const noteSaved = () => {
    note(unsaved.current === 'typed on' ? 'typed' : 'nothing');
    setIsSaved(true);
  };
  const leaveWhenSure = (leave: () => void, stay = () => {}) => {
    if (!hasWords()) return leave();
    const keepWriting = () => {
      setIsSaved(false);
      stay();
    };
    const discard = () => {
      note('nothing');
      leave();
    };
    const warning = unsaved.current === 'typed' ? undefined : t('modal.savingGoesOn');
    showAlert(t('modal.discardQuestion'), warning, [
      { text: t('modal.keepWriting'), style: 'cancel', onPress: keepWriting },
      { text: t('modal.discard'), style: 'destructive', onPress: discard },
    ]);
  };

  const isAsking = useRef(false);
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  usePreventRemove(isHeld, ({ data }) => {
    // A second step back, taken before the question shows, would ask it once more.
    if (isAsking.current && hasWords()) return;
    isAsking.current = true;
    const end = () => {
      isAsking.current = false;
    };
    leaveWhenSure(() => {
      end();
      // It may have saved and closed by itself meanwhile.
      if (!isClosed.current) navigation.dispatch(data.action);
    }, end);
  });

  const ask = useEffectEvent(leaveWhenSure);
  useEffect(() => noteOpenPage({ hasWords, leaveWhenSure: (leave, stay) => ask(leave, stay) }), []);

  return {
    hear,
    noteSaved,
    /** Until it closes, nothing in the page may save once more. */
    isSaved,
    isHeld,
    hasWords,
    leaveWhenSure,
  };
}
