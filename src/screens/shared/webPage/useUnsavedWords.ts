import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { noteOpenPage } from '@/routes/unsavedPages';

import type { PageMessage } from './pageMessage';
import { ANSWERED, OPENED, SENT, TYPED } from './pageScripts';

/** Asks before a page closes in which the member has typed since it was saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  const hasWords = useRef(false);
  /** False while only what is on its way holds the page, such as a payment. */
  const isTyped = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  /** "typed on": not all of the words are in what the page has sent. */
  const stage = useRef<'typed' | 'sent' | 'typed on'>('typed');

  const hold = (isUnsaved: boolean) => {
    hasWords.current = isUnsaved;
    setIsHeld(isUnsaved);
  };
  const noteWords = (areUnsaved: boolean) => {
    isTyped.current = areUnsaved;
    hold(areUnsaved);
  };
  /** Gives true when the message is one of `reportTyping`. */
  const hear = ({ type }: PageMessage) => {
    const isSent = stage.current === 'sent';
    if (type === SENT) stage.current = 'sent';
    else if (type === OPENED) stage.current = 'typed';
    else if (type === ANSWERED && isSent) stage.current = 'typed';
    else if (type === TYPED && isSent) stage.current = 'typed on';
    if (type === TYPED || type === OPENED) noteWords(type === TYPED);
    else if (type === SENT) hold(true);
    else if (type === ANSWERED) hold(isTyped.current);
    return [OPENED, SENT, ANSWERED, TYPED].includes(type);
  };
  const noteSaved = () => {
    noteWords(stage.current === 'typed on');
    stage.current = 'typed';
    setIsSaved(true);
  };
  const leaveWhenSure = (leave: () => void, stay = () => {}) => {
    if (!hasWords.current) return leave();
    const keepWriting = () => {
      setIsSaved(false);
      stay();
    };
    const discard = () => {
      noteWords(false);
      leave();
    };
    const warning = stage.current === 'typed' ? undefined : t('modal.savingGoesOn');
    showAlert(t('modal.discardQuestion'), warning, [
      { text: t('modal.keepWriting'), style: 'cancel', onPress: keepWriting },
      { text: t('modal.discard'), style: 'destructive', onPress: discard },
    ]);
  };
  usePreventRemove(isHeld, ({ data }) => leaveWhenSure(() => navigation.dispatch(data.action)));

  const ask = useEffectEvent(leaveWhenSure);
  useEffect(
    () =>
      noteOpenPage({
        hasWords: () => hasWords.current,
        leaveWhenSure: (leave, stay) => ask(leave, stay),
      }),
    [],
  );

  return {
    hear,
    noteSaved,
    /** Until it closes, nothing in the page may save once more. */
    isSaved,
    hasWords: () => hasWords.current,
    leaveWhenSure,
  };
}
