import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import type { PageMessage } from './pageMessage';
import { ANSWERED, SENT, TYPED } from './pageScripts';

type AskingPage = {
  hasWords: () => boolean;
  leaveWhenSure: (leave: () => void, stay?: () => void) => void;
};

const openPages = new Set<AskingPage>();

/** Asks for each page that would go unasked with all open screens, as for another community. */
export function closeAllWhenSure(close: () => void, stay?: () => void) {
  const page = [...openPages].findLast(({ hasWords }) => hasWords());
  if (page) page.leaveWhenSure(() => closeAllWhenSure(close, stay), stay);
  else close();
}

/** Asks before a page closes in which the member has typed since it was saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  const hasWords = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  /** "typed on": not all of the words are in what the page has sent. */
  const stage = useRef<'typed' | 'sent' | 'typed on'>('typed');

  const noteWords = (areUnsaved: boolean) => {
    hasWords.current = areUnsaved;
    setIsHeld(areUnsaved);
  };
  /** Gives true when the message tells of typing. */
  const hear = ({ type }: PageMessage) => {
    const isSent = stage.current === 'sent';
    if (type === SENT) stage.current = 'sent';
    else if (type === ANSWERED && isSent) stage.current = 'typed';
    else if (type === TYPED && isSent) stage.current = 'typed on';
    if (type === TYPED) noteWords(true);
    return [SENT, ANSWERED, TYPED].includes(type);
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
  useEffect(() => {
    const page: AskingPage = {
      hasWords: () => hasWords.current,
      leaveWhenSure: (leave, stay) => ask(leave, stay),
    };
    openPages.add(page);
    return () => void openPages.delete(page);
  }, []);

  return {
    hear,
    noteSaved,
    /** Until it closes, nothing in the page may save once more. */
    isSaved,
    hasWords: () => hasWords.current,
    leaveWhenSure,
  };
}
